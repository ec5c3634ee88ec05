import { setTimeout as wait } from 'node:timers/promises';

type Delay = number | 'on demand';

/** What one path does instead of its usual answer. */
interface PathDial {
  /** Answer with this status. */
  status?: number;
  /** Answer with this JSON. */
  body?: unknown;
  /** Answer with a web page, as a network does that wants a login of its own first. */
  page?: boolean;
  /** Milliseconds to wait first, or "on demand": the answer is held until the dials are turned the next time. */
  delay?: Delay;
  /** Close the connection without an answer. */
  drop?: boolean;
  /** Only for the next so many requests. */
  times?: number;
}

export interface DialSettings {
  /** Key of the demo customer who is signed in without being asked; null shows the sign-in page. */
  customer: string | null;
  /** Milliseconds that every answer of every service takes longer, or "on demand" as for a single path. */
  delay: Delay;
  /** Seconds that the operator's clock runs ahead of the one that it was started with, usually this machine's. */
  clockAhead: number;
  /**
   * Milliseconds until an accepted change shows. Changes show in the order in which they came. With null they show at
   * once, and orders take their usual time; "on demand" holds everything back until this dial is turned again.
   */
  deliverAfter: number | 'on demand' | null;
  /**
   * By method and path, or path alone: "GET api/v2/subscriptionlist", "oauth2/connect/token", "api/subscriptions/*".
   * The first that fits counts; letter case doesn't matter.
   */
  paths: Record<string, PathDial>;
}

/** What the dials need of the demo customers. */
interface Customers {
  keys(): string[];
  reset(): void;
}

export class DialError extends Error {}

const atRest: DialSettings = { customer: null, delay: 0, clockAhead: 0, deliverAfter: null, paths: {} };

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
const isCount = (value: unknown) => Number.isInteger(value) && Number(value) >= 0;
const isDelay = (value: unknown) => value === 'on demand' || isCount(value);
const isFlag = (value: unknown) => typeof value === 'boolean';

const pathChecks: Record<keyof PathDial, [(value: unknown) => boolean, string]> = {
  status: [
    (value) => Number.isInteger(value) && Number(value) >= 200 && Number(value) <= 599,
    'a status from 200 to 599',
  ],
  body: [() => true, 'any JSON'],
  page: [isFlag, 'true or false'],
  delay: [isDelay, 'whole milliseconds or "on demand"'],
  drop: [isFlag, 'true or false'],
  times: [isCount, 'a whole number'],
};

function checkPaths(paths: unknown) {
  if (!isRecord(paths)) throw new DialError('"paths" must be a record of paths.');
  for (const [path, dial] of Object.entries(paths)) {
    if (!isRecord(dial)) throw new DialError(`"${path}" must hold a record.`);
    for (const [name, value] of Object.entries(dial)) {
      const check = pathChecks[name as keyof PathDial];
      if (!check) throw new DialError(`"${path}" has no dial "${name}".`);
      if (!check[0](value)) throw new DialError(`"${name}" of "${path}" must be ${check[1]}.`);
    }
  }
}

function fits(pattern: string, method: string, path: string) {
  const [, onlyMethod, onlyPath = ''] = pattern.match(/^(?:([A-Za-z]+) +)?\/?(.*)$/) ?? [];
  const expression = onlyPath.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replaceAll('*', '.*');
  return (!onlyMethod || onlyMethod.toUpperCase() === method) && new RegExp(`^${expression}$`, 'i').test(path);
}

/** The operator's knobs, for people and tests: each turn holds from the next request on. */
export class Dials {
  settings: DialSettings = structuredClone(atRest);
  #customers: Customers;
  #clock: () => number;
  /** Requests whose answer is held. Each is told whether it is still to be answered. */
  #held: ((isWanted: boolean) => void)[] = [];

  constructor(customers: Customers, clock = Date.now) {
    this.#customers = customers;
    this.#clock = clock;
  }

  /** Sets the given dials and leaves the others; `paths` is replaced as a whole. */
  turn(changes: Partial<DialSettings>) {
    for (const name of Object.keys(changes)) {
      if (!(name in atRest)) throw new DialError(`There is no dial "${name}".`);
    }
    const next = { ...this.settings, ...structuredClone(changes) };
    if (next.customer !== null && !this.#customers.keys().includes(next.customer)) {
      throw new DialError(`"customer" must be null or one of ${this.#customers.keys().join(', ')}.`);
    }
    if (!isDelay(next.delay)) throw new DialError('"delay" must be whole milliseconds or "on demand".');
    if (!Number.isFinite(next.clockAhead)) throw new DialError('"clockAhead" must be a number of seconds.');
    if (next.deliverAfter !== null && next.deliverAfter !== 'on demand' && !isCount(next.deliverAfter)) {
      throw new DialError('"deliverAfter" must be whole milliseconds, "on demand" or null.');
    }
    checkPaths(next.paths);
    this.settings = next;
    this.#release(true);
  }

  /** All dials at rest and all demo customers as at the start. Requests that are still held are never carried out. */
  reset() {
    this.settings = structuredClone(atRest);
    this.#customers.reset();
    this.#release(false);
  }

  #release(isWanted: boolean) {
    for (const tell of this.#held.splice(0)) tell(isWanted);
  }

  /**
   * Waits for as long as the dials delay this path's answer. False if they were reset meanwhile: nobody wants it any
   * more.
   */
  async hold(delay: Delay = 0): Promise<boolean> {
    const general = this.settings.delay;
    if (general === 'on demand' || delay === 'on demand') return new Promise((resolve) => this.#held.push(resolve));
    if (general + delay) await wait(general + delay);
    return true;
  }

  now(): Date {
    return new Date(this.#clock() + this.settings.clockAhead * 1000);
  }

  /** The dial for this request; one with `times` is used up by it. */
  take(method: string, path: string): PathDial | undefined {
    const found = Object.entries(this.settings.paths).find(
      ([pattern, dial]) => dial.times !== 0 && fits(pattern, method, path),
    );
    if (!found) return undefined;
    const [, dial] = found;
    if (dial.times) dial.times -= 1;
    return dial;
  }
}
