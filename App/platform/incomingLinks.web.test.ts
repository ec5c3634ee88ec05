const kept = new Map<string, string>();

const replaceState = jest.fn();

/** What waits to be opened once the page has been loaded at an address. */
function load(path: string): string | undefined {
  const sessionStorage = {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
    removeItem: (key: string) => kept.delete(key),
  };
  const { href, host, pathname, search } = new URL(path, 'https://app.tavik.example');
  Object.assign(globalThis, {
    window: { location: { href, host, pathname, search }, history: { state: null, replaceState }, sessionStorage },
  });
  let module: typeof import('./incomingLinks') | undefined;
  jest.isolateModules(() => {
    module = require('./incomingLinks.web');
  });
  return module?.heldLink.get();
}

it('keeps the address that was opened while the login page takes the place of this one', () => {
  expect(load('/')).toBeUndefined();
  expect(load('/products/topups?subscriptionId=1')).toBe('https://app.tavik.example/products/topups?subscriptionId=1');
  expect(replaceState.mock.calls).toEqual([[null, '', '/']]);
  expect(load('/login/callback?code=1')).toBe('https://app.tavik.example/products/topups?subscriptionId=1');
  expect(load('/invoices')).toBe('https://app.tavik.example/invoices');
});

it('knows the way back from a page that the app has led to', () => {
  kept.clear();
  load('/invoices/details?documentId=7&paymentSucceeded=true');
  expect([...kept.values()]).toEqual(['https://app.tavik.example/invoices/details?documentId=7&paymentSucceeded=true']);
  for (const key of kept.keys()) kept.set(key, '/invoices/details?documentId=7&paymentSucceeded=false');
  expect(load('/invoices/details?documentId=7&paymentSucceeded=true')).toBe(
    '/invoices/details?documentId=7&paymentSucceeded=true',
  );
});
