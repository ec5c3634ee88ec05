import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useColors, useDarkMode } from '../base/appearance';
import { isIos, paddingAndMargin, palette } from '../base/tokens';
import { AnimatedTapView } from '../controls/AnimatedTapView';
import { Icon } from '../icons/Icon';
import { RowLayout } from './RowLayout';

type ExpandableRowProps = {
  rowContent: () => ReactNode;
  expandableContent: () => ReactNode;
  rowContentAccessibilityLabel?: string;
  /** For rows of a long list: one that scrolls out of sight is removed, and would come back closed. */
  startsOpen?: boolean;
  /** Called by every press, the closing ones too. */
  onOpenCallback?: () => void;
  /** Hugs its content and is underlined. */
  condensed?: boolean;
  buttonStyle?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  expandableContentColor?: string;
};

/** A header that opens and closes what stands under it. */
export const ExpandableRow = (props: ExpandableRowProps) => <Expandable {...props} turnWhenClosed={0} />;

/** The same for texts, where an iPhone's arrow points the other way. */
export const ExpandableTextRow = (props: ExpandableRowProps) => (
  <Expandable {...props} turnWhenClosed={isIos ? 180 : 0} />
);

/** The same with an arrow that points to where the content is going to be. */
export const ExpandableSectionRow = (props: ExpandableRowProps) => <Expandable {...props} turnWhenClosed={180} />;

const openingTime = (contentHeight: number) => (contentHeight > 200 ? 250 : 200);

function Expandable({
  rowContent,
  expandableContent,
  rowContentAccessibilityLabel,
  startsOpen = false,
  onOpenCallback,
  expandableContentColor,
  turnWhenClosed,
  ...look
}: ExpandableRowProps & { turnWhenClosed: 0 | 180 }) {
  const [isOpen, setIsOpen] = useState(startsOpen);
  // The content is removed only after the closing animation.
  const [isClosing, setIsClosing] = useState(false);
  const [contentHeight, setContentHeight] = useState(0);
  const isMeasured = contentHeight > 0;
  const progress = useSharedValue(startsOpen ? 1 : 0);

  useEffect(() => {
    if (!isMeasured) return;
    const removeWhenClosed = (finished?: boolean) => {
      'worklet';
      if (finished && !isOpen) scheduleOnRN(setIsClosing, false);
    };
    progress.set(withTiming(isOpen ? 1 : 0, { duration: openingTime(contentHeight) }, removeWhenClosed));
  }, [isOpen, isMeasured, progress]);

  const boxHeight = useAnimatedStyle(() => ({ height: progress.get() * contentHeight }));
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${turnWhenClosed + progress.get() * 180}deg` }] }));

  const toggle = () => {
    setIsOpen(!isOpen);
    setIsClosing(isOpen);
    onOpenCallback?.();
  };
  return (
    <View>
      <AnimatedTapView
        accessibilityLabel={rowContentAccessibilityLabel}
        accessibilityState={{ expanded: isOpen }}
        onPress={toggle}
      >
        <Header
          {...look}
          arrow={
            <Animated.View style={turn}>
              <Icon type="ArrowUp" />
            </Animated.View>
          }
        >
          {rowContent()}
        </Header>
      </AnimatedTapView>
      {(isOpen || isClosing) && (
        <Animated.View
          aria-hidden={!isOpen}
          style={[styles.contentBox, { backgroundColor: expandableContentColor }, boxHeight]}
        >
          <View onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>{expandableContent()}</View>
        </Animated.View>
      )}
    </View>
  );
}

type HeaderProps = Pick<ExpandableRowProps, 'condensed' | 'buttonStyle' | 'headerStyle'> & {
  arrow: ReactNode;
  children: ReactNode;
};

function Header({ condensed, buttonStyle, headerStyle, arrow, children }: HeaderProps) {
  const { text } = useColors();
  const buttonColor = useDarkMode() ? palette.grey20 : palette.grey70;
  const box = buttonStyle
    ? [styles.button, { backgroundColor: buttonColor }]
    : [condensed && styles.condensedBox, headerStyle];
  return (
    <View style={box}>
      <RowLayout
        style={condensed && [styles.underlined, { borderBottomColor: text }]}
        trailing={<View style={{ marginLeft: condensed ? sm : lg }}>{arrow}</View>}
      >
        {children}
      </RowLayout>
    </View>
  );
}

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  contentBox: { overflow: 'hidden' },
  button: { paddingHorizontal: lg, paddingVertical: 12, borderRadius: 4 },
  condensedBox: { paddingVertical: sm, alignSelf: 'flex-start' },
  underlined: { borderBottomWidth: 1 },
});
