import '../testServer';
import { noteRead } from './changes';
import { createRuns } from './runs';

function open(isManual: boolean) {
  const failures: (() => void)[] = [];
  const load = () => {
    noteRead('user');
    return new Promise<void>((_resolve, reject) => failures.push(() => reject(new Error('No connection'))));
  };
  const wanted = { current: { load, subject: 7, isManual, screen: undefined } };
  const ignore = () => {};
  return { failures, runs: createRuns(wanted, ignore, ignore) };
}
type Runs = ReturnType<typeof open>['runs'];

describe.each<[string, (runs: Runs) => unknown]>([
  ['A change', (runs) => runs.renew(['User'])],
  ['A connection that is back', (runs) => runs.retryFailed()],
])('%s', (_occasion, tell) => {
  it.each<[string, number, boolean, (runs: Runs) => unknown]>([
    ['leads to another run as soon as the one under way has ended', 2, false, () => {}],
    ['leads to none once the component has gone', 1, false, (runs) => runs.stop()],
    ['leads to none where only the user begins', 1, true, () => {}],
  ])('%s', async (_outcome, count, isManual, meanwhile) => {
    const { failures, runs } = open(isManual);
    const first = runs.start();
    tell(runs);
    meanwhile(runs);
    failures[0]?.();
    await expect(first).rejects.toThrow();
    await new Promise((resolve) => setTimeout(resolve));
    expect(failures).toHaveLength(count);
  });
});
