/**
 * The sheets that wait to be shown, in the order in which they came. Only the first one is drawn. One whose screen is
 * covered keeps its place, but lets those behind it go first.
 */
export function createQueue() {
  let ids: readonly string[] = [];
  const covered = new Set<string>();
  const listeners = new Set<() => void>();
  const change = (next: readonly string[]) => {
    ids = next;
    for (const listener of listeners) listener();
  };

  return {
    first: () => ids.find((id) => !covered.has(id)),
    join(id: string) {
      if (!ids.includes(id)) change([...ids, id]);
    },
    leave(id: string) {
      if (ids.includes(id)) change(ids.filter((other) => other !== id));
    },
    cover(id: string, isCovered: boolean) {
      if (isCovered) covered.add(id);
      else covered.delete(id);
      change(ids);
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
export type Queue = ReturnType<typeof createQueue>;
