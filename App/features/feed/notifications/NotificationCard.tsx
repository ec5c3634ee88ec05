import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Event, eventTracker } from '@/foundation/analytics';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import type { NotificationItem } from '@/session/state/notifications';
import { useDarkMode } from '@/ui/base/appearance';
import { Label } from '@/ui/base/text';
import { paddingAndMargin, palette, softShadow } from '@/ui/base/tokens';
import { HighlightBox } from '@/ui/boxes/HighlightBox';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { Section } from '@/ui/rows/sections';
import { volteNotificationId } from '../volte/tip';
import { NoticeRows, SelectedNotice, useNoticeOpener, useNotices } from './noticeList';

/** Only a tip that is read here counts, not one in the notification centre. */
function trackTip({ id }: NotificationItem): void {
  if (id === volteNotificationId) eventTracker.track(Event.ReadVoLTENotification);
}

/** Unfolds under the feed's header, with every notice there is. */
export function NotificationCard({ isOpen }: { isOpen: boolean }) {
  const { notices, userNotices } = useNotices();
  const opener = useNoticeOpener(trackTip);
  const count = notices.length + userNotices.length;
  return (
    <>
      {count > 0 && (
        <View style={{ pointerEvents: isOpen ? 'auto' : 'none' }}>
          <AnimatedCard isVisible={isOpen}>
            <NoticeRows opener={opener} />
            <CentreButton count={count} />
          </AnimatedCard>
        </View>
      )}
      <SelectedNotice opener={opener} />
    </>
  );
}

function CentreButton({ count }: { count: number }) {
  const { notificationCenter, numNotifications, notificationCenterButtonAccessibilityHint } = useStrings().Notification;
  return (
    <Section seperator={false}>
      <TapNavigationButton
        hideBorder
        accessibilityLabel={notificationCenter}
        accessibilityValue={{ text: numNotifications(count) }}
        accessibilityHint={notificationCenterButtonAccessibilityHint}
        onPress={() => openRoute('Notifications')}
      >
        <View style={styles.footer}>
          <Label style={styles.footerLabel}>{notificationCenter}</Label>
          <HighlightBox style={styles.count}>
            <Label>{count}</Label>
          </HighlightBox>
        </View>
      </TapNavigationButton>
    </Section>
  );
}

/** The height of a card that was open from the start, until its content has been measured. */
const natural = -1;

/** Closed, it holds nothing, so that neither a key nor a screen reader finds its content. */
export function AnimatedCard({ isVisible, children }: { isVisible: boolean; children?: ReactNode }) {
  const isDark = useDarkMode();
  // 0 while the content is not there.
  const [contentHeight, setContentHeight] = useState(0);
  const height = useSharedValue(isVisible ? natural : 0);
  const opacity = useSharedValue(isVisible ? 1 : 0);
  const scale = useSharedValue(isVisible ? 1 : 0.85);
  const margin = useSharedValue(isVisible ? 12 : 0);

  useEffect(() => {
    if (isVisible && !contentHeight) return;
    const removeContent = (finished?: boolean) => {
      'worklet';
      if (finished) scheduleOnRN(setContentHeight, 0);
    };
    if (isVisible) {
      height.set(height.get() === natural ? contentHeight : withSpring(contentHeight, { mass: 0.5 }));
      opacity.set(withTiming(1, { duration: 200 }));
      margin.set(withTiming(12, { duration: 200 }));
      scale.set(withSpring(1, { mass: 0.5 }));
    } else {
      height.set(withTiming(0, { duration: 250 }, removeContent));
      opacity.set(withTiming(0, { duration: 250 }));
      margin.set(withTiming(0, { duration: 250 }));
      scale.set(withSpring(0.85));
    }
  }, [isVisible, contentHeight, height, opacity, margin, scale]);

  const unfolding = useAnimatedStyle(() => ({
    height: height.get() === natural ? 'auto' : height.get(),
    opacity: opacity.get(),
    marginBottom: margin.get(),
    transform: [{ scale: scale.get() }],
  }));
  const ground = isDark ? { backgroundColor: palette.mainDarkBackground } : styles.lightGround;
  return (
    <Animated.View style={[styles.card, ground, unfolding]}>
      {(isVisible || contentHeight > 0) && (
        <View onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setContentHeight(layout.height)}>
          {children}
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', borderRadius: 4, overflow: 'hidden' },
  lightGround: { backgroundColor: palette.grey100, ...softShadow },
  footer: { flexDirection: 'row', alignItems: 'center' },
  footerLabel: { flex: 1 },
  count: { paddingVertical: paddingAndMargin.xs, marginRight: paddingAndMargin.sm },
});
