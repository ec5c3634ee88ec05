import { check, request } from 'react-native-permissions';
import { type AnalyticsService, provideAnalytics } from '@/platform/analytics';
import {
  hasRequestedAndroidReadPhoneStatePermissionBefore,
  PermissionHelper,
  requestAndroidReadPhoneStatePermission,
  requestAndroidWriteExternalStoragePermission,
  setHasRequestedAndroidReadPhoneStatePermission,
} from './permissions';

jest.mock('react-native-permissions', () => require('react-native-permissions/mock'));

it.each([
  ['granted', 'granted', 0, undefined],
  ['denied', 'granted', 1, undefined],
  ['denied', 'blocked', 1, 'Android write external storage denied'],
] as const)('a permission that is %s and then %s is asked for %d times', async (before, after, asked, refusal) => {
  const logEvent = jest.fn(async () => {});
  provideAnalytics({ logEvent } as Partial<AnalyticsService> as AnalyticsService);
  jest.mocked(check).mockResolvedValueOnce(before);
  jest.mocked(request).mockReset().mockResolvedValueOnce(after);
  const outcome = await requestAndroidWriteExternalStoragePermission().catch((error: Error) => error.message);
  expect(outcome).toBe(refusal);
  expect(request).toHaveBeenCalledTimes(asked);
  expect(logEvent.mock.calls).toEqual(Array(asked).fill(['ask_permission', undefined]));
});

it('gives its reason when it asks for the phone state', async () => {
  jest.mocked(check).mockResolvedValueOnce('denied');
  jest.mocked(request).mockResolvedValueOnce('granted');
  await requestAndroidReadPhoneStatePermission('Your number', 'We fill it in for you.', 'OK');
  const reason = { title: 'Your number', message: 'We fill it in for you.', buttonPositive: 'OK' };
  expect(request).toHaveBeenLastCalledWith('android.permission.READ_PHONE_STATE', reason);
});

it('every permission of an empty set has every status, and none has any', () => {
  const { isGrantedEvery, isDeniedEvery, isBlockedEvery, isDeniedAny, isBlockedAny } = PermissionHelper;
  expect([isGrantedEvery, isDeniedEvery, isBlockedEvery].map((test) => test([], undefined))).toEqual([
    true,
    true,
    true,
  ]);
  expect([isDeniedAny, isBlockedAny].map((test) => test([], {}))).toEqual([false, false]);
});

it('remembers having asked for the phone state', async () => {
  expect(await hasRequestedAndroidReadPhoneStatePermissionBefore()).toBe(false);
  await setHasRequestedAndroidReadPhoneStatePermission();
  expect(await hasRequestedAndroidReadPhoneStatePermissionBefore()).toBe(true);
});
