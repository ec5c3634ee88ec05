export interface PathEntry<T> {
  method: string;
  /** With placeholders in braces: "subscriptions/{id}/costs". */
  template: string;
  value: T;
}

interface FoundPath<T> extends PathEntry<T> {
  /** What stands in the place of each placeholder. */
  values: Record<string, string>;
}

const isPlaceholder = (segment: string) => segment.startsWith('{');
const split = (path: string) => path.replace(/^\//, '').split('/');

/** Finds the entry of a path in any letter case. */
export function createPathFinder<T>(entries: PathEntry<T>[]) {
  const patterns = entries.map((entry) => {
    const segments = split(entry.template);
    return { entry, segments, placeholders: segments.filter(isPlaceholder).length };
  });
  // Written-out segments win over placeholders: subscriptions/owner is no subscription.
  patterns.sort((a, b) => a.placeholders - b.placeholders);

  return (method: string, path: string): FoundPath<T> | undefined => {
    const asked = split(path);
    const found = patterns.find(
      ({ entry, segments }) =>
        entry.method === method &&
        segments.length === asked.length &&
        segments.every((segment, at) => isPlaceholder(segment) || segment.toLowerCase() === asked[at]?.toLowerCase()),
    );
    if (!found) return undefined;
    const values = found.segments.flatMap((segment, at) =>
      isPlaceholder(segment) ? [[segment.slice(1, -1), asked[at] ?? '']] : [],
    );
    return { ...found.entry, values: Object.fromEntries(values) };
  };
}
