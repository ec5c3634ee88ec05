import '@/session/testServer';
import { GiftingContext } from '@/foundation/vocabulary';
import { answerWith, signIn } from '@/session/testServer';
import { checkRecipient } from './recipient';

jest.mock('expo-contacts/legacy', () => ({}));

beforeAll(() => signIn());

const numbers = ['22334455', '41111111', '42222222'];
const { phonebook, number } = GiftingContext;

it.each([
  ['the first fitting number of a contact', phonebook, numbers, { msisdn: '41111111', isValid: true }],
  ['a contact without one', phonebook, ['22334455'], { msisdn: undefined, isValid: false }],
  ['a typed number that does not fit', number, ['22334455'], { msisdn: '22334455', isValid: false }],
])('hands over %s', async (_what, context, candidates, expected) => {
  answerWith(() => ({ body: { giftRecipientValidationStatus: 'ok' } }));
  expect(await checkRecipient({ context, numbers: candidates })).toEqual(expected);
});

it('leaves a contact alone when one of the numbers can not be checked', async () => {
  answerWith(({ url }) =>
    url.endsWith('42222222') ? { status: 500 } : { body: { giftRecipientValidationStatus: 'ok' } },
  );
  await expect(checkRecipient({ context: phonebook, numbers })).rejects.toThrow();
});
