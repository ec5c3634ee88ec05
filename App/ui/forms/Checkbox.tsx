import { type ReactNode, useState } from 'react';
import { type FieldPath, type FieldValues, useController, useFormContext } from 'react-hook-form';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnimatedTick } from '@/artwork/AnimatedTick';
import { AlwaysLightMode } from '../base/appearance';
import { useNormalize } from '../base/screen';
import { Body, useFontScale } from '../base/text';
import { paddingAndMargin } from '../base/tokens';
import { AnimatedTapView } from '../controls/AnimatedTapView';
import { TouchArea } from '../controls/TouchArea';
import { Icon, IconScale, type IconType } from '../icons/Icon';
import type { FieldOf } from './FormGroupInput';

type CheckboxProps = {
  /** The box changes by itself with each press, and follows this value when that changes. */
  defaultValue?: boolean;
  label?: string;
  subLabel?: string;
  labelMarginLeft?: number;
  highlightLabel?: boolean;
  onPress?: (checked: boolean) => void;
  icon?: IconType;
  onIconPress?: () => void;
  iconAccessibilityLabel?: string;
  editable?: boolean;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string;
  ignoreDarkMode?: boolean;
};

export function Checkbox({
  defaultValue = false,
  label,
  subLabel,
  labelMarginLeft = paddingAndMargin.md,
  highlightLabel,
  onPress,
  icon,
  onIconPress,
  iconAccessibilityLabel,
  editable = true,
  accessibilityLabel,
  style,
  children,
  testID,
  ignoreDarkMode,
}: CheckboxProps) {
  const size = useNormalize(22);
  const labelHeight = 25.6 * useFontScale();
  // What the box has shown before the animation, and whether that is now playing to the opposite.
  const [{ isShownChecked, isPlaying }, setBox] = useState({ isShownChecked: defaultValue, isPlaying: false });
  const isChecked = isShownChecked !== isPlaying;
  const [followed, setFollowed] = useState(defaultValue);
  if (followed !== defaultValue) {
    setFollowed(defaultValue);
    if (isChecked !== defaultValue) setBox({ isShownChecked: defaultValue, isPlaying: false });
  }

  const toggle = () => {
    if (isPlaying) return;
    setBox({ isShownChecked, isPlaying: true });
    setTimeout(() => onPress?.(!isShownChecked), 0);
  };
  const settle = () =>
    setBox((box) => (box.isPlaying ? { isShownChecked: !box.isShownChecked, isPlaying: false } : box));
  const tick = (
    <AnimatedTick isChecked={isShownChecked} isPlaying={isPlaying} size={size} speed={1.25} onEnd={settle} />
  );

  return (
    <View style={styles.row}>
      <TouchArea
        role="checkbox"
        accessibilityLabel={accessibilityLabel}
        aria-checked={isChecked}
        aria-disabled={!editable}
        disabled={!editable}
        onPress={toggle}
        style={styles.touchArea}
        testID={testID}
      >
        <View style={[styles.content, style]}>
          <View style={[label ? { minHeight: labelHeight } : undefined, styles.box, !editable && styles.disabled]}>
            {ignoreDarkMode ? <AlwaysLightMode>{tick}</AlwaysLightMode> : tick}
          </View>
          {label ? (
            <View style={[styles.label, { marginLeft: labelMarginLeft }]}>
              <Body highlight={highlightLabel && editable} dimmed={!editable}>
                {label}
              </Body>
              {subLabel ? (
                <Body dimmed style={styles.subLabel}>
                  {subLabel}
                </Body>
              ) : null}
            </View>
          ) : null}
          {children}
        </View>
      </TouchArea>
      {icon ? (
        <AnimatedTapView accessibilityLabel={iconAccessibilityLabel} onPress={onIconPress} style={styles.icon}>
          <Icon type={icon} scale={IconScale.Medium} />
        </AnimatedTapView>
      ) : null}
    </View>
  );
}

type FormCheckboxProps<Values extends FieldValues> = FieldOf<Values> & {
  /** Fields whose rules depend on the box. */
  otherFieldsToValidate?: readonly FieldPath<Values>[];
} & CheckboxProps;

export function FormCheckbox<Values extends FieldValues>({
  control,
  name,
  otherFieldsToValidate,
  onPress,
  ...rest
}: FormCheckboxProps<Values>) {
  const { trigger } = useFormContext<Values>();
  const { field } = useController({ control, name });
  const change = (checked: boolean) => {
    field.onChange(checked);
    onPress?.(checked);
    if (otherFieldsToValidate) trigger(otherFieldsToValidate);
  };
  return <Checkbox defaultValue={Boolean(field.value)} {...rest} onPress={change} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  touchArea: { flex: 1 },
  content: { flexDirection: 'row', alignItems: 'flex-start' },
  box: { justifyContent: 'center' },
  disabled: { opacity: 0.5 },
  label: { flexShrink: 1, alignSelf: 'center' },
  subLabel: { fontSize: 13, lineHeight: 21, marginTop: 5 },
  icon: { marginLeft: paddingAndMargin.md, alignSelf: 'flex-start' },
});
