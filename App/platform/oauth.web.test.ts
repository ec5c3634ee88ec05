import '@/session/testServer';
import { address, answerWith, requests, until } from '@/session/testServer';

const origin = 'https://app.tavik.example';
const kept = new Map<string, string>();
const login = { issuer: `${address}id`, clientId: 'app', scopes: ['openid'], parameters: {}, headers: {} };

/** The app as it starts at an address of its own, with what the tab has kept. */
function start(path: string) {
  const location = { ...new URL(path, origin), assign: jest.fn() };
  const { pathname, search } = new URL(path, origin);
  const history = { replaceState: jest.fn() };
  const sessionStorage = {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
    removeItem: (key: string) => kept.delete(key),
  };
  Object.assign(globalThis, {
    window: {
      location: Object.assign(location, { origin, pathname, search }),
      history,
      sessionStorage,
      removeEventListener: jest.fn(),
    },
  });
  let module: typeof import('./oauth') | undefined;
  jest.isolateModules(() => {
    module = require('./oauth.web');
  });
  return { ...module!, location, history };
}

const left = async ({ location }: ReturnType<typeof start>): Promise<URL> => {
  await until(() => location.assign.mock.calls.length > 0);
  return new URL(location.assign.mock.calls[0][0]);
};

beforeEach(() => {
  kept.clear();
  answerWith(({ url }) => ({
    body: url.includes('.well-known')
      ? {
          authorization_endpoint: `${address}login`,
          token_endpoint: `${address}token`,
          end_session_endpoint: `${address}end`,
        }
      : { access_token: 'access', refresh_token: 'refresh', id_token: 'id', expires_in: 60, token_type: 'Bearer' },
  }));
});

it('leaves for the login page and completes the login when it comes back', async () => {
  const before = start('/');
  before.authorize(login);
  const page = await left(before);
  expect(page.searchParams.get('redirect_uri')).toBe(`${origin}/login/callback`);

  const after = start(`/login/callback?code=abc&state=${page.searchParams.get('state')}`);
  expect(after.history.replaceState).toHaveBeenCalledWith(null, '', '/');
  expect((await after.takePageReturn())?.from).toBe('login');
  expect(await after.takePageReturn()).toBeUndefined();
  await expect(after.authorize(login)).resolves.toMatchObject({ accessToken: 'access', idToken: 'id' });
  expect(requests.at(-1)?.body).toContain('code=abc');
  expect(kept.size).toBe(0);
});

it.each([null, {}])('takes %j for no answer of the identity server', async (body) => {
  answerWith(() => ({ body }));
  const failure = { code: 'service_configuration_fetch_error' };
  await expect(start('/').authorize(login)).rejects.toMatchObject(failure);
  await expect(start('/').revoke({ ...login, refreshToken: 'refresh' })).rejects.toMatchObject(failure);
});

it('takes no answer that it did not ask for', async () => {
  expect(await start('/login/callback?code=abc&state=foreign').takePageReturn()).toBeUndefined();
  const before = start('/');
  before.authorize(login);
  await left(before);
  await expect(start('/login/callback?code=abc&state=foreign').authorize(login)).rejects.toMatchObject({
    code: 'authentication_failed',
  });
});

it('remembers on its way back from a logout whether a login follows', async () => {
  const before = start('/profile');
  before.endSession({ issuer: login.issuer, idToken: 'id', triggerLogin: true });
  expect((await left(before)).searchParams.get('post_logout_redirect_uri')).toBe(`${origin}/logout/callback`);
  expect(await start('/logout/callback').takePageReturn()).toEqual({ from: 'logout', triggerLogin: true });
});
