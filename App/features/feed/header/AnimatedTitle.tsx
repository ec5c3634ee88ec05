import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { LargeTitle } from '@/ui/base/text';

const settle = { easing: Easing.bezier(0.19, 1, 0.22, 1) };
const stepAside = { easing: Easing.bezier(0.23, 1, 0.32, 1) };
const glideIn = { duration: 1000, easing: Easing.bezier(0.08, 0.37, 0, 1) };

/** How long the message has the place of the title. */
const readingTime = 2400;
const farRight = 10;

const thenBackTo = (value: number) => withDelay(readingTime, withTiming(value, settle));

type AnimatedTitleProps = { title: string; message: string; isVisible: boolean };

/** A title that gives way to a message for a moment, each time the message is to be seen or changes. */
export function AnimatedTitle({ title, message, isVisible }: AnimatedTitleProps) {
  // With reduced motion the shift jumps to its last value while the message still shows, so that has to be 0.
  const messageRest = useReducedMotion() ? 0 : farRight;
  const titleOpacity = useSharedValue(1);
  const titleShift = useSharedValue(0);
  const messageOpacity = useSharedValue(0);
  const messageShift = useSharedValue(messageRest);

  useEffect(() => {
    if (isVisible) {
      titleOpacity.set(withSequence(ReduceMotion.Never, withTiming(0), thenBackTo(1)));
      titleShift.set(withSequence(withTiming(-5, stepAside), thenBackTo(0)));
      messageOpacity.set(withSequence(ReduceMotion.Never, withDelay(50, withTiming(1, settle)), thenBackTo(0)));
      messageShift.set(withSequence(withTiming(0, glideIn), thenBackTo(messageRest)));
    } else {
      titleOpacity.set(1);
      titleShift.set(0);
      messageOpacity.set(0);
      messageShift.set(withTiming(messageRest, { duration: glideIn.duration }));
    }
  }, [isVisible, message, titleOpacity, titleShift, messageOpacity, messageShift]);

  const titleStyle = useAnimatedStyle(() => ({
    opacity: titleOpacity.get(),
    transform: [{ translateX: titleShift.get() }],
  }));
  const messageStyle = useAnimatedStyle(() => ({
    opacity: messageOpacity.get(),
    transform: [{ translateX: messageShift.get() }],
  }));

  return (
    <View>
      <Animated.View style={titleStyle}>
        <LargeTitle style={styles.text}>{title}</LargeTitle>
      </Animated.View>
      <Animated.View aria-hidden={!isVisible} style={[styles.message, messageStyle]}>
        <LargeTitle aria-level={2} style={styles.text}>
          {message}
        </LargeTitle>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  message: { position: 'absolute', width: '100%', pointerEvents: 'none' },
});
