import '../../../../session/testServer';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { GiftingContext } from '../../../../foundation/vocabulary';
import { answerWith, requests, signIn, until } from '../../../../session/testServer';
import { useRecipientChoice } from './useRecipientChoice';

jest.mock('expo-contacts/legacy', () => ({}));

beforeAll(() => signIn());

const typed = (msisdn: string) => ({ context: GiftingContext.number, msisdn });
const ok = { body: { giftRecipientValidationStatus: 'ok' } };

it('forgets a check when another begins, or when another subscription is to give', async () => {
  const waiting: (() => void)[] = [];
  answerWith(() => new Promise((resolve) => waiting.push(() => resolve(ok))));
  const { result, rerender } = renderHook(({ donor }: { donor: number }) => useRecipientChoice(donor), {
    initialProps: { donor: 1 },
  });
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
