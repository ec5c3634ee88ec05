import type { Calendar } from './dates';
import { both } from './language';

const alerts = [
  {
    id: 4101,
    daysAgo: 1,
    title: both('Maintenance in Bodø on Thursday night', 'Vedlikehold i Bodø natt til fredag'),
    message: both(
      'You may lose coverage for a few minutes between midnight and six.',
      'Du kan miste dekningen i noen minutter mellom midnatt og seks.',
    ),
  },
];

/** Outages and other news for everybody. */
export const alertList = (calendar: Calendar) => ({
  AlertList: alerts.map(({ id, daysAgo, title, message }) => ({
    AlertId: id,
    Datetime: calendar.at(-daysAgo),
    Description: title,
    FinalText: message,
  })),
});
