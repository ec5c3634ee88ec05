import '@/session/testServer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { enhancedApi } from '@/session/queries/generated/customer';
import { renewTags } from '@/session/requests/changes';
import { persistor, store } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { modalQueue } from '@/ui/sheet/presentation';
import { renderScreen } from '@/ui/testScreen';
import { KycDialogScreen } from './KycDialogScreen';
import type { KycScreens } from './screens';

jest.mock('react-native-webview', () => ({}));

const Stack = createNativeStackNavigator<KycScreens & { Feed: undefined }>();
const Feed = () => <View testID="feed" />;

it.each([
  ['shows the record it has read, though an earlier reading failed and a later one brings nothing', 200, 'KycDialog'],
  ['leaves when there is nothing to show', 500, 'feed'],
])('%s', async (_case, status, shown) => {
  await persistor.restored;
  await signIn();
  answerWith(() => ({ status: 500 }));
  await act(() => store.dispatch(enhancedApi.endpoints.getCustomer.initiate(undefined, { forceRefetch: true })));
  answerWith(() => ({ status, body: { name: 'Åse Berg' } }));
  const { unmount } = renderScreen(
    <modalQueue.Provider>
      <NavigationContainer initialState={{ index: 1, routes: [{ name: 'Feed' }, { name: 'KycDialogScreen' }] }}>
        <Stack.Navigator>
          <Stack.Screen name="Feed" component={Feed} />
          <Stack.Screen name="KycDialogScreen" component={KycDialogScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </modalQueue.Provider>,
  );
  await screen.findByTestId(shown);
  answerWith(() => ({ body: null }));
  await act(async () => {
    renewTags(['Customer']);
    await Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk()));
  });
  await act(() => new Promise(requestAnimationFrame));
  expect(screen.getByTestId(shown)).toBeOnTheScreen();
  unmount();
  store.dispatch(selfServiceApi.util.resetApiState());
});
