const headers: Record<string, string> = {};

/**
 * An option and no header, which the operator would have to allow browsers. Only `fetch` knows it, hence the adapter.
 */
export const unstored = { adapter: 'fetch', headers, fetchOptions: { cache: 'no-store' } } as const;
