import { useState } from 'react';

/**
 * For the record that a form stands over: once it is there, a later answer without one doesn't take it away, and what
 * has been entered with it. `subject` tells whose it is, for a screen that may turn to another one.
 */
export function useKeptRecord<Value>(loaded: Value, subject?: unknown): Value {
  const [held, setHeld] = useState({ loaded, subject });
  const isHeld = held.subject === subject;
  const isThere = loaded !== null && loaded !== undefined;
  if (!isHeld || (isThere && loaded !== held.loaded)) setHeld({ loaded, subject });
  return isHeld ? (loaded ?? held.loaded ?? loaded) : loaded;
}

/** The same for a generated query, which is then as good for `whyMissing`. */
export function useKeptQuery<Query extends { data?: unknown; originalArgs?: unknown }>(query: Query): Query {
  return { ...query, data: useKeptRecord(query.data, query.originalArgs) };
}
