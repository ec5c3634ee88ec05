import { doLater, exponentialTimer, intervalTimer, wait } from './timers';

beforeEach(() => {
  jest.useFakeTimers({ now: 0 });
});

/** Seconds after the start at which the poll ran, within two minutes. */
function pollTimes(start: (poll: () => boolean) => void, answer: (call: number) => unknown = () => true): number[] {
  const times: number[] = [];
  start(() => {
    times.push(Date.now() / 1000);
    return answer(times.length) as boolean;
  });
  jest.advanceTimersByTime(120_000);
  return times;
}

it('polls at an interval, or ever more slowly', () => {
  expect(pollTimes((poll) => intervalTimer(poll, 50_000))).toEqual([50, 100]);
  jest.clearAllTimers();
  jest.setSystemTime(0);
  expect(pollTimes((poll) => exponentialTimer(poll))).toEqual([5, 15, 35, 65, 95]);
  jest.clearAllTimers();
  jest.setSystemTime(0);
  const stopAfterSixth = (call: number) => call < 6;
  expect(pollTimes((poll) => exponentialTimer(poll, 1000, 4000, 2), stopAfterSixth)).toEqual([1, 3, 7, 11, 15, 19]);
});

it.each([false, undefined, 1, Promise.resolve(true)])('stops polling on the answer %p', (answer) => {
  expect(
    pollTimes(
      (poll) => intervalTimer(poll, 1000),
      (call) => (call < 3 ? true : answer),
    ),
  ).toEqual([1, 2, 3]);
});

it('polls no more once cancelled, be it before the first call or within one', () => {
  expect(pollTimes((poll) => intervalTimer(poll, 1000)())).toEqual([]);
  let cancel = () => {};
  const cancelWithin = () => {
    cancel();
    return true;
  };
  expect(
    pollTimes((poll) => {
      cancel = intervalTimer(poll, 1000);
    }, cancelWithin),
  ).toHaveLength(1);
});

it('waits seconds and runs later steps in their order', async () => {
  const steps: string[] = [];
  doLater(() => steps.push('first'));
  doLater(() => steps.push('second'));
  const waited = wait(1.5).then((answer) => steps.push(`waited ${answer}`));
  steps.push('now');
  jest.advanceTimersByTime(1499);
  await Promise.resolve();
  expect(steps).toEqual(['now', 'first', 'second']);
  jest.advanceTimersByTime(1);
  await waited;
  expect(steps).toContain('waited true');
});
