import { fireEvent, render, screen } from '@testing-library/react-native';
import { hightlightText } from './highlight';

it('makes whole words pressable, whatever their letter case or signs', () => {
  const onPress = jest.fn();
  render(hightlightText({ needle: 'få', haystack: 'Få data, fåå mer, fåtall', onPress }));
  for (const match of ['Få', 'fåå']) fireEvent.press(screen.getByText(match));
  expect(onPress).toHaveBeenCalledTimes(2);

  screen.rerender(hightlightText({ needle: '(1', haystack: 'pris (1 kr)', onPress }));
  fireEvent.press(screen.getByText('(1'));
  expect(onPress).toHaveBeenCalledTimes(3);
});
