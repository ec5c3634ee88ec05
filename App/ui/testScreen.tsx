import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { navigationRef } from '@/foundation/navigation';
import { getMappedLanguage, LocalizeProvider, localizedStrings, translate } from '@/localization';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { store } from '@/session/store/store';
import { modalQueue } from './sheet/presentation';

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
const localization = { strings: localizedStrings, getLanguage: getMappedLanguage, translate };

const Surroundings = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <LocalizeProvider value={localization}>
      <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
    </LocalizeProvider>
  </Provider>
);

/** For tests: draws a screen within all that the app puts around its screens. */
export const renderScreen = (screen: ReactElement) => render(screen, { wrapper: Surroundings });

const Stack = createNativeStackNavigator();

const opened = { routes: [{ name: 'Before' }, { name: 'Tested' }] };

/**
 * The same within a navigator, for sheets and for screens that hold the customer. Another screen lies beneath;
 * `navigationRef` moves between them.
 */
export const renderInNavigator = (content: ReactElement) =>
  renderScreen(
    <NavigationContainer ref={navigationRef} initialState={opened}>
      <modalQueue.Provider>
        <Stack.Navigator>
          <Stack.Screen name="Before">{() => null}</Stack.Screen>
          <Stack.Screen name="Elsewhere">{() => null}</Stack.Screen>
          <Stack.Screen name="Tested">{() => content}</Stack.Screen>
        </Stack.Navigator>
      </modalQueue.Provider>
    </NavigationContainer>,
  );

// Otherwise the cache keeps the run open until it forgets its answers.
afterAll(async () => {
  await Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk()));
  store.dispatch(selfServiceApi.util.resetApiState());
  await new Promise(requestAnimationFrame);
});
