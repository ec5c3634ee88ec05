/** Where a list was asked for: null means an empty one, and anything else than a list is no answer. */
export function readList(answer: unknown, empty: unknown[] = []): unknown[] {
  if (answer === null) return empty;
  if (!Array.isArray(answer)) throw new Error('The answer is no list');
  return answer;
}

/** It comes from a network's sign-in, a company's proxy, or during maintenance: the operator has not answered. */
export function refuseWebPage(body: unknown): void {
  if (typeof body === 'string' && /^\s*</.test(body)) throw new Error('A web page came in place of the answer');
}

/** A server that is too busy may say so as if it answered: nothing that is asked for is a message alone. */
export function refuseMessage(answer: unknown): unknown {
  const isMessage = typeof answer === 'object' && answer !== null && Object.keys(answer).join() === 'message';
  if (isMessage) throw new Error('The answer is a message');
  return answer;
}
