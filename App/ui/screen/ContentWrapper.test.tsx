/*
 * Checks which action the back button of `ContentWrapper` calls: the screen's own handler goes
 * before the navigator, and with neither a press does nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ContentWrapper } from './ContentWrapper';

it.each([
  { given: ['goBack', 'onBackButtonPress'], called: ['onBackButtonPress'] },
  { given: ['goBack'], called: ['goBack'] },
  { given: [], called: [] },
])('goes back by $called when given $given', ({ given, called }) => {
  // Collects names in the order of the calls, so the comparison at the end also catches a second
  // or an unwanted call.
  const calls: string[] = [];
  const action = (name: string) => (given.includes(name) ? () => calls.push(name) : undefined);
  const goBack = action('goBack');
  // The insets are given by hand, as no device supplies them here.
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <ContentWrapper navigation={goBack && { goBack }} onBackButtonPress={action('onBackButtonPress')} />
    </SafeAreaInsetsContext>,
  );
  fireEvent.press(screen.getByTestId('goBack'));
  expect(calls).toEqual(called);
});
