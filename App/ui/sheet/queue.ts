/**
 * The sheets that are to be seen, in the order in which they came. Only the first one is drawn; it keeps its place
 * while its screen is covered.
 */
export function createQueue() {
  let ids: readonly string[] = [];
  const listeners = new Set<() => void>();
  const change = (next: readonly string[]) => {
    ids = next;
    for (const listener of listeners) listener();
  };

  return {
    first: () => ids[0],
    join(id: string) {
      if (!ids.includes(id)) change([...ids, id]);
    },
    leave(id: string) {
      if (ids.includes(id)) change(ids.filter((other) => other !== id));
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
export type Queue = ReturnType<typeof createQueue>;
