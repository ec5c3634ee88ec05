import type { Address } from './records';

type Text = string | null | undefined;

const noBreakSpace = '\u00A0';

export function isDigits(text: string): boolean {
  return /^[0-9]*$/.test(text);
}

/** Also takes out what has no width at all, such as the marks around a text copied from a web page. */
export function removeWhitespace(text: Text): string {
  return text?.replace(/[\s\p{Cf}]/gu, '') ?? '';
}

export function preventBreakOnWhitespace(text: string): string {
  return text.replace(/\s/g, noBreakSpace);
}

// Phone numbers

const formatHarmonizedSocialValueNumber = (number: string) => number.replace(/^(.{3})(.{3})$/s, '$1 $2');
const formatM2MNumber = (number: string) => number.replace(/^(.{3})(.{3})(.{3})(.{3})$/s, '$1 $2 $3 $4');
const formatMobileNumber = (number: string) => number.replace(/^(.{3})(.{2})(.{3})/s, '$1 $2 $3');
const formatLandlineNumber = (number: string) => number.replace(/^(.{2})(.{2})(.{2})(.{2})/s, '$1 $2 $3 $4');

function groupPhoneNumber(number: string): string {
  if (number.length === 6) return formatHarmonizedSocialValueNumber(number);
  if (number.length === 12) return formatM2MNumber(number);
  return /^[489]/.test(number) ? formatMobileNumber(number) : formatLandlineNumber(number);
}

export function formatPhoneNumber(number: Text): string {
  if (!number) return '';
  return number.length === 5 ? number : preventBreakOnWhitespace(groupPhoneNumber(number));
}

/** Digits only, without the Norwegian country prefix. */
export function normalizePhoneNumber(number: Text): string {
  const digits = number?.replace(/[^0-9]/g, '') ?? '';
  if (digits.startsWith('0047')) return digits.slice(4);
  return digits.startsWith('47') && digits.length === 10 ? digits.slice(2) : digits;
}

export function getSubscriptionName(subscription: { username?: string | null; msisdn?: string | null }): string {
  return subscription.username || formatPhoneNumber(subscription.msisdn);
}

// Numbers and money

/** An exact half rounds away from zero; what rounds to nothing has no minus sign. */
export function toFixedDecimals(value: number, decimals: number): string {
  const text = value.toFixed(decimals);
  return /^-0(\.0*)?$/.test(text) ? text.slice(1) : text;
}

/** Decimal comma, thousands grouped by no-break spaces. */
export function formatNumber(amount: number, decimals: number, suffix = ''): string {
  const [whole = '', fraction] = toFixedDecimals(amount, decimals).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, noBreakSpace);
  return `${grouped}${fraction ? `,${fraction}` : ''}${suffix}`;
}

const kroner = `${noBreakSpace}kr`;

/** For a text that names the currency itself: with øre only when there are any. */
export const formatAmount = (amount: number, suffix = ''): string =>
  formatNumber(amount, Number.isInteger(amount) ? 0 : 2, suffix);

/** Kroner, with øre only when there are any. */
export function formatPrice(amount?: number | null): string {
  return formatAmount(amount ?? 0, kroner);
}

/** Kroner, always with øre. */
export function formatCost(amount?: number | null): string {
  return formatNumber(amount ?? 0, 2, kroner);
}

// Names

const nameParticles = new Set(['bin', 'de', 'der', 'ter', 'van', 'von']);

/** Upper-cases each word's first letter, except in particles such as "van". */
export function formatName<T extends Text>(name: T): T | string {
  if (!name) return name;
  return name
    .trim()
    .split(' ')
    .map((word) => (nameParticles.has(word) ? word : upperFirstBy(word, (letter) => letter.toLocaleUpperCase())))
    .join(' ');
}

export function getFirstName(name: Text): string {
  return name?.split(' ')[0] ?? '';
}

/** Of the first and the last word; "?" for nobody. */
export function getInitialsFromName(name: Text): string {
  const words = name?.trim().split(' ') ?? [];
  const ends = words.length > 1 ? [words[0], words.at(-1)] : words;
  const initials = ends.map((word = '') => [...word][0]).join('');
  return initials.toUpperCase() || '?';
}

/** The key under which two spellings count as the same person's name. */
export function normalizeName(name: Text): string {
  if (!name) return '';
  return name
    .toLowerCase()
    .normalize('NFC')
    .replace(/æ/g, 'ae')
    .replace(/ø/g, 'oe')
    .replace(/å/g, 'aa')
    .normalize('NFD')
    .replace(/[^a-z0-9_]/g, '');
}

/** "Åse" is also written "Aase" or "Ase", and "Bjørn" "Bjoern" or "Bjorn"; it is the same person all the same. */
export function areNamesSame(one: Text, other: Text): boolean {
  const [key, otherKey] = [one, other].map((name) => normalizeName(name).replace(/a+/g, 'a').replace(/oe/g, 'o'));
  return key === otherKey;
}

/** Written straight after the name. */
export function getNorwegianGenitiveSuffix(name: string): string {
  return /[szx]$/.test(name) ? '’' : 's';
}

export function upperFirst(text: Text): string {
  return text ? upperFirstBy(text, (letter) => letter.toUpperCase()) : '';
}

function upperFirstBy(text: string, toUpper: (letter: string) => string): string {
  const [first = ''] = text;
  return toUpper(first) + text.slice(first.length);
}

// Lists and addresses

export function join(texts: readonly string[], separator: string, lastSeparator: string): string {
  const last = texts.at(-1) ?? '';
  return texts.length < 2 ? last : texts.slice(0, -1).join(separator) + lastSeparator + last;
}

/** Joins the non-empty texts; nothing for a missing or empty list. */
export function joinStrings(
  texts: readonly Text[] | null | undefined,
  separator?: string,
  lastSeparator?: string,
): string | null {
  if (!texts?.length) return null;
  return join(texts.filter((text) => !!text) as string[], separator || ', ', lastSeparator || ' og ');
}

/** Any part may be missing, as in the addresses of customers of long standing. */
export function formatAddress({ streetAddress, postCode, city }: Address): string {
  const place = [postCode, city].filter(Boolean).join(' ');
  return [streetAddress, place].filter(Boolean).join(', ');
}

// Number words

type NumberWord =
  'one' | 'two' | 'three' | 'four' | 'five' | 'six' | 'seven' | 'eight' | 'nine' | 'ten' | 'eleven' | 'twelve';

/** What is read here of the string table's section `Speech`. Only Norwegian has a second word for one ("ett"). */
export interface SpeechStrings {
  literalNumbers: Record<NumberWord, string> & { oneVariant1No?: string };
}

export function literalNumbersMap({ literalNumbers: words }: SpeechStrings): Map<number, string> {
  return new Map([
    [1, words.one],
    [2, words.two],
    [3, words.three],
    [4, words.four],
    [5, words.five],
    [6, words.six],
    [7, words.seven],
    [8, words.eight],
    [9, words.nine],
    [10, words.ten],
    [11, words.eleven],
    [12, words.twelve],
  ]);
}

export function literalNumbersArray(speech: SpeechStrings): [number, string | undefined][] {
  const [one, ...others] = literalNumbersMap(speech);
  return [one!, [1, speech.literalNumbers.oneVariant1No], ...others];
}

// Placeholders

export type ReplacementMap = ReadonlyMap<string, string>;

/** Fills the first "{{key}}" of each key of the map; a value is put in literally. */
export function replaceSanityVariable<T extends Text>(text: T, variables: ReplacementMap = new Map()): T | string {
  if (!text) return text;
  let filled: string = text;
  for (const [key, value] of variables) filled = filled.replace(`{{${key}}}`, () => value);
  return filled;
}

// No screen uses the ones below.

export function isNullorEmpty(value: string | readonly unknown[] | null | undefined): boolean {
  return !value?.length;
}

export function containsNumbers(text: string): boolean {
  return /[0-9]/.test(text);
}

export function toSafeQueryParam(text: Text): string {
  return text ? encodeURIComponent(text) : '';
}

export function surroundWithParanthesis(text: string): string {
  return `(${text})`;
}

/** Puts a "+" before a number that carries a country prefix. */
export function denormalizePhoneNumber(number: Text): string {
  if (!number) return '';
  return number.length > 8 && !number.startsWith('+') ? `+${number}` : number;
}

export function siblingSimString(label: string, number: number | null | undefined, suffix: string): string {
  return `${label}${number ? ` #${number}` : ''} ${suffix}`;
}

export function toLiteralNumber(speech: SpeechStrings, number: number): string {
  return literalNumbersMap(speech).get(number) ?? String(number);
}

export function findMapValue<K, V>(map: ReadonlyMap<K, V>, test: (value: V) => boolean): [K, V] | undefined {
  return [...map].find(([, value]) => test(value));
}
