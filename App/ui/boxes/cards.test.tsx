/*
 * Checks that the title lies inside the header's button normally, and outside it once a screen
 * reader is on, with the press still working.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { CardHeader } from './cards';

it('makes the whole header the button, but with a screen reader the arrow alone', async () => {
  const follow = jest.spyOn(AccessibilityInfo, 'addEventListener');
  const onPress = jest.fn();
  render(<CardHeader title="Invoices" onPress={onPress} onPressAccessibilityLabel="See all" />);
  // Lets pending promises and their state updates settle before the first look.
  await act(async () => {});
  const button = () => screen.getByRole('button', { name: 'See all' });
  expect(within(button()).getByText('Invoices')).toBeOnTheScreen();

  // Finds the listener registered for screen reader changes, so that the test can call it as the
  // system would.
  const calls: unknown[][] = follow.mock.calls;
  const report = calls.find(([event]) => event === 'screenReaderChanged')?.[1] as (on: boolean) => void;
  await act(async () => report(true));
  expect(within(button()).queryByText('Invoices')).toBeNull();
  expect(screen.getByRole('header', { name: 'Invoices' })).toBeOnTheScreen();
  fireEvent.press(button());
  expect(onPress).toHaveBeenCalledTimes(1);
});
