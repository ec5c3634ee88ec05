import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useDarkMode } from '../base/appearance';
import { Body, useFontScale } from '../base/text';
import { FontWeight, paddingAndMargin, palette, splitMarginStyle } from '../base/tokens';
import { Icon, type IconType } from '../icons/Icon';
import { AnimatedTapView, type AnimatedTapViewProps } from './AnimatedTapView';
import { Loader } from './Loader';

export enum ButtonType {
  Primary = 'primary',
  Secondary = 'secondary',
  Tertiary = 'tertiary',
  Outline = 'outline',
  Transparent = 'transparent',
}

type ButtonStyle = {
  backgroundColor: string;
  color: string;
  fontWeight: FontWeight;
  borderColor?: string;
  borderWidth?: number;
};

const { grey0, grey05, grey20, grey25, grey40, grey70, grey100, yellow40, yellow50, transparent } = palette;
const outline = { borderColor: grey40, borderWidth: 2 };

/** Ground and label colour of each kind, in light and in dark mode. */
const buttonColors = {
  [ButtonType.Primary]: { ground: [yellow40, yellow50], label: [grey0, grey0] },
  [ButtonType.Secondary]: { ground: [grey0, grey25], label: [grey100, grey100] },
  [ButtonType.Tertiary]: { ground: [grey70, grey20], label: [grey05, grey100] },
  [ButtonType.Outline]: { ground: [transparent, transparent], label: [grey05, grey100], border: outline },
  [ButtonType.Transparent]: { ground: [transparent, transparent], label: [grey05, grey100] },
} as const;

export function getButtonStyle(type: ButtonType, darkMode: boolean): ButtonStyle {
  const mode = darkMode ? 1 : 0;
  const colors = buttonColors[type];
  return {
    backgroundColor: colors.ground[mode],
    color: colors.label[mode],
    fontWeight: FontWeight.SemiBold,
    ...('border' in colors && colors.border),
  };
}

/**
 * Left and right padding at rest and while loading. The spinner stands at the left edge, so the content moves aside;
 * with very large text there is no room to move, and the button grows instead.
 */
export function loadingSlide(large: boolean) {
  return large ? { left: [xl, xl + lg], right: [xl, xl + lg] } : { left: [lg, lg + md], right: [lg, lg - md] };
}

function useLoadingSlide(loading: boolean, large: boolean) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(loading ? 1 : 0, { duration: 250, easing: Easing.bezier(0.42, 0, 1, 1) }));
  }, [loading, large, progress]);
  const { left, right } = loadingSlide(large);
  return useAnimatedStyle(() => ({
    paddingLeft: interpolate(progress.get(), [0, 1], left),
    paddingRight: interpolate(progress.get(), [0, 1], right),
  }));
}

export type ButtonProps = {
  type: ButtonType;
  label?: string;
  upperCaseLabel?: boolean;
  textStyle?: StyleProp<TextStyle>;
  leftIcon?: IconType;
  rightIcon?: IconType;
  iconScale?: number;
  loading?: boolean;
  disabled?: boolean;
  onPress?: () => unknown;
  /** Answers a press while the button is disabled, usually by telling why. */
  onDisabledPress?: () => unknown;
  fullWidth?: boolean;
  animated?: boolean;
  style?: StyleProp<ViewStyle>;
} & Pick<AnimatedTapViewProps, 'testID' | 'accessibilityLabel' | 'accessibilityHint' | 'accessibilityRole'>;

export function Button({
  type,
  label,
  upperCaseLabel,
  textStyle,
  leftIcon,
  rightIcon,
  iconScale,
  loading = false,
  disabled = false,
  onPress,
  onDisabledPress,
  fullWidth,
  animated = true,
  style,
  testID,
  accessibilityLabel = label,
  accessibilityHint,
  accessibilityRole,
}: ButtonProps) {
  const { color, fontWeight, ...look } = getButtonStyle(type, useDarkMode());
  const large = useFontScale() > 1.8;
  const slide = useLoadingSlide(loading, large);
  const { marginStyle, otherStyle } = splitMarginStyle(StyleSheet.flatten(style) ?? {});
  const inactive = disabled || loading;
  const press = inactive ? onDisabledPress : onPress;
  const icon = (name: IconType | undefined, gap: ViewStyle) =>
    name && (
      <View style={label ? gap : undefined}>
        <Icon type={name} color={color} scale={iconScale} />
      </View>
    );

  return (
    <View style={[!fullWidth && styles.asWideAsContent, marginStyle]}>
      <AnimatedTapView
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        accessibilityRole={accessibilityRole}
        disabled={loading || (disabled && !onDisabledPress)}
        loading={loading}
        onPress={press && (() => press())}
        style={!fullWidth && styles.shrinks}
      >
        <Animated.View style={[styles.button, look, inactive && styles.inactive, otherStyle, animated && slide]}>
          <Loader animating={loading} size={large ? 'large' : 'small'} color={color} style={styles.buttonLoader} />
          {icon(leftIcon, { marginRight: sm })}
          {label !== undefined || upperCaseLabel ? (
            <Body testID={testID && `${testID}Label`} style={[styles.label, { color, fontWeight }, textStyle]}>
              {upperCaseLabel ? (label ?? '').toUpperCase() : label}
            </Body>
          ) : null}
          {icon(rightIcon, { marginLeft: sm })}
        </Animated.View>
      </AnimatedTapView>
    </View>
  );
}

export type ButtonListEntry = Pick<ButtonProps, 'label' | 'onPress' | 'testID' | 'disabled' | 'loading' | 'rightIcon'>;
type ButtonListProps = {
  primaryButton?: ButtonListEntry;
  secondaryButton?: ButtonListEntry;
  outlineButton?: ButtonListEntry;
  style?: StyleProp<ViewStyle>;
};

export function ButtonList({ primaryButton, secondaryButton, outlineButton, style }: ButtonListProps) {
  const entries = [
    { type: ButtonType.Primary, entry: primaryButton },
    { type: ButtonType.Secondary, entry: secondaryButton },
    { type: ButtonType.Outline, entry: outlineButton },
  ].filter(({ entry }) => entry);
  if (!entries.length) return null;
  return (
    <View style={[styles.buttonList, style]}>
      {entries.map(({ type, entry }) => (
        <Button key={type} {...entry} type={type} fullWidth style={{ marginBottom: xl }} />
      ))}
    </View>
  );
}

type ExitButtonProps = { iconScale?: number } & Pick<
  AnimatedTapViewProps,
  'style' | 'testID' | 'disabled' | 'onPress' | 'accessibilityLabel' | 'accessibilityHint'
>;

export function ExitButton({ iconScale, ...rest }: ExitButtonProps) {
  return (
    <AnimatedTapView {...rest} hitSlop={20}>
      <Icon type="Exit" scale={iconScale} />
    </AnimatedTapView>
  );
}

const { sm, md, lg, xl } = paddingAndMargin;

const styles = StyleSheet.create({
  asWideAsContent: { flexDirection: 'row', flexGrow: 0, alignItems: 'center', maxWidth: '100%' },
  shrinks: { flexShrink: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    paddingVertical: sm,
  },
  inactive: { opacity: 0.5 },
  buttonLoader: { position: 'absolute', left: sm, top: 0, bottom: 0, backgroundColor: 'transparent' },
  label: { flexShrink: 1, textAlign: 'center' },
  buttonList: { flexGrow: 1, alignSelf: 'center', minWidth: 184 },
});
