import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { useColors } from '@/ui/base/appearance';
import { getDefaultFont, largestFontScale } from '@/ui/base/text';

const AnimatedTextInput = Animated.createAnimatedComponent(TextInput);

type RunningTextProps = { text: SharedValue<string>; style?: StyleProp<TextStyle> };

/** A text that changes with every frame. On phones, only a text field can do so without being drawn anew by React. */
export function RunningText({ text, style }: RunningTextProps) {
  const { text: color } = useColors();
  const animatedProps = useAnimatedProps(() => {
    const now = text.get();
    return { text: now, defaultValue: now } as Partial<TextInputProps>;
  });
  return (
    <AnimatedTextInput
      editable={false}
      pointerEvents="none"
      underlineColorAndroid="transparent"
      maxFontSizeMultiplier={largestFontScale}
      animatedProps={animatedProps}
      style={[styles.field, { color }, getDefaultFont(style)]}
    />
  );
}

const styles = StyleSheet.create({ field: { padding: 0 } });
