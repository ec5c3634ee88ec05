import * as SecureStore from 'expo-secure-store';
import type { NativeStorage, StoredTokens } from './localStorage';

const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
/** Phones may refuse values above 2048 bytes, and a token record is longer. */
const pieceLength = 1800;
const pieceKey = (slot: string, index: number) => `tokens.${slot}.${index}`;

let last: Promise<unknown> = Promise.resolve();

/** One after another, so that a read answers what was saved or removed before it. */
function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const result = last.then(work);
  last = result.catch(() => {});
  return result;
}

async function clearSlot(slot: string): Promise<void> {
  let count = 0;
  while ((await SecureStore.getItemAsync(pieceKey(slot, count), options)) !== null) count++;
  while (count > 0) await SecureStore.deleteItemAsync(pieceKey(slot, --count), options);
}

/** Writes beside the old record and switches over at the end: a phone that stops half-way keeps the old one whole. */
async function saveTokens(tokens: StoredTokens): Promise<void> {
  const current = await SecureStore.getItemAsync('tokens', options);
  const [slot, otherSlot] = current === 'a' ? ['b', 'a'] : ['a', 'b'];
  await clearSlot(slot);
  const text = JSON.stringify(tokens);
  for (let index = 0; index * pieceLength < text.length; index++) {
    const piece = text.slice(index * pieceLength, (index + 1) * pieceLength);
    await SecureStore.setItemAsync(pieceKey(slot, index), piece, options);
  }
  await SecureStore.setItemAsync('tokens', slot, options);
  await clearSlot(otherSlot);
}

async function readTokens(): Promise<StoredTokens | undefined> {
  const slot = await SecureStore.getItemAsync('tokens', options);
  if (!slot) return undefined;
  let text = '';
  for (let index = 0; ; index++) {
    const piece = await SecureStore.getItemAsync(pieceKey(slot, index), options);
    if (piece === null) break;
    text += piece;
  }
  return text ? JSON.parse(text) : undefined;
}

async function deleteTokens(): Promise<void> {
  await clearSlot('a');
  await clearSlot('b');
  await SecureStore.deleteItemAsync('tokens', options);
}

let installId: string | undefined;

export const secureStorage: NativeStorage = {
  saveTokensIos: (accessToken, refreshToken, expiresAt) =>
    inTurn(() => saveTokens({ accessToken, refreshToken, expiresAt })),
  saveTokensAndroid: (accessToken, refreshToken, expiresAt, idToken) =>
    inTurn(() => saveTokens({ accessToken, refreshToken, expiresAt, idToken })),
  getTokens: () => inTurn(readTokens),
  deleteTokens: () => inTurn(deleteTokens),
  saveTrackerUserId: (id) => SecureStore.setItemAsync('trackerUserId', id, options),
  saveAppInstallId(id) {
    installId = id;
    return SecureStore.setItemAsync('appInstallId', id, options);
  },
  async getAppInstallId() {
    installId ??= (await SecureStore.getItemAsync('appInstallId', options)) ?? undefined;
    return installId;
  },
};
