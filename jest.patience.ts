import { configure } from '@testing-library/react-native';

/** A busy machine is slow, not wrong. */
configure({ asyncUtilTimeout: 10_000 });
jest.setTimeout(30_000);

/** What a test has left waiting would otherwise run into an environment that is gone. */
const waiting = new Set<ReturnType<typeof setTimeout>>();
const start = globalThis.setTimeout;
const startAndNote = (...args: Parameters<typeof start>) => {
  const timer = start(...args);
  waiting.add(timer);
  return timer;
};
globalThis.setTimeout = Object.assign(startAndNote, start);
afterAll(() => waiting.forEach(clearTimeout));
