/** Where a list was asked for: null means an empty one, and anything else than a list is no answer. */
export function readList(answer: unknown, empty: unknown[] = []): unknown[] {
  if (answer === null) return empty;
  if (!Array.isArray(answer)) throw new Error('The answer is no list');
  return answer;
}
