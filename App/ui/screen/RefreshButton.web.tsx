/*
 * Draws a reload button that passes its press on to the caller and shows as loading while
 * `isRefreshing` holds. It exports the same names as its counterpart for phones, which draws
 * nothing and needs no room, so callers can use either without asking for the platform.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type LocalizedText, useTranslate } from '@/localization';
import { AnimatedTapView } from '../controls/AnimatedTapView';
import { Icon, IconScale } from '../icons/Icon';

const label: LocalizedText = { en: 'Refresh', no: 'Oppdater' };

type RefreshButtonProps = { isRefreshing: boolean; onPress: () => unknown; style?: StyleProp<ViewStyle> };

export const refreshButtonSpace = 28;

/** Does what pulling the content down does on a phone: a browser has no such gesture. */
export function RefreshButton({ isRefreshing, onPress, style }: RefreshButtonProps) {
  return (
    <AnimatedTapView
      testID="refreshButton"
      accessibilityLabel={useTranslate()(label)}
      loading={isRefreshing}
      onPress={onPress}
      style={[styles.button, style]}
    >
      <Icon type="Reload" scale={IconScale.Medium} />
    </AnimatedTapView>
  );
}

/**
 * The caller's `style` is applied after this one, so it can place the button and also override its
 * size.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
