import type { NativeStorage } from './localStorage';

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

async function saveTokens(accessToken: string, refreshToken: string, expiresAt: number | string, idToken = '') {
  untilTabCloses.set('tokens', JSON.stringify({ accessToken, refreshToken, expiresAt, idToken }));
}

const storage: NativeStorage = {
  saveTokensIos: saveTokens,
  saveTokensAndroid: saveTokens,
  getTokens: async () => JSON.parse(untilTabCloses.get('tokens') ?? 'null'),
  deleteTokens: async () => untilTabCloses.remove('tokens'),
  saveTrackerUserId: async (id) => lasting.set('trackerUserId', id),
  saveAppInstallId: async (id) => lasting.set('appInstallId', id),
  getAppInstallId: async () => lasting.get('appInstallId'),
};

export function nativeStorage(): NativeStorage {
  return storage;
}
