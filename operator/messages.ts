/*
 * Answers a GET of one exact path with the alerts for the day by the dials' clock, in the language
 * that the request prefers; other paths and methods get a 404.
 */
import { alertList } from './alerts';
import { calendarOf } from './dates';
import type { Dials } from './dials';
import { type Handler, type Log, pathOf, Refusal, refuseToken, sendJson } from './http';
import { inLanguage, languageOf } from './language';

export function createMessages(address: string, dials: Dials, log: Log): Handler {
  const path = new URL(address).pathname;
  return (request, response) => {
    // Comes first, so that a token sent to a wrong path is noticed too.
    refuseToken(request, log);
    if (pathOf(request).pathname !== path || request.method !== 'GET') throw new Refusal(404);
    const messages = alertList(calendarOf(dials.now()));
    sendJson(response, 200, inLanguage(messages, languageOf(request.headers['accept-language'])));
  };
}
