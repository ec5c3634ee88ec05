import '../../../session/testServer';
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { selfServiceApi } from '../../../session/endpointApi';
import { persistor, store } from '../../../session/store';
import { type Answer, answerWith, createToken } from '../../../session/testServer';
import { ApiTokens } from '../../../session/tokens';
import { Invoices } from './InvoicesScreen';

const Navigation = createStaticNavigation(createNativeStackNavigator({ screens: { Invoices } }));
const zeros = { x: 0, y: 0, width: 0, height: 0, top: 0, right: 0, bottom: 0, left: 0 };

beforeAll(async () => {
  await persistor.restored;
  await ApiTokens.set({ accessToken: createToken({}), refreshToken: 'r', expiresAt: Date.now() + 3_600_000 });
});
afterEach(async () => {
  await Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk()));
  store.dispatch(selfServiceApi.util.resetApiState());
});

it.each([{ body: null }, { body: [] }, { status: 404 }])('says that there are no invoices for %j', async (nothing) => {
  answerWith((): Answer => nothing);
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={{ frame: zeros, insets: zeros }}>
        <Navigation />
      </SafeAreaProvider>
    </Provider>,
  );
  expect(await screen.findByTestId('noInvoice')).toBeOnTheScreen();
});
