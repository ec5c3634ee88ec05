import '../testServer';
import { telemetry } from '@/foundation/telemetry';
import { type AnalyticsService, provideAnalytics } from '@/platform/analytics';
import { selfServiceApi } from '../queries/endpointApi';
import { answerWith, requests, signIn } from '../testServer';
import { setHasInitializedUserProperties, setUserPropertiesForAnalytics } from './analyticsUser';
import { store } from './store';

const setUserProperty = jest.fn(async (_name: string, _value: string | null) => {});

beforeEach(async () => {
  setUserProperty.mockClear();
  provideAnalytics({ setUserProperty } as Partial<AnalyticsService> as AnalyticsService);
  telemetry.clearUserProperties();
  store.dispatch(selfServiceApi.util.resetApiState());
  setHasInitializedUserProperties(false);
  await signIn();
  answerWith(() => ({ body: { birthDate: `${new Date().getFullYear() - 30}-01-01` } }));
});

it('tells the age once for each login', async () => {
  await Promise.all([setUserPropertiesForAnalytics(), setUserPropertiesForAnalytics()]);
  await setUserPropertiesForAnalytics();
  expect(requests).toHaveLength(1);
  expect(setUserProperty.mock.calls).toEqual([['tavik_user_age', '30']]);
  expect(telemetry.userProperties).toEqual({ age: 30 });
});

it.each([
  ['a one-time-code login', true, { body: {} }],
  ['a user without a birth date', false, { body: {} }],
  ['a user who cannot be fetched', false, { status: 500 }],
])('knows no age for %s', async (_name, isOtpLogin, answer) => {
  answerWith(() => answer);
  await setUserPropertiesForAnalytics(isOtpLogin);
  await setUserPropertiesForAnalytics(false);
  expect(requests).toHaveLength(isOtpLogin ? 0 : 1);
  expect(setUserProperty).not.toHaveBeenCalled();
});

it('tries again when the age could not be set', async () => {
  setUserProperty.mockRejectedValueOnce(new Error('blocked'));
  await setUserPropertiesForAnalytics();
  await setUserPropertiesForAnalytics();
  expect(setUserProperty).toHaveBeenCalledTimes(2);
});

it('drops an age that arrives after the logout', async () => {
  answerWith(() => {
    setHasInitializedUserProperties(false);
    return { body: { birthDate: '1950-01-01' } };
  });
  await setUserPropertiesForAnalytics();
  expect(setUserProperty).not.toHaveBeenCalled();
});
