import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { checkMultiple, type PermissionStatus, requestMultiple } from 'react-native-permissions';
import { ContactListButton } from './ContactListButton';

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

it('opens up for somebody who comes back from the settings with the permission', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  jest.mocked(checkMultiple).mockResolvedValueOnce(contacts('blocked'));
  const pick = jest.fn(async () => {});
  render(<ContactListButton buttonLabel="Pick" onSuccess={pick} />);
  await act(async () => {});
  const comeBackWith = async (status: PermissionStatus) => {
    jest.mocked(checkMultiple).mockResolvedValueOnce(contacts(status));
    await act(async () => listen.mock.lastCall?.[1]('active'));
    fireEvent.press(screen.getByText('Pick'));
  };
  await comeBackWith('denied');
  expect(pick).not.toHaveBeenCalled();
  expect(screen.getByText(/access to your contacts/)).toBeTruthy();
  await comeBackWith('granted');
  expect(pick).toHaveBeenCalledTimes(1);
});
