/** How many ids are remembered. Older ones can be forgotten, as a repeat comes soon or never. */
const remembered = 1000;

/**
 * Browsers send a change again when its connection breaks before the answer. Each id is carried out once; whatever else
 * comes under it gets the same answer.
 */
export function createOnce() {
  const answers = new Map<string, Promise<unknown>>();

  return (id: string, carryOut: () => Promise<unknown>): Promise<unknown> => {
    const earlier = answers.get(id);
    if (earlier) return earlier;
    const answer = carryOut();
    answers.set(id, answer);
    const [oldest = ''] = answers.keys();
    if (answers.size > remembered) answers.delete(oldest);
    return answer;
  };
}
