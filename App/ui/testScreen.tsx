import { render } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { getMappedLanguage, LocalizeProvider, localizedStrings, translate } from '../localization';
import { selfServiceApi } from '../session/endpointApi';
import { store } from '../session/store';

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
const localization = { strings: localizedStrings, getLanguage: getMappedLanguage, translate };

const Surroundings = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <LocalizeProvider value={localization}>
      <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
    </LocalizeProvider>
  </Provider>
);

/** For tests: draws a screen within what the app puts around all of them. */
export const renderScreen = (screen: ReactElement) => render(screen, { wrapper: Surroundings });

// The cache would keep the run open until it forgets its answers.
afterAll(async () => {
  await Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk()));
  store.dispatch(selfServiceApi.util.resetApiState());
  await new Promise(requestAnimationFrame);
});
