import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { addSnackbarListener, keepSnackbars, type SnackbarMessage, SnackbarStatus } from '@/foundation/snackbar';
import { useStrings } from '@/localization';
import { AlwaysLightMode, useIsScreenReaderEnabled } from '@/ui/base/appearance';
import { inColumn } from '@/ui/base/column';
import { Body, Subtitle } from '@/ui/base/text';
import { baseLineHeight, paddingAndMargin, palette } from '@/ui/base/tokens';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { speak } from '@/ui/controls/useSpoken';
import { Icon, IconScale, type IconType } from '@/ui/icons/Icon';
import { useGetTabBarHeight } from './useGetTabBarHeight';
import { WindowOverlay } from './WindowOverlay';

type Look = { ground: string; icon: IconType; iconColor: string };

const looks: Record<SnackbarStatus, Look> = {
  [SnackbarStatus.Success]: { ground: palette.green80, icon: 'Tick', iconColor: palette.green20 },
  [SnackbarStatus.Information]: { ground: palette.yellow90, icon: 'Info', iconColor: palette.grey0 },
  [SnackbarStatus.Error]: { ground: palette.red80, icon: 'Warning', iconColor: palette.grey0 },
};

type SnackbarProps = {
  title?: string;
  message: string;
  status: SnackbarStatus;
  style?: StyleProp<ViewStyle>;
  onDismiss: () => void;
  /** Runs when the card is tapped, which dismisses it too. */
  onPress?: () => void;
};

/** The card looks the same in light and in dark mode. */
export function Snackbar({ title, message, status, style, onDismiss, onPress }: SnackbarProps) {
  const { closeButton } = useStrings().SnackBar;
  const { ground, icon, iconColor } = looks[status];
  const content = (
    <>
      <View style={styles.icon}>
        <Icon type={icon} scale={IconScale.Medium} color={iconColor} />
      </View>
      <View style={styles.texts}>
        {title ? <Subtitle>{title}</Subtitle> : null}
        <Body>{message}</Body>
      </View>
    </>
  );
  const act = () => {
    onPress?.();
    onDismiss();
  };

  return (
    <AlwaysLightMode>
      <View role="status" style={[styles.card, { backgroundColor: ground }, style]}>
        {onPress ? (
          <AnimatedTapView onPress={act} accessibilityHint={message} style={styles.content}>
            {content}
          </AnimatedTapView>
        ) : (
          <View style={styles.content}>{content}</View>
        )}
        <AnimatedTapView onPress={onDismiss} accessibilityLabel={closeButton} hitSlop={20} style={styles.close}>
          <View style={styles.icon}>
            <Icon type="Exit" color={palette.grey0} />
          </View>
        </AnimatedTapView>
      </View>
    </AlwaysLightMode>
  );
}

type Shown = { message?: SnackbarMessage; isVisible: boolean };

const fade = { duration: 300, easing: Easing.bezier(0.5, 0, 0, 1) };

/** The one place where messages appear. It keeps the last one until it has faded out. */
export function SnackbarContainer({ isTabBarVisible }: { isTabBarVisible: boolean }) {
  const [{ message, isVisible }, setShown] = useState<Shown>({ isVisible: false });
  const opacity = useSharedValue(0);
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const insets = useSafeAreaInsets();
  const tabBarHeight = useGetTabBarHeight();

  const hide = () => setShown((shown) => ({ ...shown, isVisible: false }));

  const isScreenReaderOn = useIsScreenReaderEnabled();
  useEffect(() => keepSnackbars(isScreenReaderOn), [isScreenReaderOn]);

  useEffect(
    () =>
      addSnackbarListener((next) => {
        if (!next) return hide();
        setShown({ message: next, isVisible: true });
        speak(next.title, next.message);
      }),
    [],
  );

  useEffect(() => {
    // This runs a moment after the fade, and a new message may have come by then.
    const drop = () => setShown((shown) => (shown.isVisible ? shown : { isVisible: false }));
    opacity.set(
      withTiming(isVisible ? 1 : 0, fade, (hasFinished) => {
        if (hasFinished && !isVisible) scheduleOnRN(drop);
      }),
    );
  }, [isVisible, opacity]);

  if (!message) return null;
  return (
    <WindowOverlay>
      <View
        pointerEvents="box-none"
        style={[
          styles.container,
          inColumn,
          isTabBarVisible ? { bottom: tabBarHeight } : { paddingBottom: insets.bottom },
        ]}
      >
        <Animated.View style={fading} pointerEvents="box-none">
          <Snackbar
            title={message.title}
            message={message.message}
            status={message.status}
            onPress={message.action}
            onDismiss={hide}
          />
        </Animated.View>
      </View>
    </WindowOverlay>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  container: { position: 'absolute', bottom: 0, left: 0, right: 0, zIndex: 1 },
  card: { flexDirection: 'row', alignItems: 'flex-start', borderRadius: 4, margin: sm },
  content: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', padding: md, paddingRight: 0 },
  // As high as the first line of text, which it stands beside.
  icon: { width: 24, height: baseLineHeight, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, marginLeft: sm },
  close: { padding: md },
});
