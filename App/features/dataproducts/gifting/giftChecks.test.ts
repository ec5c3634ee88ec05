import '@/session/testServer';
import { presentContactPickerAsync } from 'expo-contacts/legacy';
import { answerWith, requests, signIn } from '@/session/testServer';
import {
  canReceiveGift,
  getFirstValidTavikGiftDonorNumber,
  isMsisdnValidGiftRecipient,
  isSubscriptionValidGiftRecipient,
  selectContact,
} from './giftChecks';

jest.mock('expo-contacts/legacy', () => ({ presentContactPickerAsync: jest.fn() }));

beforeAll(() => signIn());

const askedNumbers = () => requests.map(({ url }) => new URL(url, 'http://api').searchParams.get('msisdn'));

it.each([
  ['4123456', undefined],
  ['412345678', undefined],
  ['22334455', undefined],
  ['41234567', 'ok'],
  ['41234568', 'notAllowed'],
])('lets %s receive data by the answer %s alone', async (msisdn, giftRecipientValidationStatus) => {
  answerWith(() => ({ body: { giftRecipientValidationStatus } }));
  expect(await isMsisdnValidGiftRecipient(msisdn)).toEqual({ isValid: giftRecipientValidationStatus === 'ok' });
  expect(askedNumbers()).toEqual(giftRecipientValidationStatus ? [msisdn] : []);
});

it.each([{ status: 500 }, { body: null }])('tells the failed check %j from a refusal', async (answer) => {
  answerWith(() => answer);
  expect(await isSubscriptionValidGiftRecipient(undefined)).toEqual({ isValid: false });
  expect(await isSubscriptionValidGiftRecipient(7)).toEqual({ isValid: false, error: expect.stringMatching(/./) });
  await expect(canReceiveGift({ subscriptionId: 7 })).rejects.toThrow();
});

it.each([
  ['the first that may give', { '92222222': true }, '92222222', ['41111111', '92222222']],
  ['nobody', {}, undefined, ['41111111', '92222222', '93333333']],
  ['nothing after a failed check', { '41111111': 500 }, 'failure', ['41111111']],
])('finds %s among mobile numbers', async (_what, answers: Record<string, boolean | number>, found, asked) => {
  answerWith(({ url }) => {
    const answer = answers[url.slice(-8)] ?? false;
    return typeof answer === 'number' ? { status: answer } : { body: { isValid: answer } };
  });
  const candidates = ['22334455', '41111111', '92222222', '93333333'];
  expect(await getFirstValidTavikGiftDonorNumber(candidates).catch(() => 'failure')).toBe(found);
  expect(askedNumbers()).toEqual(asked);
});

it('takes the bare numbers of a contact, and nothing from a picker that is closed or fails', async () => {
  const pick = jest.mocked(presentContactPickerAsync);
  const contact = (...numbers: string[]) => ({ name: 'Kari', phoneNumbers: numbers.map((number) => ({ number })) });
  pick.mockResolvedValueOnce(contact('+47 412 34 567', '0047 98765432', '-') as never);
  expect(await selectContact()).toEqual({ name: 'Kari', numbers: ['41234567', '98765432'] });
  pick
    .mockResolvedValueOnce(contact() as never)
    .mockResolvedValueOnce(null)
    .mockRejectedValueOnce(new Error('open'));
  expect([await selectContact(), await selectContact(), await selectContact()]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});
