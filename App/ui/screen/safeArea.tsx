import { View, type ViewProps } from 'react-native';
import { initialWindowMetrics, useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIos } from '../base/tokens';

/** A plain status bar is 20 points high; only a notch or an island needs more. */
export const hasNotch = () => (initialWindowMetrics?.insets.top ?? 0) > 20;
export const getNotchPadding = () => (hasNotch() ? 44 : 20);

export function SafeAreaTop({ style, ...rest }: ViewProps) {
  const { top } = useSafeAreaInsets();
  return <View {...rest} style={[{ flex: 1, paddingTop: top || (isIos ? getNotchPadding() : 0) }, style]} />;
}

export function SafeAreaBottom({ style, ...rest }: ViewProps) {
  const { bottom } = useSafeAreaInsets();
  return <View {...rest} style={[{ flex: 1, paddingBottom: bottom }, style]} />;
}
