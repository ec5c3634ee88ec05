const headers: Record<string, string> = {};

/** A header would have to be allowed by the operator. The option is known to `fetch` alone. */
export const unstored = { adapter: 'fetch', headers, fetchOptions: { cache: 'no-store' } } as const;
