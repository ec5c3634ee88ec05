/*
 * Draws its children on a padded, rounded ground. An important box is yellow in either mode, while
 * any other box takes its ground from the current mode and has a shadow in light mode alone.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AlwaysLightMode, useDarkMode } from '../base/appearance';
import { paddingAndMargin, palette, softShadow } from '../base/tokens';

type HighlightBoxProps = {
  children?: ReactNode;
  important?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
};

/**
 * The caller's style comes last, so it can override the padding or the ground.
 */
export function HighlightBox({ children, important, style, ...rest }: HighlightBoxProps) {
  const ground = useDarkMode() ? styles.darkGround : styles.lightGround;
  const box = (
    <View {...rest} style={[styles.highlightBox, important ? styles.importantGround : ground, style]}>
      {children}
    </View>
  );
  // The yellow ground stays light in dark mode, so the content must take its light-mode colours to
  // remain readable.
  return important ? <AlwaysLightMode>{box}</AlwaysLightMode> : box;
}

const styles = StyleSheet.create({
  highlightBox: {
    paddingHorizontal: paddingAndMargin.sm,
    paddingVertical: paddingAndMargin.md,
    borderRadius: 4,
  },
  importantGround: { backgroundColor: palette.yellow90 },
  darkGround: { backgroundColor: palette.grey20 },
  lightGround: { backgroundColor: palette.grey80, ...softShadow },
});
