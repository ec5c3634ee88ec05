import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { checkMultiple, type PermissionStatus, requestMultiple } from 'react-native-permissions';
import { ContactListButton } from './ContactsPermissionButton';

jest.mock('react-native-permissions', () => require('react-native-permissions/mock'));

const contacts = (status: PermissionStatus) => ({ 'ios.permission.CONTACTS': status }) as never;

it.each<[PermissionStatus, PermissionStatus, boolean, boolean]>([
  ['granted', 'granted', true, false],
  ['denied', 'granted', true, false],
  ['denied', 'limited', true, false],
  ['limited', 'limited', true, false],
  ['denied', 'blocked', false, true],
  ['blocked', 'blocked', false, true],
  ['unavailable', 'granted', false, false],
])('with contacts %s, then %s, picks: %s, and points to the settings: %s', async (before, after, picks, hints) => {
  jest.mocked(checkMultiple).mockResolvedValueOnce(contacts(before));
  jest.mocked(requestMultiple).mockResolvedValueOnce(contacts(after));
  const pick = jest.fn(async () => {});
  render(<ContactListButton buttonLabel="Pick" onSuccess={pick} />);
  await act(async () => {});
  await act(async () => {
    fireEvent.press(screen.getByText('Pick'));
  });
  expect(pick).toHaveBeenCalledTimes(picks ? 1 : 0);
  expect(screen.queryByText(/access to your contacts/) !== null).toBe(hints);
  jest.mocked(requestMultiple).mockReset();
});
