import equal from 'fast-deep-equal';
import { jwtDecode } from 'jwt-decode';
import { JsonStorage } from '@/platform/localStorage';
import { StateStorage } from '@/platform/stateStorage';
import { type AccessTokenData, ApiTokens } from '@/session/login/tokens';

const USER_WAS_RESET_KEY = 'userWasReset';
const HAD_SUBS_THAT_POT_LACKS_USER_RIGHTS = 'hadSubscriptionsThatProbablyLacksUserRights';
const CLAIMED_SUBS = 'claimedSubs';
const CHANGE_SUB_USER_FAKES = 'changeSubUserFakes';
const OWNER_SUBSCRIPTION_FAKES = 'ownerSubscriptionFakes';
const USER_WAS_UPDATED_KEY = 'userWasUpdated';
const COLOR_SCHEME = 'colorScheme';

/** Under this key stands whose data the keys below hold. */
const ownerKey = 'registerWizardOwner';
const personalKeys: readonly string[] = [
  USER_WAS_RESET_KEY,
  HAD_SUBS_THAT_POT_LACKS_USER_RIGHTS,
  CLAIMED_SUBS,
  CHANGE_SUB_USER_FAKES,
  OWNER_SUBSCRIPTION_FAKES,
  USER_WAS_UPDATED_KEY,
];

/** Shown in place of the server's user of a subscription until the server has caught up. */
export interface SubscriptionUserFake {
  id: number;
  name: string;
  dateOfBirth: string;
  address: unknown;
}

const cache = new Map<string, unknown>();
let last: Promise<unknown> = Promise.resolve();

/** One after another: two changes of a list would else start from the same one, and one of them be lost. */
function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const result = last.then(work);
  last = result.catch(() => {});
  return result;
}

/** What is personal is kept for the browser's tab alone: in another one, another customer may be logged in. */
const storageOf = (key: string) => (key === ownerKey || personalKeys.includes(key) ? StateStorage : JsonStorage);

async function read(key: string): Promise<unknown> {
  const held = cache.get(key);
  if (held) return held;
  const stored = await storageOf(key).get(key);
  cache.set(key, stored);
  return stored;
}

async function write(key: string, value: unknown): Promise<void> {
  await storageOf(key).save(key, value);
  cache.set(key, value);
}

/** Nothing while nobody is signed in. */
async function signedInUser(): Promise<string | undefined> {
  try {
    const { accessToken } = await ApiTokens.ensureTokensHasLoaded();
    return jwtDecode<AccessTokenData>(accessToken).sub;
  } catch {
    return undefined;
  }
}

async function dropData(): Promise<void> {
  const keys = [ownerKey, ...personalKeys];
  await StateStorage.delete(keys);
  for (const key of keys) cache.delete(key);
}

/** Drops what another customer has done in the wizard on the same phone. */
async function dropOthersData(): Promise<void> {
  const user = await signedInUser();
  if (!user) return;
  const owner = await read(ownerKey);
  if (owner === user) return;
  if (owner) await dropData();
  await write(ownerKey, user);
}

async function checkOwner(key: string): Promise<void> {
  if (personalKeys.includes(key)) await dropOthersData();
}

/** Undefined where it fails, as on a phone without room: to check whose data this is, it may have to write first. */
const getItem = <T>(key: string): Promise<T | undefined> =>
  inTurn(async () => {
    await checkOwner(key);
    return (await read(key)) as T | undefined;
  }).catch(() => undefined);

const setItem = (key: string, value: unknown): Promise<void> =>
  inTurn(async () => {
    await checkOwner(key);
    await write(key, value);
  });

function changeList<T>(key: string, change: (list: readonly T[]) => T[]): Promise<void> {
  return inTurn(async () => {
    await checkOwner(key);
    const list = await read(key);
    await write(key, change(Array.isArray(list) ? list : []));
  });
}

const without = <T>(list: readonly T[], value: T): T[] => list.filter((other) => !equal(other, value));

/** A value that is in the list already moves to its end. */
const addItem = <T>(key: string, value: T) => changeList<T>(key, (list) => [...without(list, value), value]);
const removeItem = <T>(key: string, value: T) => changeList<T>(key, (list) => without(list, value));

/** What the register wizard has to remember until the server has caught up; phone numbers, unless said otherwise. */
export const PersistedDataStore = {
  getItem,
  setItem,
  addItem,
  removeItem,
  /** Makes the next reads go to the storage again. */
  clear: (): void => cache.clear(),
  /** Run at each login, so that the lists of another person do not wait for the wizard to be opened. */
  dropOthersData: (): Promise<void> => inTurn(dropOthersData),
  /** Run at each logout: otherwise the data would get into backups of the phone. */
  dropData: (): Promise<void> => inTurn(dropData),

  getUserThatWasReset: () => getItem<string[]>(USER_WAS_RESET_KEY),
  setUserThatWasReset: (msisdn: string) => addItem(USER_WAS_RESET_KEY, msisdn),
  removeUserWasReset: (msisdn: string) => removeItem(USER_WAS_RESET_KEY, msisdn),

  getHadSubscriptionsThatProbablyLacksUserRights: () => getItem(HAD_SUBS_THAT_POT_LACKS_USER_RIGHTS),
  setHadSubscriptionsThatProbablyLacksUserRights: (value: unknown) =>
    setItem(HAD_SUBS_THAT_POT_LACKS_USER_RIGHTS, value),

  getClaimedSubs: () => getItem<string[]>(CLAIMED_SUBS),
  setClaimedSub: (msisdn: string) => addItem(CLAIMED_SUBS, msisdn),
  removeClaimedSub: (msisdn: string) => removeItem(CLAIMED_SUBS, msisdn),

  getSubUserFakes: () => getItem<SubscriptionUserFake[]>(CHANGE_SUB_USER_FAKES),
  setUserFakes: (fake: SubscriptionUserFake) =>
    changeList<SubscriptionUserFake>(CHANGE_SUB_USER_FAKES, (list) => [
      ...list.filter(({ id }) => id !== fake.id),
      fake,
    ]),

  getOwnerSubscriptionFakes: () => getItem<string[]>(OWNER_SUBSCRIPTION_FAKES),
  addOwnerSubscriptionFake: (msisdn: string) => addItem(OWNER_SUBSCRIPTION_FAKES, msisdn),

  getUsersThatWereUpdated: () => getItem<string[]>(USER_WAS_UPDATED_KEY),
  setUserThatWasUpdated: (msisdn: string) => addItem(USER_WAS_UPDATED_KEY, msisdn),

  getColorScheme: () => getItem<string>(COLOR_SCHEME),
  setColorScheme: (scheme: string) => setItem(COLOR_SCHEME, scheme),
};
