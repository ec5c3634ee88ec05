import '../testServer';
import { failureText } from '@/foundation/failureText';
import { logger } from '@/foundation/logger';
import { localizedStrings } from '@/localization';
import { appVersionAndBuildNumber, defaultTimeout } from '../http/http';
import { setBankIdToken } from '../login/bankId';
import { clearForbiddenNetworkError } from '../login/forbiddenNetworkError';
import { ApiTokens } from '../login/tokens';
import { apiRequest } from '../requests/request';
import { dispatch, persistor, store } from '../store/store';
import { type Answer, answerWith, createToken, requests, until } from '../testServer';
import { getErrorWithFallback, selfServiceApi } from './endpointApi';
import { enhancedApi as customerApi } from './generated/customer';
import { enhancedApi as settingsApi } from './generated/settings';
import { enhancedApi as subscriptionsApi } from './generated/subscriptions';

const report = jest.spyOn(logger, 'error');
const breadcrumb = jest.spyOn(logger, 'breadcrumb');
const breadcrumbs = () => breadcrumb.mock.calls.filter(([message]) => message.startsWith('api_'));

const { getSettings } = settingsApi.endpoints;
const fetchSettings = () => dispatch(getSettings.initiate(undefined, { forceRefetch: true, subscribe: false }));

const logIn = (accessToken: string) =>
  ApiTokens.set({ accessToken, refreshToken: 'refresh', expiresAt: Date.now() + 3_600_000, idToken: 'id' });

/** Answers the API's requests in turn, the last answer again and again, and every refresh with the token "new". */
function answerInTurn(...answers: Answer[]): void {
  answerWith(({ url }) => {
    if (!url.startsWith('/id/')) return (answers.length > 1 ? answers.shift() : answers[0]) ?? {};
    const access_token = createToken({ sub: 'new' });
    return { body: { access_token, refresh_token: 'refresh 2', id_token: 'id', expires_in: 3600 } };
  });
}

const apiRequests = () => requests.filter(({ url }) => url.startsWith('/api/'));

beforeAll(() => persistor.restored);

beforeEach(async () => {
  await logIn(createToken({ sub: 'old' }));
  answerWith(() => ({ body: null }));
  jest.clearAllMocks();
});

afterEach(() => {
  dispatch(selfServiceApi.util.resetApiState());
  dispatch(clearForbiddenNetworkError());
});

it.each([404, 410])('takes %d for an answer where a subscription may have no such agreement', async (status) => {
  answerWith(() => ({ status, body: { message: 'none' } }));
  const { getSubscriptionsBySubscriptionIdZurezerada } = subscriptionsApi.endpoints;
  const { data, isSuccess } = await dispatch(getSubscriptionsBySubscriptionIdZurezerada.initiate(1));
  expect({ data, isSuccess }).toEqual({ data: null, isSuccess: true });
  expect(report).not.toHaveBeenCalled();
});

it.each([
  ['null for an empty list', null, { data: [], isError: false }],
  ['an object for a failure', { message: 'Too many requests' }, { data: undefined, isError: true }],
])('takes %s where it has asked for a list', async (_what, body, expected) => {
  answerWith(() => ({ body }));
  const { data, isError } = await dispatch(subscriptionsApi.endpoints.getV2Subscriptionlist.initiate());
  expect({ data, isError }).toEqual(expected);
});

it('takes a message alone for a failure, whatever it has asked for', async () => {
  answerWith(() => ({ body: { message: 'Too many requests' } }));
  const { data, isError } = await dispatch(subscriptionsApi.endpoints.getSubscriptionsBySubscriptionId.initiate(1));
  expect({ data, isError }).toEqual({ data: undefined, isError: true });
  await expect(apiRequest({ options: { url: 'config' } })).rejects.toThrow('a message');
});

it('sends the common headers, the bearer token and a BankID token as it is held', async () => {
  dispatch(setBankIdToken({ bankIDAccessToken: 'bankid', expiresIn: 1 }));
  await fetchSettings();
  expect(requests[0]).toMatchObject({
    method: 'GET',
    url: '/api/settings',
    headers: {
      authorization: `Bearer ${createToken({ sub: 'old' })}`,
      'x-nbid-token': 'bankid',
      'x-tavik-client-id': 'SelfServiceApp',
      'x-tavik-app-version': appVersionAndBuildNumber,
      'x-tavik-install-id': expect.stringMatching(/^[\da-f-]{36}$/),
      'x-correlation-id': expect.stringMatching(/^[\da-f-]{36}$/),
      'accept-language': 'en-US',
      'content-type': 'application/json',
      'cache-control': 'no-store',
    },
  });
});

describe('after a 401', () => {
  it('refreshes the tokens and sends once more under the same correlation id', async () => {
    answerInTurn({ status: 401, body: 'Log in first' }, { body: { locale: 'en-US' } });
    expect((await fetchSettings()).data).toEqual({ locale: 'en-US' });

    const [first, second] = apiRequests();
    expect(second?.headers.authorization).toBe(`Bearer ${createToken({ sub: 'new' })}`);
    const correlationId = first?.headers['x-correlation-id'];
    expect(second?.headers['x-correlation-id']).toBe(correlationId);
    const trace = expect.objectContaining({ correlationId, endpoint: 'getSettings' });
    expect(breadcrumbs()).toEqual([
      ['api_request', trace],
      ['api_request_success', trace],
    ]);
    expect(report).not.toHaveBeenCalled();
  });

  it('takes a second one as the answer', async () => {
    answerInTurn({ status: 401 });
    expect((await fetchSettings()).error).toMatchObject({ status: 401 });
    expect(apiRequests()).toHaveLength(2);
  });

  it('fails without a status when the refresh fails', async () => {
    answerWith(() => ({ status: 401 }));
    const { error } = await fetchSettings();
    expect(error).not.toHaveProperty('status');
    expect(failureText(error)).toBe(localizedStrings.Errors.unknown_error);
  });

  it('does not send again in the name of the person who has logged in meanwhile', async () => {
    answerWith(async () => {
      await ApiTokens.delete();
      await logIn(createToken({ sub: 'next' }));
      return { status: 401 };
    });
    await fetchSettings();
    expect(requests).toHaveLength(1);
  });
});

it.each([
  [{ error: 'invalidUser' }, 'invalidUser'],
  [{ error: 'notAllowedForSubscriptionLogins' }, 'notAllowedForSubscriptionLogins'],
  [{ error: 'somethingElse' }, 'otherError'],
  [null, 'otherError'],
])('keeps why a 403 was answered: %j', async (body, kind) => {
  answerWith(() => ({ status: 403, body }));
  const { error } = await fetchSettings();
  expect(store.getState().forbiddenNetworkError.forbiddenType).toBe(kind);
  expect(failureText(error)).toBe(localizedStrings.ForbiddenNetworkAccess.message.otherError);
});

it('reports a failure with what the server said, but without its secrets', async () => {
  answerWith(() => ({ status: 500, body: { reason: 'busy', refreshToken: 'secret', status: 'mine', url: 'mine' } }));
  await fetchSettings();
  expect(report).toHaveBeenCalledWith(
    expect.objectContaining({ name: 'EndpointApiError', message: 'api_request_error' }),
    expect.objectContaining({ reason: 'busy', refreshToken: '***', status: 500, url: 'getSettings' }),
  );
  expect(breadcrumbs().at(-1)?.[0]).toBe('api_request_success');
});

it('ends a request that takes too long, and reports that only when asked to', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask', 'Date'] });
  try {
    answerWith(() => new Promise(() => {}));
    const settings = fetchSettings();
    await until(() => requests.length === 1);
    jest.advanceTimersByTime(defaultTimeout);
    const { error } = await settings;
    expect(error).toMatchObject({ status: 'TIMEOUT_ERROR' });
    expect(failureText(error)).toBe(localizedStrings.Errors.timeout_error);
    expect(report).not.toHaveBeenCalled();
    expect(breadcrumbs()).toHaveLength(1);
  } finally {
    jest.useRealTimers();
  }
});

describe('what goes out', () => {
  const { postSettingsSubscriptionsBySubscriptionIdVoicewhitelistAndMsisdnMetadata: setMetadata } =
    settingsApi.endpoints;
  const selfServiceApiBlModelsSetVoiceWhitelistMetadata = { emoji: '', nickname: '' };

  it.each([
    ['41234567', '41234567'],
    ['+4741234567', '+4741234567'],
    ['../../../user?a=1#b', '..%2F..%2F..%2Fuser%3Fa%3D1%23b'],
    ['%2e%2e', '%252e%252e'],
  ])('holds the path value %s in its place', async (msisdn, written) => {
    await dispatch(
      setMetadata.initiate({ subscriptionId: 1001, msisdn, selfServiceApiBlModelsSetVoiceWhitelistMetadata }),
    );
    expect(requests.map(({ url }) => url)).toEqual([
      `/api/settings/subscriptions/1001/voicewhitelist/${written}/metadata`,
    ]);
  });

  it.each(['.', '..'])('is nothing for the path value %s', async (msisdn) => {
    const answer = await dispatch(
      setMetadata.initiate({ subscriptionId: 1001, msisdn, selfServiceApiBlModelsSetVoiceWhitelistMetadata }),
    );
    expect(answer.error).toBeDefined();
    expect(requests).toHaveLength(0);
  });

  it('is a text in quotes, and the contact number without them', async () => {
    const { putSubscriptionsBySubscriptionIdUserName: setName } = subscriptionsApi.endpoints;
    await dispatch(setName.initiate({ subscriptionId: 1001, systemString: 'Kari "K" ' }));
    await dispatch(customerApi.endpoints.putCustomerContactphone.initiate(41234567));
    expect(requests.map(({ body }) => body)).toEqual(['"Kari \\"K\\" "', '41234567']);
  });
});

it.each([
  ['what the server says', { status: 422, data: { title: 'Not now', detail: 'Wait a day' } }, 'Not now', 'Wait a day'],
  ['no title without a text', { status: 422, data: { title: 'Not now' } }, undefined, 'unknown_error'],
  ['that nothing was reached', { status: 'FETCH_ERROR', error: 'dns' }, undefined, 'network_error'],
  ['little of anything else', 'dns', undefined, 'unknown_error'],
] as const)('tells %s in the form of the server', (_what, error, title, text) => {
  const { Errors } = localizedStrings;
  const detail = text === 'Wait a day' ? text : Errors[text];
  expect(getErrorWithFallback(error).data).toEqual({ title: title ?? Errors.default_error_title, detail });
});
