/*
 * Provides the parts of a card (frame, header, content, footer), the ready-made cards built from
 * them, and placeholders for loading. Header and footer become pressable only when they get
 * `onPress`. The placeholders share one pulsing bar, and their label for screen readers sits on
 * the outermost element, so that a skeleton of several bars is announced as one thing.
 */
import { type ComponentProps, type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { Varededu } from '@/artwork/Varededu';
import type { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useColors, useDarkMode, useIsScreenReaderEnabled } from '../base/appearance';
import { Body, TextWithStyledFont, Title } from '../base/text';
import { FontWeight, paddingAndMargin, palette, softShadow } from '../base/tokens';
import { AnimatedTapView } from '../controls/AnimatedTapView';
import { Button, ButtonType } from '../controls/Button';
import { Icon } from '../icons/Icon';
import { SectionBorder } from '../rows/sections';

type CardProps = { children?: ReactNode; style?: StyleProp<ViewStyle>; testID?: string };

/**
 * The shadow is for light mode alone. The caller's style comes last and can override any of the
 * others.
 */
export function Card({ children, style, testID }: CardProps) {
  const { surface } = useColors();
  const shadow = useDarkMode() ? undefined : softShadow;
  return (
    <View testID={testID} style={[styles.card, { backgroundColor: surface }, shadow, style]}>
      {children}
    </View>
  );
}

type CardHeaderProps = {
  title?: string;
  children?: ReactNode;
  onPress?: () => void;
  onPressAccessibilityLabel?: string;
  testID?: string;
};

export function CardHeader({ title, children, onPress, onPressAccessibilityLabel, testID }: CardHeaderProps) {
  const { fill } = useColors();
  const screenReader = useIsScreenReaderEnabled();
  // Both pressable layouts spread the same props, so the label and the testID are found on
  // whichever element is the button.
  const press = { onPress, accessibilityLabel: onPressAccessibilityLabel, testID };
  const text = (
    <View style={styles.column}>
      {title ? <Title>{title}</Title> : null}
      {children}
    </View>
  );
  // Without `onPress` there is no arrow and no button, and so no use for the label of the press.
  if (!onPress) return <View style={styles.header}>{text}</View>;

  const arrow = (
    <View style={[styles.arrow, { backgroundColor: fill }]}>
      <Icon type="Arrow" />
    </View>
  );
  // With a screen reader the title stays a heading of its own and the arrow alone is the button.
  return screenReader ? (
    <View style={styles.header}>
      {text}
      <AnimatedTapView {...press}>{arrow}</AnimatedTapView>
    </View>
  ) : (
    <AnimatedTapView {...press} style={styles.header}>
      {text}
      {arrow}
    </AnimatedTapView>
  );
}

/**
 * Without the horizontal padding, the children can reach the edges of the card.
 */
export function CardContent({
  children,
  horizontalPadding = true,
}: {
  children?: ReactNode;
  horizontalPadding?: boolean;
}) {
  return (
    <View style={[styles.row, horizontalPadding && { paddingHorizontal: paddingAndMargin.lg }]}>
      <View style={styles.column}>{children}</View>
    </View>
  );
}

type CardFooterProps = { children?: ReactNode; onPress?: () => void } & Pick<
  ViewProps,
  'testID' | 'accessibilityLabel' | 'accessibilityValue'
>;

/**
 * The remaining props go to whichever element forms the footer, so its testID and labels work with
 * or without a press. In the plain footer the role is set after them and stays "none".
 */
export function CardFooter({ children, onPress, ...rest }: CardFooterProps) {
  const content = <View style={styles.column}>{children}</View>;
  return (
    <>
      <SectionBorder />
      {onPress ? (
        <AnimatedTapView {...rest} onPress={onPress} style={styles.footer}>
          {content}
        </AnimatedTapView>
      ) : (
        <View {...rest} accessibilityRole="none" style={styles.footer}>
          {content}
        </View>
      )}
    </>
  );
}

/** The frame of a card that tells about one thing alone. */
export const StatusCard = (props: ComponentProps<typeof CardContent>) => (
  <Card>
    <CardContent {...props} />
  </Card>
);

type CardInfoProps = { title?: string; message?: ReactNode; varededuMood?: VarededuMood; hideIcon?: boolean };

/**
 * `hideIcon` wins over a mood, and a mood over the default icon. The title is drawn even when it
 * is empty, so its margins remain.
 */
export const CardInfo = ({ title = '', message, varededuMood, hideIcon }: CardInfoProps) => (
  <View style={styles.info}>
    {hideIcon ? null : varededuMood ? <Varededu mood={varededuMood} /> : <Icon type="Info" />}
    <TextWithStyledFont style={styles.infoTitle}>{title}</TextWithStyledFont>
    {message ? <Body style={styles.infoMessage}>{message}</Body> : null}
  </View>
);

/**
 * The inset equals the header's horizontal margin, so the line starts where the title does.
 */
export const InnerCardBorder = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <SectionBorder style={[{ marginHorizontal: paddingAndMargin.lg }, style]} />
);

/**
 * `testID` marks the block with the message, while the card itself has a fixed one. The button
 * appears only if there is a `refetch`.
 */
type ErrorCardProps = { title?: string; message?: string; refetch?: () => unknown; testID?: string };

/** Stands in a list for a card whose data could not be fetched. */
export function ErrorCard({ title, message, refetch, testID }: ErrorCardProps) {
  const { try_again } = useStrings().Commons;
  return (
    <Card testID="errorCard">
      {title ? <CardHeader title={title} /> : null}
      <CardContent>
        <View testID={testID} style={styles.errorBlock}>
          <Body>{message}</Body>
          {refetch && (
            <Button
              type={ButtonType.Secondary}
              label={try_again}
              onPress={() => refetch()}
              testID="refetch"
              style={{ marginTop: 20 }}
            />
          )}
        </View>
      </CardContent>
    </Card>
  );
}

type PulsingBarProps = ViewProps & { initialToValue?: number; maxToValue?: number; useDarkMode?: boolean };

/**
 * The prop is renamed to `dark` because its own name would hide the imported `useDarkMode` hook in
 * here.
 */
function PulsingBar({ style, initialToValue = 0.08, maxToValue = 0.04, useDarkMode: dark, ...rest }: PulsingBarProps) {
  const opacity = useSharedValue(initialToValue);
  useEffect(() => {
    // The count of -1 repeats without end and `true` runs every second pass backwards. With the
    // defaults, opacity goes from 0.08 to 0.04 in 500 ms and back in another 500, so one full
    // pulse takes a second.
    opacity.set(withRepeat(withTiming(maxToValue, { duration: 500, easing: Easing.bezier(0.42, 0, 1, 1) }), -1, true));
  }, [opacity, maxToValue]);
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  // The caller's style follows the pulse, so it can change the size of the bar, but an opacity in
  // it would compete with the animation.
  return (
    <Animated.View
      {...rest}
      style={[styles.pulsingBar, { backgroundColor: dark ? palette.grey100 : palette.grey0 }, pulse, style]}
    />
  );
}

/** What screen readers say of a placeholder for content that is still loading. */
function useLoadingLabel() {
  const { progressbar } = useStrings().Commons.accessibility_labels;
  // `accessible` joins the element and its children into one stop for screen readers, which then
  // say this label.
  return { accessible: true, accessibilityRole: 'progressbar', accessibilityLabel: progressbar } as const;
}

/**
 * The props come after the label, so a caller can replace what is spoken.
 */
export const LoadingText = (props: Omit<PulsingBarProps, 'children'>) => (
  <PulsingBar {...useLoadingLabel()} {...props} />
);

/**
 * A height of 0 counts as missing and gives 350. The bars are plain `PulsingBar`s and not
 * `LoadingText`s, since the view around them already carries the loading label.
 */
export function LoaderView({ height }: { height?: number }) {
  const { surface } = useColors();
  const dark = useDarkMode();
  return (
    <View {...useLoadingLabel()} style={[styles.skeleton, { backgroundColor: surface, height: height || 350 }]}>
      <PulsingBar useDarkMode={dark} style={{ width: 100, marginBottom: 28 }} />
      <PulsingBar useDarkMode={dark} style={{ width: 200, height: 35, marginBottom: paddingAndMargin.sm }} />
      <PulsingBar useDarkMode={dark} style={{ width: 'auto', height: 15, marginBottom: 10 }} />
    </View>
  );
}

/**
 * The height applies to each skeleton: 200 takes up 400 in all, plus the margin below each.
 */
export const DoubleLoaderView = ({ height }: { height?: number }) => (
  <>
    <LoaderView height={height} />
    <LoaderView height={height} />
  </>
);

const { sm, md, lg } = paddingAndMargin;

/**
 * The radius of the arrow is half its width and height, which makes it a circle. The column's
 * `flex` lets the text take the room that the arrow leaves.
 */
const styles = StyleSheet.create({
  card: { width: '100%', borderRadius: 4, marginBottom: md },
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', marginHorizontal: lg, marginVertical: md },
  arrow: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  footer: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: lg, paddingVertical: md },
  info: { alignItems: 'center', marginVertical: sm },
  infoTitle: { fontSize: 24, fontWeight: FontWeight.Bold, textAlign: 'center', marginVertical: sm },
  infoMessage: { textAlign: 'center', marginBottom: md },
  errorBlock: { flex: 1, justifyContent: 'center', marginBottom: lg },
  pulsingBar: { height: 24, width: 160, marginHorizontal: sm, borderRadius: 4 },
  skeleton: { paddingVertical: lg, paddingHorizontal: md, marginBottom: md },
});
