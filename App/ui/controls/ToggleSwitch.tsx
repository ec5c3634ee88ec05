import { Switch, type SwitchProps } from 'react-native';
import { useColors } from '../base/appearance';
import { palette } from '../base/tokens';

type ToggleSwitchProps = Pick<
  SwitchProps,
  'accessibilityLabel' | 'value' | 'disabled' | 'onValueChange' | 'testID' | 'style'
>;

/** In browsers, the thumb of a switch that is on would otherwise have another colour. */
const thumb = { thumbColor: palette.grey100, activeThumbColor: palette.grey100 };

/** The phone's own switch in the colours of the app. */
export function ToggleSwitch(props: ToggleSwitchProps) {
  const { accent, border } = useColors();
  return <Switch {...props} {...thumb} trackColor={{ true: accent, false: border }} />;
}
