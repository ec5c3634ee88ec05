import { localizedStrings } from '../localization';
import { failureText } from './failureText';

it.each([
  ['a refusal', { response: { status: 500 }, message: 'HTTP 500', userFriendlyMessage: 'Try again' }, 'Try again'],
  ['an order under way', { response: { status: 409 }, userFriendlyMessage: 'Conflict' }, 'Wait'],
  ['an answer that can not be read', new TypeError('null has no "id"'), localizedStrings.Errors.general_error],
  ['nothing at all', undefined, localizedStrings.Errors.general_error],
])('tells the user of %s', (_, error, text) => expect(failureText(error, 'Wait')).toBe(text));
