import { fireEvent, render, screen } from '@testing-library/react-native';
import { DarkModeContext } from '../base/appearance';
import { palette } from '../base/tokens';
import { Button, ButtonType, getButtonStyle, loadingSlide } from './Button';

describe('a press on a button', () => {
  it.each([
    { state: {}, calls: 'onPress', disabled: false, busy: false },
    { state: { disabled: true }, calls: 'onDisabledPress', disabled: false, busy: false },
    { state: { loading: true }, calls: 'nothing', disabled: true, busy: true },
    { state: { loading: true, disabled: true }, calls: 'nothing', disabled: true, busy: true },
  ])('in state $state calls $calls', ({ state, calls, disabled, busy }) => {
    const actions = { onPress: jest.fn(), onDisabledPress: jest.fn() };
    render(<Button type={ButtonType.Primary} label="Order" {...state} {...actions} />);
    const button = screen.getByRole('button', { name: 'Order', disabled, busy });
    fireEvent.press(button);
    for (const [name, action] of Object.entries(actions)) expect(action).toHaveBeenCalledTimes(name === calls ? 1 : 0);
  });

  it('does nothing while disabled without an explanation', () => {
    const onPress = jest.fn();
    render(<Button type={ButtonType.Primary} label="Order" disabled onPress={onPress} />);
    fireEvent.press(screen.getByRole('button', { disabled: true }));
    expect(onPress).not.toHaveBeenCalled();
  });
});

it.each([
  [ButtonType.Primary, false, palette.yellow40, palette.grey0],
  [ButtonType.Primary, true, palette.yellow50, palette.grey0],
  [ButtonType.Secondary, true, palette.grey25, palette.grey100],
  [ButtonType.Outline, false, 'transparent', palette.grey05],
])('colours a %s button (dark: %s)', (type, dark, backgroundColor, color) =>
  expect(getButtonStyle(type, dark)).toMatchObject({ backgroundColor, color, fontWeight: '600' }),
);

it('keeps its width while loading, but grows with very large text', () => {
  const width = ({ left, right }: ReturnType<typeof loadingSlide>, at: 0 | 1) => left[at]! + right[at]!;
  expect([width(loadingSlide(false), 0), width(loadingSlide(false), 1)]).toEqual([48, 48]);
  expect([width(loadingSlide(true), 0), width(loadingSlide(true), 1)]).toEqual([64, 112]);
});

it.each([
  [false, palette.grey05],
  [true, palette.grey100],
])('follows the appearance (dark: %s)', (useDarkMode, color) => {
  render(
    <DarkModeContext value={{ useDarkMode }}>
      <Button type={ButtonType.Tertiary} label="Order" />
    </DarkModeContext>,
  );
  expect(screen.getByText('Order')).toHaveStyle({ color });
});
