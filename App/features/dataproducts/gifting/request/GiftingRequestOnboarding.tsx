import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useStrings } from '@/localization';
import { useColors, useDarkMode } from '@/ui/base/appearance';
import { inColumn } from '@/ui/base/column';
import { Body, Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Illustration } from '@/ui/icons/Illustration';
import { ModalLayer } from '@/ui/sheet/ModalLayer';

/** Tells once what asking for data is about. */
export function GiftingRequestOnboarding({ onConfirm }: { onConfirm: () => void }) {
  const { ask, description, confirm } = useStrings().GiftingRequestOnboarding;
  const { background } = useColors();
  return (
    <ModalLayer animationType="slide" onRequestClose={onConfirm}>
      <View
        accessibilityViewIsModal
        onAccessibilityEscape={onConfirm}
        style={[styles.page, inColumn, { backgroundColor: background }]}
      >
        <AskingAnimation key={String(useDarkMode())} />
        <Title style={styles.title}>{ask}</Title>
        <Body style={styles.text}>{description}</Body>
        <Button type={ButtonType.Secondary} label={confirm} onPress={onConfirm} />
      </View>
    </ModalLayer>
  );
}

/** Plays once. */
function AskingAnimation() {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(1, { duration: 1600, easing: Easing.linear }));
  }, [progress]);
  const waving = useAnimatedStyle(() => ({
    transform: [
      { scale: interpolate(progress.get(), [0, 0.25, 0.35, 1], [0, 1.1, 1, 1]) },
      { rotate: `${interpolate(progress.get(), [0, 0.35, 0.48, 0.61, 0.74, 0.87, 1], [0, 0, -8, 8, -8, 8, 0])}deg` },
    ],
  }));
  return (
    <Animated.View aria-hidden style={waving}>
      <Illustration type="BeOmData" size={180} />
    </Animated.View>
  );
}

const { lg } = paddingAndMargin;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: lg, paddingHorizontal: lg },
  title: { fontWeight: FontWeight.Bold, textAlign: 'center' },
  text: { textAlign: 'center' },
});
