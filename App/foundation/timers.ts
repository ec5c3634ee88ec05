/** Request option for operations that may take up to a minute. */
export const longTimeout = { timeout: 60_000 };

export function wait(seconds: number): Promise<true> {
  return new Promise((resolve) => setTimeout(() => resolve(true), seconds * 1000));
}

/** For an answer that the next step can do without: gives undefined when it is late or fails. */
export const hurry = <Answer>(answer: Promise<Answer>, seconds = 5): Promise<Answer | undefined> =>
  Promise.race([answer, wait(seconds).then(() => undefined)]).catch(() => undefined);

/** Runs the step once the current event has been handled. */
export function doLater(step: () => void): ReturnType<typeof setTimeout> {
  return setTimeout(step, 0);
}

/** Calls `poll` until it answers anything but true; the next delay starts when the call has returned. */
function pollingTimer(poll: () => boolean, firstDelay: number, nextDelay: (delay: number) => number): () => void {
  let handle: ReturnType<typeof setTimeout> | undefined;
  let isCancelled = false;

  function schedule(delay: number) {
    handle = setTimeout(() => {
      if (poll() === true && !isCancelled) schedule(nextDelay(delay));
    }, delay);
  }
  schedule(firstDelay);

  return () => {
    isCancelled = true;
    clearTimeout(handle);
  };
}

export function intervalTimer(poll: () => boolean, interval = 30_000): () => void {
  return pollingTimer(poll, interval, () => interval);
}

// No screen uses the ones below.

export function exponentialTimer(
  poll: () => boolean,
  firstDelay = 5_000,
  longestDelay = 30_000,
  factor = 2,
): () => void {
  return pollingTimer(poll, firstDelay, (delay) => Math.min(delay * factor, longestDelay));
}
