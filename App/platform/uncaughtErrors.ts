type Listener = (error: unknown) => Promise<void>;

interface RejectionTracking {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean;
    onUnhandled(id: number, reason: unknown): void;
  }): void;
}

/** How long the end of the app may be put off, so that its cause still gets out. */
const patienceMs = 2000;

/** Hands over every error that no code catches. The listener never fails. */
export function onUncaughtError(listener: Listener): void {
  const handle = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    const patience = new Promise((resolve) => setTimeout(resolve, patienceMs));
    Promise.race([listener(error), patience]).then(() => handle(error, isFatal));
  });
  // While developing, promises are watched already and their failures shown on the screen.
  if (__DEV__) return;
  (HermesInternal as RejectionTracking | null)?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => {
      listener(reason);
    },
  });
}
