/*
 * Checks the URLs that the endpoint factories write, and then how some endpoints behave when
 * called: refusing dot segments, leaving out the access token, refreshing the store and sorting an
 * answer. The URL table compares strings alone. The other tests set the server's answer with
 * answerWith, call an endpoint, and look at the recorded requests, the store or the returned
 * value.
 */
import '../testServer';
import { createCancelSource } from '../http/http';
import { ApiTokens, type ITokens } from '../login/tokens';
import { persistor, store } from '../store/store';
import { answerWith, createToken, requests, until } from '../testServer';
import { api, apiUrls } from './endpoints';
import { apiRequest } from './request';

/**
 * The expiry lies 3,600,000 ms, one hour, after this file loads, so the access token is still
 * current while the tests run.
 */
const tokens: ITokens = {
  accessToken: createToken({ sub: 'Kari' }),
  refreshToken: 'refresh',
  expiresAt: Date.now() + 3_600_000,
  idToken: 'id',
};

beforeAll(() => persistor.restored);
beforeEach(() => ApiTokens.set(tokens));

/**
 * The last minute of January in local time. Date counts this month as 0 and the URL must say 1;
 * west of Greenwich, a conversion to UTC would already give February.
 */
const january = new Date(2025, 0, 31, 23, 59);

// A plus sign stays as it is in a path segment but must become %2B in a query, where it can be
// read as a space. A slash inside a value must not start a new segment.
it.each([
  [apiUrls.costs(1001), 'subscriptions/1001/costs'],
  [apiUrls.subscriptionSimcardCodes(1001, '8947/../1'), 'subscriptions/1001/simcards/8947%2F..%2F1/codes'],
  [apiUrls.activateSIM('8947', '+4741234567'), 'v2/simcards/8947/activate?msisdn=%2B4741234567'],
  [apiUrls.historicalUsage(1001, january, 'nb-NO'), 'subscriptions/1001/usage/2025/1?localeIdentifier=nb-NO'],
  [apiUrls.usageDetails(1, january, undefined, 'en-US'), 'subscriptions/1/usage/details?localeIdentifier=en-US'],
  [apiUrls.usageDetails(1, january, false, 'en-US'), 'subscriptions/1/usage/2025/1/details?localeIdentifier=en-US'],
  [apiUrls.changeSubscriptionV2(1, 'a&b'), 'subscriptions/1/change?offeringId=a%26b'],
  [api.addSubscriptionByMsisdn('+4741234567').url, 'subscriptions/add/+4741234567'],
  [api.cancelValueAddedService('TULVA').url, 'customer/valueaddedservices/TULVA/cancel'],
  [api.changeOwnershipBySubscriptionId(7).url, 'changeownership/7?extendedModel=true'],
  [api.validGiftRecipient({ subscriptionId: 7, msisdn: '41234567' }).url, 'subscriptions/7/validgiftrecipient'],
  [api.validGiftRecipient({ msisdn: '41234567' }).url, 'validgiftrecipient?msisdn=41234567'],
  [
    api.giftData(1024, 7, '41234567', 8).url,
    'subscriptions/7/datagift?donorSubscriptionId=7&recipientSubscriptionId=8&bytesToGift=1024',
  ],
  [
    api.giftData(1024, 7, '41234567').url,
    'subscriptions/7/datagift/41234567?donorSubscriptionId=7&recipientMsisdn=41234567&bytesToGift=1024',
  ],
  [api.getOneTimeAccessCode().url, 'otac'],
])('writes %s', (url, expected) => {
  expect(url).toBe(expected);
});

it.each(['.', '..'])('sends nothing for the path value "%s"', async (encodedId) => {
  answerWith(() => ({}));
  // Percent-encoding leaves dots unchanged, and resolving the URL would then drop or climb a
  // segment. Building the endpoint must not throw: the refusal arrives as a rejected promise.
  await expect(api.changeOwnershipByEncodedId(encodedId).GET()).rejects.toThrow('attempting to request');
  await expect(
    apiRequest({ options: { url: apiUrls.getService(7, encodedId), cancelToken: createCancelSource().token } }),
  ).rejects.toThrow();
  expect(requests).toHaveLength(0);
});

it('asks the FAQ without the access token, and all else with it', async () => {
  answerWith(() => ({ body: [] }));
  await api.faq('all').GET();
  await api.user().GET();
  expect(requests.map(({ headers }) => headers.authorization)).toEqual([undefined, `Bearer ${tokens.accessToken}`]);
});

it('loads the subscription list again once a code has been accepted', async () => {
  answerWith(({ url }) => ({ body: url.includes('verify') ? { validationStatus: 'valid' } : [{ id: 7 }] }));
  await api.verifySubscriptionById(7).POST({ subscriptionId: 7, verificationCode: '123456' });
  // The refresh is not awaited by the verify call, so the test has to wait for the store to fill.
  await until(() => store.getState().subscriptionList.subscriptions.length > 0);
  expect(requests.map(({ url }) => url)).toEqual(['/api/subscriptions/7/verify', '/api/v2/subscriptionList']);
});

it('sorts the agreements by what remains', async () => {
  // The answer lists 12 before 2, so the first check fails without sorting and the second fails
  // with it.
  const [long, short] = [{ remainingNumberOfPeriods: 12 }, { remainingNumberOfPeriods: 2 }];
  answerWith(() => ({ body: { equipmentUpgradeAgreements: [], downPaymentAgreements: [long, short] } }));
  expect(await api.agreementsDetails(true).GET()).toMatchObject({ downPaymentAgreements: [short, long] });
  expect(await api.agreementsDetails(false).GET()).toMatchObject({ downPaymentAgreements: [long, short] });
  answerWith(() => ({ body: null }));
  expect(await api.agreementsDetails(true).GET()).toEqual({
    equipmentUpgradeAgreements: [],
    downPaymentAgreements: [],
  });
});
