import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { useDarkMode } from '@/ui/base/appearance';
import { palette } from '@/ui/base/tokens';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { Loader } from '@/ui/controls/Loader';
import { DefaultInput, type DefaultInputProps } from '@/ui/forms/DefaultInput';
import { Icon } from '@/ui/icons/Icon';

type TextInputWithButtonProps = DefaultInputProps & {
  /** Lets the button be pressed. */
  isValid: boolean;
  isLoading?: boolean;
  onPress: () => unknown;
  buttonAccessibilityLabel: string;
  buttonAccessibilityHint?: string;
};

/** A text field with a round button beside it that goes on with what was typed. */
export function TextInputWithButton({
  isValid,
  isLoading = false,
  onPress,
  buttonAccessibilityLabel,
  buttonAccessibilityHint,
  ...input
}: TextInputWithButtonProps) {
  const { ground, content } = buttonColors[useDarkMode() ? 'dark' : 'light'][isValid ? 'valid' : 'invalid'];
  return (
    <View style={styles.row}>
      <DefaultInput
        returnKeyType="done"
        {...input}
        onSubmitEditing={() => isValid && !isLoading && onPress()}
        style={styles.input}
      />
      <PopAnimation toggleValue={isValid ? 1 : 0}>
        <AnimatedTapView
          testID="input-submit-button"
          accessibilityLabel={buttonAccessibilityLabel}
          accessibilityHint={buttonAccessibilityHint}
          disabled={!isValid || isLoading}
          loading={isLoading}
          onPress={() => onPress()}
          style={[styles.button, { backgroundColor: ground }]}
        >
          {isLoading ? <Loader color={content} /> : <Icon type="LongArrow" color={content} />}
        </AnimatedTapView>
      </PopAnimation>
    </View>
  );
}

/** Its content swells for a moment whenever the value changes. */
export function PopAnimation({ toggleValue, children }: { toggleValue: number; children: ReactNode }) {
  const scale = useSharedValue(1);
  useEffect(() => {
    scale.set(withSequence(...[0.9, 1.1, 1].map((size) => withTiming(size, { duration: 150 }))));
  }, [toggleValue, scale]);
  const popped = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return <Animated.View style={popped}>{children}</Animated.View>;
}

const { grey0, grey15, grey30, grey70, grey100, yellow50 } = palette;
const buttonColors = {
  light: { valid: { ground: grey0, content: grey100 }, invalid: { ground: grey70, content: grey30 } },
  dark: { valid: { ground: yellow50, content: grey0 }, invalid: { ground: grey15, content: grey30 } },
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  input: { flex: 1 },
  button: { width: 54, height: 54, borderRadius: 27, alignItems: 'center', justifyContent: 'center' },
});
