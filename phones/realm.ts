import fs from 'node:fs';
import vm from 'node:vm';

/** The global object of a JavaScript engine of its own. */
export type Realm = Record<string, unknown>;

const scripts = new Map<string, vm.Script>();

/** Runs a file in the engine; one that is run again, as after a restart, isn't compiled anew. */
export function runFile(realm: Realm, file: string): void {
  const script = scripts.get(file) ?? new vm.Script(fs.readFileSync(file, 'utf8'), { filename: file });
  scripts.set(file, script);
  script.runInContext(realm);
}

export const evaluate = (realm: Realm, code: string): unknown => vm.runInContext(code, realm);

/** Copies plain data into the engine. Libraries recognise it by its prototype, and each engine has its own. */
export function toRealm(realm: Realm, data: unknown): unknown {
  if (data === undefined) return undefined;
  return (realm.JSON as JSON).parse(JSON.stringify(data));
}

export interface Clock {
  setTimeout(run: () => void, delay?: number): unknown;
  /** Whether a timer without a delay is still to run. */
  isBusy(): boolean;
  stop(): void;
}

/**
 * An engine with timers. What is thrown in one of them goes to `onError`, and none runs once the clock has stopped.
 */
export function createRealm(onError: (error: unknown) => void): { realm: Realm; clock: Clock } {
  // Without the usual wrapping, which makes every look at a global slow.
  const realm = vm.createContext(vm.constants.DONT_CONTEXTIFY as unknown as vm.Context) as Realm;
  const timers = new Map<number, NodeJS.Timeout>();
  const atOnce = new Set<number>();
  let last = 0;
  let isStopped = false;

  const start = (repeats: boolean) =>
    function startTimer(run: (...args: unknown[]) => void, delay?: number, ...args: unknown[]): number {
      const id = ++last;
      if (isStopped) return id;
      const tick = () => {
        if (!repeats) forget(id);
        try {
          run(...args);
        } catch (error) {
          onError(error);
        }
      };
      if (!delay && !repeats) atOnce.add(id);
      timers.set(id, repeats ? setInterval(tick, delay) : setTimeout(tick, delay));
      return id;
    };
  const forget = (id: number) => {
    clearTimeout(timers.get(id));
    timers.delete(id);
    atOnce.delete(id);
  };
  const once = start(false);
  realm.setTimeout = once;
  realm.setInterval = start(true);
  realm.clearTimeout = forget;
  realm.clearInterval = forget;
  realm.cancelAnimationFrame = forget;
  realm.requestAnimationFrame = (run: (time: number) => void) => once(() => run(performance.now()), 16);
  return {
    realm,
    clock: {
      setTimeout: once,
      isBusy: () => atOnce.size > 0,
      stop() {
        isStopped = true;
        for (const id of [...timers.keys()]) forget(id);
      },
    },
  };
}
