import type { ApiResponse } from './http';

type Routine<Value> = (value: Value) => unknown;

/** A list of callbacks that runs as one step and never fails. */
export class RoutinesHandler<Value> {
  routines: Routine<Value>[] = [];

  remove(callback: Routine<Value>): void {
    this.routines = this.routines.filter((routine) => routine !== callback);
  }

  add(callback: Routine<Value>): () => void {
    if (!this.routines.includes(callback)) this.routines = [...this.routines, callback];
    return () => this.remove(callback);
  }

  async run(value: Value): Promise<void> {
    await Promise.allSettled(this.routines.map(async (routine) => routine(value)));
  }
}

let nextIdentifier = 0;

/** Short and never the same twice while the app runs. */
export const generateIdentifier = (): string => (nextIdentifier++).toString(36);

/** Keeps track of calls in flight, so that they can be waited for as a whole. */
export class PendingPromiseHandlerClass {
  pending: Record<string, Promise<unknown>> = {};

  get hasPending(): boolean {
    return Object.keys(this.pending).length > 0;
  }

  /** Waits for what starts meanwhile too; fails at the first failure. */
  async waitForAll(): Promise<void> {
    while (this.hasPending) {
      const awaited = Object.values(this.pending);
      this.pending = {};
      await Promise.all(awaited);
    }
  }

  add<Args extends unknown[], Result>(run: (...args: Args) => Promise<Result>): (...args: Args) => Promise<Result> {
    return (...args) => {
      const identifier = generateIdentifier();
      const outcome = (async () => run(...args))().finally(() => {
        delete this.pending[identifier];
      });
      this.pending[identifier] = outcome;
      return outcome;
    };
  }
}

/** The routines see every outcome and change none. */
export function decorateWithRoutines<Args extends unknown[], Result>(
  request: (...args: Args) => Promise<Result>,
  success?: RoutinesHandler<Result>,
  error?: RoutinesHandler<unknown>,
): (...args: Args) => Promise<Result> {
  return async (...args) => {
    let result: Result;
    try {
      result = await request(...args);
    } catch (failure) {
      await error?.run(failure);
      throw failure;
    }
    await success?.run(result);
    return result;
  };
}

export function decorateWithExtractResponseData<Args extends unknown[]>(
  request: (...args: Args) => Promise<ApiResponse | null>,
): (...args: Args) => Promise<unknown> {
  return async (...args) => {
    const response = await request(...args);
    return response ? response.data : null;
  };
}

/** The directives of the Cache-Control header; numbers are seconds, or milliseconds when asked for. */
export function extractCacheControl(
  response: Pick<ApiResponse, 'headers' | 'request'>,
  inMilliseconds: boolean,
): Record<string, string | number | boolean> {
  const header = response.headers?.['cache-control'] ?? response.request?.getResponseHeader?.('Cache-Control') ?? '';
  const directives: Record<string, string | number | boolean> = {};
  for (const piece of String(header).split(',')) {
    const [name, value] = piece.trim().split('=');
    if (!name) continue;
    const number = Number.parseInt(value ?? '', 10);
    directives[name] = Number.isNaN(number) ? (value ?? true) : number * (inMilliseconds ? 1000 : 1);
  }
  return directives;
}
