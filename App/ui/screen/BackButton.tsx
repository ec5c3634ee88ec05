/*
 * Draws the button that leaves a screen, with an arrow or an exit icon and, if wanted, a visible
 * label. `BackButton` gets its texts from the caller and knows nothing of navigation; what a press
 * does is up to `onPress`. `AutoFocusableBackButton` wraps it, looks up the texts and adds the
 * props that handle the initial focus.
 */
import type { ComponentRef, Ref } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useStrings } from '@/localization';
import { Body, FontType } from '../base/text';
import { FontWeight, paddingAndMargin } from '../base/tokens';
import { TouchArea } from '../controls/TouchArea';
import { Icon } from '../icons/Icon';
import { useInitialFocus } from './useInitialFocus';

export enum BackButtonType {
  Regular = 0,
  Exit = 1,
}

type BackButtonProps = {
  strings: { back_button_label: string; back_button_hint: string };
  /**
   * Colours the arrow only; the exit icon does not receive it.
   */
  color?: string;
  style?: StyleProp<ViewStyle>;
  showLabel?: boolean;
  type?: BackButtonType;
  accessible?: boolean;
  disabled?: boolean;
  onPress?: () => unknown;
  onLayout?: (event: LayoutChangeEvent) => void;
  ref?: Ref<ComponentRef<typeof TouchArea>>;
};

/**
 * What is left in `rest`, such as `ref`, `disabled` and `onLayout`, goes to the touch area. It is
 * spread first, so it cannot replace the role, the spoken texts or the test ID.
 */
export function BackButton({
  strings,
  color,
  style,
  showLabel = false,
  type = BackButtonType.Regular,
  onPress,
  ...rest
}: BackButtonProps) {
  // Without a label the width is exactly 44, whatever `style` says; with one, 44 is the least and
  // the button grows with its text. The visible label is hidden from screen readers because the
  // touch area already speaks the same string.
  return (
    <TouchArea
      {...rest}
      accessibilityRole="button"
      accessibilityLabel={strings.back_button_label}
      accessibilityHint={strings.back_button_hint}
      testID="goBack"
      hitSlop={{ top: 12, left: 12 }}
      onPress={() => onPress?.()}
    >
      <View style={[styles.button, style, showLabel ? { minWidth: 44 } : { width: 44 }]}>
        <View style={[styles.icon, type === BackButtonType.Exit && styles.exit]}>
          {type === BackButtonType.Exit ? <Icon type="Exit" /> : <Icon type="ArrowBack" color={color} />}
        </View>
        {showLabel && (
          <Body aria-hidden numberOfLines={1} fontType={FontType.Brand} style={styles.label}>
            {strings.back_button_label}
          </Body>
        )}
      </View>
    </TouchArea>
  );
}

/** Takes the screen reader's focus when it first appears, so that each new screen is read from its back button. */
export function AutoFocusableBackButton(props: Omit<BackButtonProps, 'strings' | 'ref' | 'onLayout'>) {
  // The hook's props and the strings come after the caller's and win over them.
  return <BackButton {...props} {...useInitialFocus()} strings={useStrings().Navigation} />;
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  icon: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  exit: { flexGrow: 0, width: 32, height: 32 },
  label: { fontWeight: FontWeight.ExtraBold, fontSize: 16, marginLeft: paddingAndMargin.md },
});
