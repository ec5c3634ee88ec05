import type { ComponentRef, ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors, useDarkMode } from '@/ui/base/appearance';
import { palette } from '@/ui/base/tokens';
import { AnimatedTapView, type AnimatedTapViewProps } from '@/ui/controls/AnimatedTapView';
import { tabRole } from '@/ui/controls/tabRole';
import { AnimatedLongPressView } from './AnimatedLongPressView';

export type SubscriptionPickerTabProps = {
  isSelected?: boolean;
  /** Draws a ring under a finger that holds on. */
  shouldUseLongPressAnimation?: boolean;
  /** Else as wide as its content, within limits. */
  width?: number;
  children?: ReactNode;
  ref?: Ref<ComponentRef<typeof View>>;
} & Pick<AnimatedTapViewProps, 'onPress' | 'onLongPress' | 'accessibilityLabel' | 'testID'>;

/** The frame that all tabs of the strip share. */
export function SubscriptionPickerTab({
  isSelected = false,
  shouldUseLongPressAnimation = false,
  width,
  children,
  ref,
  ...press
}: SubscriptionPickerTabProps) {
  const { surface } = useColors();
  const borderColor = useDarkMode() ? palette.yellow40 : palette.yellow30;
  const PressView = shouldUseLongPressAnimation ? AnimatedLongPressView : AnimatedTapView;
  return (
    <PressView {...press} accessibilityRole={tabRole} accessibilityState={{ selected: isSelected }}>
      <View
        ref={ref}
        style={[
          styles.frame,
          { backgroundColor: surface, borderColor },
          isSelected ? styles.selected : styles.resting,
          { width },
        ]}
      >
        {children}
      </View>
    </PressView>
  );
}

const styles = StyleSheet.create({
  frame: { borderRadius: 8, overflow: 'hidden' },
  resting: { height: 100, minWidth: 120, maxWidth: 150, borderWidth: 0, opacity: 0.5 },
  selected: { height: 110, minWidth: 132, maxWidth: 165, borderWidth: 1, opacity: 1 },
});
