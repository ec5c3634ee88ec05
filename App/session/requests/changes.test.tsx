import '../testServer';
import { NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { navigationRef } from '@/foundation/navigation';
import { isUnanswered } from '@/foundation/requestErrors';
import { createAsker } from '../../../operator/asker.fixture';
import type { DialSettings } from '../../../operator/dials';
import { routes } from '../../../operator/selfServiceRoutes';
import { baseUrl } from '../http/http';
import { selfServiceApi } from '../queries/endpointApi';
import {
  enhancedApi,
  useGetSubscriptionsBySubscriptionIdCostsQuery,
  useGetV2SubscriptionlistQuery,
} from '../queries/generated/subscriptions';
import { persistor, store } from '../store/store';
import { useMonthlyRenewal } from '../store/useMonthlyRenewal';
import { answerWith, requests, signIn } from '../testServer';
import { type Change, forgetChanges, noteChange, onRenewTags, renewTags, tagOf } from './changes';
import { api } from './endpoints';
import { useGetRequest } from './requestHooks';

beforeAll(() => persistor.restored);
beforeEach(() => signIn());
afterEach(() => {
  forgetChanges();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it.each([
  ['subscriptions/7/topUps/12?upfront=true', 'Topup'],
  [`${baseUrl}v2/subscriptionList`, 'SubscriptionList'],
  ['/subscriptions/7/usage/2026/5/details', 'Usage'],
  ['subscriptions/7/costs', 'Subscription'],
  ['v4/subscriptions', 'NewSubscription'],
  ['v2/notifications/subscriptions/7', 'Notification'],
  ['feedback/tavikgateway', undefined],
  ['https://elsewhere.no/api/customer', undefined],
])('%s is under the tag %s', (url, tag) => expect(tagOf(url)).toBe(tag));

it('tells what a change makes old at once and again later, until somebody logs out', () => {
  jest.useFakeTimers();
  const tell = jest.fn();
  const forget = onRenewTags(tell);
  noteChange('family/check-new-state');
  expect(tell).not.toHaveBeenCalled();
  noteChange('subscriptions/7/topups/12');
  expect(tell.mock.calls.map(([tags]) => tags)).toEqual([
    expect.arrayContaining(['Topup', 'SubscriptionList', 'Usage']),
  ]);
  // The second of two equal changes is the one that is waited for, and another one takes nothing from it.
  noteChange('subscriptions/7/topups/12');
  noteChange('subscriptions/8/topups/12');
  jest.advanceTimersByTime(10_000);
  expect(tell).toHaveBeenCalledTimes(5);
  forgetChanges();
  jest.advanceTimersByTime(600_000);
  expect(tell).toHaveBeenCalledTimes(5);
  forget();
});

it('tells that a month is over once, by the clocks in Norway and as soon as there is a connection', async () => {
  jest.useFakeTimers({ now: new Date('2027-03-31T21:59:30Z') });
  const tell = jest.fn();
  const forget = onRenewTags(tell);
  const { onOffline, onOnline } = selfServiceApi.internalActions;
  const pass = (minutes: number) => act(() => jest.advanceTimersByTime(minutes * 60_000));
  renderHook(() => useMonthlyRenewal(), { wrapper });
  // The clock may run ahead.
  pass(1);
  act(() => store.dispatch(onOffline()));
  pass(5);
  expect(tell).not.toHaveBeenCalled();
  act(() => store.dispatch(onOnline()));
  pass(120);
  expect(tell.mock.calls).toEqual([[expect.arrayContaining(['Costs', 'FreeVoice', 'Usage']), undefined]]);
  forget();
});

it('asks for the new month each minute until the costs are answered, with a refusal, too', async () => {
  let status = 200;
  answerWith(() => ({ status, body: [] }));
  const { result } = renderHook(() => useGetSubscriptionsBySubscriptionIdCostsQuery(7), { wrapper });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  jest.useFakeTimers({ now: new Date('2027-03-31T22:00:59.500Z'), doNotFake: ['nextTick', 'queueMicrotask'] });
  await signIn();
  renderHook(() => useMonthlyRenewal(), { wrapper });
  const asked: number[] = [];
  for (status of [500, 502, 404, 200]) {
    requests.length = 0;
    act(() => jest.advanceTimersByTime(60_000));
    await act(async () => void (await Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk()))));
    asked.push(requests.length);
  }
  expect(asked).toEqual([1, 1, 1, 0]);
});

const mona = {
  name: 'Mona Solberg',
  dateOfBirth: '1990-01-01',
  address: { streetAddress: 'Havnegata 3', postCode: '0184', city: 'Oslo' },
};
const child = { ...mona, dateOfBirth: '2014-02-01' };
const consents = { publicConsentId: 'marketing-3', consentAndReservations: [] };
const extraEsim = { slaveSimServices: [{ simServiceType: 'extraDataSim', isEsim: true }] };

it.each<[order: string, customer: string, body?: unknown]>([
  ['POST subscriptions/1801/change?offeringId=8102-ARS', 'family'],
  ['POST subscriptions/1100/zurezerada/rebind', 'statuses', '8102'],
  ['POST subscriptions/1001/topups/TOPUP1', 'private'],
  ['POST subscriptions/1001/dataroamingpackages/9101', 'private'],
  ['POST subscriptions/1001/ovrin', 'private'],
  ['POST subscriptions/1001/datagift?recipientSubscriptionId=1002&bytesToGift=107374182', 'private'],
  ['POST subscriptions/1001/services/clbs', 'private'],
  ['POST subscriptions/1207/subscription-services/netflix/order/8163', 'data'],
  ['POST subscriptions/1001/slavesimservices', 'private', extraEsim],
  ['PUT v2/subscriptions/1002/user', 'private', mona],
  ['PUT v2/subscriptions/1001/user', 'private', child],
  ['PUT v2/consents', 'statuses', consents],
  ['POST v4/subscriptions', 'newcomer', { offeringId: '8102' }],
  ['DELETE subscriptions/1503/freevoice', 'owner'],
  ['POST subscriptions/1101/unfreeze', 'statuses'],
  ['POST changeownership/merge/1190/newownerapprove', 'statuses'],
])('%s makes old whatever the operator answers otherwise once it has delivered', (order, customer, body = null) => {
  const settings: DialSettings = { customer, delay: 0, clockAhead: 0, deliverAfter: 'on demand', paths: {} };
  const ask = createAsker(settings, new Date('2026-05-12T10:00:00Z'));
  const [, id = ''] = order.match(/subscriptions\/(\d+)/) ?? [];
  const reads = Object.keys(routes)
    .filter((route) => /^GET [^{]*(\{id\}[^{]*)?$/.test(route))
    .map((route) => route.replace('{id}', id))
    .filter((read) => tagOf(read.slice(4)));
  const look = (read: string) => {
    try {
      return JSON.stringify(ask(customer, read));
    } catch {
      return 'refused';
    }
  };
  const before = reads.map(look);
  ask(customer, order, body);
  settings.deliverAfter = 0;
  const changed = reads.filter((read, index) => look(read) !== before[index]);

  const told = new Set<unknown>();
  const forget = onRenewTags((tags) => {
    for (const tag of tags) told.add(tag);
  });
  noteChange(order.replace(/^\w+ /, ''));
  forget();
  expect(changed).not.toEqual([]);
  expect(changed.filter((read) => !told.has(tagOf(read.slice(4))))).toEqual([]);
});

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

it('renews what is shown of it on both ways to the operator, and keeps the old answer if that fails', async () => {
  let gigabytes = 1;
  let isUsageDown = false;
  answerWith(({ url }) => {
    if (url.includes('usage')) return isUsageDown ? { status: 500 } : { body: { gigabytes } };
    return { body: url.includes('subscriptionlist') ? [{ id: gigabytes }] : {} };
  });
  const { result } = renderHook(
    () => ({
      list: useGetV2SubscriptionlistQuery().data,
      usage: useGetRequest('subscriptions/7/usage')[0],
      user: useGetRequest('user')[0],
    }),
    { wrapper },
  );
  const shows = (amount: number) =>
    waitFor(() =>
      expect(result.current).toMatchObject({ list: [{ id: amount }], usage: { data: { gigabytes: amount } } }),
    );
  await shows(1);

  gigabytes = 2;
  await act(() => api.topups(7).POST());
  await shows(2);
  isUsageDown = true;
  gigabytes = 3;
  await act(() => api.topups(7).POST());
  await waitFor(() => expect(result.current.list).toEqual([{ id: 3 }]));
  await waitFor(() => expect(requests.filter(({ url }) => url.includes('usage'))).toHaveLength(3));
  expect(result.current.usage).toMatchObject({ data: { gigabytes: 2 }, isError: false, isLoading: false });
  expect(requests.filter(({ url }) => url.endsWith('/user'))).toHaveLength(1);
});

const { postSubscriptionsBySubscriptionIdZurezeradaRebind: rebind } = enhancedApi.endpoints;

it.each<[string, () => Promise<unknown>]>([
  ['older requests', () => api.topups(7).withTimeout(100).POST()],
  ['generated queries', () => store.dispatch(rebind.initiate({ subscriptionId: 7, systemString: '15' })).unwrap()],
])('takes a change for made whose answer was lost, but not one that was refused, with the %s', async (_name, send) => {
  const tell = jest.fn();
  const forget = onRenewTags(tell);
  const isLost = () => send().then(() => 'accepted', isUnanswered);
  for (const [answer, lost] of [
    [{ status: 409 }, false],
    [{ status: 503 }, false],
    [{ status: 502 }, true],
    [{ status: 504 }, true],
    [{ body: ' <!doctype html>Back soon' }, true],
  ] as const) {
    answerWith(() => answer);
    expect(await isLost()).toBe(lost);
  }
  expect(tell).toHaveBeenCalledTimes(3);
  const loseConnection = () =>
    jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError('Network request failed'));
  answerWith(() => new Promise(() => {}));
  loseConnection();
  expect(await isLost()).toBe(true);
  expect(tell).toHaveBeenCalledTimes(4);

  // Nothing goes out without a connection.
  const { onOffline, onOnline } = selfServiceApi.internalActions;
  store.dispatch(onOffline());
  loseConnection();
  expect(await isLost()).toBe(false);
  expect(tell).toHaveBeenCalledTimes(4);
  store.dispatch(onOnline());
  forget();
});

it('renews what is still being loaded as soon as that has ended: it may have been answered before the change', async () => {
  const answers: (() => void)[] = [];
  answerWith(() => new Promise((resolve) => answers.push(() => resolve({ body: { asked: answers.length } }))));
  const { result } = renderHook(() => useGetRequest('subscriptions/7/usage')[0]);
  await waitFor(() => expect(answers).toHaveLength(1));
  await act(async () => renewTags(['Usage']));
  await act(async () => answers[0]?.());
  await waitFor(() => expect(answers).toHaveLength(2));
  expect(result.current.data).toEqual({ asked: 1 });
  await act(async () => answers[1]?.());
  await waitFor(() => expect(result.current.data).toEqual({ asked: 2 }));
});

it('leaves alone what a screen shows that has sent the change itself, until that loads anew', async () => {
  const [here, elsewhere] = ['here', 'elsewhere'].map((key) => ({ key, name: key }));
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const inFront = jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue(here);
  answerWith(({ method }) => {
    // Whoever has sent it elsewhere is here again by then.
    if (method === 'POST') inFront.mockReturnValue(here);
    return { body: {} };
  });
  const { result } = renderHook(() => useGetRequest('subscriptions/7/topups'), {
    wrapper: ({ children }) => <NavigationRouteContext value={here}>{children}</NavigationRouteContext>,
  });
  await waitFor(() => expect(result.current[0].isSuccess).toBe(true));
  let change: Change | undefined;
  const forget = onRenewTags((_tags, told) => {
    change = told;
  });
  const tellAgain = () => act(async () => renewTags(['Topup'], change));
  const methods = () => requests.map(({ method }) => method).join(' ');
  await act(() => api.topups(7).POST());
  await tellAgain();
  expect(methods()).toBe('GET POST');
  await act(() => result.current[1]());
  await tellAgain();
  await waitFor(() => expect(methods()).toBe('GET POST GET GET'));

  inFront.mockReturnValue(elsewhere);
  await act(() => api.topups(7).POST());
  await waitFor(() => expect(methods()).toBe('GET POST GET GET POST GET'));
  forget();
});
