/*
 * Draws one choice as a radio button or a checkbox, either bare or in a bordered box with an
 * explanation. Neither component remembers what is chosen: the caller gives the checked state and
 * has to change it when `onPress` is called. `RadioButtonBox` draws the badge, the description and
 * the children itself and leaves the icon, the label and the press to `RadioInput`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useDarkMode } from '../base/appearance';
import { Body } from '../base/text';
import { FontWeight, isAndroid, isIos, paddingAndMargin, palette } from '../base/tokens';
import { AnimatedTapView } from '../controls/AnimatedTapView';
import { Icon, type IconType } from '../icons/Icon';
import { StatusBadge } from './Badge';
import { RowLayout } from './RowLayout';

type RadioVariant = 'radio' | 'checkbox';

/**
 * Looked up by variant, then by whether it can be pressed, then by whether it is checked. The type
 * check at the end demands both variants and known icon names, while the names stay exact enough
 * to be passed on as icon types.
 */
const choiceIcons = {
  radio: {
    enabled: { unchecked: 'RadioUnchecked', checked: 'RadioChecked' },
    disabled: { unchecked: 'RadioDisabled', checked: 'RadioDisabledChecked' },
  },
  checkbox: {
    enabled: { unchecked: 'CheckboxUnChecked', checked: 'CheckboxChecked' },
    disabled: { unchecked: 'CheckboxDisabled', checked: 'CheckboxDisabledChecked' },
  },
} as const satisfies Record<RadioVariant, Record<string, Record<string, IconType>>>;

/** On phones, screen readers call both of them radio buttons. */
const spokenRoles = { radio: 'radio', checkbox: isIos || isAndroid ? 'radio' : 'checkbox' } as const;

export type RadioInputProps = {
  variant?: RadioVariant;
  isChecked?: boolean;
  onPress?: () => unknown;
  label?: string;
  /** Stands at the far end of the label's row. */
  labelSuffix?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  testID?: string;
  /**
   * Replaces the icon in all states, so the caller must swap it if it should show whether the
   * choice is checked.
   */
  customIcon?: IconType;
  /**
   * Drawn inside the pressable row, below the labels.
   */
  children?: ReactNode;
};

export function RadioInput({
  variant = 'radio',
  isChecked = false,
  onPress,
  label,
  labelSuffix,
  style,
  textStyle,
  disabled,
  testID,
  customIcon,
  children,
}: RadioInputProps) {
  // A disabled checkbox that is checked, for example, gets `CheckboxDisabledChecked`.
  const icon =
    customIcon ?? choiceIcons[variant][disabled ? 'disabled' : 'enabled'][isChecked ? 'checked' : 'unchecked'];
  // React Native needs strings to stand in a text component, so these are wrapped, dimmed and
  // styled here. Other content passes through untouched and must take care of its own dimming and
  // style.
  const text = (content: ReactNode) =>
    typeof content === 'string' ? (
      <Body dimmed={disabled} style={[{ flexShrink: 1 }, textStyle]}>
        {content}
      </Body>
    ) : (
      content
    );
  // The handler is wrapped so that it is called without arguments, and it stays undefined if the
  // caller gave none. The icon is centred beside a lone label but moves to the top when there are
  // children, so that it stays level with the label.
  return (
    <AnimatedTapView
      accessibilityRole={spokenRoles[variant]}
      accessibilityState={{ checked: isChecked }}
      disabled={disabled}
      onPress={onPress && (() => onPress())}
      testID={testID}
    >
      <RowLayout
        style={style}
        leading={
          <View style={[styles.icon, !customIcon && { marginTop: xxs }, children ? { alignSelf: 'flex-start' } : null]}>
            <Icon type={icon} />
          </View>
        }
      >
        {label || labelSuffix ? (
          <View style={styles.labels}>
            {text(label)}
            {text(labelSuffix)}
          </View>
        ) : null}
        {children}
      </RowLayout>
    </AnimatedTapView>
  );
}

/**
 * The label and the checked state have names of their own here and are translated for
 * `RadioInput`. `style` and `children` are taken out before the rest is passed on, as they belong
 * to the box and not to the pressable row inside it.
 */
export type RadioButtonBoxProps = Pick<
  RadioInputProps,
  'onPress' | 'disabled' | 'variant' | 'customIcon' | 'testID' | 'style' | 'children'
> & {
  radioButtonLabel?: string;
  radioButtonLabelSuffix?: ReactNode;
  description?: string;
  /**
   * If left out, the choice is drawn as unchecked.
   */
  checked?: boolean;
  badgeText?: string;
  boldBadgeText?: boolean;
  smallBadgeText?: boolean;
  /**
   * On unless it is set to false.
   */
  boldLabelText?: boolean;
  /**
   * Starts the description at the edge of the box's content instead of indenting it; children stay
   * indented either way.
   */
  fullWidthDescription?: boolean;
};

/** A choice that needs explaining: only its own row can be pressed, not what stands around it. */
export function RadioButtonBox({
  radioButtonLabel,
  radioButtonLabelSuffix,
  description,
  checked,
  badgeText,
  boldBadgeText,
  smallBadgeText,
  boldLabelText = true,
  fullWidthDescription,
  style,
  children,
  ...input
}: RadioButtonBoxProps) {
  const borderColor = useDarkMode() ? palette.mainDarkDisabledTextColor : palette.grey60;
  return (
    <View style={[styles.box, { borderColor }, style]}>
      {badgeText ? (
        <View style={styles.badgeRow}>
          <StatusBadge isActive text={badgeText} bold={boldBadgeText} small={smallBadgeText} style={styles.badge} />
        </View>
      ) : null}
      <RadioInput
        {...input}
        isChecked={checked}
        label={radioButtonLabel}
        labelSuffix={radioButtonLabelSuffix}
        textStyle={boldLabelText && styles.boldLabel}
      />
      {description ? <Body style={[styles.below, !fullWidthDescription && styles.indented]}>{description}</Body> : null}
      {children ? <View style={[styles.below, styles.indented]}>{children}</View> : null}
    </View>
  );
}

const { xxs, sm, md, xl } = paddingAndMargin;

const styles = StyleSheet.create({
  icon: { marginRight: sm, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  labels: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  box: { borderWidth: 1, borderRadius: 4, padding: md },
  badgeRow: { flexDirection: 'row', marginLeft: xl - sm, marginBottom: sm },
  badge: { flexShrink: 1 },
  boldLabel: { fontSize: 16, fontWeight: FontWeight.Bold },
  below: { marginTop: md },
  indented: { marginLeft: xl },
});
