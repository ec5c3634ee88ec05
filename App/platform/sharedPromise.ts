/** Callers that overlap share one run of the operation; a call after it has settled starts the next. */
export function createSharedPromise<T>(operation: () => Promise<T>): () => Promise<T> {
  let running: Promise<T> | undefined;
  return () => {
    running ??= (async () => operation())().finally(() => {
      running = undefined;
    });
    return running;
  };
}
