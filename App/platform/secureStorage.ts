import * as SecureStore from 'expo-secure-store';
import type { NativeStorage, StoredTokens } from './localStorage';

const usual = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
/**
 * On an Android whose encryption key is damaged, nothing can be read or written by it any more. Then this second key is
 * used.
 */
const spare = { ...usual, keychainService: 'spare' };

const read = async (key: string): Promise<string | null> =>
  (await SecureStore.getItemAsync(key, usual)) ?? SecureStore.getItemAsync(key, spare);

async function write(key: string, value: string): Promise<void> {
  try {
    await SecureStore.setItemAsync(key, value, usual);
  } catch {
    await SecureStore.setItemAsync(key, value, spare);
    await SecureStore.deleteItemAsync(key, usual);
  }
}

async function remove(key: string): Promise<void> {
  await SecureStore.deleteItemAsync(key, usual);
  await SecureStore.deleteItemAsync(key, spare);
}

/** A value that can't be read counts as there: it has to be deleted all the same. */
const isThere = (key: string): Promise<boolean> =>
  read(key).then(
    (value) => value !== null,
    () => true,
  );

/** Phones may refuse values above 2048 bytes, and a token record is longer. */
const pieceLength = 1800;
const mostPieces = 20;
const pieceKey = (slot: string, index: number) => `tokens.${slot}.${index}`;

let last: Promise<unknown> = Promise.resolve();

/** One after another, so that a read answers what was saved or removed before it. */
function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const result = last.then(work);
  last = result.catch(() => {});
  return result;
}

/** For other short texts. The tokens never wait for these, which may hang. */
export const secrets = { read, write, remove };

async function clearSlot(slot: string): Promise<void> {
  let count = 0;
  while (count < mostPieces && (await isThere(pieceKey(slot, count)))) count++;
  while (count > 0) await remove(pieceKey(slot, --count));
}

/**
 * Writes the new tokens beside the old ones and switches over at the end: if the phone stops half-way, the old ones are
 * still whole.
 */
async function saveTokens(tokens: StoredTokens): Promise<void> {
  const current = await read('tokens').catch(() => null);
  const [slot, otherSlot] = current === 'a' ? ['b', 'a'] : ['a', 'b'];
  await clearSlot(slot);
  const text = JSON.stringify(tokens);
  for (let index = 0; index * pieceLength < text.length; index++) {
    await write(pieceKey(slot, index), text.slice(index * pieceLength, (index + 1) * pieceLength));
  }
  await write('tokens', slot);
  await clearSlot(otherSlot);
}

async function readTokens(): Promise<StoredTokens | undefined> {
  const slot = await read('tokens');
  if (!slot) return undefined;
  let text = '';
  for (let index = 0; ; index++) {
    const piece = await read(pieceKey(slot, index));
    if (piece === null) break;
    text += piece;
  }
  return text ? JSON.parse(text) : undefined;
}

async function deleteTokens(): Promise<void> {
  await clearSlot('a');
  await clearSlot('b');
  await remove('tokens');
}

let installId: string | undefined;

export const secureStorage: NativeStorage = {
  saveTokensIos: (accessToken, refreshToken, expiresAt) =>
    inTurn(() => saveTokens({ accessToken, refreshToken, expiresAt })),
  saveTokensAndroid: (accessToken, refreshToken, expiresAt, idToken) =>
    inTurn(() => saveTokens({ accessToken, refreshToken, expiresAt, idToken })),
  getTokens: () => inTurn(readTokens),
  deleteTokens: () => inTurn(deleteTokens),
  saveTrackerUserId: (id) => write('trackerUserId', id),
  saveAppInstallId(id) {
    installId = id;
    return write('appInstallId', id);
  },
  async getAppInstallId() {
    installId ??= (await read('appInstallId')) ?? undefined;
    return installId;
  },
};
