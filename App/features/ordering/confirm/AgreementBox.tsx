/*
 * Draws a tile that works as one checkbox, with an animated tick and a pulse that draws attention
 * to it. The parent owns the value: a press just reports the opposite of `hasAcceptedTerms`, and
 * the tick starts to move when the parent passes the new value back. The pulse runs apart from
 * that, started by `shouldHighlight`, and its end is reported to the parent.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { AnimatedTick } from '@/artwork/AnimatedTick';
import { useColors } from '@/ui/base/appearance';
import { useNormalize } from '@/ui/base/screen';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';

export type AgreementBoxProps = {
  description?: string;
  hasAcceptedTerms?: boolean;
  /** Called with the new value for `hasAcceptedTerms`: the box doesn't change by itself. */
  onAcceptTerms?: (accepted: boolean) => void;
  disabled?: boolean;
  /** The box pulses once each time this turns true. */
  shouldHighlight?: boolean;
  onHighlightFinished?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** The box that has to be ticked before an order can be sent. */
export function AgreementBox({
  description,
  hasAcceptedTerms = false,
  onAcceptTerms,
  disabled,
  shouldHighlight = false,
  onHighlightFinished,
  testID,
  style,
}: AgreementBoxProps) {
  const { fill } = useColors();
  const size = useNormalize(22);
  // Follows `hasAcceptedTerms` once the animation that draws or clears the tick has ended.
  const [isShownChecked, setIsShownChecked] = useState(hasAcceptedTerms);
  // Once a press is accepted, `hasAcceptedTerms` is true while `isShownChecked` is still false,
  // and this difference plays the animation from the unticked state. `onEnd` makes the two equal,
  // which stops it. Accessibility tools get the new value at once.
  return (
    <Animated.View style={[style, usePulse(shouldHighlight, onHighlightFinished)]}>
      <AnimatedTapView
        accessibilityRole="checkbox"
        accessibilityLabel={description}
        accessibilityState={{ checked: hasAcceptedTerms }}
        disabled={disabled}
        onPress={() => onAcceptTerms?.(!hasAcceptedTerms)}
        testID={testID}
        style={[styles.tile, { backgroundColor: fill }]}
      >
        <View style={disabled && styles.disabled}>
          <AnimatedTick
            isChecked={isShownChecked}
            isPlaying={isShownChecked !== hasAcceptedTerms}
            size={size}
            speed={1.25}
            onEnd={() => setIsShownChecked(hasAcceptedTerms)}
          />
        </View>
        <Body bold style={styles.text}>
          {description}
        </Body>
      </AnimatedTapView>
    </Animated.View>
  );
}

/**
 * Milliseconds for growing and again for shrinking: a pulse lasts 2 × 250 = 500.
 */
const half = 250;

function usePulse(isOn: boolean, onFinished?: () => void) {
  const scale = useSharedValue(1);
  // Calls the newest callback without being a dependency, so a parent that passes a new function
  // on each render doesn't restart the pulse.
  const finish = useEffectEvent(() => onFinished?.());
  useEffect(() => {
    if (!isOn) return;
    scale.set(withSequence(withTiming(1.05, { duration: half }), withTiming(1, { duration: half })));
    // Tells the end by the clock, not by the animation. If `isOn` turns false or the box unmounts
    // earlier, the timer is cleared and `onFinished` isn't called.
    const timer = setTimeout(() => finish(), 2 * half);
    return () => clearTimeout(timer);
  }, [isOn, scale]);
  return useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 4,
    paddingHorizontal: paddingAndMargin.lg,
    paddingVertical: paddingAndMargin.md,
  },
  disabled: { opacity: 0.5 },
  text: { flexShrink: 1, marginLeft: 12 },
});
