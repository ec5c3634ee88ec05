/*
 * Exercises the registry both directly and through its React hook. Each test builds its own
 * registry, so no callback leaks from one test into the next.
 */
import { renderHook } from '@testing-library/react-native';
import { CallbackRegistry } from './callbackRegistry';

it('runs every callback, failing ones included, and refuses an id in use', async () => {
  const registry = new CallbackRegistry();
  const last = jest.fn();
  registry.addCallback(() => {
    throw new Error('at once');
  });
  registry.addCallback(() => Promise.reject(new Error('later')));
  const remove = registry.addCallback(last, 'card');
  expect(() => registry.addCallback(jest.fn(), 'card')).toThrow(
    'A callback with identifier "card" has already been registered.',
  );
  await registry.execute();
  // Both failing callbacks stay registered for the second run, so a total of one call shows that
  // exactly this entry went.
  remove();
  await registry.execute();
  expect(last).toHaveBeenCalledTimes(1);
});

it('keeps one entry for a component, with its newest callback, for as long as it is shown', async () => {
  const registry = new CallbackRegistry();
  const [first, newest] = [jest.fn(), jest.fn()];
  const card = renderHook((callback: () => void) => registry.useRegister(callback), { initialProps: first });
  // The id lives in state and survives the rerender, so the effect overwrites the entry instead of
  // adding a second one.
  card.rerender(newest);
  await registry.execute();
  expect([first.mock.calls.length, newest.mock.calls.length]).toEqual([0, 1]);
  card.unmount();
  expect(registry.registry.size).toBe(0);
});
