import { isDateOfBirthValid } from '@/foundation/dates';
import type { StringTypes } from '@/localization';

type Text = string | null | undefined;
type FormTexts = StringTypes['FormInputs'];

// These test a phone number just as it is given: blanks or a country prefix have to be taken out before.

const matches = (pattern: RegExp) => (text: Text) => pattern.test(text ?? '');

/** Numbers that begin with 8 belong to services. */
export const isValidNorwegianPrivatePhoneNumber = matches(/^[2-79]\d{7}$/);
export const isValidNorwegianMobileNumber = matches(/^[49]\d{7}$/);
export const isValidContactPhoneNumber = isValidNorwegianPrivatePhoneNumber;

export function isValidPostCodeRange(text: string): boolean {
  const postCode = Number(text);
  return postCode > 0 && postCode < 10000;
}

export function isValidEmail(text: unknown): boolean {
  if (typeof text !== 'string' || !/^.+@[a-z\d.-]+\.[a-z\d-]+$/i.test(text)) return false;
  const [name = '', ...domains] = text.split('@');
  return (
    domains.length === 1 &&
    !/\.@|@\.|\.\.|xn--/.test(text) &&
    !/[\s"(),:;<>[\]\\]/.test(name) &&
    !/\d/.test(text.slice(text.lastIndexOf('.')))
  );
}

/** One question to a value, and what the customer reads when the answer is no. */
export type Check<Value = Text> = { test: (value: Value) => boolean; message: string };
/** A field shows the message of the first check that fails. */
export type Rule<Value = Text> = readonly Check<Value>[];
export type Rules<Values> = {
  [Field in keyof Values]?: NonNullable<Values[Field]> extends object
    ? Rules<NonNullable<Values[Field]>>
    : Rule<Values[Field]>;
};
/** Rules may depend on what else the form holds. */
export type RulesOf<Values> = Rules<Values> | ((values: Values) => Rules<Values>);

export const required = (message: string): Check => ({ test: (text) => Boolean(text), message });
const atMost = (length: number, message: (length: number) => string): Check => ({
  test: (text) => (text ?? '').length <= length,
  message: message(length),
});
/** Accepts a missing value. One that was typed and erased again is not missing, but empty. */
export const optional = (rule: Rule): Rule =>
  rule.map(({ test, message }) => ({ test: (text) => text === undefined || text === null || test(text), message }));

export const getFullNameValidationRule = ({ full_name }: FormTexts): Rule => [
  { test: matches(/\S\s+\S/), message: full_name.error },
];

export const getDateOfBirthValidationRule = ({ date_of_birth }: FormTexts): Rule => [
  { test: (text) => isDateOfBirthValid(text ?? ''), message: date_of_birth.errors.invalid },
];

export const getEmailValidationRule = ({ email }: FormTexts): Rule => [
  { test: isValidEmail, message: email.errors.invalid },
];

export const getPasswordValidationRule = ({ password }: FormTexts): Rule => [required(password.error)];

export const addressValidation = ({ street_name, post_code, city, tooLong }: FormTexts) => ({
  streetAddress: [required(street_name.error), atMost(50, tooLong)] as Rule,
  postCode: [
    { test: (text) => /^\d{4}$/.test(text ?? '') && isValidPostCodeRange(text ?? ''), message: post_code.error },
  ] as Rule,
  city: [required(city.error), atMost(30, tooLong)] as Rule,
});

/** For forms without a field for the name: an invalid one in the address couldn't be corrected there. */
export const getAddressWithoutNameValidationRules = addressValidation;
export const getAddressValidationRules = (texts: FormTexts) => ({
  name: optional(getFullNameValidationRule(texts)),
  ...addressValidation(texts),
});

export type Failure = { path: string; message: string };

/** The first failure of each field, in the order of the rules; a nested field goes by its dotted path. */
export function findFailures<Values extends object>(rules: RulesOf<Values>, values: Values): Failure[] {
  return failuresWithin(typeof rules === 'function' ? rules(values) : rules, values, '');
}

type AnyRules = { readonly [field: string]: Rule<never> | AnyRules | undefined };

function failuresWithin(rules: object, values: object | null | undefined, prefix: string): Failure[] {
  return Object.entries(rules as AnyRules).flatMap(([field, rule]) => {
    const value = (values as Record<string, never> | null | undefined)?.[field];
    const path = prefix + field;
    if (!rule) return [];
    if (!Array.isArray(rule)) return failuresWithin(rule, value, `${path}.`);
    const failed = (rule as Rule<never>).find(({ test }) => !test(value as never));
    return failed ? [{ path, message: failed.message }] : [];
  });
}

// No screen uses the ones below.

export const isValidNorwegianRegularPhoneNumber = matches(/^[2-9]\d{7}$/);

/** Whatever can be called: short numbers of three to six digits besides the regular ones. */
export const isValidNorwegianVoicePhoneNumber = matches(
  /^(?:1(?!16$|8)\d{2}|18\d{2}|0[2-9]\d{3}|116\d{3}|[2-9]\d{7})$/,
);
