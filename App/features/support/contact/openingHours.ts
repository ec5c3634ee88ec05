/*
 * Decides whether a contact point is open and puts its hours into text. The hours of today are
 * picked first, a holiday before the day of the week, and then compared with the clock in minutes.
 * The list and the closed message use the same holiday rule. A `now` that is passed in must
 * already show Norwegian time, as its hours and weekday are read directly.
 */
import { formatIso8601Date, getCurrentDateInNorway } from '@/foundation/dates';
import type { StringTypes } from '@/localization';

/** Times as "HH:MM". A day without both is closed. */
export interface DayHours {
  openingTime?: string | null;
  closingTime?: string | null;
}

export interface OpeningHours {
  weekdays?: DayHours | null;
  saturday?: DayHours | null;
  sunday?: DayHours | null;
  /** The hours of a holiday, if the day on which they were loaded is one. */
  holiday?: (DayHours & { date?: string | null }) | null;
}

type Time = string | null | undefined;
type Texts = Pick<StringTypes, 'Commons' | 'CustomerService'>;

/**
 * "08:30" gives 8 * 60 + 30 = 510. A missing part counts as 0, but one that can't be read stays
 * NaN.
 */
function minuteOfDay(time: string): number {
  const [hours, minutes] = time.split(':').map((part) => Number.parseInt(part || '0', 10));
  return (hours ?? 0) * 60 + (minutes ?? 0);
}

/** Customer care keeps Norwegian time, wherever the phone is: `now` shows the Norwegian clock. */
export function isWithinOpeningAndClosing(opening: Time, closing: Time, now = getCurrentDateInNorway()): boolean {
  if (!opening || !closing) return false;
  const minute = now.getHours() * 60 + now.getMinutes();
  // Both ends count: with closing at 16:00 (960), 16:00:59 is still open and 16:01 isn't. NaN
  // fails each comparison, so unreadable times mean closed.
  return minuteOfDay(opening) <= minute && minute <= minuteOfDay(closing);
}

/**
 * Hours may be kept past the day they were loaded, so a dated holiday counts on its own date
 * alone.
 */
function holidayOf({ holiday }: OpeningHours, now: Date) {
  return holiday?.date && holiday.date !== formatIso8601Date(now) ? undefined : holiday;
}

export function getOpeningHoursForToday(
  hours: OpeningHours,
  now = getCurrentDateInNorway(),
): DayHours | null | undefined {
  const { weekdays, saturday, sunday } = hours;
  const holiday = holidayOf(hours, now);
  // A holiday without times is still an object, so it closes the day instead of falling back to
  // the usual hours.
  if (holiday) return holiday;
  const day = now.getDay();
  return day === 0 ? sunday : day === 6 ? saturday : weekdays;
}

export function isOpen(hours: OpeningHours | null | undefined, now = getCurrentDateInNorway()): boolean {
  const today = hours && getOpeningHoursForToday(hours, now);
  return isWithinOpeningAndClosing(today?.openingTime, today?.closingTime, now);
}

export const getOpeningHoursString = (opening: Time, closing: Time, { closed }: Pick<Texts['Commons'], 'closed'>) =>
  opening && closing ? `${opening} - ${closing}` : closed;

export function listOpeningHours(
  hours: OpeningHours,
  { CustomerService }: Pick<Texts, 'CustomerService'>,
  now = getCurrentDateInNorway(),
): ({ label: string } & DayHours)[] {
  const { weekdays, saturday, sunday } = hours;
  const holiday = holidayOf(hours, now);
  // `label` comes after the spread so that no loaded field can replace it. Spreading a missing day
  // adds nothing, so its row remains and reads as closed.
  return [
    ...(holiday ? [{ ...holiday, label: CustomerService.today }] : []),
    { ...weekdays, label: CustomerService.weekdays },
    { ...saturday, label: CustomerService.saturday },
    { ...sunday, label: CustomerService.sunday },
  ];
}

export const getClosedAlertMessage = (hours: OpeningHours, strings: Texts): string =>
  listOpeningHours(hours, strings)
    .map((day) => `${day.label}:\n${getOpeningHoursString(day.openingTime, day.closingTime, strings.Commons)}`)
    .join('\n\n');
