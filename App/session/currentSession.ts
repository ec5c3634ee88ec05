let logouts = 0;

/** Called when a logout empties the state. */
export function endSession(): void {
  logouts += 1;
}

/**
 * Returns a function that tells whether nobody has logged out since. Take it before you wait for the operator:
 * otherwise an answer that comes after a logout lands in the next customer's state. Before something is sent in the
 * customer's name, compare `ApiTokens.loginNumber` instead: it changes as soon as the tokens are gone.
 */
export function watchSession(): () => boolean {
  const logoutsBefore = logouts;
  return () => logoutsBefore === logouts;
}
