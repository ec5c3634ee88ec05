/*
 * Checks three helpers used around requests: a callback list that runs as one step, a tracker of
 * calls in flight, and the parser of the Cache-Control header.
 */
import { extractCacheControl, PendingPromiseHandlerClass, RoutinesHandler } from './routines';

it('runs every routine that is in the list, whatever the others do', async () => {
  const routines = new RoutinesHandler<string>();
  const late = jest.fn();
  const last = jest.fn();
  routines.add(() => {
    // Adding replaces the list instead of changing it, so the run under way keeps the old one and
    // this callback waits for the next run.
    routines.add(late);
    throw new Error('at once');
  });
  routines.add(() => Promise.reject(new Error('later')));
  const remove = routines.add(last);
  // The same function is kept once, so a single removal is enough.
  routines.add(last);
  await routines.run('value');
  expect(last.mock.calls).toEqual([['value']]);
  expect(late).not.toHaveBeenCalled();
  remove();
  await routines.run('value');
  expect(last).toHaveBeenCalledTimes(1);
});

it('waits for work that starts while it waits, and fails with the first failure', async () => {
  const work = new PendingPromiseHandlerClass();
  const finished: string[] = [];
  const run = work.add(async (name: string, next?: () => unknown) => {
    await Promise.resolve();
    next?.();
    finished.push(name);
  });
  // The second call registers after waitForAll has emptied its record and begun waiting, so only
  // another turn of its loop catches it.
  run('first', () => run('second'));
  await work.waitForAll();
  expect(finished).toEqual(['first', 'second']);

  const failing = work.add(() => Promise.reject(new Error('failed')))();
  await expect(work.waitForAll()).rejects.toThrow('failed');
  await expect(failing).rejects.toThrow('failed');
  expect(work.hasPending).toBe(false);
});

// A repeated directive keeps its last value, one without a value becomes true, and quotes stay.
it.each([
  ['no-cache, max-age=60', true, { 'no-cache': true, 'max-age': 60_000 }],
  ['no-cache, max-age=60, max-age=5', false, { 'no-cache': true, 'max-age': 5 }],
  ['private="set-cookie",,', false, { private: '"set-cookie"' }],
  [undefined, false, {}],
])('reads the caching directives of %s', (header, inMilliseconds, directives) => {
  const headers = header ? { 'cache-control': header } : {};
  expect(extractCacheControl({ headers, request: undefined }, inMilliseconds)).toEqual(directives);
});
