export type Variables = Readonly<Record<string, unknown>>;

/** A copy of a document with "{{name}}" filled in everywhere, whatever characters a value holds. */
export function replaceSanityContent<T>(document: T, variables: Variables = {}): T {
  const fill = (text: string) =>
    Object.entries(variables).reduce((filled, [name, value]) => filled.split(`{{${name}}}`).join(String(value)), text);
  const copy = (value: unknown): unknown => {
    if (typeof value === 'string') return fill(value);
    if (Array.isArray(value)) return value.map(copy);
    if (!value || typeof value !== 'object') return value;
    const fields = Object.entries(value).filter(([, content]) => content !== undefined);
    return Object.fromEntries(fields.map(([name, content]) => [fill(name), copy(content)]));
  };
  return copy(document) as T;
}

/** One entry of a replacement map. A value that should be there and is not shows its name. */
export const createReplacementMapVariable = <T>(
  name: string,
  value: T,
  fallback?: T,
): [string, NonNullable<T> | string] => [name, value || fallback || `MissingValue[${name}]`];
