import { useRef, useState } from 'react';
import { type AccessibilityActionEvent, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useColors, useDarkMode } from '../base/appearance';
import { useScreenWidth } from '../base/screen';
import { isIos, paddingAndMargin, palette } from '../base/tokens';
import { Icon, type IconType } from '../icons/Icon';
import { AnimatedTapView } from './AnimatedTapView';
import { adjustByKey } from './adjustByKey';
import { Direction, SmallTriangle } from './progress';

type Range = { minimumValue: number; maximumValue: number; step: number };

type AmountSelectorProps = Range & {
  amount: number;
  updateValue: (amount: number) => void;
  /** What the amount is of. */
  accessibilityLabel?: string;
  /** The amount in words. */
  accessibilityValue: string;
  disabled?: boolean;
};

/** A stepped slider between a minus and a plus button. */
export function AmountSelector({
  amount,
  minimumValue,
  maximumValue,
  step,
  updateValue,
  accessibilityLabel,
  accessibilityValue,
  disabled,
}: AmountSelectorProps) {
  const marginHorizontal = useScreenWidth() / 10;
  const decrement = () => {
    if (minimumValue && step && amount >= minimumValue + step) updateValue(amount - step);
  };
  const increment = () => {
    if (maximumValue && step && amount <= maximumValue - step) updateValue(amount + step);
  };
  return (
    <View style={[styles.selector, { marginHorizontal }]}>
      <StepButton icon="Minus" onPress={decrement} disabled={disabled} />
      <StyledSlider
        {...{ minimumValue, maximumValue, step, updateValue, increment, decrement, disabled }}
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={accessibilityValue}
        value={amount}
      />
      <StepButton icon="Plus" onPress={increment} disabled={disabled} />
    </View>
  );
}

type StepButtonProps = { icon: IconType; onPress: () => void; disabled?: boolean };

/** Hidden from screen readers, which use the slider alone. */
const StepButton = ({ icon, onPress, disabled }: StepButtonProps) => (
  <View aria-hidden importantForAccessibility="no-hide-descendants">
    <AnimatedTapView increasedScaling focusable={false} disabled={disabled} onPress={onPress} style={styles.stepButton}>
      <Icon type={icon} />
    </AnimatedTapView>
  </View>
);

type StyledSliderProps = Range & {
  value: number;
  updateValue: (value: number) => void;
  accessibilityLabel?: string;
  /** The value in words. */
  accessibilityValue: string;
  onSlidingComplete?: (value: number) => void;
  increment?: () => void;
  decrement?: () => void;
  disabled?: boolean;
};

export function StyledSlider({
  increment,
  decrement,
  accessibilityLabel,
  accessibilityValue,
  ...control
}: StyledSliderProps) {
  const { value, minimumValue, maximumValue, disabled } = control;
  const { filled, rest } = useTrackColors();
  const act = ({ nativeEvent }: AccessibilityActionEvent) =>
    nativeEvent.actionName === 'increment' ? increment?.() : decrement?.();
  const adjust = disabled
    ? {}
    : adjustByKey(
        () => increment?.(),
        () => decrement?.(),
      );
  return (
    <View
      {...adjust}
      accessible
      accessibilityRole="adjustable"
      aria-label={accessibilityLabel}
      aria-disabled={disabled}
      aria-valuemin={minimumValue}
      aria-valuemax={maximumValue}
      aria-valuenow={value}
      aria-valuetext={accessibilityValue}
      accessibilityLiveRegion="assertive"
      // VoiceOver changes the value without this list, and would read it out.
      accessibilityActions={isIos ? undefined : [{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={disabled ? undefined : act}
      style={styles.slider}
    >
      <SmallTriangle color={filled} direction={Direction.Left} />
      <SliderControl {...control} />
      <SmallTriangle color={rest} direction={Direction.Right} />
    </View>
  );
}

type SliderControlProps = Omit<
  StyledSliderProps,
  'accessibilityLabel' | 'accessibilityValue' | 'increment' | 'decrement'
>;

/** The nearest step to a place on the track, given from 0 to 1. The track may end between two steps. */
export function valueAt(place: number, { minimumValue, maximumValue, step }: Range): number {
  const size = step || 1;
  const length = (maximumValue - minimumValue) / size;
  const steps = Math.max(0, Math.min(Math.floor(length), Math.round(place * length)));
  return minimumValue + steps * size;
}

function SliderControl({ value, updateValue, onSlidingComplete, disabled, ...range }: SliderControlProps) {
  const { filled, rest, thumb, thumbBorder } = useTrackColors();
  const [width, setWidth] = useState(0);
  const leftEdge = useRef(0);
  // The last value told to the screen. A fast finger moves on before that comes back as `value`.
  const reported = useRef(value);
  const { minimumValue, maximumValue } = range;
  const place = Math.min(1, Math.max(0, (value - minimumValue) / (maximumValue - minimumValue) || 0));
  const thumbWay = Math.max(0, width - thumbSize);

  const valueUnder = ({ nativeEvent: { pageX } }: GestureResponderEvent) =>
    thumbWay ? valueAt((pageX - leftEdge.current - thumbSize / 2) / thumbWay, range) : value;
  const follow = (event: GestureResponderEvent) => {
    const next = valueUnder(event);
    if (next === reported.current) return;
    reported.current = next;
    updateValue(next);
  };
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => !disabled}
      onMoveShouldSetResponder={() => !disabled}
      // A list around the slider must not take over the touch half-way.
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        leftEdge.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
        reported.current = value;
        follow(event);
      }}
      onResponderMove={follow}
      onResponderRelease={(event) => onSlidingComplete?.(valueUnder(event))}
      style={[styles.control, disabled && styles.disabled]}
    >
      <View style={[styles.track, { backgroundColor: rest }]}>
        <View style={{ width: place * thumbWay + thumbSize / 2, height: trackHeight, backgroundColor: filled }} />
      </View>
      <View style={[styles.thumb, thumbBorder, { left: place * thumbWay, backgroundColor: thumb }]} />
    </View>
  );
}

function useTrackColors() {
  const { accent, border } = useColors();
  const dark = useDarkMode();
  return {
    filled: accent,
    rest: border,
    thumb: dark ? palette.grey10 : palette.grey0,
    thumbBorder: dark && { borderWidth: 2, borderColor: palette.grey100 },
  };
}

const thumbSize = 32;
const trackHeight = 12;

const styles = StyleSheet.create({
  selector: { flexDirection: 'row', alignItems: 'center', gap: paddingAndMargin.sm },
  stepButton: { padding: paddingAndMargin.sm },
  slider: { flexDirection: 'row', alignItems: 'center', flexGrow: 1, flexShrink: 1 },
  control: { flexGrow: 1, flexShrink: 1, height: 44, justifyContent: 'center' },
  disabled: { opacity: 0.5 },
  // Touches have to reach the control itself, on which their place is measured.
  track: { height: trackHeight, pointerEvents: 'none' },
  thumb: {
    position: 'absolute',
    width: thumbSize,
    height: thumbSize,
    borderRadius: thumbSize / 2,
    pointerEvents: 'none',
  },
});
