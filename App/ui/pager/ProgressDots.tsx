import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { paddingAndMargin } from '../base/tokens';
import { Dot } from '../rows/Dot';

type ProgressDotsProps = {
  numberOfDots: number;
  /** How far the strip moves from one page to the next. */
  width: number;
  scrollX: SharedValue<number>;
};

/** One dot for each page; the dot of the page in view is twice as large. */
export const ProgressDots = ({ numberOfDots, ...rest }: ProgressDotsProps) => (
  <View style={styles.row}>
    {Array.from({ length: numberOfDots }, (_, index) => (
      <ProgressDot key={index} index={index} {...rest} />
    ))}
  </View>
);

function ProgressDot({ index, width, scrollX }: Omit<ProgressDotsProps, 'numberOfDots'> & { index: number }) {
  const size = useAnimatedStyle(() => ({
    transform: [{ scale: 1 + Math.max(0, 1 - Math.abs(scrollX.get() / width - index)) }],
  }));
  return (
    <Animated.View style={[styles.dot, size]}>
      <Dot filled />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  dot: { marginHorizontal: paddingAndMargin.sm },
});
