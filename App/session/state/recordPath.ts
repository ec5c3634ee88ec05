type Fields = Record<string, unknown>;
type Entry = readonly [idField: string, id: unknown];

/** The way to a value in a record: by the names of fields, and in a list by the id of the entry. */
export type Path = readonly (string | Entry)[];

const idFields = ['subscriptionId', 'id', 'documentId'];

const isAt =
  ([idField, id]: Entry) =>
  (entry: Fields) =>
    entry[idField] === id;

/** Undefined where a list has no such entry, and null where a record has no such field. */
export function readAt(record: unknown, [step, ...rest]: Path): unknown {
  if (step === undefined || record === undefined) return record;
  if (typeof step === 'string') return readAt((record as Fields | null)?.[step] ?? null, rest);
  return readAt(Array.isArray(record) ? record.find(isAt(step)) : undefined, rest);
}

/** A copy of the record with this value at the path. An entry that the list doesn't have is added. */
export function writeAt(record: unknown, [step, ...rest]: Path, value: unknown): unknown {
  if (step === undefined) return value;
  if (typeof step === 'string') {
    const fields = record as Fields | null;
    return { ...fields, [step]: writeAt(fields?.[step], rest, value) };
  }
  const list = Array.isArray(record) ? record : [];
  if (!list.some(isAt(step))) return [...list, writeAt({ [step[0]]: step[1] }, rest, value)];
  return list.map((entry) => (isAt(step)(entry) ? writeAt(entry, rest, value) : entry));
}

/** The single values in a part of a record, with their paths. A list whose entries have no ids is one value. */
export function valuesOf(part: unknown, path: Path = []): [Path, unknown][] {
  const fieldsOf = (fields: Fields, to: Path) =>
    Object.entries(fields).flatMap(([name, value]) => valuesOf(value, [...to, name]));
  const idField =
    Array.isArray(part) && part.length && idFields.find((name) => part.every((entry) => name in Object(entry)));
  if (!idField) return path.length ? [[path, part]] : fieldsOf(part as Fields, path);
  return (part as Fields[]).flatMap(({ [idField]: id, ...fields }) => fieldsOf(fields, [...path, [idField, id]]));
}
