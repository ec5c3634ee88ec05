import { useState } from 'react';

/**
 * The record that a form stands over. Once it is there, an answer without one doesn't take it away, and what has been
 * entered with it. `subject` tells whose it is, for a screen that may turn to another one.
 */
export function useFormRecord<Value>(loaded: Value, subject?: unknown): Value {
  const [held, setHeld] = useState({ loaded, subject });
  const isHeld = held.subject === subject;
  const isThere = loaded !== null && loaded !== undefined;
  if (!isHeld || (isThere && loaded !== held.loaded)) setHeld({ loaded, subject });
  return isThere || !isHeld ? loaded : held.loaded;
}

/** The same for a generated query, which is then as good for `whyMissing`. */
export function useFormQuery<Query extends { data?: unknown; originalArgs?: unknown }>(query: Query): Query {
  return { ...query, data: useFormRecord(query.data, query.originalArgs) };
}
