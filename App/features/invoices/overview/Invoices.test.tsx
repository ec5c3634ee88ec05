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

const role = { displayName: 'Fjord AS', kestaId: '7' };

it.each<[string, Answer, object[]]>([
  ['an empty answer', { body: null }, []],
  ['none found', { status: 404 }, []],
  ['several companies, which have theirs elsewhere', { body: [] }, [role, { ...role, kestaId: '8' }]],
])('says that there are no invoices for %s', async (_name, nothing, roles) => {
  answerWith(({ url }) => (url.includes('userroles') ? { body: roles } : nothing));
  renderScreen(<Navigation />);
  expect(await screen.findByTestId('noInvoice')).toBeOnTheScreen();
});
