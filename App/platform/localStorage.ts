import AsyncStorage from '@react-native-async-storage/async-storage';
import { randomUUID } from 'expo-crypto';
import { Platform } from 'react-native';
import { nativeStorage } from './nativeStorage';
import { createSharedPromise } from './sharedPromise';

/** Where earlier releases kept the install id. */
export const appInstallId = 'logging:app_install_id';
export const externalConfigKey = 'external:config:cache';
export const lastVisitedShopCampaignKey = 'app:last_visited_shop_campaign';
export const hasAskedPhoneStatePermission = 'app:has_asked_for_read_phone_state_permission';

const parse = (text: string | null | undefined): unknown => (text ? JSON.parse(text) : undefined);

function get<T = unknown>(key: string): Promise<T | undefined>;
function get<T = unknown>(keys: readonly string[]): Promise<(T | undefined)[]>;
async function get(keys: string | readonly string[]): Promise<unknown> {
  if (typeof keys === 'string') return parse(await AsyncStorage.getItem(keys));
  const texts = new Map(await AsyncStorage.multiGet(keys));
  return keys.map((key) => parse(texts.get(key)));
}

/** The phone's general key-value store. Nothing secret belongs here. */
export const JsonStorage = {
  get,
  save: (key: string, value: unknown): Promise<void> => AsyncStorage.setItem(key, JSON.stringify(value ?? null)),
  delete: (keys: string | readonly string[]): Promise<void> =>
    AsyncStorage.multiRemove(typeof keys === 'string' ? [keys] : [...keys]),
  keys: (): Promise<readonly string[]> => AsyncStorage.getAllKeys(),
  async dump(): Promise<readonly [key: string, text: string | null][]> {
    return AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  },
};

export interface ITokens {
  accessToken: string;
  refreshToken: string;
  /** Epoch milliseconds. */
  expiresAt: number;
  /** iPhones don't store it: it is missing in tokens that are read back there. */
  idToken?: string;
}

/** The store for sign-in tokens and ids, outside the general key-value store. */
export interface NativeStorage {
  saveTokensIos(accessToken: string, refreshToken: string, expiresAt: number): Promise<unknown>;
  saveTokensAndroid(accessToken: string, refreshToken: string, expiresAt: string, idToken: string): Promise<unknown>;
  getTokens(): Promise<StoredTokens | null | undefined>;
  deleteTokens(): Promise<unknown>;
  saveTrackerUserId(id: string): Promise<unknown>;
  saveAppInstallId(id: string): Promise<unknown>;
  getAppInstallId(): Promise<string | null | undefined>;
  refreshWidget?(): unknown;
}

export interface StoredTokens {
  accessToken: string;
  refreshToken: string;
  expiresAt: number | string;
  idToken?: string;
}

const isIos = Platform.OS === 'ios';

export const NativeStorageClient = {
  saveTokens: ({ accessToken, refreshToken, expiresAt, idToken }: ITokens): Promise<unknown> =>
    isIos
      ? nativeStorage().saveTokensIos(accessToken, refreshToken, expiresAt)
      : nativeStorage().saveTokensAndroid(accessToken, refreshToken, String(expiresAt), idToken ?? ''),
  async getTokens(): Promise<ITokens> {
    const stored = await nativeStorage().getTokens();
    const tokens = {
      accessToken: stored?.accessToken ?? '',
      refreshToken: stored?.refreshToken ?? '',
      expiresAt: Number(stored?.expiresAt) || 0,
    };
    return isIos ? tokens : { ...tokens, idToken: stored?.idToken ?? '' };
  },
  deleteTokens: (): Promise<unknown> => nativeStorage().deleteTokens(),
  saveTrackerUserId: (id: string): Promise<unknown> => nativeStorage().saveTrackerUserId(id),
  saveAppInstallId: (id: string): Promise<unknown> => nativeStorage().saveAppInstallId(id),
  getAppInstallId: (): Promise<string | null | undefined> => nativeStorage().getAppInstallId(),
  refreshWidget(): void {
    if (isIos) nativeStorage().refreshWidget?.();
  },
};

async function findAppInstallId(): Promise<string | undefined> {
  const id = await NativeStorageClient.getAppInstallId();
  if (id) return id;
  const earlier = await JsonStorage.get(appInstallId);
  if (typeof earlier !== 'string' || !earlier) return undefined;
  keepAppInstallId(earlier);
  return earlier;
}

/** Nobody has to wait until the id is stored: a read that comes sooner finds it in memory. */
function keepAppInstallId(id: string): void {
  (async () => NativeStorageClient.saveAppInstallId(id))().catch(() => {});
}

/** The one identity of this installation. Never fails: an id that cannot be read is replaced by a new one. */
export const getAppInstallId = createSharedPromise(async (): Promise<string> => {
  const found = await findAppInstallId().catch(() => undefined);
  if (found) return found;
  const id = randomUUID();
  keepAppInstallId(id);
  return id;
});
