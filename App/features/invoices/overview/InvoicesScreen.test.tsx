import '../../../session/testServer';
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen } from '@testing-library/react-native';
import { selfServiceApi } from '../../../session/endpointApi';
import { persistor, store } from '../../../session/store';
import { type Answer, answerWith, signIn } from '../../../session/testServer';
import { renderScreen } from '../../../ui/testScreen';
import { Invoices } from './Invoices';

const Navigation = createStaticNavigation(createNativeStackNavigator({ screens: { Invoices } }));

beforeAll(async () => {
  await persistor.restored;
  await signIn();
});
afterEach(async () => {
  await Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk()));
  store.dispatch(selfServiceApi.util.resetApiState());
});

it.each([{ body: null }, { status: 404 }])('says that there are no invoices for %j', async (nothing) => {
  answerWith((): Answer => nothing);
  renderScreen(<Navigation />);
  expect(await screen.findByTestId('noInvoice')).toBeOnTheScreen();
});
