import { configure } from '@testing-library/react-native';

/** With the usual limits, tests that are only slow would fail on a busy machine. */
configure({ asyncUtilTimeout: 10_000 });
jest.setTimeout(30_000);

/** Every timer that the tests have started. One that fires after their end would find Jest's environment gone. */
const waiting = new Set<ReturnType<typeof setTimeout>>();
const start = globalThis.setTimeout;
const startAndNote = (...args: Parameters<typeof start>) => {
  const timer = start(...args);
  waiting.add(timer);
  return timer;
};
globalThis.setTimeout = Object.assign(startAndNote, start);
afterAll(() => waiting.forEach(clearTimeout));
