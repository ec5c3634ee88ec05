import '@/session/testServer';
import {
  createNavigationContainerRef,
  createStaticNavigation,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react-native';
import { localizedStrings } from '@/localization';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { persistor, store } from '@/session/store/store';
import { type Answer, answerWith, signIn } from '@/session/testServer';
import { renderScreen } from '@/ui/testScreen';
import { Invoices } from './Invoices';

const screens = { Invoices, Elsewhere: () => null };
const Navigation = createStaticNavigation(createNativeStackNavigator({ screens }));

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

const jobPhone = { id: 1, status: 'active', isBusinessSubscription: true, isSubscriptionOwner: false };
const ownPhone = { ...jobPhone, id: 2, isBusinessSubscription: false };

it.each([
  ['a company pays for all that somebody uses', [jobPhone], { body: [] }, 'no_invoices_owner'],
  ['somebody else pays for one of them', [jobPhone, ownPhone], { body: [] }, 'no_invoices'],
  ['the company is the customer', [{ ...jobPhone, isSubscriptionOwner: true }], { body: [] }, 'no_invoices'],
  ["it isn't known who manages the company", [jobPhone], { status: 500 }, 'no_invoices'],
] as const)('where %s, it says why there are no invoices', async (_name, subscriptions, roles, text) => {
  answerWith(({ url }) => {
    if (url.includes('userroles')) return roles;
    return { body: url.includes('subscriptionlist') ? subscriptions : [] };
  });
  renderScreen(<Navigation />);
  expect(await screen.findByText(localizedStrings.Invoices[text])).toBeOnTheScreen();
});

it('keeps the costs in sight while the plan is being changed', async () => {
  const plan = { ...ownPhone, isSubscriptionOwner: true, status: 'changePending' };
  const costs = { totalCost: 349, subscriptionCosts: [] };
  answerWith(({ url }) => ({ body: url.endsWith('costs') ? costs : url.includes('subscriptionlist') ? [plan] : [] }));
  renderScreen(<Navigation />);
  expect(await screen.findByTestId('totalCostsCard')).toBeOnTheScreen();
});

it('says that the server is at fault when it is, and not the connection', async () => {
  answerWith(({ url }) => (url.endsWith('invoices') ? { status: 500 } : { body: null }));
  renderScreen(<Navigation />);
  expect(await screen.findByText(localizedStrings.Errors.unknown_error)).toBeOnTheScreen();
});

it('offers the settings once the customer has been read, which it tries again when the user comes back', async () => {
  let customer: Answer = { status: 500 };
  const invoices = [{ documentId: '1', start: '2026-01-01', amount: 349 }];
  answerWith(({ url }) => (url.endsWith('customer') ? customer : { body: url.endsWith('invoices') ? invoices : null }));
  const navigation = createNavigationContainerRef<ParamListBase>();
  renderScreen(<Navigation ref={navigation} />);
  await screen.findByTestId('invoiceListItem_0');
  await waitFor(() => expect(screen.queryByTestId('settingsButton')).not.toBeOnTheScreen());
  customer = { body: { name: 'Kari' } };
  act(() => navigation.dispatch(StackActions.push('Elsewhere')));
  act(() => navigation.goBack());
  expect(await screen.findByTestId('settingsButton')).toBeOnTheScreen();
});
