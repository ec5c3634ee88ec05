import { randomUUID } from 'expo-crypto';

const slot = 'newestStart';
const start = randomUUID();
try {
  window.sessionStorage.setItem(slot, start);
} catch {
  // Then nothing is saved, either.
}

/** Not for a page that the browser has brought back as it was left, when the app has been started in this tab since. */
export function isNewestStart(): boolean {
  try {
    return (window.sessionStorage.getItem(slot) ?? start) === start;
  } catch {
    return true;
  }
}

/**
 * Ends with the tab, as the tokens do: a second tab must not log the first one out, and nothing of the person stays
 * behind on a shared machine.
 */
export const StateStorage = {
  async get<T = unknown>(key: string): Promise<T | undefined> {
    const text = window.sessionStorage.getItem(key);
    return text ? JSON.parse(text) : undefined;
  },
  async save(key: string, value: unknown): Promise<void> {
    // What the later page knows, such as a payment, would be lost.
    if (isNewestStart()) window.sessionStorage.setItem(key, JSON.stringify(value));
  },
  async delete(keys: readonly string[]): Promise<void> {
    for (const key of keys) window.sessionStorage.removeItem(key);
  },
};
