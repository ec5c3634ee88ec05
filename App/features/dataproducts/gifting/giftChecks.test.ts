import '../../../session/testServer';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { presentContactPickerAsync } from 'expo-contacts/legacy';
import { GiftingContext } from '../../../foundation/vocabulary';
import { answerWith, createToken, requests, until } from '../../../session/testServer';
import { ApiTokens } from '../../../session/tokens';
import {
  getFirstValidTavikGiftDonorNumber,
  isMsisdnValidGiftRecipient,
  isSubscriptionValidGiftRecipient,
  selectContact,
} from './giftChecks';
import { useRecipientChoice } from './give/useRecipientChoice';

jest.mock('expo-contacts/legacy', () => ({ presentContactPickerAsync: jest.fn() }));

beforeAll(() => ApiTokens.set({ accessToken: createToken({}), refreshToken: 'r', expiresAt: Date.now() + 3_600_000 }));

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

it('tells a failed check from a refusal, and asks nothing without a subscription', async () => {
  answerWith(() => ({ status: 500 }));
  expect(await isSubscriptionValidGiftRecipient(undefined)).toEqual({ isValid: false });
  expect(await isSubscriptionValidGiftRecipient(7)).toEqual({ isValid: false, error: expect.stringMatching(/./) });
});

it.each([
  ['the first that may give', { '92222222': true }, { msisdn: '92222222' }, ['41111111', '92222222']],
  ['nobody', {}, undefined, ['41111111', '92222222', '93333333']],
  ['nothing after a failed check', { '41111111': 500 }, { error: expect.any(String) }, ['41111111']],
])('finds %s among mobile numbers', async (_what, answers: Record<string, boolean | number>, found, asked) => {
  answerWith(({ url }) => {
    const answer = answers[url.slice(-8)] ?? false;
    return typeof answer === 'number' ? { status: answer } : { body: { isValid: answer } };
  });
  const candidates = ['22334455', '41111111', '92222222', '93333333'];
  expect(await getFirstValidTavikGiftDonorNumber(candidates)).toEqual(found);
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
  expect([await selectContact(), await selectContact(), await selectContact()]).toEqual([undefined, undefined, undefined]);
});

describe('choosing a recipient', () => {
  const typed = (msisdn: string) => ({ context: GiftingContext.number, msisdn });
  const ok = { body: { giftRecipientValidationStatus: 'ok' } };

  it('forgets a check when another begins, or when another subscription is to give', async () => {
    const waiting: (() => void)[] = [];
    answerWith(() => new Promise((resolve) => waiting.push(() => resolve(ok))));
    const { result, rerender } = renderHook(({ donor }) => useRecipientChoice(donor), { initialProps: { donor: 1 } });
    const choices: unknown[] = [];
    const choose = (msisdn: string) =>
      act(async () => {
        const count = requests.length;
        result.current.choose(typed(msisdn)).then((choice) => choices.push(choice));
        await until(() => requests.length > count);
      });
    await choose('41111111');
    await choose('42222222');
    rerender({ donor: 2 });
    expect(result.current.checking).toBeUndefined();
    await choose('43333333');
    await act(async () => {
      for (const answer of waiting) answer();
      await until(() => choices.length === 3);
    });
    expect(choices.filter(Boolean)).toEqual([{ ...typed('43333333'), isValid: true }]);
    expect(result.current.number).toBe('43333333');
  });

  it('takes the first fitting number of a contact, unless one can not be checked', async () => {
    const { result } = renderHook(() => useRecipientChoice(1));
    const contact = { name: 'Kari', numbers: ['22334455', '41111111', '42222222'] };
    answerWith(() => ok);
    await act(async () => {
      expect(await result.current.chooseContact(contact)).toMatchObject({ msisdn: '41111111', isValid: true });
    });
    answerWith(({ url }) => (url.endsWith('42222222') ? { status: 500 } : ok));
    await act(async () => {
      expect(await result.current.chooseContact(contact)).toBeUndefined();
    });
    await waitFor(() => expect(result.current.error).toBeTruthy());
  });
});
