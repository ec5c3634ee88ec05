/** The kinds of autofill carry the phones' names. */
export const autofillKind = <Kind extends string>(kind: Kind | undefined) => kind;
