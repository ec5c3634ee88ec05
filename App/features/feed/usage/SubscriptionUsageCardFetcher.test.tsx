import '@/session/testServer';
import { act, screen, waitFor } from '@testing-library/react-native';
import { noteOvrinOrder } from '@/features/dataproducts';
import { setDateLocale } from '@/foundation/dateLocale';
import { setupAllRoutines } from '@/session/login/interceptor';
import { enhancedApi as subscriptionsApi } from '@/session/queries/generated/subscriptions';
import { renewTags } from '@/session/requests/changes';
import { persistor, store } from '@/session/store/store';
import { type Answer, answerWith, signIn } from '@/session/testServer';
import { renderScreen } from '@/ui/testScreen';
import campaigns from '../../../../operator/cms/campaigns.json';
import { dataCustomer } from '../../../../operator/customers/dataStates';
import { calendarOf } from '../../../../operator/dates';
import { SubscriptionUsageCardFetcher } from './SubscriptionUsageCardFetcher';

const { subscriptions } = dataCustomer(calendarOf(new Date()));

beforeAll(async () => {
  setupAllRoutines();
  setDateLocale('en-US');
  await persistor.restored;
  await signIn();
  const records = subscriptions.map(({ record }) => record);
  await store.dispatch(subscriptionsApi.util.upsertQueryData('getV2Subscriptionlist', undefined, records));
});

/** The card of one of the operator's plans; `answers` stand in for what the far end would say. */
function showCard(id: number, answers: { ovrin?: () => Answer; cms?: () => Answer } = {}) {
  const { record, ovrin } = subscriptions.find((subscription) => subscription.record.id === id)!;
  const { ovrin: answerOvrin = () => ({ body: ovrin }), cms = () => ({ body: { result: campaigns[0] } }) } = answers;
  answerWith(({ url }) => {
    if (url.startsWith('/cms/images/')) return new Promise(() => {});
    if (url.startsWith('/cms/')) return cms();
    return url === `/api/v2/subscriptions/${id}/ovrin` ? answerOvrin() : { status: 500 };
  });
  renderScreen(<SubscriptionUsageCardFetcher selectedSubscription={record} suggestTopUpDataThreshold={25} />);
}

/** Waits until what is loaded later has joined the card. */
const settle = () => act(() => new Promise(requestAnimationFrame));

it.each<{ id: number; shown: (string | RegExp)[]; hidden: string[] }>([
  { id: 1201, shown: ['No remaining data', 'Buy top-up data'], hidden: ['Gift rollover data'] },
  { id: 1202, shown: ['Could not retrieve data usage', 'Gift rollover data'], hidden: ['Buy top-up data'] },
  { id: 1204, shown: ['of 5 GB total in EU', 'You have used 1.5 GB of 4 GB data outside tavik+'], hidden: [] },
  {
    id: 1209,
    shown: [/^Ovrin campaign: 1\d days left$/, 'After that, Ovrin costs 99\u00a0kr per month'],
    hidden: ['Activate Ovrin'],
  },
  { id: 1206, shown: ['Ovrin all summer', 'Free data on tavik+'], hidden: ['Activate Ovrin'] },
  { id: 1207, shown: ['Expires soon', 'No data left', 'Expired', 'Standard', 'Not activated'], hidden: [] },
  { id: 1208, shown: ['Increase speed', '57 GB', '3 Mbit/s'], hidden: ['Share data', 'No remaining data'] },
])('plan $id shows $shown', async ({ id, shown, hidden }) => {
  showCard(id);
  await screen.findByTestId('subscriptionUsageCard');
  const options = { includeHiddenElements: true };
  for (const text of shown) expect(await screen.findByText(text, options)).toBeOnTheScreen();
  await settle();
  for (const text of hidden) expect(screen.queryByText(text, options)).toBeNull();
});

it('goes by the list while the product cannot be had, and tells more of it as soon as it can', async () => {
  const used = { totalRemainingData: 0, hasOvrin: true };
  const list = subscriptions.map(({ record }) => (record.id === 1205 ? { ...record, ...used } : record));
  await store.dispatch(subscriptionsApi.util.upsertQueryData('getV2Subscriptionlist', undefined, list));
  let answer: Answer = { status: 500 };
  showCard(1205, { ovrin: () => answer });
  await settle();
  expect(screen.getByText(/significantly reduced \(in off-net areas\)\.$/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Ovrin. You have used 6 GB of 20 GB' })).toBeOnTheScreen();
  const daysLeft = () => screen.queryByText(/^1\d days left$/, { includeHiddenElements: true });
  expect(daysLeft()).toBeNull();
  answer = { body: subscriptions.find(({ record }) => record.id === 1205)?.ovrin };
  act(() => renewTags(['Ovrin']));
  await waitFor(() => expect(daysLeft()).toBeOnTheScreen());
});

it('shows an order until the time for it has run out', async () => {
  const badge = (text: string | RegExp) => screen.queryByText(text, { includeHiddenElements: true });
  const ovrin = subscriptions.find(({ record }) => record.id === 1205)?.ovrin;
  showCard(1205);
  await waitFor(() => expect(badge(/^1\d days left$/)).toBeOnTheScreen());
  jest.useFakeTimers({ now: Date.now() });
  act(() => noteOvrinOrder(1205, ovrin?.product?.productState ?? null, 'terminating'));
  expect(badge('Deactivating')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(300_000));
  expect(badge(/^1\d days left$/)).toBeOnTheScreen();
  jest.useRealTimers();
});

it('offers the product until the operator has no record of it', async () => {
  let answer: Answer = { body: subscriptions.find(({ record }) => record.id === 1202)?.ovrin };
  showCard(1202, { ovrin: () => answer });
  await screen.findByText('Activate Ovrin');
  answer = { status: 404 };
  act(() => renewTags(['Ovrin']));
  await waitFor(() => expect(screen.queryByText('Activate Ovrin')).toBeNull());
});

it('offers the product without the campaign when the texts of the campaign cannot be had', async () => {
  showCard(1206, { cms: () => ({ status: 500 }) });
  expect(await screen.findByText('Activate Ovrin')).toBeOnTheScreen();
});

it('advertises a campaign until it is ordered', async () => {
  showCard(1206);
  expect(await screen.findByText('Ovrin all summer')).toBeOnTheScreen();
  act(() => noteOvrinOrder(1206, null, 'assigning'));
  expect(screen.getByText('Ovrin: Activating')).toBeOnTheScreen();
  expect(screen.queryByText('Ovrin all summer')).toBeNull();
});
