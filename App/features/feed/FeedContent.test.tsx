import '@/session/testServer';
import { screen, waitFor } from '@testing-library/react-native';
import { CallbackRegistry } from '@/foundation/callbackRegistry';
import { loginSuccess, logOutSuccess } from '@/session/login/login';
import { type SubscriptionListItem, enhancedApi as subscriptionsApi } from '@/session/queries/generated/subscriptions';
import { addPendingSubscriptionOrder } from '@/session/state/subscriptionList';
import { persistor, store } from '@/session/store/store';
import { answerWith, signIn } from '@/session/testServer';
import { renderScreen } from '@/ui/testScreen';
import pages from '../../../operator/cms/pages.json';
import { oneTimeCodeCustomer, ownerCustomer } from '../../../operator/customers/people';
import { calendarOf } from '../../../operator/dates';
import { FeedContent } from './FeedContent';

const calendar = calendarOf(new Date());
const recordsOf = (customer: { subscriptions: { record: SubscriptionListItem }[] }) =>
  customer.subscriptions.map(({ record }) => record);
const owned = recordsOf(ownerCustomer(calendar));
const [own] = recordsOf(oneTimeCodeCustomer(calendar)) as [SubscriptionListItem];

beforeAll(() => persistor.restored);
beforeEach(() => signIn());
afterEach(async () => {
  await store.dispatch(logOutSuccess({ triggerLogin: false }));
});

interface Situation {
  subscriptions?: SubscriptionListItem[] | null;
  hasOrder?: boolean;
  isOtpLogin?: boolean;
  isBelow16?: boolean;
}

async function showBody({ subscriptions = [], hasOrder, isOtpLogin = false, isBelow16 }: Situation) {
  answerWith(({ url }) => {
    if (url.startsWith('/cms/')) return { body: { result: pages[0] } };
    if (url === '/api/settings') return { body: { locale: 'en-US', subscriptions: [] } };
    return url.endsWith('/below-age-16') ? { body: isBelow16 } : { status: 404 };
  });
  await store.dispatch(
    loginSuccess({ isOtpLogin, shouldStartOnboardingWizard: false, numberOfOccurrencesOfPasswordInDataBreach: 0 }),
  );
  await store.dispatch(
    subscriptionsApi.util.upsertQueryData('getV2Subscriptionlist', undefined, subscriptions as never),
  );
  if (hasOrder)
    store.dispatch(addPendingSubscriptionOrder({ productName: 'Tavik 10 GB', isEsim: false, isPortin: false }));
  renderScreen(
    <FeedContent
      subscriptionOrders={store.getState().subscriptionList.subscriptionOrders}
      refreshRegistry={new CallbackRegistry()}
    />,
  );
}

it.each<{ when: string; situation: Situation; shown: string | RegExp; hasPicker: boolean }>([
  { when: 'nothing', situation: {}, shown: 'Do you have a subscription?', hasPicker: false },
  { when: 'null', situation: { subscriptions: null }, shown: 'Do you have a subscription?', hasPicker: false },
  { when: 'an order', situation: { hasOrder: true }, shown: 'Thanks for your order!', hasPicker: false },
  { when: 'what others use', situation: { subscriptions: owned }, shown: /here you get an overview/, hasPicker: true },
  { when: 'a subscription', situation: { subscriptions: [own] }, shown: 'Usage', hasPicker: true },
])('a customer with $when sees "$shown"', async ({ situation, shown, hasPicker }) => {
  await showBody(situation);
  expect(await screen.findByText(shown)).toBeOnTheScreen();
  expect(screen.queryAllByTestId('subscriptionPicker')).toHaveLength(hasPicker ? 1 : 0);
});

it('keeps the subscription of a one-time code, which has no picker, in sight below an order', async () => {
  await showBody({ subscriptions: [own], hasOrder: true, isOtpLogin: true });
  expect(await screen.findByText('Thanks for your order!')).toBeOnTheScreen();
  expect(await screen.findByText('Usage')).toBeOnTheScreen();
});

it.each([
  { isBelow16: false, status: 'active', isShown: true },
  { isBelow16: true, status: 'active', isShown: false },
  { isBelow16: false, status: 'assigning', isShown: false },
] as const)('a $status subscription, opened with a code by somebody below 16 ($isBelow16): $isShown', async (one) => {
  const { isBelow16, status, isShown } = one;
  await showBody({ subscriptions: [{ ...own, status }], isOtpLogin: true, isBelow16 });
  const { select } = subscriptionsApi.endpoints.getSubscriptionsBySubscriptionIdUserBelowAge16;
  await waitFor(() => expect(select(own.id)(store.getState()).isSuccess).toBe(true));
  await waitFor(() => expect(screen.queryAllByTestId('fullLoginOtpInfoBox')).toHaveLength(isShown ? 1 : 0));
  expect(screen.queryByTestId('subscriptionPicker')).toBeNull();
});
