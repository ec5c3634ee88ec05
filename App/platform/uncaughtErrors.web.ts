/** Hands over every error that no code catches. The listener never fails. */
export function onUncaughtError(listener: (error: unknown) => Promise<void>): void {
  // Scripts of other origins keep their errors to themselves.
  window.addEventListener('error', ({ error }) => error && listener(error));
  window.addEventListener('unhandledrejection', ({ reason }) => listener(reason));
}
