function isPlainRecord(value: unknown): value is Record<string, unknown> {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}

/**
 * A new record with the second laid over the first. Records inside are merged the same way; lists, dates and other
 * class instances replace what was there, and a value that is not given leaves it.
 */
export function mergeRecords<Under extends object, Over extends object>(under: Under, over: Over): Under & Over {
  const merged: Record<string, unknown> = Object.fromEntries(Object.entries(under));
  for (const [key, value] of Object.entries(over)) {
    const before = merged[key];
    if (value !== undefined)
      merged[key] = isPlainRecord(before) && isPlainRecord(value) ? mergeRecords(before, value) : value;
  }
  return merged as Under & Over;
}
