/*
 * Checks which ground and text colours an info box gets for its type and mode. Each case renders
 * the box with a label inside and compares both the box's own text and that label, because
 * children take their colour from the appearance context and not from the box's text style.
 */
import { render, screen } from '@testing-library/react-native';
import { InfoBoxType } from '@/foundation/vocabulary';
import { DarkModeContext } from '../base/appearance';
import { Label } from '../base/text';
import { palette } from '../base/tokens';
import { InfoBox } from './InfoBox';

const { grey0, grey80, grey100, grey10, red50, yellow80, transparent } = palette;

it.each([
  { type: InfoBoxType.Yellow, useDarkMode: true, ground: yellow80, text: grey0 },
  { type: InfoBoxType.Grey, useDarkMode: true, ground: grey80, text: grey0 },
  { type: InfoBoxType.Red, useDarkMode: true, ground: red50, text: grey0 },
  { type: InfoBoxType.Transparent, useDarkMode: true, ground: transparent, text: grey80 },
  { type: InfoBoxType.White, useDarkMode: true, ground: grey10, text: grey80 },
  { type: InfoBoxType.White, useDarkMode: false, ground: grey100, text: grey0 },
])('a $type box (dark: $useDarkMode) keeps everything inside it readable', ({ type, useDarkMode, ground, text }) => {
  render(
    <DarkModeContext value={{ useDarkMode }}>
      <InfoBox type={type} text="Text">
        <Label>Inside</Label>
      </InfoBox>
    </DarkModeContext>,
  );
  // No testID is passed, so the box is found by its default one.
  expect(screen.getByTestId('genericError')).toHaveStyle({ backgroundColor: ground });
  expect(screen.getByText('Text')).toHaveStyle({ color: text });
  // This fails if a box that keeps its light ground in dark mode stops forcing light mode on its
  // children.
  expect(screen.getByText('Inside')).toHaveStyle({ color: text });
});
