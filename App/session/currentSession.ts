let logouts = 0;

/** Called when a logout empties the state. */
export function endSession(): void {
  logouts += 1;
}

/**
 * Answers a test that holds until the next logout has emptied the state, also over a login. Work that waits for the
 * server takes it before it begins, so that a late answer for one person never reaches the state of the next. What is
 * sent in somebody's name goes by `ApiTokens.login`, which ends with the tokens.
 */
export function watchSession(): () => boolean {
  const begunAfter = logouts;
  return () => begunAfter === logouts;
}
