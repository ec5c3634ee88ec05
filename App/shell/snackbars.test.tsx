import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { SnackbarStatus, showSnackbar } from '@/foundation/snackbar';
import { localizedStrings } from '@/localization';
import { SnackbarContainer } from './snackbars';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const show = (...message: Parameters<typeof showSnackbar>) => act(() => showSnackbar(...message));
const { Information } = SnackbarStatus;

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <SnackbarContainer isTabBarVisible />
    </SafeAreaProvider>,
  );
});

it('shows the last message for its own time and fades it out', () => {
  show('First');
  pass(3000);
  show('Second', Information, 'Title');
  expect(screen.queryByText('First')).toBeNull();
  pass(3500);
  expect(screen.getByText('Second')).toBeOnTheScreen();
  expect(screen.getByText('Title')).toBeOnTheScreen();
  pass(600);
  expect(screen.getByText('Second')).toBeOnTheScreen();
  pass(400);
  expect(screen.queryByText('Second')).toBeNull();
});

it('keeps a message that arrives while the one before fades out', () => {
  show('First', Information, undefined, 0);
  pass(150);
  show('Second');
  pass(1000);
  expect(screen.getByText('Second')).toBeOnTheScreen();
});

it('keeps a message with an action until it is tapped, which runs the action once', () => {
  const action = jest.fn();
  show('Tap me', Information, undefined, 10, action);
  pass(60_000);
  fireEvent.press(screen.getByText('Tap me'));
  pass(1000);
  expect(action).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Tap me')).toBeNull();
});

it('says a message once, and keeps it until it is closed while a screen reader is on', () => {
  const speak = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
  const calls: unknown[][] = jest.mocked(AccessibilityInfo.addEventListener).mock.calls;
  const turnScreenReader = calls.at(-1)?.[1] as (isOn: boolean) => void;
  act(() => turnScreenReader(true));
  show('Not saved', Information, 'Sorry');
  expect(speak.mock.calls.map(([text]) => text)).toEqual(['Sorry. Not saved']);
  pass(60_000);
  fireEvent.press(screen.getByRole('button', { name: localizedStrings.SnackBar.closeButton }));
  pass(1000);
  expect(screen.queryByText('Not saved')).toBeNull();

  act(() => turnScreenReader(false));
  show('Saved');
  pass(4000);
  pass(1000);
  expect(screen.queryByText('Saved')).toBeNull();
});
