/** For an answer that should be a list: null means an empty one, and anything else is a failure. */
export function readList(answer: unknown, empty: unknown[] = []): unknown[] {
  if (answer === null) return empty;
  if (!Array.isArray(answer)) throw new Error('The answer is no list');
  return answer;
}

/** A web page with status 200 comes from a hotel's network, a proxy or maintenance, and not from the operator. */
export function refuseWebPage(body: unknown): void {
  if (typeof body === 'string' && /^\s*</.test(body)) throw new Error('A web page came in place of the answer');
}

/** No record has a message alone: a busy server says `{ message: 'Too many requests' }` as if it had answered. */
export function refuseMessage(answer: unknown): unknown {
  const isMessage = typeof answer === 'object' && answer !== null && Object.keys(answer).join() === 'message';
  if (isMessage) throw new Error('The answer is a message');
  return answer;
}
