/*
 * Checks the price texts of order rows and how pressable rows behave for people who use screen
 * readers. The rows are found by the role, name and state that are spoken, so a query that finds
 * nothing fails the test just as an expectation does. Mock functions count the presses that get
 * through.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Body } from '../base/text';
import { LinkBox } from '../boxes/LinkBox';
import { ExpandableRow } from './expandable';
import { TapNavigationButton } from './navigationRow';
import { orderPriceText } from './orderRow';
import { RadioInput } from './radio';

/**
 * What the radio and the link have in common, so that one test can drive both.
 */
type RowProps = { onPress: () => void; disabled?: boolean };

/**
 * Makes no-break spaces ordinary, so that the expected texts below can be typed with normal
 * spaces.
 */
const plain = (text: string) => text.replace(/\u00a0/g, ' ');

// The last two cases differ in which side is 0: a price of 0 is still compared and gives the full
// difference, while a comparison price of 0 turns the comparison off.
it.each([
  { price: 149, comparedTo: undefined, text: '149 kr per month' },
  { price: 149.5, comparedTo: undefined, text: '149,50 kr per month' },
  { price: 299, comparedTo: 199, text: '+ 100 kr per month' },
  { price: 199, comparedTo: 199, text: '+ 0 kr per month' },
  { price: 149, comparedTo: 199, text: '- 50 kr per month' },
  { price: 0, comparedTo: 1249, text: '- 1 249 kr per month' },
  { price: 299, comparedTo: 0, text: '299 kr per month' },
])('shows $price compared to $comparedTo as "$text"', ({ price, comparedTo, text }) =>
  expect(plain(orderPriceText(price, comparedTo, ' per month'))).toBe(text),
);

describe('a navigation row', () => {
  const actions = { onPress: jest.fn(), onDisabledPress: jest.fn() };
  // The cases share the two mocks, so without this the calls of one case would be counted in the
  // next.
  beforeEach(() => jest.clearAllMocks());

  it.each([
    { state: {}, calls: 'onPress' },
    { state: { disabled: true }, calls: 'onDisabledPress' },
  ])('in state $state is spoken with its name and calls $calls', ({ state, calls }) => {
    render(<TapNavigationButton label="Invoices" {...state} {...actions} />);
    // The query itself checks the name and the disabled state, before anything is pressed.
    fireEvent.press(screen.getByRole('button', { name: 'Invoices', disabled: 'disabled' in state }));
    // Expects one call of the named action and none of the other, so a row that calls both fails.
    for (const [name, action] of Object.entries(actions)) expect(action).toHaveBeenCalledTimes(name === calls ? 1 : 0);
  });

  it('without an explanation is spoken as disabled and is no button', () => {
    render(<TapNavigationButton label="Invoices" disabled onPress={actions.onPress} />);
    // The matcher also accepts a disabled ancestor, so the text need not be disabled itself.
    expect(screen.getByText('Invoices')).toBeDisabled();
    expect(screen.queryByRole('button')).toBeNull();
  });
});

// The two patterns match different parts of the name, so together they show that both texts are in
// it.
it.each([
  { role: 'radio', Row: (props: RowProps) => <RadioInput label="eSIM" labelSuffix="49 kr" {...props} /> },
  { role: 'link', Row: (props: RowProps) => <LinkBox title="eSIM" description="49 kr" {...props} /> },
])('a $role is named by all it shows and ignores presses while disabled', ({ role, Row }) => {
  const onPress = jest.fn();
  render(<Row onPress={onPress} />);
  fireEvent.press(screen.getByRole(role, { name: /eSIM/, disabled: false }));
  screen.rerender(<Row onPress={onPress} disabled />);
  fireEvent.press(screen.getByRole(role, { name: /49 kr/, disabled: true }));
  // The count covers both presses: the first one is heard and the one on the disabled row adds
  // nothing.
  expect(onPress).toHaveBeenCalledTimes(1);
});

// The second case shows that missing parts leave no stray commas behind.
it.each([
  [{ emoji: '🦥', phoneNumber: '412 34 567', subscriptionType: 'Fri data' }, '🦥, Kari, 412 34 567, Fri data, Eier'],
  [{ phoneNumber: '412 34 567' }, 'Kari, Eier'],
])('speaks a link box with %j as "%s"', (parts, name) => {
  render(<LinkBox title="Kari" description="Eier" {...parts} />);
  expect(screen.getByLabelText(name)).toBeOnTheScreen();
});

it('has an expandable row draw its content once, and only while it is open', async () => {
  // Has to come before rendering, so that the timers that the row starts are fake ones.
  jest.useFakeTimers();
  const onOpenCallback = jest.fn();
  render(
    <ExpandableRow
      rowContentAccessibilityLabel="Why?"
      rowContent={() => null}
      expandableContent={() => <Body>Because</Body>}
      onOpenCallback={onOpenCallback}
    />,
  );
  const header = (expanded: boolean) => screen.getByRole('button', { name: 'Why?', expanded });
  const content = () => screen.queryByText('Because');
  expect(content()).toBeNull();

  fireEvent.press(header(false));
  // Tests do no real layout, so the height of the content is reported by hand. The text query also
  // fails if it finds the content twice.
  fireEvent(screen.getByText('Because'), 'layout', { nativeEvent: { layout: { height: 80 } } });
  // Moves the clock inside `act`, so that updates caused by timers are applied before the next
  // check.
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(content()).toBeOnTheScreen();

  fireEvent.press(header(true));
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(content()).toBeNull();
  // One call for opening and one for closing.
  expect(onOpenCallback).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
