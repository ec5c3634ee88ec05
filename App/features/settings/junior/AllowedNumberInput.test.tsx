import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { presentContactPickerAsync } from 'expo-contacts/legacy';
import { checkMultiple } from 'react-native-permissions';
import { localizedStrings } from '@/localization';
import { AllowedNumberInput } from './AllowedNumberInput';

jest.mock('expo-contacts/legacy', () => ({ presentContactPickerAsync: jest.fn() }));

const { phone: texts } = localizedStrings.ChangePhoneAllowed;
const voiceWhitelist = {
  whitelist: [{ msisdn: '40001001', nickname: 'Mum', emoji: '' }],
  remainingChangesAllowedCurrentMonth: 1,
  totalNumberOfAllowedChangesPerMonth: 5,
};

it.each([
  { who: 'somebody new', numbers: ['+47 400 01 009'], phone: '40001009', error: '' },
  { who: 'the mobile of two phones', numbers: ['815 49 300', '0047 40001009'], phone: '40001009', error: '' },
  { who: 'somebody who has a place already', numbers: ['400 01 001'], phone: '40001001', error: texts.in_use_error },
  { who: 'somebody without a phone', numbers: [], phone: '', error: texts.error },
])('takes $who from the phone book', async ({ numbers, phone, error }) => {
  const phoneNumbers = numbers.map((number) => ({ number }));
  jest.mocked(presentContactPickerAsync).mockResolvedValue({ name: 'kari Nordmann', phoneNumbers } as never);
  jest.mocked(checkMultiple).mockResolvedValue({ 'ios.permission.CONTACTS': 'granted' } as never);
  jest.useFakeTimers();
  const setPhoneError = jest.fn();
  const change = jest.fn();
  render(<AllowedNumberInput phone="" phoneError="" {...{ voiceWhitelist, setPhoneError, change }} />);
  await act(async () => {});
  await act(async () => {
    fireEvent.press(screen.getByText(texts.choose_from_contact_list));
    await jest.advanceTimersByTimeAsync(1_000);
  });
  expect(change.mock.calls).toEqual([[{ phone, nickname: 'Kari' }]]);
  expect(setPhoneError).toHaveBeenLastCalledWith(error);
});
