import { TZDateMini } from '@date-fns/tz/date/mini';
import type { DurationUnit } from 'date-fns';
import { differenceInDays } from 'date-fns/differenceInDays';
import { differenceInHours } from 'date-fns/differenceInHours';
import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { differenceInYears } from 'date-fns/differenceInYears';
import { format } from 'date-fns/format';
import { type FormatDistanceStrictOptions, formatDistanceStrict } from 'date-fns/formatDistanceStrict';
import { formatDuration as formatDurationWords } from 'date-fns/formatDuration';
import { intervalToDuration } from 'date-fns/intervalToDuration';
import type { Locale } from 'date-fns/locale';
import { enUS } from 'date-fns/locale/en-US';
import { nb } from 'date-fns/locale/nb';
import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfYesterday } from 'date-fns/startOfYesterday';
import { subMonths } from 'date-fns/subMonths';
import { dateLocale } from './dateLocale';
import { literalNumbersArray, type SpeechStrings } from './formatting';
import { logger } from './logger';
import type { TavikDate } from './records';
import { DateFormatType } from './vocabulary';

/** A date value, epoch milliseconds or an ISO 8601 text (local time when it names no offset). */
export type DateInput = Date | number | string;

interface TimeOfDay {
  hours?: number;
  minutes?: number;
  seconds?: number;
}

interface WholeDuration {
  years: number;
  months: number;
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

export function toDate(date: DateInput | null | undefined): Date {
  if (typeof date === 'string') return parseISO(date);
  return new Date(date ?? Number.NaN);
}

// Locale

function getLocale(): Locale | undefined {
  if (!dateLocale) return undefined;
  return /^nb/i.test(dateLocale) ? nb : enUS;
}

// Formatting

const patterns: Record<DateFormatType, string | { en: string; nb: string }> = {
  [DateFormatType.ShortDate]: 'dd.MM.yyyy',
  [DateFormatType.Date]: { en: 'do MMMM yyyy', nb: 'd. MMMM yyyy' },
  [DateFormatType.ShortDay]: 'dd.MM',
  [DateFormatType.Day]: { en: 'do MMMM', nb: 'd. MMMM' },
  [DateFormatType.LongDay]: { en: 'EEEE do MMMM', nb: 'EEEE d. MMMM' },
  [DateFormatType.DayWithTime]: { en: 'do MMMM, HH:mm', nb: "d. MMMM' kl.' HH:mm" },
  [DateFormatType.LongDayWithTime]: { en: 'EEEE do MMMM, HH:mm', nb: "EEEE d. MMMM', kl.' HH:mm" },
  [DateFormatType.ShortMonth]: 'MMM yy',
  [DateFormatType.Month]: 'MMMM yyyy',
  [DateFormatType.ShortMonthName]: 'MMM',
  [DateFormatType.MonthName]: 'MMMM',
  [DateFormatType.Time]: 'HH:mm',
  [DateFormatType.ShortDuration]: "s's'",
  [DateFormatType.Duration]: "m'm' s's'",
  [DateFormatType.LongDuration]: { en: "H'h' m'm' s's'", nb: "H't' m'm' s's'" },
  [DateFormatType.Timespan]: 'HH:mm:ss',
  [DateFormatType.Iso8601]: "yyyy-MM-dd'T'HH:mm:ssxxx",
  [DateFormatType.Iso8601Date]: 'yyyy-MM-dd',
};

export function formatDate(date: DateInput | null | undefined, type: DateFormatType = DateFormatType.Date): string {
  if (date == null || date === '') return '';
  try {
    const pattern = patterns[type];
    return format(toDate(date), typeof pattern === 'string' ? pattern : pattern[getLocale() === enUS ? 'en' : 'nb'], {
      locale: getLocale(),
    });
  } catch (error) {
    logger.error(error, { message: 'formatDate failed' });
    return '';
  }
}

/** For the names of files, which are Norwegian in every language: "05_mars_2026". */
export function formatFileDate(date: DateInput | null | undefined): string {
  const day = toDate(date);
  return Number.isNaN(day.getTime()) ? '' : format(day, 'dd_MMMM_yyyy', { locale: nb });
}

export function formatIso8601Date(date: DateInput | null | undefined): string {
  return formatDate(date, DateFormatType.Iso8601Date);
}

/** On a day without a change of clocks, so that every time of day exists. */
function atTimeOfDay({ hours = 0, minutes = 0, seconds = 0 }: TimeOfDay): Date {
  return new Date(2001, 0, 1, hours, minutes, seconds);
}

export function formatDuration(time: TimeOfDay): string {
  const { hours = 0, minutes = 0 } = time;
  const shortType = minutes > 0 ? DateFormatType.Duration : DateFormatType.ShortDuration;
  return formatDate(atTimeOfDay(time), hours > 0 ? DateFormatType.LongDuration : shortType);
}

export function formatTavikDate(date: TavikDate): string {
  return formatDate(tavikDateToDate(date));
}

/** Norwegian writes the count one as a word ("en time", "ett år"). */
function countInDigits(count: string, speech: SpeechStrings): string {
  const entry = literalNumbersArray(speech).find(([, word]) => word === count);
  return entry ? String(entry[0]) : count;
}

/** A count and a unit, such as "3 days"; the empty text for a date that cannot be read. */
export function formatDistanceToNowStrictWithLocale(
  date: DateInput,
  speech: SpeechStrings,
  useDigits = false,
  unit?: FormatDistanceStrictOptions['unit'],
  now: DateInput = Date.now(),
): string {
  const day = toDate(date);
  if (Number.isNaN(day.getTime())) return '';
  const distance = formatDistanceStrict(day, toDate(now), { locale: getLocale(), unit });
  if (!useDigits) return distance;
  const [count = '', unitWord = ''] = distance.split(' ');
  return `${countInDigits(count, speech)} ${unitWord}`;
}

export function formatDurationWithLocale(
  duration: Partial<WholeDuration>,
  speech: SpeechStrings,
  options: { format: readonly DurationUnit[]; useNumbersInsteadOfWords?: boolean },
): string {
  let text: string;
  try {
    text = formatDurationWords(duration, { format: [...new Set(options.format)], locale: getLocale() });
  } catch (error) {
    const message = `formatDurationWithLocale expects a Duration, recieved ${JSON.stringify(duration)}`;
    logger.warning(error, { message });
    return '';
  }
  if (!options.useNumbersInsteadOfWords) return text;
  return text
    .split(' ')
    .map((word, position) => (position % 2 === 0 ? countInDigits(word, speech) : word))
    .join(' ');
}

export interface TimeLeftStrings {
  Speech: SpeechStrings;
  Time: { expired: string; expires_soon: string; timeLeftSuffix: string };
}

export function getTimeRemaining(date: DateInput, { Speech, Time }: TimeLeftStrings, now = Date.now()): string {
  const end = toDate(date);
  if (end.getTime() <= now) return Time.expired;
  if (differenceInHours(end, now) < 1) return Time.expires_soon;
  const distance = formatDistanceToNowStrictWithLocale(end, Speech, true, undefined, now);
  return distance && `${distance} ${Time.timeLeftSuffix}`;
}

// Parsing and conversion

export function tavikDateToDate({ year, month, day }: TavikDate, endOfDay = false): Date {
  return endOfDay ? new Date(year, month - 1, day, 23, 59, 59, 999) : new Date(year, month - 1, day);
}

/** Reads "yyyy-MM-dd". */
export function parseBirthDate(text: string): Date {
  return parse(text, 'yyyy-MM-dd', new Date());
}

/** Reads "dd.MM.yyyy". */
export function fromFormDatetoValidDate(text: string): Date {
  return parse(text, 'dd.MM.yyyy', new Date());
}

/** The mask of the birth-date fields: dd.MM.yyyy grows while digits are typed. */
export function filterTextForDateOfBirth(typed: string): string {
  const digits = typed.replace(/[^0-9]/g, '').slice(0, 8);
  return [digits.slice(0, 2), digits.slice(2, 4), digits.slice(4)].filter((part) => part).join('.');
}

// Tests and calculations

const oldestPossibleAge = 122;
export const norwegianLegalAge = 18;

/** A real day, written "dd.MM.yyyy", on which somebody alive today may have been born before today. */
export function isDateOfBirthValid(text: string): boolean {
  const date = fromFormDatetoValidDate(text);
  return date >= new Date(new Date().getFullYear() - oldestPossibleAge, 0, 1) && date <= startOfYesterday();
}

export function getYearsSince(date: DateInput | null | undefined): number {
  return differenceInYears(new Date(), toDate(date));
}

/** Not a number for a date that is missing or cannot be read. */
export function calculateAge(birthDate: Date | string | null | undefined): number {
  return getYearsSince(typeof birthDate === 'string' ? parseBirthDate(birthDate) : birthDate);
}

export function isPersonOfLegalAge(birthDate: Date | string | null | undefined): boolean {
  return calculateAge(birthDate) >= norwegianLegalAge;
}

export function getDaysRemaining(date: DateInput, now = Date.now()): number {
  return differenceInDays(toDate(date), now) + 1;
}

/**
 * The first invoice in the list that begins between the first day of the fifth month before this one and the first day
 * of last month.
 */
export function hasInvoiceInDateRange<T extends { start: string }>(
  invoices: readonly T[] | null | undefined,
  now: Date | number = Date.now(),
): T | undefined {
  const monthStart = startOfMonth(now);
  const first = subMonths(monthStart, 5);
  const last = subMonths(monthStart, 1);
  return invoices?.find(({ start }) => {
    const date = toDate(start);
    return date >= first && date <= last;
  });
}

// Norwegian time

const norwegianZone = 'Europe/Oslo';

/** Year to millisecond as the date's own time zone shows them, to make a date that shows the same in another zone. */
function clockFields(date: Date) {
  return [
    date.getFullYear(),
    date.getMonth(),
    date.getDate(),
    date.getHours(),
    date.getMinutes(),
    date.getSeconds(),
    date.getMilliseconds(),
  ] as const;
}

/** A date whose local clock fields show the time in Norway at that instant: the operator's months begin there. */
export function getDateInNorway(date: DateInput): Date {
  return new Date(...clockFields(new TZDateMini(toDate(date).getTime(), norwegianZone)));
}

export function getCurrentDateInNorway(): Date {
  return getDateInNorway(Date.now());
}

/** The instant at which the clocks in Norway show the date's local clock fields. */
export function getUtcFromNorwayDate(date: Date): Date {
  return new Date(new TZDateMini(...clockFields(date), norwegianZone).getTime());
}

// No screen uses the ones below.

export function formatTime({ hours, minutes }: { hours: number; minutes: number }): string {
  return formatDate(atTimeOfDay({ hours, minutes }), DateFormatType.Time);
}

export function formatTimeSpan(time: TimeOfDay): string {
  return formatDate(atTimeOfDay(time), DateFormatType.Timespan);
}

/** Reads "HH:mm:ss". */
export function parseTimeSpan(text: string): Required<TimeOfDay> {
  const [hours = Number.NaN, minutes = Number.NaN, seconds = Number.NaN] = text.split(':').map(Number);
  return { hours, minutes, seconds };
}

export function dateToMillis(date: Date): number {
  return date.getTime();
}

/** Changes the given date itself. */
export function reducePrecisionToMinutes(date: Date): Date {
  date.setSeconds(0, 0);
  return date;
}

export function createDurationFromSeconds(seconds: number): WholeDuration {
  const now = Date.now();
  return {
    ...{ years: 0, months: 0, days: 0, hours: 0, minutes: 0, seconds: 0 },
    ...intervalToDuration({ start: now - seconds * 1000, end: now }),
  };
}

export function isLessThanSecondsAgo(time: DateInput, seconds: number): boolean {
  return differenceInSeconds(new Date(), toDate(time)) < seconds;
}
