import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useStrings } from '@/localization';
import { useColors } from '../base/appearance';

type LoaderProps = {
  animating?: boolean;
  size?: 'small' | 'large';
  color?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function Loader({ animating = true, size = 'small', color, style, testID }: LoaderProps) {
  const { stroke } = useColors();
  const strings = useStrings();
  if (!animating) return null;
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={strings.Commons.accessibility_labels.progressbar}
      style={[styles.loader, style]}
      testID={testID}
    >
      <ActivityIndicator aria-hidden animating size={size} color={color ?? stroke} />
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
