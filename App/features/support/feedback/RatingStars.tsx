import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withSpring } from 'react-native-reanimated';
import Svg, { Polygon } from 'react-native-svg';
import { useStrings } from '@/localization';
import { useColors, useDarkMode } from '@/ui/base/appearance';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { TouchArea } from '@/ui/controls/TouchArea';

export const HIGHEST_RATING = 4;

/** A tap on the star that is chosen takes it back, down to the first. */
const rateByTap = (rating: number, star: number): number => (star === rating && star > 1 ? star - 1 : star);

type RatingStarsProps = {
  /** 0 before the first choice. */
  rating: number;
  onRatingChanged: (rating: number) => void;
  style?: StyleProp<ViewStyle>;
};

export const RatingStars = ({ rating, onRatingChanged, style }: RatingStarsProps) => (
  <View accessibilityRole="radiogroup" style={[styles.row, style]}>
    {Array.from({ length: HIGHEST_RATING }, (_, index) => index + 1).map((star) => (
      <TappableStar
        key={star}
        star={star}
        isFilled={rating >= star}
        isSelected={rating === star}
        onPress={() => onRatingChanged(rateByTap(rating, star))}
      />
    ))}
  </View>
);

type TappableStarProps = { star: number; isFilled: boolean; isSelected: boolean; onPress: () => void };

function TappableStar({ star, isFilled, isSelected, onPress }: TappableStarProps) {
  const { numStarsAccessibilityLabel } = useStrings().GiveFeedbackScreen;
  const scale = useSharedValue(1);
  const spring = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  const press = () => {
    scale.set(withSequence(withSpring(1.3), withSpring(1)));
    onPress();
  };
  return (
    <TouchArea
      accessibilityRole="radio"
      accessibilityLabel={numStarsAccessibilityLabel(star, HIGHEST_RATING)}
      aria-checked={isSelected}
      onPress={press}
      testID={`star${star}`}
    >
      <Animated.View style={spring}>
        <RatingStar isFilled={isFilled} />
      </Animated.View>
    </TouchArea>
  );
}

function RatingStar({ isFilled }: { isFilled: boolean }) {
  const { stroke } = useColors();
  const emptyFill = useDarkMode() ? 'none' : palette.grey100;
  return (
    <Svg aria-hidden width={51} height={46} viewBox="0 0 51 46">
      <Polygon
        points="25.5,0.9 32.6,16 50.1,17.8 37.1,28.9 40.7,45.1 25.5,36.8 10.3,45.1 13.9,28.9 0.9,17.8 18.4,16"
        fill={isFilled ? palette.yellow50 : emptyFill}
        stroke={isFilled ? palette.grey0 : stroke}
        strokeWidth={1.5}
        strokeLinejoin="round"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: paddingAndMargin.sm },
});
