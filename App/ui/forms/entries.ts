import { normalizePhoneNumber, removeWhitespace } from '@/foundation/formatting';
import { emailKeyboard } from './emailKeyboard';
import type { TextEntryProps } from './TextInputWithDefaultFont';

const nationalLength = 8;

/** Begins as a number of another country, or doesn't say yet of which one. */
const isForeignNumber = (number: string): boolean => /^(\+|00)(?!47\d)/.test(number);

/**
 * The eight digits of a Norwegian number, however it is typed or pasted. The ninth digit tells that a leading 47 was
 * the country's prefix, and else is no part of the number. Any other number stays whole, so that nobody takes its
 * beginning for a Norwegian one. A full number takes no digit before its end: it would become another one.
 */
export function nationalNumber(text: string | null | undefined, before = ''): string {
  const typed = text?.replace(/[^\d+]/g, '') ?? '';
  if (isForeignNumber(typed)) return typed;
  const digits = normalizePhoneNumber(typed.replace(/^\+47/, ''));
  if (digits.length !== nationalLength + 1 || before.length !== nationalLength) return digits;
  return digits.startsWith('47') && digits.startsWith(before) ? digits.slice(2) : before;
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

/** A field for the code from an SMS. */
export const codeEntry = {
  ...plainEntry,
  autoComplete: 'sms-otp',
  textContentType: 'oneTimeCode',
  filterText: removeWhitespace,
} as const satisfies TextEntryProps;
