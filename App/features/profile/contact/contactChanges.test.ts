/*
 * Table-driven checks of three pure decisions: which of the two stored e-mails a change has to
 * touch, which notice is given when the customer's e-mail is absent or differs, and whether a
 * failed request counts as a refusal of the number. Nothing is rendered or sent.
 */
import { localizedStrings } from '@/localization';
import { getEmailChanges, getEmailNotice, isNumberRefused } from './contactChanges';

const owner = (email: string) => ({ loginEmail: 'old@x.no', customer: { email } });
const noCustomer = { loginEmail: 'old@x.no', customer: undefined };

it.each([
  ['new@x.no', noCustomer, true, false],
  ['old@x.no', noCustomer, false, false],
  ['new@x.no', owner('old@x.no'), true, true],
  ['old@x.no', owner('old@x.no'), false, false],
  ['old@x.no', owner('other@x.no'), false, true],
  ['old@x.no', owner(''), false, true],
])('%s for %j changes the login: %s, the customer: %s', (email, state, changesLogin, changesCustomer) => {
  expect(getEmailChanges(email, state)).toEqual({ changesLogin, changesCustomer });
});

const { different_emails_title, no_customer_email_title } = localizedStrings.ChangeEmail;

it.each([
  [noCustomer, undefined],
  [owner('old@x.no'), undefined],
  [owner('other@x.no'), different_emails_title],
  [owner(''), no_customer_email_title],
])('%j is told "%s"', (state, title) => {
  // The optional chaining lets the rows without a notice compare as an undefined title.
  expect(getEmailNotice(state, localizedStrings.ChangeEmail)?.title).toBe(title);
});

it.each([
  [{ status: 400, data: { detail: 'No such number' } }, true],
  [{ status: 422, data: {} }, true],
  [{ status: 409, data: { detail: 'Too soon' } }, false],
  [{ status: 400, data: null }, false],
  [{ status: 500, data: 'Oops' }, false],
  [{ status: 'FETCH_ERROR', error: 'x' }, false],
  [undefined, false],
])('%j is about the number: %s', (error, isAboutNumber) => {
  expect(isNumberRefused(error)).toBe(isAboutNumber);
});
