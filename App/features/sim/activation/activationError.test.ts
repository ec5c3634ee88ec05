import { FAKE_ERROR_USER_INFOS } from '@/platform/esimMocks';
import { getErrorCodes, parseEsimErrorForAndroid } from './activationError';

const refusal = (smdxSubjectCode: string, smdxReasonCode: string) => ({
  operationCode: 10,
  smdxSubjectCode,
  smdxReasonCode,
});

it.each([
  [FAKE_ERROR_USER_INFOS.StorageError, 'NotEnoughStorage'],
  [FAKE_ERROR_USER_INFOS.DownloadRetryLimit, 'RetryLimitReached'],
  [FAKE_ERROR_USER_INFOS.PhoneDefective, 'PhoneDefective'],
  [FAKE_ERROR_USER_INFOS.PhoneBlocked, 'PhoneBlocked'],
  [FAKE_ERROR_USER_INFOS.MatchingIdRefused, 'MatchingIdRefused'],
  [{ ...refusal('8.8.5', '6.4'), errorCode: 10004 }, 'NotEnoughStorage'],
  [refusal('8.1.1', '6.4'), 'Unknown'],
  [{ ...refusal('8.8.5', '6.4'), operationCode: 5 }, 'Unknown'],
  [{}, 'Unknown'],
])('%j means %s', (details, reason) => {
  expect(parseEsimErrorForAndroid(details)).toBe(reason);
});

it('reports codes alone', () => {
  const error = { reason: 'Unknown', operationCode: 0, errorCode: 7, smdxReasonCode: '', code: 'LPA:1$a$b' } as const;
  expect(getErrorCodes(error)).toEqual({ errorCode: 7 });
});
