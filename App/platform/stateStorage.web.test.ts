const kept = new Map<string, string>();
const sessionStorage = {
  getItem: (key: string) => kept.get(key) ?? null,
  setItem: (key: string, value: string) => kept.set(key, value),
};

/** A page of the app in the tab, which the next one leaves as it is. */
function load(): typeof import('./stateStorage.web') {
  Object.assign(globalThis, { window: { sessionStorage } });
  let module: typeof import('./stateStorage.web') | undefined;
  jest.isolateModules(() => {
    module = require('./stateStorage.web');
  });
  return module!;
}

it('keeps what a later page has saved when the browser brings back an earlier one', async () => {
  const earlier = load();
  await earlier.StateStorage.save('state', 'unpaid');
  const later = load();
  expect(await later.StateStorage.get('state')).toBe('unpaid');
  await later.StateStorage.save('state', 'paid');
  await earlier.StateStorage.save('state', 'unpaid');
  expect(await later.StateStorage.get('state')).toBe('paid');
  expect([earlier.isNewestStart(), later.isNewestStart()]).toEqual([false, true]);
});
