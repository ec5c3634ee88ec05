import { useState } from 'react';

/**
 * Keeps the record that a form shows: if a later answer comes without it, the form stays, and what the customer has
 * filled in. `subject` says whose record it is; that of another one is not kept.
 */
export function useKeptRecord<Value>(loaded: Value, subject?: unknown): Value {
  const [held, setHeld] = useState({ loaded, subject });
  const isSameSubject = held.subject === subject;
  const isThere = loaded !== null && loaded !== undefined;
  if (!isSameSubject || (isThere && loaded !== held.loaded)) setHeld({ loaded, subject });
  return isSameSubject ? (loaded ?? held.loaded ?? loaded) : loaded;
}

/** The same for a generated query. `whyMissing` takes the result like the query itself. */
export function useKeptQuery<Query extends { data?: unknown; originalArgs?: unknown }>(query: Query): Query {
  return { ...query, data: useKeptRecord(query.data, query.originalArgs) };
}
