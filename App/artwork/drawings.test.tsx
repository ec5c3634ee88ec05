import { render, screen } from '@testing-library/react-native';
import { Icon, IconScale } from '@/ui/icons/Icon';
import { drawnSize } from './Drawing';

it.each(['arrow', '', 'toString', 'constructor', undefined])('draws nothing for the name %j', (type) => {
  render(<Icon type={type} />);
  expect(screen.toJSON()).toBeNull();
});

it.each([
  { by: 'scale', given: {}, size: [40, 32] },
  { by: 'scale', given: { scale: IconScale.Small, size: 24 }, size: [20, 16] },
  { by: 'size', given: { size: 64, scale: 2 }, size: [80, 64] },
  { by: 'fixed', given: { size: 64, scale: 2 }, size: [40, 32] },
  { by: 'widthAndHeight', given: { width: 100, height: 50, scale: 2 }, size: [200, 100] },
] as const)('a drawing sized by $by and given $given is $size', ({ by, given, size: [width, height] }) =>
  expect(drawnSize({ w: 40, h: 32, by }, given)).toEqual({ width, height }),
);
