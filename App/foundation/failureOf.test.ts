import { localizedStrings } from '@/localization';
import { failureOf } from './failureOf';

const { Errors, ForbiddenNetworkAccess } = localizedStrings;
const query = (text: string) => ({ title: Errors.default_error_title, text });

it.each<[string, unknown, ReturnType<typeof failureOf>]>([
  [
    'a refusal',
    { response: { status: 500 }, message: 'HTTP 500', userFriendlyMessage: 'Try again' },
    { text: 'Try again' },
  ],
  ['an order under way', { response: { status: 409 }, userFriendlyMessage: 'Conflict' }, { text: 'Wait' }],
  ['an answer that can not be read', new TypeError('null has no "id"'), { text: Errors.general_error }],
  ['a bare text', 'Failed to fetch tokens', { text: Errors.general_error }],
  ['nothing at all', undefined, { text: Errors.general_error }],
  [
    'a query refused in words',
    { status: 422, data: { title: 'Too late', detail: 'Left' } },
    { title: 'Too late', text: 'Left' },
  ],
  [
    'a query refused without',
    { status: 400, data: { title: 'Too late', detail: '' } },
    query(Errors.bad_request_error),
  ],
  ['a query whose order is under way', { status: 409, data: { detail: 'Conflict' } }, { text: 'Wait' }],
  ['a query that was forbidden', { status: 403, data: null }, query(ForbiddenNetworkAccess.message.otherError)],
  ['a query without a network', { status: 'FETCH_ERROR', error: 'TypeError' }, query(Errors.network_error)],
  ['a query that took too long', { status: 'TIMEOUT_ERROR' }, query(Errors.timeout_error)],
  ['a query answered by a web page', { status: 'PARSING_ERROR', data: '<html>' }, query(Errors.unknown_error)],
])('tells the user of %s', (_, error, texts) => expect(failureOf(error, { conflict: 'Wait' })).toEqual(texts));

it('has the usual words for an order under way where nobody has better ones', () => {
  expect(failureOf({ status: 409 })).toEqual(query(Errors.conflict_error));
});
