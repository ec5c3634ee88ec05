import { TZDate } from '@date-fns/tz';
import { addDays, addHours, formatISO } from 'date-fns';
import type { TavikDate } from '../App/session/queries/generated/shared';

/** Dates around one day, for data that never grows old. */
export interface Calendar {
  /** Days from today at a Norwegian hour, as an instant. */
  at(days: number, hour?: number): string;
  hoursFromNow(hours: number): string;
  /** yyyy-MM-dd */
  day(days: number): string;
  date(days: number): TavikDate;
}

export function calendarOf(now: Date): Calendar {
  const local = (days: number) => addDays(new TZDate(now, 'Europe/Oslo'), days);
  return {
    at: (days, hour = 9) => {
      const day = local(days);
      return new Date(
        new TZDate(day.getFullYear(), day.getMonth(), day.getDate(), hour, 'Europe/Oslo').getTime(),
      ).toISOString();
    },
    hoursFromNow: (hours) => addHours(now, hours).toISOString(),
    day: (days) => formatISO(local(days), { representation: 'date' }),
    date: (days) => {
      const day = local(days);
      return { year: day.getFullYear(), month: day.getMonth() + 1, day: day.getDate() };
    },
  };
}
