/**
 * Ends with the tab, as the tokens do: a second tab must not log the first one out, and nothing of the person stays
 * behind on a shared machine.
 */
export const StateStorage = {
  async get(key: string): Promise<unknown> {
    const text = window.sessionStorage.getItem(key);
    return text ? JSON.parse(text) : undefined;
  },
  async save(key: string, value: unknown): Promise<void> {
    window.sessionStorage.setItem(key, JSON.stringify(value));
  },
  async delete(keys: readonly string[]): Promise<void> {
    for (const key of keys) window.sessionStorage.removeItem(key);
  },
};
