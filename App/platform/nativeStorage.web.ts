import { randomUUID } from 'expo-crypto';
import type { NativeStorage, StoredTokens } from './localStorage';
import { leaveUnasked } from './pageExit.web';
import { isNewestStart } from './stateStorage.web';

/** Browsers may refuse their storage altogether; the page then remembers for as long as it is open. */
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
      // Another tab, or a later page of this one, may change what is stored.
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
  /** A tab that is duplicated takes its login along, which this tells from those of other tabs. */
  login: string;
  /** Raised by each renewal. */
  generation: number;
};

function readTokens(): TabTokens | null {
  try {
    return JSON.parse(untilTabCloses.get('tokens') ?? 'null');
  } catch {
    return null;
  }
}

/** The login that this page has had last. */
let login = readTokens()?.login;

const keepTokens = (tokens: TabTokens) => untilTabCloses.set('tokens', JSON.stringify(tokens));

/** Between the tabs of one login, as the operator takes a refresh token only once. Whoever has newer ones answers. */
const renewals = new BroadcastChannel('renewedTokens');
renewals.addEventListener('message', ({ data }: MessageEvent<TabTokens | null>) => {
  const tokens = readTokens();
  if (!tokens || tokens.login !== data?.login) return;
  if (tokens.generation > data.generation) renewals.postMessage(tokens);
  else keepTokens(data);
});

const newestGenerations = 'newestGenerations';
const readNewestGenerations = () => new URLSearchParams(lasting.get(newestGenerations));

/** A tab that was away knows by this that its tokens are used up. Without a generation, the login is forgotten. */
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

/** What the operator answers to used tokens. Asked, it would end the login of the tab with the newest as well. */
const refusal = { isRequestError: true, response: { status: 400, data: { error: 'invalid_grant' } } };

/** The tab with the newest tokens may be busy, or on its way back from another site. */
async function waitForNewestTokens(): Promise<void> {
  const end = Date.now() + 10_000;
  while (areTokensUsed()) {
    if (Date.now() > end) throw Object.assign(new Error('No tab has brought the newest tokens'), refusal);
    renewals.postMessage(readTokens());
    await aMoment();
  }
}

/** Waits until no other tab of this login renews the tokens. Those that it has brought can be read by then. */
export async function renewInTurn<T>(renew: () => Promise<T>): Promise<T> {
  // Not in its turn, which holds up the others.
  await waitForNewestTokens();
  return new Promise((resolve, reject) => {
    const takeTurn = async () => {
      await waitForNewestTokens();
      resolve(await renew());
      // The next tab may have its turn sooner than it sees what this one has stored and sent.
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
  // By the time that one falls off the end, nobody takes its tokens any more.
  lasting.set(endedLogins, [login, ...readEndedLogins()].slice(0, 100).join(' '));
}

/** Answers whether this tab was a copy of one that has logged out. */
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
// Only the other tabs are told. One that starts without its tokens finds itself logged out.
window.addEventListener('storage', ({ key }) => {
  if (key === endedLogins && endWithOriginal()) startAnew();
});

let isLoggingOut = () => false;

/** Ends the login, in copies of the tab as well, as soon as the page is left while this applies. */
export function endLoginOnExitWhile(applies: () => boolean): void {
  isLoggingOut = applies;
}

// The browser may bring a page back as it was left. Where its login isn't the tab's any more, or a later page knows
// more, it starts anew unseen.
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
