import type { Reducer, Store, UnknownAction } from '@reduxjs/toolkit';
import { logger } from '@/foundation/logger';
import { StateStorage } from '@/platform/stateStorage';
import { withoutUnsaved } from '../state/pendingChanges';

type Part = Record<string, unknown>;
type SavedParts = Partial<Record<string, Part>>;

const key = 'persist:root';
const version = 3;

/** The part of the saved state that each version has dropped. */
export const persistMigrations: Record<number, string> = {
  0: 'localPreference',
  1: 'usageDetails',
  2: 'subscriptionData',
  3: 'esimStatus',
};

/**
 * The parts that survive a restart: whole, or only some of their fields. Orders that the operator doesn't show yet are
 * among them, as customers would otherwise order again.
 */
const savedFields: Record<string, 'all' | readonly string[] | ((part: never) => Part)> = {
  login: ['isLoggedIn', 'isLoggingOut', 'isSharedSub', 'isOtpLogin'],
  notifications: ['notificationCenterOpen', 'notificationList'],
  networkProviders: ['selectedSubscriptionById'],
  userSettings: ['hasInitialisedSpeedChoices', 'giftingContacts', 'lastCustomerHappinessTimestamp', 'pushToken'],
  internalFlags: 'all',
  userNotifications: 'all',
  pendingChanges: withoutUnsaved,
  pendingOrders: 'all',
  subscriptionList: ['subscriptionOrders'],
  eSimOrders: ['pendingOrders'],
};

const restoredType = 'persist/restored';

const isRecord = (value: unknown): value is Part =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Each part is a JSON text of its own, beside `_persist`: earlier versions of the app have saved the same form. */
function write(parts: SavedParts): Record<string, string> {
  const all = { ...parts, _persist: { version, rehydrated: true } };
  return Object.fromEntries(Object.entries(all).map(([name, part]) => [name, JSON.stringify(part)]));
}

/** Undefined if nothing was ever saved. Throws if the saved record is damaged. */
export function readSavedParts(record: unknown): SavedParts | undefined {
  if (record === undefined) return undefined;
  if (!isRecord(record)) throw new Error('The saved state is no record');
  const parts: SavedParts = {};
  for (const [name, text] of Object.entries(record)) {
    const part = JSON.parse(String(text));
    // Parts that only earlier versions read may hold plain texts.
    if (name in savedFields && !isRecord(part)) throw new Error(`The saved part ${name} is no record`);
    parts[name] = part;
  }
  const savedVersion = Number(parts._persist?.version ?? -1);
  delete parts._persist;
  for (const [number, removed] of Object.entries(persistMigrations)) {
    if (Number(number) > savedVersion && Number(number) <= version) delete parts[removed];
  }
  return parts;
}

/** Lays what was saved over the parts of the state, field by field. */
export function withRestore<State extends object>(reducer: Reducer<State>): Reducer<State> {
  return (state, action) => {
    if (action.type !== restoredType || !state) return reducer(state, action);
    const { parts } = action as UnknownAction & { parts: SavedParts };
    const merged = Object.entries(state).map(([name, part]) => [
      name,
      name in savedFields && parts[name] ? { ...part, ...parts[name] } : part,
    ]);
    return Object.fromEntries(merged) as State;
  };
}

async function restore(store: Store): Promise<void> {
  try {
    const parts = readSavedParts(await StateStorage.get(key));
    if (parts) store.dispatch({ type: restoredType, parts });
  } catch (error) {
    logger.error(error, { message: 'The saved state could not be read and starts afresh' });
  }
}

function selectSaved(state: Record<string, Part>): SavedParts {
  const parts = Object.entries(savedFields).map(([name, fields]) => {
    const part = state[name] ?? {};
    if (fields === 'all') return [name, part];
    if (typeof fields === 'function') return [name, fields(part as never)];
    return [name, Object.fromEntries(Object.entries(part).filter(([field]) => fields.includes(field)))];
  });
  return Object.fromEntries(parts);
}

/** Restores what was saved, then saves the parts above whenever they change. */
export function persistStore(store: Store): { restored: Promise<void> } {
  let saved = store.getState();
  let isSaving = false;
  /** Compares the saved fields alone: others in the same parts change with every load. */
  const hasChanged = () =>
    Object.entries(savedFields).some(([name, fields]) => {
      const [now, before] = [store.getState()[name], saved[name]];
      if (typeof fields !== 'object') return now !== before;
      return fields.some((field) => now?.[field] !== before?.[field]);
    });

  async function save(): Promise<void> {
    if (isSaving) return;
    isSaving = true;
    while (hasChanged()) {
      saved = store.getState();
      try {
        await StateStorage.save(key, write(selectSaved(saved)));
      } catch (error) {
        logger.error(error, { message: 'The state could not be saved' });
      }
    }
    isSaving = false;
  }

  const restored = restore(store).then(() => {
    saved = store.getState();
    store.subscribe(save);
  });
  return { restored };
}
