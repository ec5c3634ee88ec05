import { buildValue } from '@/platform/build';
import { baseUrl, externalConfigUrl, operationalMessageUrl } from './http';
import { generateIdentifier } from './routines';

/** Lifetimes in milliseconds by host and path segment; "*" stands for any segment. */
type Lifetimes = { [segment: string]: number | Lifetimes };

/** The host of an address, with its port; the empty text for no address. */
export const trimUrl = (address = ''): string => address.replace(/^https?:\/\//, '').replace(/\/.*$/, '');

export const EXPIRATIONS: Lifetimes = {
  [trimUrl(operationalMessageUrl)]: 0,
  [trimUrl(externalConfigUrl)]: 0,
  [trimUrl(buildValue('IDSERVER_BASE_URL'))]: 0,
  [trimUrl(baseUrl)]: { api: { '*': 0, agreements: { '*': 5 * 60_000 } } },
};

function withLowerCaseKeys(lifetimes: Lifetimes): Lifetimes {
  return Object.fromEntries(
    Object.entries(lifetimes).map(([segment, value]) => [
      segment.toLowerCase(),
      typeof value === 'number' ? value : withLowerCaseKeys(value),
    ]),
  );
}

interface Container {
  /** Epoch milliseconds. */
  expiration: number;
  /** The run that the container belongs to. */
  identifier?: string;
  pending?: Promise<unknown>;
  /** Whether the run in flight has been cancelled: nobody else may join it then. */
  isCancelled?: () => boolean;
  promise?: Promise<unknown>;
  timeout?: ReturnType<typeof setTimeout>;
}

interface CachingRules<Args extends unknown[], Result> {
  /** Calls of equal keys share their run. */
  key(...args: Args): string;
  address(...args: Args): string;
  lifetime(result: Result): number | undefined;
  isCancelled?(...args: Args): boolean;
}

/** Lets equal requests in flight share one run and, while switched on, keeps answers for their lifetime. */
export class CachingHandler {
  promises: Record<string, Container> = {};
  enableCaching = true;
  expirations: Lifetimes;

  constructor(lifetimes: Lifetimes) {
    this.expirations = withLowerCaseKeys(lifetimes);
  }

  enable(): void {
    this.enableCaching = true;
  }

  disable(): void {
    this.enableCaching = false;
  }

  decorate<Args extends unknown[], Result>(
    request: (...args: Args) => Promise<Result>,
    rules: CachingRules<NoInfer<Args>, NoInfer<Result>>,
  ): (force: boolean | undefined, lifetime: number | undefined, ...args: Args) => Promise<Result> {
    return (force, lifetime, ...args) => {
      const key = rules.key(...args);
      const container = this.ensureContainer(key);
      if (container.pending && !container.isCancelled?.()) return container.pending as Promise<Result>;
      if (this.enableCaching && !force && container.promise && Date.now() < container.expiration) {
        return container.promise as Promise<Result>;
      }

      const identifier = generateIdentifier();
      const forget = () => {
        if (container.identifier === identifier && this.promises[key] === container) delete this.promises[key];
      };
      const run = async () => {
        try {
          const result = await request(...args);
          const keptMs = this.enableCaching
            ? (lifetime ?? rules.lifetime(result) ?? this.getExpire(rules.address(...args)))
            : 0;
          if (container.identifier !== identifier) return result;
          container.pending = undefined;
          container.expiration = Date.now() + keptMs;
          if (keptMs <= 0) forget();
          else if (Number.isFinite(keptMs)) container.timeout = setTimeout(forget, keptMs + 10);
          return result;
        } catch (error) {
          forget();
          throw error;
        }
      };
      clearTimeout(container.timeout);
      const promise = run();
      Object.assign(container, {
        identifier,
        promise,
        pending: promise,
        isCancelled: () => rules.isCancelled?.(...args),
      });
      return promise;
    };
  }

  clear(): void {
    this.promises = {};
  }

  ensureContainer(key: string): Container {
    this.promises[key] ??= { expiration: 0 };
    return this.promises[key];
  }

  /** The lifetime of the nearest entry on the way from the host down to the last segment. */
  getExpire(address: string): number {
    const [path = ''] = address.toLowerCase().split('?');
    let level: Lifetimes = this.expirations;
    let lifetime = 0;
    for (const segment of path.split('/')) {
      const { [segment]: child, '*': wildcard } = level;
      if (typeof child === 'number') lifetime = child;
      else if (typeof wildcard === 'number') lifetime = wildcard;
      const next = child ?? wildcard;
      if (typeof next !== 'object') return typeof next === 'number' ? next : lifetime;
      level = next;
    }
    return lifetime;
  }
}
