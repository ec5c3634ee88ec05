import '@/session/testServer';
import { act, screen, waitFor } from '@testing-library/react-native';
import { FeedContent } from '@/features/feed/FeedContent';
import { provideFeedPlaces } from '@/features/feed/places';
import { CallbackRegistry } from '@/foundation/callbackRegistry';
import { logOutSuccess } from '@/session/login/login';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { type SubscriptionListItem, enhancedApi as subscriptionsApi } from '@/session/queries/generated/subscriptions';
import { addPendingSubscriptionOrder } from '@/session/state/subscriptionList';
import { persistor, store } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn } from '@/session/testServer';
import { renderScreen } from '@/ui/testScreen';
import pages from '../../../../operator/cms/pages.json';
import { addOnServicesOf } from '../../../../operator/customers/addOnServices';
import { person, subscription } from '../../../../operator/customers/base';
import { calendarOf } from '../../../../operator/dates';
import { VasCard } from './VasCard';

const calendar = calendarOf(new Date());
const plan = (more: Partial<SubscriptionListItem>) =>
  subscription(calendar, person('Kari', 'Nilsen'), { id: 1, ...more }).record;

beforeAll(async () => {
  await persistor.restored;
  provideFeedPlaces({ VasCard });
});
afterAll(() => provideFeedPlaces({}));

const customer: Answer = { body: { customerNumber: '7001234' } };
const ofOthers = { isSubscriptionOwner: false, customerNumber: '7005678' };
const ofCompany = { ...ofOthers, isBusinessSubscription: true };
const own = ['Tavik Trygg Familie. Active', 'Zivedovuradador. Active'];
const overview = 'Show add-on services';
const offers = ['Tulva. Deactivated', 'Try Tavik Trygg for free'];

type Numbers = Partial<SubscriptionListItem>[] | 'ordered';

async function openFeed(numbers: Numbers, record: Answer, addOns: Answer) {
  await signIn();
  answerWith(({ url }) => {
    if (url.startsWith('/cms/')) return { body: { result: pages[0] } };
    if (url === '/api/customer') return record;
    return url.endsWith('/valueaddedservices') ? addOns : { status: 404 };
  });
  if (numbers === 'ordered') {
    store.dispatch(addPendingSubscriptionOrder({ productName: 'Tavik 10 GB', isEsim: false, isPortin: false }));
  }
  const list = numbers === 'ordered' ? [] : numbers.map(plan);
  await store.dispatch(subscriptionsApi.util.upsertQueryData('getV2Subscriptionlist', undefined, list));
  const { subscriptionOrders } = store.getState().subscriptionList;
  renderScreen(<FeedContent subscriptionOrders={subscriptionOrders} refreshRegistry={new CallbackRegistry()} />);
  await act(() => Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk())));
}

afterEach(() => store.dispatch(logOutSuccess({ triggerLogin: false })));

it.each<[string, Numbers, Answer, string[]]>([
  ['a number of her own', [{}], customer, [...own, ...offers]],
  ['numbers for others alone', [{ isSubscriptionUser: false }], customer, [...own, ...offers]],
  ['one that is blocked', [{ status: 'lostStolenFrozen' }], customer, own],
  ['one that is stopped', [{ status: 'suspended' }], customer, own],
  ['one that has ended', [{ status: 'terminated' }], customer, own],
  ['one on its way', [{ status: 'assigning', portingTimeUtc: calendar.at(3) }], customer, own],
  ['one that is served elsewhere', [{ isSupportedBySelfService: false }], customer, own],
  ['one that she has just ordered', 'ordered', customer, own],
  ['none any more', [], customer, own],
  ['one that her employer took over', [ofCompany], customer, own],
  ['the same while her record can’t be had', [ofCompany], { status: 500 }, own],
  ['a company’s number alone', [ofCompany], { status: 404 }, []],
  ['one that somebody else took over', [ofOthers], customer, own],
  ['somebody else’s number alone', [ofOthers], { status: 404 }, [overview]],
  ['somebody else’s, while it isn’t known what is hers', [ofOthers], { status: 500 }, [overview]],
])('leads somebody with %s to the add-ons that are hers', async (_, numbers, record, reached) => {
  await openFeed(numbers, record, { body: addOnServicesOf(calendar, '7001234') });
  const names = () =>
    screen.queryAllByRole('button', { name: /Trygg|Zived|Tulva|add-on/ }).map(({ props }) => props.accessibilityLabel);
  await waitFor(() => expect(names()).toEqual(reached));
  expect(requests.filter(({ url }) => url === '/api/customer').length).toBeLessThan(2);
});

it.each<[string, Answer, boolean]>([
  ['tells a customer', customer, true],
  ['doesn’t tell somebody who may be no customer', { status: 500 }, false],
])('on a company’s number, %s that add-ons can’t be had', async (_, record, isTold) => {
  await openFeed([ofCompany], record, { status: 500 });
  await waitFor(() => expect(requests.some(({ url }) => url.endsWith('/valueaddedservices'))).toBe(true));
  await act(() => new Promise(requestAnimationFrame));
  expect(Boolean(screen.queryByText("Couldn't get add-on services"))).toBe(isTold);
});
