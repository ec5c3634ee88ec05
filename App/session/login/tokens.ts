import { randomUUID } from 'expo-crypto';
import { jwtDecode } from 'jwt-decode';
import { logger } from '@/foundation/logger';
import { mergeRecords } from '@/foundation/mergeRecords';
import { getHttpErrorStatus } from '@/foundation/requestErrors';
import { buildValue } from '@/platform/build';
import { getAppInstallId, type ITokens, NativeStorageClient } from '@/platform/localStorage';
import { endOtherTabs, renewInTurn } from '@/platform/nativeStorage';
import { authorize, endSession, revoke } from '@/platform/oauth';
import { type AuthorizationResult, encodeForm } from '@/platform/oauthProtocol';
import { createSharedPromise } from '@/platform/sharedPromise';
import {
  ApiHeaders,
  type ApiRequestSpec,
  apiRequestPure,
  appClientIdHeaderValue,
  appVersionAndBuildNumber,
  isAbsoluteAddress,
  isOnApiHost,
} from '../http/http';
import { PendingPromiseHandlerClass, RoutinesHandler } from '../http/routines';

export type { ITokens };

export interface AccessTokenData {
  sub?: string;
  exp?: number;
  [claim: string]: unknown;
}

const baseUrl = buildValue('IDSERVER_BASE_URL');
const issuer = `${baseUrl}oauth2`;
const clientIdWebLogin = buildValue('TOKEN_CLIENT_ID_WEB_LOGIN');
const refreshTimeOffsetSeconds = 600;

const emptyTokens: ITokens = { accessToken: '', refreshToken: '', expiresAt: 0, idToken: '' };

let current = emptyTokens;
/** Raised by each `set` and `delete`: a read of the storage that began before must not bring the older tokens back. */
let changes = 0;
/** Raised by each login and logout: a refresh that began before must not bring the earlier customer's tokens back. */
let logins = 0;
/** The newest change of the tokens, until it is stored: what the storage holds before that is out of date. */
let unstored: object | undefined;

const pendingWork = new PendingPromiseHandlerClass();
const refreshErrorRoutines = new RoutinesHandler<unknown>();

async function store(write: () => Promise<unknown>): Promise<void> {
  const change = {};
  unstored = change;
  await write();
  if (unstored === change) unstored = undefined;
}

const set = pendingWork.add(async (tokens: ITokens): Promise<ITokens> => {
  const differs = (['accessToken', 'refreshToken', 'idToken'] as const).some((name) => tokens[name] !== current[name]);
  current = tokens;
  changes++;
  if (differs) await store(() => NativeStorageClient.saveTokens(tokens));
  return current;
});

const deleteTokens = pendingWork.add(async (): Promise<ITokens> => {
  current = emptyTokens;
  changes++;
  logins++;
  await store(() => NativeStorageClient.deleteTokens());
  return current;
});

const getFromStorage = pendingWork.add(
  createSharedPromise(async (): Promise<ITokens> => {
    const changesBefore = changes;
    const stored = await NativeStorageClient.getTokens();
    // If the storage holds the same access token, `current` is more complete: an iPhone doesn't store the id token.
    const isNews = !unstored && changesBefore === changes && stored.accessToken !== current.accessToken;
    const tokens = isNews ? stored : current;
    const missing = (['accessToken', 'refreshToken', 'expiresAt'] as const).filter((name) => !tokens[name]);
    if (missing.length) throw new Error(`Couldn't find ${missing.map((name) => `"${name}"`).join(' or ')} in storage`);
    current = tokens;
    return current;
  }),
);

async function ensureTokensHasLoaded(): Promise<ITokens> {
  return current.accessToken && current.refreshToken && current.expiresAt ? current : getFromStorage();
}

/** Epoch milliseconds, or nothing when the token does not tell. */
function expiryOf(accessToken: string): number | undefined {
  try {
    const { exp } = jwtDecode<AccessTokenData>(accessToken);
    return exp && exp * 1000;
  } catch {
    return undefined;
  }
}

interface TokenAnswer {
  access_token?: string;
  refresh_token?: string;
  id_token?: string;
  /** Seconds. */
  expires_in?: number | string;
}

function readTokenAnswer(answer: unknown): ITokens | undefined {
  const { access_token, refresh_token, id_token, expires_in } = (answer ?? {}) as TokenAnswer;
  if (!access_token || !refresh_token || !id_token) return undefined;
  const lifetime = Number(expires_in);
  const expiresAt = lifetime > 0 ? Date.now() + lifetime * 1000 : expiryOf(access_token);
  return expiresAt
    ? { accessToken: access_token, refreshToken: refresh_token, expiresAt, idToken: id_token }
    : undefined;
}

const fetchTokens = pendingWork.add(async (refreshToken: string, login = logins): Promise<ITokens> => {
  const { data } = await apiRequestPure({
    options: {
      url: `${issuer}/connect/token`,
      method: 'POST',
      headers: { 'Content-type': 'application/x-www-form-urlencoded' },
      data: encodeForm({ grant_type: 'refresh_token', refresh_token: refreshToken, client_id: clientIdWebLogin }),
      timeout: 15_000,
    },
  });
  if (login !== logins) throw new Error('The user logged out while the tokens were refreshed');
  const tokens = readTokenAnswer(data);
  if (!tokens) throw 'Failed to fetch tokens';
  return set(tokens);
});

const refresh = pendingWork.add(
  createSharedPromise(async (): Promise<ITokens> => {
    const login = logins;
    const { accessToken } = await ensureTokensHasLoaded();
    try {
      return await renewInTurn(async () => {
        // Another tab of the browser may have renewed the tokens meanwhile.
        const tokens = await getFromStorage().catch(() => current);
        const isRenewed = tokens.accessToken !== accessToken && !hasExpired();
        return isRenewed ? tokens : fetchTokens(tokens.refreshToken, login);
      });
    } catch (error) {
      // The refusal of an earlier customer's tokens must not log the next one out.
      if (login === logins) await refreshErrorRoutines.run(error);
      throw error;
    }
  }),
);

const hasExpired = () => Date.now() + refreshTimeOffsetSeconds * 1000 > current.expiresAt;

const get = pendingWork.add(async (): Promise<ITokens> => {
  await ensureTokensHasLoaded();
  return hasExpired() ? refresh() : current;
});

const loginWithWeb = pendingWork.add(
  async (isDarkMode: boolean, language: string, otac?: string): Promise<AuthorizationResult & ITokens> => {
    const answer = await authorize({
      issuer,
      clientId: clientIdWebLogin,
      scopes: buildValue('TOKEN_SCOPES').split(' '),
      parameters: {
        prompt: 'login',
        darkMode: String(isDarkMode),
        language,
        ...(otac && { acr_values: otac }),
      },
      headers: {
        [ApiHeaders.correlationId]: randomUUID(),
        [ApiHeaders.appVersion]: appVersionAndBuildNumber,
        [ApiHeaders.clientId]: appClientIdHeaderValue,
        [ApiHeaders.appInstallId]: await getAppInstallId(),
      },
    });
    const { accessToken, refreshToken, idToken } = answer;
    const expiresAt = Date.parse(answer.accessTokenExpirationDate) || expiryOf(accessToken);
    if (!accessToken || !refreshToken || !idToken || !expiresAt) throw 'Failed to sign in with web';
    logins++;
    return { ...answer, ...(await set({ accessToken, refreshToken, expiresAt, idToken })) };
  },
);

/** Reads an expired token as well: it names the same person, so there is no need to wait for a new one. */
const getAccessTokenData = pendingWork.add(
  async (): Promise<AccessTokenData> => jwtDecode((await ensureTokensHasLoaded()).accessToken),
);

const hasTokens = pendingWork.add(async (): Promise<boolean> => {
  try {
    await getFromStorage();
    return true;
  } catch {
    return false;
  }
});

/**
 * Adds the access token to the requests that need one and, after a 401, sends again with a newer token. A `secure`
 * request to another server goes without: the token must not get there.
 */
function decorateWithAccessToken<Rest extends unknown[], Result>(
  request: (spec: ApiRequestSpec, ...rest: Rest) => Promise<Result>,
  allowedRefreshes = 1,
  alsoNeedsToken?: (spec: ApiRequestSpec) => boolean,
): (spec: ApiRequestSpec, ...rest: Rest) => Promise<Result> {
  const needsToken = (spec: ApiRequestSpec) =>
    (spec.secure || alsoNeedsToken?.(spec)) && (!isAbsoluteAddress(spec.options.url) || isOnApiHost(spec.options.url));

  return async (spec, ...rest) => {
    if (!needsToken(spec)) return request(spec, ...rest);
    const login = logins;
    let refreshes = 0;
    for (;;) {
      const { accessToken } = await get();
      const headers = { [ApiHeaders.authorization]: `Bearer ${accessToken}` };
      try {
        return await request(mergeRecords(spec, { options: { headers } }), ...rest);
      } catch (error) {
        // After a logout the request must not go out again in the next person's name.
        const mayRepeat = refreshes < allowedRefreshes && login === logins;
        if (!mayRepeat || getHttpErrorStatus(error) !== 401) throw error;
      }
      const wasRenewed = current.accessToken !== accessToken || (await getFromStorage()).accessToken !== accessToken;
      if (!wasRenewed) {
        await refresh();
        refreshes++;
      }
    }
  };
}

/**
 * Returns the function that runs the logout; calls that overlap share one run. `triggerLogin` is for browsers: they
 * leave for the identity server's page, and the app that starts afterwards has to know whether to log in again.
 */
const logout = (shouldRevoke = true, triggerLogin = false): (() => Promise<void>) =>
  createSharedPromise(async () => {
    let tokens: ITokens | undefined;
    try {
      await pendingWork.waitForAll();
      if (shouldRevoke) tokens = await get();
    } catch (error) {
      logger.error(error);
    }
    if (shouldRevoke) {
      if (tokens) await revoke({ issuer, clientId: clientIdWebLogin, refreshToken: tokens.refreshToken });
      endOtherTabs();
    }
    // Before the identity server's page opens: the phone may end the app while the customer is there.
    await deleteTokens();
    if (shouldRevoke && tokens?.idToken) {
      await endSession({ issuer, idToken: tokens.idToken, triggerLogin }).catch((error) => logger.error(error));
    }
  });

/** The one holder of the user's sign-in. */
export const ApiTokens = {
  get accessToken() {
    return current.accessToken;
  },
  get refreshToken() {
    return current.refreshToken;
  },
  get expiresAt() {
    return current.expiresAt;
  },
  get idToken() {
    return current.idToken;
  },
  get hasExpired() {
    return hasExpired();
  },
  get current() {
    return current;
  },
  /**
   * Changes with each login and logout. Compare it before something is sent in the customer's name, or told to others
   * about her. For answers that go into the app's own state there is `watchSession`.
   */
  get loginNumber() {
    return logins;
  },
  set,
  delete: deleteTokens,
  getFromStorage,
  ensureTokensHasLoaded,
  fetchTokens,
  refreshErrorRoutines,
  refresh,
  get,
  loginWithWeb,
  decorateWithAccessToken,
  getAccessTokenData,
  hasTokens,
  logout,
};

/** The signed-in person's id, or null; never fails. */
export async function getUserId(): Promise<string | null> {
  try {
    return (await getAccessTokenData()).sub ?? null;
  } catch {
    return null;
  }
}
