import '@/session/testServer';
import { act, renderHook } from '@testing-library/react-native';
import * as analytics from '@/foundation/analytics';
import { telemetry } from '@/foundation/telemetry';
import { store } from '@/session/store/store';
import { answerWith, requests, signIn, until } from '@/session/testServer';
import { type Session, useSessionTracking } from './sessionTracking';

it('tells of the first subscription once, however late the age of the user comes', async () => {
  await signIn({ sub: 'kari' });
  let answerUser = () => {};
  const isAnswered = new Promise<void>((resolve) => {
    answerUser = resolve;
  });
  answerWith(() => isAnswered.then(() => ({ body: { birthDate: '1990-01-01' } })));
  const track = jest.spyOn(telemetry, 'trackFeature').mockImplementation(() => {});
  const setProperties = jest.spyOn(telemetry, 'setUserProperties');

  const { subscriptionList } = store.getState();
  const session = { isLoggedIn: true, isOtpLogin: false, subscriptionList };
  const choose = (id: number | null): Session => ({
    ...session,
    subscriptionList: { ...subscriptionList, currentSubscriptionId: id },
  });
  const { rerender } = renderHook(useSessionTracking, { initialProps: choose(null) });
  for (const id of [null, 7, 7, 8]) rerender(choose(id));
  await until(() => requests.length > 0);
  answerUser();
  await act(() => until(() => setProperties.mock.calls.length > 0));
  const tracked = track.mock.calls.map(([{ featureType }]) => featureType);
  expect(tracked).toEqual(['AutoSelectedSubscription', 'ChangedSubscription']);
});

it.each([
  ['counts the subscriptions of a list', null, 1],
  ['counts nothing when there is no list', 'No network', 0],
])('%s', (_what, error, times) => {
  const count = jest.spyOn(analytics, 'trackSubscriptionStatistics').mockClear();
  const { subscriptionList } = store.getState();
  const load = (isLoading: boolean): Session => ({
    isLoggedIn: false,
    isOtpLogin: false,
    subscriptionList: { ...subscriptionList, isLoading, error },
  });
  const { rerender } = renderHook(useSessionTracking, { initialProps: load(true) });
  rerender(load(false));
  expect(count).toHaveBeenCalledTimes(times);
});
