import { randomUUID } from 'expo-crypto';

const slot = 'newestStart';
const start = randomUUID();
try {
  window.sessionStorage.setItem(slot, start);
} catch {
  // Then nothing is saved that an older page could overwrite.
}

/**
 * False on a page that the Back button has brought back as it was left, if the app has been started again in this tab
 * since.
 */
export function isNewestStart(): boolean {
  try {
    return (window.sessionStorage.getItem(slot) ?? start) === start;
  } catch {
    return true;
  }
}

/**
 * Kept for this tab alone and gone when it is closed, as are the tokens: another tab must not log this one out, and
 * nothing personal may stay behind on a shared computer.
 */
export const StateStorage = {
  async get<T = unknown>(key: string): Promise<T | undefined> {
    const text = window.sessionStorage.getItem(key);
    return text ? JSON.parse(text) : undefined;
  },
  async save(key: string, value: unknown): Promise<void> {
    // An older page would overwrite what the newer one knows, such as a payment.
    if (isNewestStart()) window.sessionStorage.setItem(key, JSON.stringify(value));
  },
  async delete(keys: readonly string[]): Promise<void> {
    for (const key of keys) window.sessionStorage.removeItem(key);
  },
};
