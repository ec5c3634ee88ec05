import { render, screen } from '@testing-library/react-native';
import { IconComponent } from '@/ui/icons/IconComponent';
import { Illustration } from '@/ui/icons/Illustration';
import { designIcons } from './designIcons';
import { illustrations } from './illustrations';

it('has every name of the design system', () => {
  expect([designIcons, illustrations].map((table) => Object.keys(table).length)).toEqual([191, 96]);
});

it.each([
  { Registry: IconComponent, type: 'UiChevronRight', height: 24 },
  { Registry: IconComponent, type: 'Warning', height: undefined },
  { Registry: Illustration, type: '404', height: 120 },
  { Registry: Illustration, type: 'UiAdd', height: undefined },
  { Registry: Illustration, type: 'toString', height: undefined },
  { Registry: Illustration, type: undefined, height: undefined },
])('$Registry.name draws $type at $height', ({ Registry, type, height }) => {
  render(<Registry type={type} />);
  const drawn = screen.toJSON();
  expect(drawn && 'props' in drawn ? drawn.props.height : undefined).toBe(height);
});
