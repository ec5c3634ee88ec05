import { calendarOf } from './dates';
import type { Dials } from './dials';
import { type Handler, type Log, pathOf, Refusal, refuseToken, sendJson } from './http';
import { both, inLanguage, languageOf } from './language';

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
export function createMessages(address: string, dials: Dials, log: Log): Handler {
  const path = new URL(address).pathname;
  return (request, response) => {
    refuseToken(request, log);
    if (pathOf(request).pathname !== path || request.method !== 'GET') throw new Refusal(404);
    const calendar = calendarOf(dials.now());
    const list = alerts.map(({ id, daysAgo, title, message }) => ({
      AlertId: id,
      Datetime: calendar.at(-daysAgo),
      Description: title,
      FinalText: message,
    }));
    sendJson(response, 200, inLanguage({ AlertList: list }, languageOf(request.headers['accept-language'])));
  };
}
