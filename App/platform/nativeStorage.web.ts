import { randomUUID } from 'expo-crypto';
import type { NativeStorage, StoredTokens } from './localStorage';
import { leaveUnasked } from './pageExit.web';
import { isNewestStart } from './stateStorage.web';

/** A browser may refuse access to its storage. Then the values are kept in memory, until the page is closed. */
function guarded(open: () => Storage) {
  const memory = new Map<string, string>();
  const attempt = <T>(use: (storage: Storage) => T): T | undefined => {
    try {
      return use(open());
    } catch {
      return undefined;
    }
  };
  return {
    get: (key: string): string | undefined => memory.get(key) ?? attempt((s) => s.getItem(key)) ?? undefined,
    set(key: string, value: string): void {
      const isStored = attempt((s) => {
        s.setItem(key, value);
        return true;
      });
      // A copy in memory would hide what another tab, or a later page in this one, has stored since.
      if (isStored) memory.delete(key);
      else memory.set(key, value);
    },
    remove(key: string): void {
      memory.delete(key);
      attempt((s) => s.removeItem(key));
    },
  };
}

const untilTabCloses = guarded(() => window.sessionStorage);
const lasting = guarded(() => window.localStorage);

type TabTokens = StoredTokens & {
  /** Names the login. A duplicated tab takes it along, so tabs with the same one share their tokens. */
  login: string;
  /** One more with each renewal: the higher one of two has the newer tokens. */
  generation: number;
};

function readTokens(): TabTokens | null {
  try {
    return JSON.parse(untilTabCloses.get('tokens') ?? 'null');
  } catch {
    return null;
  }
}

/** The last login that this page has known. */
let login = readTokens()?.login;

const keepTokens = (tokens: TabTokens) => untilTabCloses.set('tokens', JSON.stringify(tokens));

/**
 * The operator takes a refresh token only once, so tabs of one login send each other their renewed tokens. A tab that
 * has newer ones than it receives answers with its own.
 */
const renewals = new BroadcastChannel('renewedTokens');
renewals.addEventListener('message', ({ data }: MessageEvent<TabTokens | null>) => {
  const tokens = readTokens();
  if (!tokens || tokens.login !== data?.login) return;
  if (tokens.generation > data.generation) renewals.postMessage(tokens);
  else keepTokens(data);
});

const newestGenerations = 'newestGenerations';
const readNewestGenerations = () => new URLSearchParams(lasting.get(newestGenerations));

/**
 * Notes for all tabs how far the tokens of a login have been renewed. A tab that missed a renewal, as it was away on
 * another site, sees by this that its tokens are used up. Without a generation the note is removed.
 */
function noteGeneration(login: string, generation?: number): void {
  const newest = readNewestGenerations();
  newest.delete(login);
  if (generation) newest.append(login, String(generation));
  lasting.set(newestGenerations, String(new URLSearchParams([...newest].slice(-100))));
}

async function saveTokens(accessToken: string, refreshToken: string, expiresAt: number | string, idToken = '') {
  const earlier = readTokens();
  login = earlier?.login ?? randomUUID();
  const generation = earlier ? earlier.generation + 1 : 0;
  const tokens: TabTokens = { accessToken, refreshToken, expiresAt, idToken, login, generation };
  keepTokens(tokens);
  if (earlier) noteGeneration(login, generation);
  renewals.postMessage(tokens);
}

function areTokensUsed(): boolean {
  const tokens = readTokens();
  return tokens !== null && Number(readNewestGenerations().get(tokens.login)) > tokens.generation;
}

const aMoment = () => new Promise((resolve) => setTimeout(resolve, 200));

/**
 * What the operator answers to a used refresh token. It must not get one: it would also end the login in the tab that
 * has the newest tokens.
 */
const refusal = { isRequestError: true, response: { status: 400, data: { error: 'invalid_grant' } } };

/**
 * Asks the other tabs until the newest tokens have come. The tab that has them may be busy, or on its way back from
 * another site.
 */
async function waitForNewestTokens(): Promise<void> {
  const end = Date.now() + 10_000;
  while (areTokensUsed()) {
    if (Date.now() > end) throw Object.assign(new Error('No tab has brought the newest tokens'), refusal);
    renewals.postMessage(readTokens());
    await aMoment();
  }
}

/**
 * Lets one tab of a login renew the tokens at a time. When `renew` runs, it can read what another tab has renewed
 * before.
 */
export async function renewInTurn<T>(renew: () => Promise<T>): Promise<T> {
  // Before taking the turn: waiting within it would hold up the other tabs.
  await waitForNewestTokens();
  return new Promise((resolve, reject) => {
    const takeTurn = async () => {
      await waitForNewestTokens();
      resolve(await renew());
      // Keeps the turn a little longer: the next tab could otherwise begin before it sees the new tokens.
      await aMoment();
    };
    navigator.locks.request(`tokens ${readTokens()?.login}`, takeTurn).catch(reject);
  });
}

const endedLogins = 'endedLogins';
const readEndedLogins = () => lasting.get(endedLogins)?.split(' ') ?? [];

/** Logs out the copies of this tab, now or as soon as they are opened again. */
export function endOtherTabs(): void {
  if (!login) return;
  noteGeneration(login);
  // The operator no longer takes the tokens of logins that drop off the end.
  lasting.set(endedLogins, [login, ...readEndedLogins()].slice(0, 100).join(' '));
}

/** Ends the login here if another tab with the same one has logged out. Answers whether that was so. */
function endWithOriginal(): boolean {
  const tokens = readTokens();
  if (!tokens || !readEndedLogins().includes(tokens.login)) return false;
  untilTabCloses.remove('tokens');
  return true;
}

function startAnew(): void {
  leaveUnasked();
  window.location.reload();
}

endWithOriginal();
// Browsers send this event to the other tabs only. After the reload the app finds no tokens, and so nobody logged in.
window.addEventListener('storage', ({ key }) => {
  if (key === endedLogins && endWithOriginal()) startAnew();
});

let isLoggingOut = () => false;

/** When the customer leaves the page while `applies` answers true, the login ends, in copies of the tab as well. */
export function endLoginOnExitWhile(applies: () => boolean): void {
  isLoggingOut = applies;
}

// The Back button may bring a page back exactly as it was left. If its login has ended or isn't the tab's any more, or
// the app has been started in the tab again, the page loads anew. Until that is known, it stays invisible.
window.addEventListener('pagehide', ({ persisted }) => {
  if (isLoggingOut()) {
    endOtherTabs();
    untilTabCloses.remove('tokens');
  }
  if (persisted) document.documentElement.style.opacity = '0';
});
window.addEventListener('pageshow', ({ persisted }) => {
  if (!persisted) return;
  const isLoggedIn = login && !endWithOriginal() && readTokens()?.login === login;
  if (isLoggedIn && isNewestStart()) document.documentElement.style.opacity = '';
  else startAnew();
});

const storage: NativeStorage = {
  saveTokensIos: saveTokens,
  saveTokensAndroid: saveTokens,
  getTokens: async () => readTokens(),
  deleteTokens: async () => untilTabCloses.remove('tokens'),
  saveTrackerUserId: async (id) => lasting.set('trackerUserId', id),
  saveAppInstallId: async (id) => lasting.set('appInstallId', id),
  getAppInstallId: async () => lasting.get('appInstallId'),
};

export function nativeStorage(): NativeStorage {
  return storage;
}
