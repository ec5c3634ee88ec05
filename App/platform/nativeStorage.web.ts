import { randomUUID } from 'expo-crypto';
import type { NativeStorage, StoredTokens } from './localStorage';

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
      memory.set(key, value);
      attempt((s) => s.setItem(key, value));
    },
    remove(key: string): void {
      memory.delete(key);
      attempt((s) => s.removeItem(key));
    },
  };
}

const untilTabCloses = guarded(() => window.sessionStorage);
const lasting = guarded(() => window.localStorage);

/** A tab that is duplicated takes its login along, which this tells from those of other tabs. */
type TabTokens = StoredTokens & { login: string };

function readTokens(): TabTokens | null {
  try {
    return JSON.parse(untilTabCloses.get('tokens') ?? 'null');
  } catch {
    return null;
  }
}

async function saveTokens(accessToken: string, refreshToken: string, expiresAt: number | string, idToken = '') {
  const login = readTokens()?.login ?? randomUUID();
  const tokens: TabTokens = { accessToken, refreshToken, expiresAt, idToken, login };
  untilTabCloses.set('tokens', JSON.stringify(tokens));
}

const endedLogin = 'endedLogin';

async function deleteTokens() {
  const login = readTokens()?.login;
  untilTabCloses.remove('tokens');
  if (login) lasting.set(endedLogin, login);
}

/** Answers whether this tab was a copy of the one that has logged out. */
function endWith(login: string | null | undefined): boolean {
  if (!login || readTokens()?.login !== login) return false;
  untilTabCloses.remove('tokens');
  return true;
}

endWith(lasting.get(endedLogin));
// Only the other tabs are told. One that starts without its tokens finds itself logged out.
window.addEventListener('storage', ({ key, newValue }) => {
  if (key === endedLogin && endWith(newValue)) window.location.reload();
});

const storage: NativeStorage = {
  saveTokensIos: saveTokens,
  saveTokensAndroid: saveTokens,
  getTokens: async () => readTokens(),
  deleteTokens,
  saveTrackerUserId: async (id) => lasting.set('trackerUserId', id),
  saveAppInstallId: async (id) => lasting.set('appInstallId', id),
  getAppInstallId: async () => lasting.get('appInstallId'),
};

export function nativeStorage(): NativeStorage {
  return storage;
}
