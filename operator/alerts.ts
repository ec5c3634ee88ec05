import { parseISO } from 'date-fns';
import type { Calendar } from './dates';
import { both } from './language';

const weekday = (day: string, locale: string) => parseISO(day).toLocaleDateString(locale, { weekday: 'long' });

/** Outages and other news for everybody. */
export function alertList(calendar: Calendar) {
  const [today, tomorrow] = [calendar.day(0), calendar.day(1)];
  return {
    AlertList: [
      {
        AlertId: 4101,
        Datetime: calendar.at(-1),
        Description: both(
          `Maintenance in Bodø on ${weekday(today, 'en-GB')} night`,
          `Vedlikehold i Bodø natt til ${weekday(tomorrow, 'nb-NO')}`,
        ),
        FinalText: both(
          'You may lose coverage for a few minutes in Bodø and Saltstraumen between midnight and six.',
          'Du kan miste dekningen i noen minutter i Bodø og Saltstraumen mellom midnatt og seks.',
        ),
      },
    ],
  };
}
