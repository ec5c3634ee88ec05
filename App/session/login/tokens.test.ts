import '../testServer';
import { createHash } from 'node:crypto';
import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { type ITokens, NativeStorageClient } from '@/platform/localStorage';
import * as oauth from '@/platform/oauth';
import { type ApiRequestSpec, apiRequestPure } from '../http/http';
import { address, answerWith, createToken, requests, until } from '../testServer';
import { ApiTokens, getUserId } from './tokens';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));

const minutes = 60_000;

function tokens(name: string, lifetime = 60 * minutes): ITokens {
  return {
    accessToken: createToken({ sub: name, exp: 1_900_000_000 }),
    refreshToken: `refresh ${name}`,
    expiresAt: Date.now() + lifetime,
    idToken: `id ${name}`,
  };
}

const tokenAnswer = (name: string, fields?: object) => ({
  access_token: createToken({ sub: name, exp: 1_900_000_000 }),
  refresh_token: `refresh ${name}`,
  id_token: `id ${name}`,
  expires_in: 3600,
  ...fields,
});

/** Lets a test decide when an answer arrives. */
function createGate() {
  let open = () => {};
  const opened = new Promise<void>((resolve) => {
    open = resolve;
  });
  return { open, opened };
}

beforeEach(async () => {
  answerWith(() => ({ body: tokenAnswer('renewed') }));
  await ApiTokens.delete();
});

describe('get', () => {
  it.each([
    [9 * minutes, 1],
    [11 * minutes, 0],
  ])('with %d ms left asks for new tokens %d times', async (lifetime, refreshes) => {
    await ApiTokens.set(tokens('Kari', lifetime));
    await ApiTokens.get();
    expect(requests).toHaveLength(refreshes);
  });

  it('counts a token as valid with exactly ten minutes left', async () => {
    const now = jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
    await ApiTokens.set({ ...tokens('Kari'), expiresAt: 1_600_000 });
    expect(ApiTokens.hasExpired).toBe(false);
    now.mockReturnValue(1_000_001);
    expect(ApiTokens.hasExpired).toBe(true);
    now.mockRestore();
  });

  it('shares one refresh and stores what it brought', async () => {
    await ApiTokens.set(tokens('Kari', 5 * minutes));
    const all = await Promise.all([1, 2, 3, 4, 5].map(() => ApiTokens.get()));
    expect(new Set(all.map(({ refreshToken }) => refreshToken))).toEqual(new Set(['refresh renewed']));
    expect(requests).toHaveLength(1);
    expect(requests[0]).toMatchObject({
      method: 'POST',
      url: '/id/oauth2/connect/token',
      body: 'grant_type=refresh_token&refresh_token=refresh%20Kari&client_id=SelfServiceApp',
    });
    expect(requests[0]?.headers['x-tavik-install-id']).toMatch(/^[0-9a-f-]{36}$/);
    expect(await NativeStorageClient.getTokens()).toMatchObject({ refreshToken: 'refresh renewed' });
  });

  it('is not needed to tell who has logged in', async () => {
    await ApiTokens.set(tokens('Kari', -5 * minutes));
    expect(await getUserId()).toBe('Kari');
    expect(requests).toHaveLength(0);
  });

  it('names what the storage lacks', async () => {
    await expect(ApiTokens.get()).rejects.toThrow(
      'Couldn\'t find "accessToken" or "refreshToken" or "expiresAt" in storage',
    );
    expect(await ApiTokens.hasTokens()).toBe(false);
    expect(await getUserId()).toBeNull();
  });
});

describe('a refresh answer', () => {
  it('without a lifetime takes the end from the access token', async () => {
    answerWith(() => ({ body: tokenAnswer('renewed', { expires_in: undefined }) }));
    expect(await ApiTokens.fetchTokens('old')).toMatchObject({ expiresAt: 1_900_000_000_000 });
  });

  it.each([
    ['an id token', { id_token: undefined }],
    ['any hint of its end', { expires_in: undefined, access_token: 'opaque' }],
  ])('without %s is refused and leaves the tokens alone', async (_lack, fields) => {
    const before = await ApiTokens.set(tokens('Kari'));
    answerWith(() => ({ body: tokenAnswer('renewed', fields) }));
    await expect(ApiTokens.refresh()).rejects.toBe('Failed to fetch tokens');
    expect(ApiTokens.current).toEqual(before);
  });

  it('that comes after a logout is dropped', async () => {
    const gate = createGate();
    answerWith(async () => {
      await gate.opened;
      return { body: tokenAnswer('renewed') };
    });
    await ApiTokens.set(tokens('Kari'));
    const refresh = ApiTokens.refresh();
    await until(() => requests.length === 1);
    await ApiTokens.delete();
    gate.open();
    await expect(refresh).rejects.toThrow('logged out');
    expect(ApiTokens.accessToken).toBe('');
    expect((await NativeStorageClient.getTokens()).refreshToken).toBe('');
  });

  it('that refuses the tokens of an earlier person is no business of the next', async () => {
    const routine = jest.fn();
    const stopListening = ApiTokens.refreshErrorRoutines.add(routine);
    answerWith(async () => {
      await ApiTokens.delete();
      await ApiTokens.set(tokens('Ola'));
      return { status: 400, body: { error: 'invalid_grant' } };
    });
    await ApiTokens.set(tokens('Kari'));
    await expect(ApiTokens.refresh()).rejects.toMatchObject({ response: { status: 400 } });
    stopListening();
    expect(routine).not.toHaveBeenCalled();
  });
});

describe('reading the storage', () => {
  it('while newer tokens arrive does not bring the old ones back', async () => {
    await ApiTokens.set(tokens('old'));
    const read = ApiTokens.getFromStorage();
    const write = ApiTokens.set(tokens('new'));
    expect((await read).refreshToken).toBe('refresh new');
    await write;
    expect(ApiTokens.refreshToken).toBe('refresh new');
  });

  it('does not trust it after newer tokens could not be stored', async () => {
    await ApiTokens.set(tokens('old'));
    const save = jest.spyOn(NativeStorageClient, 'saveTokens').mockRejectedValueOnce(new Error('full'));
    await expect(ApiTokens.set(tokens('new'))).rejects.toThrow('full');
    save.mockRestore();
    expect((await ApiTokens.getFromStorage()).refreshToken).toBe('refresh new');
  });
});

describe('a decorated request', () => {
  const send = ApiTokens.decorateWithAccessToken((spec: ApiRequestSpec) => apiRequestPure(spec));
  const spec = { options: { url: 'user', headers: { 'X-Own': 'kept' } }, secure: true };
  const apiRequests = () => requests.filter(({ url }) => url.startsWith('/api/'));

  it('is sent again with new tokens after a 401, and once only', async () => {
    await ApiTokens.set(tokens('Kari'));
    const { accessToken } = ApiTokens;
    answerWith(({ url }) => (url.startsWith('/api/') ? { status: 401 } : { body: tokenAnswer('renewed') }));
    await expect(send(spec)).rejects.toMatchObject({ response: { status: 401 } });
    expect(apiRequests().map(({ headers }) => headers.authorization)).toEqual([
      `Bearer ${accessToken}`,
      `Bearer ${ApiTokens.accessToken}`,
    ]);
    expect(apiRequests()[0]?.headers['x-own']).toBe('kept');
    expect(requests).toHaveLength(3);
  });

  it('does without a refresh of its own when another request has renewed the tokens', async () => {
    await ApiTokens.set(tokens('Kari'));
    const { accessToken } = ApiTokens;
    answerWith(async ({ headers }) => {
      if (headers.authorization !== `Bearer ${accessToken}`) return { body: '"fine"' };
      await ApiTokens.set(tokens('other'));
      return { status: 401 };
    });
    await expect(send(spec)).resolves.toMatchObject({ data: 'fine' });
    expect(requests).toHaveLength(2);
  });

  it('is not sent again in the name of the person who has logged in meanwhile', async () => {
    await ApiTokens.set(tokens('Kari'));
    answerWith(async () => {
      await ApiTokens.delete();
      await ApiTokens.set(tokens('Ola'));
      return { status: 401 };
    });
    await expect(send(spec)).rejects.toMatchObject({ response: { status: 401 } });
    expect(requests).toHaveLength(1);
  });

  it.each([
    ['user', true],
    [`${address}api/user`, true],
    [`${address.replace('localhost', '127.0.0.1')}api/user`, false],
    [`${address.replace('localhost', 'localhost@127.0.0.1')}api/user`, false],
  ])('to %s carries the token: %s', async (url, carries) => {
    await ApiTokens.set(tokens('Kari'));
    answerWith(() => ({}));
    await send({ options: { url }, secure: true });
    expect(Boolean(requests[0]?.headers.authorization?.startsWith('Bearer'))).toBe(carries);
  });
});

const endpoints = {
  authorization_endpoint: `${address}id/login`,
  token_endpoint: `${address}id/token`,
  revocation_endpoint: `${address}id/revocation`,
};

describe('a login', () => {
  let page = new URLSearchParams();
  const visitLoginPage = jest.mocked(openAuthSessionAsync);
  const comeBackWith = (answer: Record<string, string>) =>
    visitLoginPage.mockImplementation(async (url, wayBack) => {
      page = new URL(url).searchParams;
      const query = new URLSearchParams({ state: page.get('state') ?? '', ...answer });
      return { type: 'success', url: `${wayBack}?${query}` };
    });
  const answerIdentityServer = (answer?: object) =>
    answerWith(({ url }) => ({ body: url.includes('.well-known') ? endpoints : tokenAnswer('Kari', answer) }));

  it('exchanges the code of its own page for the tokens', async () => {
    comeBackWith({ code: 'the code' });
    answerIdentityServer();
    await expect(ApiTokens.loginWithWeb(true, 'nb-NO')).resolves.toMatchObject({ refreshToken: 'refresh Kari' });
    expect(ApiTokens.hasExpired).toBe(false);
    expect(Object.fromEntries(page)).toMatchObject({
      response_type: 'code',
      client_id: 'SelfServiceApp',
      redirect_uri: 'no.tavik.app://login/callback',
      prompt: 'login',
      darkMode: 'true',
      language: 'nb-NO',
    });
    expect(page.has('acr_values')).toBe(false);
    const exchange = requests.at(-1);
    const form = new URLSearchParams(exchange?.body);
    expect(form.get('code')).toBe('the code');
    const challenge = createHash('sha256')
      .update(form.get('code_verifier') ?? '')
      .digest('base64url');
    expect(page.get('code_challenge')).toBe(challenge);
    expect(exchange?.headers).toMatchObject({
      'x-tavik-client-id': 'SelfServiceApp',
      'x-tavik-install-id': expect.stringMatching(/.{36}/),
      'x-correlation-id': expect.stringMatching(/.{36}/),
    });
  });

  it('without an id token is refused', async () => {
    comeBackWith({ code: 'the code' });
    answerIdentityServer({ id_token: undefined });
    await expect(ApiTokens.loginWithWeb(false, 'nb-NO', '1234')).rejects.toBe('Failed to sign in with web');
    expect(page.get('acr_values')).toBe('1234');
    expect(ApiTokens.accessToken).toBe('');
  });

  it.each([
    ['another page answers', { code: 'foreign', state: 'foreign' }, 'authentication_error'],
    ['the user says no', { error: 'access_denied' }, 'authentication_failed'],
  ])('fails when %s', async (_reason, answer, code) => {
    comeBackWith(answer);
    answerIdentityServer();
    await expect(ApiTokens.loginWithWeb(false, 'nb-NO')).rejects.toMatchObject({ code });
    expect(requests.some(({ url }) => url === '/id/token')).toBe(false);
  });

  it('is completed once by a page that leads back after it counted as closed', async () => {
    answerIdentityServer();
    const listen = jest.spyOn(Linking, 'addEventListener');
    const complete = jest.fn();
    oauth.onLateLogin(complete);
    const comeBack = (state: string | null) =>
      listen.mock.lastCall?.[1]({ url: `no.tavik.app://login/callback?code=late&state=${state}` });
    visitLoginPage.mockImplementationOnce(async (url) => {
      page = new URL(url).searchParams;
      return { type: 'dismiss' } as never;
    });
    await expect(ApiTokens.loginWithWeb(false, 'nb-NO')).rejects.toMatchObject({ code: 'authentication_failed' });
    comeBack('foreign');
    expect(complete).not.toHaveBeenCalled();
    comeBack(page.get('state'));
    comeBack(page.get('state'));
    expect(complete).toHaveBeenCalledTimes(1);
    visitLoginPage.mockClear();
    await expect(ApiTokens.loginWithWeb(false, 'nb-NO')).resolves.toMatchObject({ refreshToken: 'refresh Kari' });
    expect(requests.at(-1)?.body).toContain('code=late');
    expect(visitLoginPage).not.toHaveBeenCalled();
  });

  it('tells a closed page, a missing browser and a missing server apart', async () => {
    answerIdentityServer();
    visitLoginPage.mockResolvedValueOnce({ type: 'cancel' } as never);
    await expect(ApiTokens.loginWithWeb(false, 'nb-NO')).rejects.toMatchObject({ code: 'authentication_failed' });
    visitLoginPage.mockRejectedValueOnce({ code: 'ERR_NO_MATCHING_ACTIVITY' });
    await expect(ApiTokens.loginWithWeb(false, 'nb-NO')).rejects.toMatchObject({ code: 'browser_not_found' });
    answerWith(() => ({ status: 503 }));
    await expect(ApiTokens.loginWithWeb(false, 'nb-NO')).rejects.toMatchObject({
      code: 'service_configuration_fetch_error',
    });
  });
});

describe('logout', () => {
  const answerIdentityServer = (revocationStatus: number) =>
    answerWith(({ url }) => (url.includes('.well-known') ? { body: endpoints } : { status: revocationStatus }));

  it('revokes the refresh token and leaves none behind', async () => {
    await ApiTokens.set(tokens('Kari'));
    answerIdentityServer(200);
    await ApiTokens.logout()();
    expect(requests.at(-1)?.body).toBe('token=refresh%20Kari&token_type_hint=refresh_token&client_id=SelfServiceApp');
    expect(ApiTokens.accessToken).toBe('');
    expect((await NativeStorageClient.getTokens()).accessToken).toBe('');
  });

  it('has deleted them before the page that ends the session opens, and succeeds whatever becomes of that', async () => {
    await ApiTokens.set(tokens('Kari'));
    answerIdentityServer(200);
    let kept: string | undefined;
    const page = jest.spyOn(oauth, 'endSession').mockImplementation(async () => {
      kept = (await NativeStorageClient.getTokens()).refreshToken;
      throw new Error('The user left the page');
    });
    await ApiTokens.logout()();
    expect(kept).toBe('');
    page.mockRestore();
  });

  it('keeps the tokens when they could not be revoked', async () => {
    await ApiTokens.set(tokens('Kari'));
    answerIdentityServer(503);
    await expect(ApiTokens.logout()()).rejects.toThrow('503');
    expect(ApiTokens.refreshToken).toBe('refresh Kari');
  });

  it('started by a failing refresh waits for it and ends', async () => {
    await ApiTokens.set(tokens('Kari'));
    answerWith(() => ({ status: 400, body: { error: 'invalid_grant' } }));
    let logout: Promise<void> | undefined;
    const stopListening = ApiTokens.refreshErrorRoutines.add(() => {
      logout = ApiTokens.logout(false)();
    });
    await expect(ApiTokens.refresh()).rejects.toMatchObject({ response: { status: 400 } });
    await logout;
    stopListening();
    expect(logout).toBeDefined();
    expect(ApiTokens.refreshToken).toBe('');
  });
});
