import { normalizePhoneNumber, removeWhitespace } from '@/foundation/formatting';
import { emailKeyboard } from './emailKeyboard';
import type { TextEntryProps } from './TextInputWithDefaultFont';

const nationalLength = 8;

/** Whether it begins like a number of another country, or may still become one. */
const isForeignNumber = (number: string): boolean => /^(\+|00)(?!47\d)/.test(number);

/**
 * The eight digits of a Norwegian number, however it is typed or pasted. When a ninth digit follows a number that
 * begins with 47, that was the country's prefix. Any other ninth digit is dropped, wherever it is typed: the number
 * would become another one. Foreign numbers stay whole, so that nobody takes their beginning for a Norwegian one.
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
