const browserNames: Record<string, string> = {
  'postal-address-locality': 'address-level2',
  'birthdate-full': 'bday',
  'sms-otp': 'one-time-code',
};

/** A browser has names of its own for some kinds of autofill. */
export const autofillKind = <Kind extends string>(kind: Kind | undefined) =>
  kind && ((browserNames[kind] ?? kind) as Kind);
