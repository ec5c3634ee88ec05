import '../../../session/testServer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { enhancedApi } from '../../../session/api/generated/customer';
import { selfServiceApi } from '../../../session/endpointApi';
import { persistor, store } from '../../../session/store';
import { answerWith, createToken } from '../../../session/testServer';
import { ApiTokens } from '../../../session/tokens';
import { modalQueue } from '../../../ui/sheet/presentation';
import { KycDialogScreen } from './KycDialogScreen';
import type { KycScreens } from './screens';

jest.mock('react-native-webview', () => ({}));

// What it keeps for later would hold up the end of the run.
afterAll(async () => {
  await Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk()));
  store.dispatch(selfServiceApi.util.resetApiState());
  await new Promise(requestAnimationFrame);
});

const Stack = createNativeStackNavigator<KycScreens & { Feed: undefined }>();
const zeros = { x: 0, y: 0, width: 0, height: 0, top: 0, right: 0, bottom: 0, left: 0 };
const Feed = () => <View testID="feed" />;

it.each([
  ['shows what it has read, though reading failed before', 200, 'KycDialog'],
  ['leaves when there is nothing to show', 500, 'feed'],
])('%s', async (_case, status, shown) => {
  await persistor.restored;
  await ApiTokens.set({ accessToken: createToken({}), refreshToken: 'r', expiresAt: Date.now() + 3_600_000 });
  answerWith(() => ({ status: 500 }));
  await act(() => store.dispatch(enhancedApi.endpoints.getCustomer.initiate(undefined, { forceRefetch: true })));
  answerWith(() => ({ status, body: { name: 'Åse Berg' } }));
  const { unmount } = render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={{ frame: zeros, insets: zeros }}>
        <modalQueue.Provider>
          <NavigationContainer initialState={{ index: 1, routes: [{ name: 'Feed' }, { name: 'KycDialogScreen' }] }}>
            <Stack.Navigator>
              <Stack.Screen name="Feed" component={Feed} />
              <Stack.Screen name="KycDialogScreen" component={KycDialogScreen} />
            </Stack.Navigator>
          </NavigationContainer>
        </modalQueue.Provider>
      </SafeAreaProvider>
    </Provider>,
  );
  await screen.findByTestId(shown);
  unmount();
  store.dispatch(selfServiceApi.util.resetApiState());
});
