import '@/session/testServer';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { setDateLocale } from '@/foundation/dateLocale';
import { telemetry } from '@/foundation/telemetry';
import { localizedStrings } from '@/localization';
import { setupAllRoutines } from '@/session/login/interceptor';
import { loginSuccess } from '@/session/login/login';
import { selfServiceApi } from '@/session/queries/endpointApi';
import { enhancedApi as subscriptionsApi } from '@/session/queries/generated/subscriptions';
import { forgetChanges, noteChange, renewTags } from '@/session/requests/changes';
import { addNewUnfreezeOrder } from '@/session/state/subscriptionList';
import { persistor, store } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn } from '@/session/testServer';
import { doubleTapMs } from '@/ui/changes/useChange';
import { renderScreen } from '@/ui/testScreen';
import pages from '../../../../operator/cms/pages.json';
import { discount } from '../../../../operator/customers/base';
import { dataCustomer } from '../../../../operator/customers/dataStates';
import { businessCustomer, juniorOneTimeCodeCustomer } from '../../../../operator/customers/people';
import type { Subscription } from '../../../../operator/customers/records';
import { statusesCustomer } from '../../../../operator/customers/statuses';
import { calendarOf } from '../../../../operator/dates';
import { inLanguage } from '../../../../operator/language';
import { buildReplacementMap } from './receiptCards';
import { SubscriptionDetails } from './SubscriptionDetails';
import { SubscriptionInfoListRows } from './SubscriptionInfoListRows';

const calendar = calendarOf(new Date());
const subscriptions = [statusesCustomer, businessCustomer, juniorOneTimeCodeCustomer, dataCustomer].flatMap(
  (create) => create(calendar).subscriptions,
);

beforeAll(async () => {
  setupAllRoutines();
  setDateLocale('en-US');
  await persistor.restored;
  await signIn();
});
beforeEach(async () => {
  store.dispatch(selfServiceApi.util.resetApiState());
  const records = subscriptions.map(({ record }) => record);
  await store.dispatch(subscriptionsApi.util.upsertQueryData('getV2Subscriptionlist', undefined, records));
});

type Answers = Record<string, () => Answer | Promise<Answer>>;

/** What the far end says of a subscription, by the end of the path. */
const answersFor = ({ record, ...rest }: Subscription): Answers => ({
  '/config': () => ({ body: { amiliUrl: 'https://pay.example/' } }),
  '/network/status': () => ({ body: null }),
  '/costs': () => ({ body: rest.costs }),
  '/commitmentperiod': () => ({ body: JSON.stringify(rest.commitmentPeriod) }),
  '/zurezerada': () => (rest.simBinding ? { body: rest.simBinding } : { status: 404 }),
  '/esims': () => ({ body: rest.esims }),
  '/ovrin': () => ({ body: rest.ovrin }),
  '/user/below-age-16': () => ({ body: false }),
  [`/notifications/subscriptions/${record.id}`]: () => ({ body: inLanguage(rest.notices, 'en') }),
});

function showSubscription(id: number, special: Answers = {}) {
  const answers = { ...answersFor(subscriptions.find(({ record }) => record.id === id)!), ...special };
  answerWith(({ url }) => {
    if (url.startsWith('/cms/')) return { body: { result: pages[0] } };
    const path = url.split('?')[0] ?? '';
    return Object.entries(answers).find(([end]) => path.endsWith(end))?.[1]() ?? { status: 500 };
  });
  renderScreen(<SubscriptionDetails subscriptionId={id} />);
}

/** As the feed does when it is refreshed. */
async function renew() {
  renewTags(['Subscription', 'Zurezerada']);
  await Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk()));
}

const hasLoaded = () => waitFor(() => expect(screen.queryAllByRole('progressbar').length).toBe(0));
const sent = (end: string) => requests.filter(({ url }) => url.endsWith(end)).length;

it.each([
  { id: 1100, shown: ['Usage', 'Spending', '311,50 kr', 'Kari Nilsen', 'Change subscription'], hidden: [/frozen/] },
  { id: 1101, shown: ['Usage', 'Spending', /Parts of the functionality will be unavailable/], hidden: [] },
  { id: 1102, shown: ['The subscription has been terminated.'], hidden: ['Usage', 'Spending'] },
  { id: 1103, shown: ['Your subscription is suspended', 'Visma Amili', 'Read more here.'], hidden: ['Spending'] },
  { id: 1104, shown: ['Blocked'], hidden: ['Spending', /frozen/] },
  { id: 1105, shown: ['Thanks for your order!'], hidden: ['Change time', /starts/] },
  { id: 1106, shown: ['Thanks for your order!', 'Change time', /, 09:00/], hidden: ['Spending'] },
  { id: 1107, shown: ['Your eSIM is soon ready'], hidden: ['Thanks for your order!'] },
  { id: 1108, shown: [/You cannot service this subscription yourself/], hidden: ['Spending'] },
  { id: 1109, shown: ['Usage', 'Spending'], hidden: [] },
  { id: 1202, shown: [/couldn't retrieve this month's spending/, 'See detailed spending'], hidden: [/ kr$/, /so far/] },
  { id: 2001, shown: ['409,00 kr', 'Bakken Bygg AS'], hidden: [] },
])('subscription $id shows $shown', async ({ id, shown, hidden }) => {
  showSubscription(id);
  await hasLoaded();
  const options = { includeHiddenElements: true };
  for (const text of shown) expect(screen.getAllByText(text, options)).not.toHaveLength(0);
  for (const text of hidden) expect(screen.queryByText(text, options)).toBeNull();
});

it('asks the content service for nothing while an eSIM is on its way', async () => {
  showSubscription(1107);
  await screen.findByText('Your eSIM is soon ready');
  expect(requests.filter(({ url }) => url.startsWith('/cms/'))).toEqual([]);
});

it('lets nobody wait for the post before it is known that no eSIM is on its way', async () => {
  let status = 500;
  const { esims } = subscriptions.find(({ record }) => record.id === 1107)!;
  showSubscription(1105, { '/esims': () => ({ status, body: esims }) });
  const tryAgain = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText('Thanks for your order!')).toBeNull();
  status = 200;
  fireEvent.press(tryAgain);
  expect(await screen.findByText('Your eSIM is soon ready')).toBeOnTheScreen();
});

it.each([
  [500, 0],
  [404, 1],
])('tells at once when a number moves, and of the post only without an eSIM: %s', async (status, count) => {
  let answer: (esims: Answer) => void = () => {};
  showSubscription(1106, { '/esims': () => new Promise((resolve) => (answer = resolve)) });
  expect(await screen.findByRole('button', { name: 'Change time' })).toBeOnTheScreen();
  expect(screen.queryByText(/in the post/)).toBeNull();
  await waitFor(() => expect(sent('/esims')).toBe(1));
  answer({ status });
  await waitFor(() => expect(store.getState().eSimOrders.isLoading).toBe(false));
  expect(screen.queryAllByText(/in the post/)).toHaveLength(count);
});

it('keeps the message of a suspended subscription without the address for paying', async () => {
  showSubscription(1103, { '/config': () => ({ status: 500 }) });
  expect(await screen.findByText(/you can pay it at Visma Amili\./)).toBeOnTheScreen();
  expect(screen.getAllByRole('link')).toHaveLength(1);
});

it('tells porting times by the clocks in Norway', () => {
  const time = (utc: string) => buildReplacementMap('', utc, null).get('portingDate');
  expect(time('2026-06-10T07:00:00Z')).toBe('10th June, 09:00');
  expect(time('2026-12-31T23:30:00Z')).toBe('1st January, 00:30');
});

it('renews costs, commitment and SIM binding with the feed, and keeps what it has when that fails', async () => {
  let status = 200;
  const [plan] = subscriptions[0]!.costs;
  let costs = [plan];
  showSubscription(1100, { '/costs': () => ({ status, body: costs }) });
  expect(await screen.findByText('361,50 kr')).toBeOnTheScreen();
  await hasLoaded();

  costs = [plan, discount('Family discount', 100, '2026-12-31')];
  await act(() => renew());
  expect(await screen.findByText('261,50 kr')).toBeOnTheScreen();
  expect(screen.getByText('Family discount, ends 31.12.2026.')).toBeOnTheScreen();
  expect(['/costs', '/commitmentperiod', '/zurezerada'].map(sent)).toEqual([2, 2, 2]);

  status = 500;
  await act(() => renew());
  expect(screen.getByText('261,50 kr')).toBeOnTheScreen();
  expect(screen.queryByTestId('errorCard')).toBeNull();
});

it('recovers with the next refresh when the first load of a card has failed', async () => {
  let status = 500;
  const [plan] = subscriptions[0]!.costs;
  showSubscription(1100, { '/costs': () => ({ status, body: [plan] }) });
  const card = await screen.findByTestId('errorCard');
  expect(within(card).getByText('Spending')).toBeOnTheScreen();
  status = 200;
  await act(() => renew());
  expect(await screen.findByText('361,50 kr')).toBeOnTheScreen();
  expect(screen.queryByTestId('errorCard')).toBeNull();
});

it('leads to SIM, plan and settings while the date of the commitment is late, and when it has failed', async () => {
  jest.useFakeTimers({ now: Date.now(), doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'performance'] });
  let fail = () => {};
  let date: Answer | Promise<Answer> = new Promise((resolve) => {
    fail = () => resolve({ status: 500 });
  });
  showSubscription(1100, { '/commitmentperiod': () => date });
  const leadsOn = async () => {
    for (const name of ['SIM, PIN and PUK', 'Change subscription', 'Settings']) {
      expect(await screen.findByRole('button', { name })).toBeOnTheScreen();
    }
    expect(screen.queryByText('Contract period')).toBeNull();
  };
  await act(async () => jest.advanceTimersByTime(5000));
  await leadsOn();
  await act(async () => {
    fail();
    await Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk()));
  });
  await leadsOn();
  date = { body: '"2027-03-01"' };
  await act(() => renew());
  expect(await screen.findByText('1st March 2027')).toBeOnTheScreen();
  jest.useRealTimers();
});

it('speaks of an agreement until the operator says that there is none', async () => {
  let agreement: Answer = { body: { bindingExpirationDate: '2027-03-01' } };
  showSubscription(1100, {
    '/commitmentperiod': () => ({ body: '"2027-03-01"' }),
    '/zurezerada': () => agreement,
  });
  expect(await screen.findByText('Ravizared')).toBeOnTheScreen();
  for (const [status, label] of [
    [500, 'Ravizared'],
    [410, 'Contract period'],
    [500, 'Contract period'],
  ] as const) {
    agreement = { status };
    await act(() => renew());
    await act(() => new Promise(requestAnimationFrame));
    expect(screen.getByText(label)).toBeOnTheScreen();
  }
});

it.each([
  [null, 1],
  [undefined, 0],
])('says that there is no contract period only when that is known: %s', (commitmentPeriod, count) => {
  const { record } = subscriptions[0]!;
  const facts = { strings: localizedStrings.SubscriptionDetails.info, isSimBinding: false, subscription: record };
  renderScreen(<SubscriptionInfoListRows {...facts} commitmentPeriod={commitmentPeriod} />);
  expect(screen.getByText('User')).toBeOnTheScreen();
  expect(screen.queryAllByText('None')).toHaveLength(count);
});

it('tells that a frozen subscription is being reopened, and no longer that it is frozen', async () => {
  await act(async () => store.dispatch(addNewUnfreezeOrder(1101)));
  showSubscription(1101);
  expect(await screen.findByText('This subscription is being reopened.')).toBeOnTheScreen();
  expect(screen.queryByText(/temporarily frozen/)).toBeNull();
});

it('counts the notices that the user has asked for, and not again when a change renews them', async () => {
  const track = jest.spyOn(telemetry, 'trackFeature');
  const counted = () => track.mock.calls.filter(([{ trackingProps }]) => trackingProps.feature === 'GotNotification');
  const loads = (count: number) =>
    waitFor(() => expect(requests.filter(({ url }) => url.includes('/notifications/'))).toHaveLength(count));
  showSubscription(1100);
  await screen.findByText('A plan that fits you better');
  expect(counted()).toHaveLength(7);
  noteChange('changeownership/1100');
  forgetChanges();
  await loads(2);
  renewTags(['Notification']);
  await loads(3);
  await waitFor(() => expect(counted()).toHaveLength(14));
  track.mockRestore();
});

it('takes a dismissed notice away at once, and for good where that is accepted', async () => {
  let answer: (dismissal: Answer) => void = () => {};
  const dismissal = new Promise<Answer>((resolve) => {
    answer = resolve;
  });
  showSubscription(1100, { '/7701/dismiss': () => dismissal });
  await screen.findByText('A plan that fits you better');
  const crosses = screen.getAllByRole('button', { name: 'Close message' });
  expect(crosses).toHaveLength(7);
  const now = jest.spyOn(performance, 'now').mockReturnValue(1000);
  fireEvent.press(crosses[2]!);
  expect(screen.queryByText('A plan that fits you better')).toBeNull();
  // The second press of a double tap hits the notice that has moved up.
  fireEvent.press(crosses[3]!);
  expect(screen.getAllByRole('button', { name: 'Close message' })).toHaveLength(6);
  await act(async () => now.mockReturnValue(1000 + doubleTapMs));
  fireEvent.press(crosses[0]!);
  now.mockRestore();
  expect(screen.queryByText('Running low on data?')).toBeNull();
  await act(async () => answer({}));
  await waitFor(() =>
    expect(requests.filter(({ method }) => method === 'POST').map(({ url }) => url)).toEqual([
      '/api/notifications/subscriptions/1100/personalization/7701/dismiss',
      '/api/notifications/subscriptions/1100/dismiss/topup',
    ]),
  );

  // The operator goes on listing both.
  act(() => renewTags(['Notification']));
  expect(await screen.findByText('Running low on data?')).toBeOnTheScreen();
  expect(screen.queryByText('A plan that fits you better')).toBeNull();
});

it('takes away one of two notices that share an id and are about two numbers, wherever they stand', async () => {
  const about = (subscriptionId: number) => ({
    id: 'USERROLE',
    heading: `Who uses ${subscriptionId}?`,
    subscriptionId,
  });
  showSubscription(1100, {
    '/notifications/subscriptions/1100': () => ({ body: [about(1101), about(1109)] }),
    '/dismiss/USERROLE': () => ({}),
  });
  fireEvent.press((await screen.findAllByRole('button', { name: 'Close message' }))[0]!);
  await waitFor(() => expect(sent('/dismiss/USERROLE')).toBe(1));
  act(() => renewTags(['Notification']));
  await waitFor(() => expect(requests.filter(({ url }) => url.includes('/v2/notifications/'))).toHaveLength(2));
  const isGone = async () => {
    expect(await screen.findByText('Who uses 1109?')).toBeOnTheScreen();
    expect(screen.queryByText('Who uses 1101?')).toBeNull();
  };
  await isGone();
  showSubscription(1109, { '/notifications/subscriptions/1109': () => ({ body: [about(1101), about(1109)] }) });
  await isGone();
});

it('draws the cards when the answer about notices is empty', async () => {
  showSubscription(1100, { '/notifications/subscriptions/1100': () => ({ body: '' }) });
  await hasLoaded();
  expect(screen.getByText('311,50 kr')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Close message' })).toBeNull();
});

it('lets one of several subscriptions be the active user, for good', async () => {
  const statuses = [1100, 1109].map((subscriptionId) => ({ subscriptionId, networkStatus: 'onNet' }));
  showSubscription(1100, { '/network/status': () => ({ body: statuses }) });
  const toggle = await screen.findByRole('switch', { name: 'Active user' });
  fireEvent(toggle, 'valueChange', true);
  expect(store.getState().networkProviders.selectedSubscriptionById).toBe(1100);
  expect(toggle.props).toMatchObject({ value: true, disabled: true });
});

describe('with a one-time code', () => {
  const login = { shouldStartOnboardingWizard: false, numberOfOccurrencesOfPasswordInDataBreach: 0 };
  beforeEach(() => store.dispatch(loginSuccess({ ...login, isOtpLogin: true })));
  afterAll(() => store.dispatch(loginSuccess({ ...login, isOtpLogin: false })));

  it('shows a junior neither people nor other plans, and no way to the costs', async () => {
    showSubscription(1602);
    await hasLoaded();
    expect(screen.getByText('SIM, PIN and PUK')).toBeOnTheScreen();
    expect(screen.getByText('111,50 kr')).toBeOnTheScreen();
    for (const text of ['User', 'Owner', 'Change subscription', 'See detailed spending']) {
      expect(screen.queryByText(text)).toBeNull();
    }
    expect(sent('/zurezerada')).toBe(0);
  });

  it.each([false, true])('offers a full login in place of another porting time, unless below 16 (%s)', async (body) => {
    showSubscription(1106, { '/user/below-age-16': () => ({ body }) });
    await hasLoaded();
    await waitFor(() =>
      expect(screen.queryAllByText('Do you want to change the time of transfer?')).toHaveLength(body ? 0 : 1),
    );
    expect(screen.queryByText('Change time')).toBeNull();
  });
});
