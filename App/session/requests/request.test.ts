/*
 * Drives `apiRequest` and the layers beneath it with requests to a local test server, and checks
 * both what arrives there and what the caller gets back. A test sets the answer with `answerWith`,
 * sends, and then reads `requests`, the logger spies or the `dispatch` mock. The store is a stub,
 * set up once for all tests, as are the routines. Tokens, configuration and the HTTP adapter are
 * shared state too, so a test that depends on one of them sets it first.
 */
import '../testServer';
import { failureText } from '@/foundation/failureText';
import { logger } from '@/foundation/logger';
import { localizedStrings } from '@/localization';
import { ConfigHandler } from '../configuration/configuration';
import { getDefaultConfig } from '../configuration/configurationDefaults';
import { endSession } from '../currentSession';
import { type ApiRequestSpec, apiClient, createCancelSource, isCancellation } from '../http/http';
import { CachingHandler, EXPIRATIONS } from '../http/requestCache';
import { setForbiddenNetworkError } from '../login/forbiddenNetworkError';
import { setupAllRoutines } from '../login/interceptor';
import { ApiTokens } from '../login/tokens';
import { provideStore } from '../storeRef';
import { type Answer, address, answerWith, createToken, requests, until } from '../testServer';
import { ApiRequestCache, apiRequest } from './request';

const { Errors } = localizedStrings;
const dispatch = jest.fn();
const log = jest.spyOn(logger, 'log');
const breadcrumb = jest.spyOn(logger, 'breadcrumb');

/**
 * A stub with just this slice of state, hence the cast through `unknown`. Actions go to the
 * `dispatch` mock and change nothing; tests read them from its calls.
 */
const state = { selfServiceApi: { config: { online: true } } };
provideStore({ dispatch, getState: () => state } as unknown as Parameters<typeof provideStore>[0]);
setupAllRoutines();

const get = (url: string, rest?: Partial<ApiRequestSpec>): ApiRequestSpec => ({ options: { url }, ...rest });

/** Answers nobody before `release` is called. */
function holdAnswers(answer: Answer) {
  // The executor of a promise runs at once, so the real `resolve` has replaced this empty function
  // before `release` is returned.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  // All requests wait for the same promise: one `release()` answers those that are held and lets
  // later ones through without delay.
  answerWith(() => released.then(() => answer));
  return release;
}

/**
 * The access token is valid for another hour (3,600,000 ms), so a refresh in these tests comes
 * from a 401 or a direct call, not from the clock.
 */
const logIn = () =>
  ApiTokens.set({
    accessToken: createToken({ sub: 'Kari' }),
    refreshToken: 'refresh',
    expiresAt: Date.now() + 3_600_000,
    idToken: 'id',
  });

beforeEach(() => {
  // The body is JSON, quotes included, and reaches the caller as the string `fine`.
  answerWith(() => ({ body: '"fine"' }));
  // Clears the recorded calls but keeps the implementations, so the spies go on working in the
  // next test.
  jest.clearAllMocks();
});

describe('identical requests in flight', () => {
  it('are sent once, and again after they have settled', async () => {
    const release = holdAnswers({ body: { name: 'Kari' } });
    // The second call passes `force`. That skips a kept answer, but still joins a request that is
    // in flight.
    const both = Promise.all([apiRequest(get('user')), apiRequest(get('user'), undefined, true)]);
    await until(() => requests.length === 1);
    release();
    expect(await both).toEqual([{ name: 'Kari' }, { name: 'Kari' }]);
    expect(requests).toHaveLength(1);
    // Logging sits below the sharing, so two callers leave one breadcrumb.
    expect(breadcrumb.mock.calls.filter(([message]) => message === 'api_request')).toHaveLength(1);
    // A settled request leaves no entry behind, which is why the next call goes to the server
    // again.
    expect(ApiRequestCache.promises).toEqual({});
    await apiRequest(get('user'));
    expect(requests).toHaveLength(2);
  });

  // Each row differs from a plain `user` request in a part of the cache key. The last one matters
  // because its result differs: a shared 404 would give null to a caller that expects an error.
  it.each<[string, Partial<ApiRequestSpec>]>([
    ['another header', { options: { url: 'user', headers: { 'X-Nbid-Token': 'bankid' } } }],
    ['another body', { options: { url: 'user', method: 'POST', data: { name: 'Ola' } } }],
    ['another reading of a 404', { returnNullOn404: true }],
  ])('are not those with %s', async (_difference, other) => {
    await Promise.all([apiRequest(get('user')), apiRequest(get('user', other))]);
    expect(requests).toHaveLength(2);
  });

  it('fail together when cancelled, and nobody joins a cancelled one', async () => {
    const release = holdAnswers({ body: '"late"' });
    const source = createCancelSource();
    // The cancel token is not part of the key, so these two share one request although their
    // tokens differ. The `catch` turns each rejection into a value and is attached before the
    // cancelling, so no rejection goes unhandled.
    const cancelled = [
      apiRequest({ options: { url: 'user', cancelToken: source.token } }),
      apiRequest({ options: { url: 'user', cancelToken: createCancelSource().token } }),
    ].map((request) => request.catch((error) => error));
    await until(() => requests.length === 1);
    source.cancel('left the screen');
    // Sent in the same tick as the cancelling, when the old request may still be listed as in
    // flight. The `isCancelled` rule of the cache has to keep this one from joining it.
    const next = apiRequest(get('user'));
    release();
    // The second caller fails as well, though nobody cancelled its own token. `sendUntilCancelled`
    // is there for callers that must survive this.
    expect((await Promise.all(cancelled)).map(isCancellation)).toEqual([true, true]);
    expect(await next).toBe('late');
    expect(log).not.toHaveBeenCalled();
  });
});

it('asks a phone to keep nothing, and names no type of a body that is not there', async () => {
  await apiRequest({ options: { url: 'order', method: 'POST' } });
  const { 'cache-control': caching, 'content-type': type } = requests[0]?.headers ?? {};
  expect([caching, type]).toEqual(['no-store', undefined]);
});

describe('the outcome', () => {
  it('of a 404 is null where that is asked for', async () => {
    answerWith(() => ({ status: 404 }));
    expect(await apiRequest(get('order', { returnNullOn404: true }))).toBeNull();
    await expect(apiRequest(get('order'))).rejects.toMatchObject({ response: { status: 404 } });
  });

  it.each<[string, Partial<ApiRequestSpec['options']>, Answer, unknown]>([
    ['a web page in place of a record', {}, { body: '<html>' }, 'failed'],
    ['a web page in place of an answer to a change', { method: 'POST' }, { body: '<html>' }, 'failed'],
    [
      'a bare address where one is asked for',
      { takesText: true },
      { body: 'https://id.example' },
      'https://id.example',
    ],
    ['nothing at all', {}, { status: 204 }, null],
  ])('of %s', async (_answer, options, answer, outcome) => {
    answerWith(() => answer);
    const request = apiRequest({ options: { url: 'user', ...options } });
    // A rejection counts as `failed` just when it carries a message for the user; without one the
    // result is falsy and the case fails.
    expect(await request.catch(({ userFriendlyMessage }) => userFriendlyMessage && 'failed')).toBe(outcome);
  });

  // Null passes because `apiRequest` returns it before `readList` looks at the body. The object
  // stands for an error message sent in place of the list.
  it.each([
    ['a list', [1], [1]],
    ['nothing', null, null],
    ['an object', { message: 'Too many requests' }, 'failed'],
  ])('of %s where a list is asked for', async (_answer, body, outcome) => {
    answerWith(() => ({ body }));
    expect(await apiRequest(get('costs', { isList: true })).catch(() => 'failed')).toEqual(outcome);
  });

  // The unreadable body must not hide the 404, or `returnNullOn404` would have nothing to go by.
  it('keeps the status of an error that a web page tells', async () => {
    answerWith(() => ({ status: 404, body: '<html>' }));
    expect(await apiRequest(get('order', { returnNullOn404: true }))).toBeNull();
  });

  it('after a 401 is that of the repeat, under a correlation id of its own', async () => {
    await logIn();
    answerWith(({ url, headers }) => {
      if (url.startsWith('/id/')) {
        const access_token = createToken({ sub: 'Kari', renewed: true });
        return { body: { access_token, refresh_token: 'next', id_token: 'id', expires_in: 3600 } };
      }
      // Succeeds only once the new access token is in use and the new refresh token has been
      // stored. The first attempt gets a 401, the refresh under `/id/` brings `next`, and the
      // repeat passes.
      return headers.authorization === `Bearer ${ApiTokens.accessToken}` && ApiTokens.refreshToken === 'next'
        ? { body: '"fine"' }
        : { status: 401 };
    });
    expect(await apiRequest(get('user', { secure: true }))).toBe('fine');
    // Leaves out the refresh itself. Two different ids show that `user` was sent twice and that
    // the repeat did not reuse the first id.
    const ids = requests.filter(({ url }) => url === '/api/user').map(({ headers }) => headers['x-correlation-id']);
    expect(new Set(ids).size).toBe(2);
  });

  // None of these sets `secure`. The token goes along by itself just for an absolute address on
  // the API host: not for the same server under another host name, not where the API address
  // merely stands in the query, and not for a relative address.
  it.each([
    [address.concat('api/user'), true],
    [address.replace('localhost', '127.0.0.1').concat('api/user'), false],
    [`${address.replace('localhost', '127.0.0.1')}?from=${address}api/`, false],
    ['user', false],
  ])('of %s without being asked for carries the token: %s', async (url, carries) => {
    await logIn();
    await apiRequest(get(url));
    expect(Boolean(requests[0]?.headers.authorization)).toBe(carries);
  });
});

describe('failure logging', () => {
  const unreachable = 'http://localhost:9/';
  const fails = () => {
    throw new Error('a faulty rule');
  };

  // The columns are the rule, the failure (a status, or an address that cannot be reached), the
  // network logging setting, and whether a report is expected. A network error has no status, so
  // it is never among the `expectedStatuses`. The setting can switch a report on for network
  // errors, but does nothing for the silent 500.
  it.each<[string, Partial<ApiRequestSpec>, string | number, boolean, boolean]>([
    ['an unexpected status', { expectedStatuses: [404] }, 500, false, true],
    ['an expected status', { expectedStatuses: [404] }, 404, false, false],
    ['no network with expected statuses', { expectedStatuses: [404] }, unreachable, false, true],
    ['what the caller keeps silent', { shouldLogError: () => false }, 500, true, false],
    ['no network, kept silent', { shouldLogError: () => false }, unreachable, false, false],
    ['no network, kept silent but switched on', { shouldLogError: () => false }, unreachable, true, true],
    ['no network, asked for', { shouldLogError: () => false, shouldLogNetworkError: true }, unreachable, false, true],
    ['a failing rule', { shouldLogError: fails }, 500, false, true],
  ])('of %s', async (_kind, rule, failure, enableNetworkErrorLogging, isLogged) => {
    await ConfigHandler.set({ ...getDefaultConfig(), enableNetworkErrorLogging });
    // For an address this is `NaN`, which does no harm: that request does not reach the test
    // server.
    answerWith(() => ({ status: Number(failure) }));
    const url = typeof failure === 'string' ? failure : 'user';
    await expect(apiRequest(get(url, rule))).rejects.toMatchObject({ isRequestError: true });
    expect(log).toHaveBeenCalledTimes(isLogged ? 1 : 0);
  });
});

describe('what the user is told', () => {
  it.each<[number, unknown, RegExp]>([
    [400, {}, /couldn't process your request/],
    [401, {}, /attempting to request/],
    [409, {}, /ongoing change/],
    [429, {}, /attempting to request/],
    [503, '<html>', /our servers or systems/],
    [403, { error: 'notAllowedForSubscriptionLogins' }, /logged in with an SMS code/],
  ])('about a %d', async (status, body, text) => {
    answerWith(() => ({ status, body }));
    await expect(apiRequest(get('user'))).rejects.toMatchObject({ message: expect.stringMatching(text) });
  });

  // The first request gets a 401, which leads to a refresh, and the refresh goes wrong. The user
  // is told about the refresh, not about the 401.
  it.each<[string, Answer, string]>([
    ['fails', { status: 500 }, Errors.server_error],
    ['brings no tokens', { body: {} }, Errors.general_error],
  ])('about a refresh of the tokens that %s', async (_outcome, answer, text) => {
    await logIn();
    answerWith(({ url }) => (url.startsWith('/id/') ? answer : { status: 401 }));
    const failure = await apiRequest(get('user', { secure: true })).catch((error) => error);
    expect(failureText(failure)).toBe(text);
  });

  // Browsers take the first.
  it.each(['fetch', 'http'])('about an answer that takes too long, and about none, by %s', async (adapter) => {
    // This stays set after the test, so the tests below run with `http`, the last of the two.
    apiClient.defaults.adapter = adapter;
    const release = holdAnswers({});
    await expect(apiRequest({ options: { url: 'user', timeout: 20 } })).rejects.toThrow(/too much time/);
    release();
    await expect(apiRequest(get('http://localhost:9/'))).rejects.toThrow(/unable to contact/);
  });

  it.each([
    [{ error: 'invalidUser' }, 'invalidUser'],
    [{ error: 'something new' }, 'otherError'],
    ['', 'otherError'],
  ])('about a 403 with %j is kept for the dialog as %s', async (body, kind) => {
    answerWith(() => ({ status: 403, body }));
    // Goes to the client directly: the dialog is fed below `apiRequest`, so other users of the
    // client get it too.
    await expect(apiClient.get('user')).rejects.toBeDefined();
    expect(dispatch).toHaveBeenCalledWith(setForbiddenNetworkError(kind as 'otherError'));
  });

  it('about a 403 that comes after a logout is not kept for the next person', async () => {
    answerWith(() => {
      // Ends the session while the request is on its way, so the 403 arrives in a session that is
      // over. The caller still gets the error; the store does not.
      endSession();
      return { status: 403 };
    });
    await expect(apiRequest(get('user'))).rejects.toMatchObject({ response: { status: 403 } });
    expect(dispatch).not.toHaveBeenCalled();
  });
});

describe('a refused refresh', () => {
  it.each([
    [400, 'invalid_grant', 1],
    [400, 'invalid_client', 0],
    [500, 'invalid_grant', 0],
  ])('with %d and %s starts %d logouts', async (status, error, logouts) => {
    await logIn();
    answerWith(() => ({ status, body: { error } }));
    await expect(ApiTokens.refresh()).rejects.toBeDefined();
    // A logout is dispatched as a function, which tells it from plain action objects. It takes
    // both the 400 and `invalid_grant`; either one alone leaves the user logged in.
    expect(dispatch.mock.calls.filter(([action]) => typeof action === 'function')).toHaveLength(logouts);
  });
});

describe('lifetimes of kept answers', () => {
  // Lifetimes are looked up by address without the scheme, the form that the `address` rule of
  // `apiRequest` produces.
  const host = address.replace('http://', '').replace('/', '');

  it.each([
    [`${host}/api/agreements/12?full=1`, 300_000],
    [`${host}/api/Agreements`, 0],
    [`${host}/api/user/agreements/12`, 0],
    ['elsewhere.example/api/agreements/12', 0],
  ])('%s: %d ms', (url, lifetime) => {
    expect(new CachingHandler(EXPIRATIONS).getExpire(url)).toBe(lifetime);
  });

  it('end by the clock, and before it when forced', async () => {
    jest.useFakeTimers();
    const request = jest.fn(async (name: string) => name);
    const cache = new CachingHandler({});
    const rules = { key: (name: string) => name, address: (name: string) => name, lifetime: () => undefined };
    const ask = cache.decorate(request, rules);
    // The first call sends and keeps its answer for 20 ms, the second is served from that, and the
    // third is forced to send: two requests for three calls. The 40 ms below then outlast the
    // lifetime.
    for (const [force, lifetime] of [[false, 20], [false], [true, 20]] as const) await ask(force, lifetime, 'user');
    expect(request).toHaveBeenCalledTimes(2);
    jest.advanceTimersByTime(40);
    expect(cache.promises).toEqual({});
    jest.useRealTimers();
  });
});
