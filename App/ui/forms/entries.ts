import { normalizePhoneNumber, removeWhitespace } from '../../foundation/formatting';
import { emailKeyboard } from './emailKeyboard';
import type { TextEntryProps } from './TextInputWithDefaultFont';

const nationalLength = 8;

/**
 * The eight digits of a Norwegian number, however it is typed or pasted. The ninth digit tells that a leading 47 was
 * the country's prefix. What is pasted with more digits than one can type is no Norwegian number and stays whole, so
 * that nobody takes its beginning for one. A full number takes no digit before its end: it would become another one.
 */
export function nationalNumber(text: string, before = ''): string {
  // Typed digit by digit, another country's number would pass for a Norwegian one after the eighth.
  const typed = removeWhitespace(text);
  if (/^\+(?!47)/.test(typed)) return typed;
  const digits = normalizePhoneNumber(text);
  if (digits.length !== nationalLength + 1) return digits;
  if (before.length === nationalLength && !digits.startsWith(before)) return before;
  return digits.startsWith('47') ? digits.slice(2) : digits.slice(0, nationalLength);
}

const plainEntry = { autoCapitalize: 'none', autoCorrect: false } as const satisfies TextEntryProps;

/** A field for a Norwegian phone number: `<DefaultInput {...phoneEntry} label={...} />`. */
export const phoneEntry = {
  ...plainEntry,
  keyboardType: 'phone-pad',
  autoComplete: 'tel',
  filterText: nationalNumber,
} as const satisfies TextEntryProps;

/** A field for an e-mail address. Keyboards and clipboards add blanks that nobody sees. */
export const emailEntry = {
  ...plainEntry,
  ...emailKeyboard,
  autoComplete: 'email',
  filterText: removeWhitespace,
} as const satisfies TextEntryProps;
