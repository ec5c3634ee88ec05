import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useColors } from '../base/appearance';
import { Label, TextWithStyledFont } from '../base/text';
import { paddingAndMargin } from '../base/tokens';
import { AnimatedTapView } from '../controls/AnimatedTapView';
import { Icon, type IconType } from '../icons/Icon';
import { SectionBorder } from '../rows/sections';

type ActionRowProps = {
  onPress?: () => unknown;
  label: string;
  icon?: IconType;
  isDisabled?: boolean;
  isLastItem?: boolean;
  /** Stands below the row, usually to tell why it is disabled. */
  info?: string;
  children?: ReactNode;
};

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  list: { width: '100%', marginTop: lg, marginBottom: md, borderRadius: 8, borderWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: lg, paddingVertical: md },
  disabled: { opacity: 0.5 },
  icon: { width: 32, height: 32, marginRight: lg, alignItems: 'center', justifyContent: 'center' },
  label: { flex: 1 },
  info: { paddingLeft: 80, paddingRight: lg, paddingBottom: lg },
});

// No screen uses the ones below.

/** The frame around the actions that a sheet offers. */
export function ActionListWrapper({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  const { divider } = useColors();
  return <View style={[styles.list, { borderColor: divider }, style]}>{children}</View>;
}

export function ActionRow({ onPress, label, icon, isDisabled, isLastItem, info, children }: ActionRowProps) {
  return (
    <>
      <AnimatedTapView accessibilityLabel={label} disabled={isDisabled} onPress={onPress && (() => onPress())}>
        <View style={[styles.row, isDisabled && styles.disabled]}>
          <View style={styles.icon}>
            <Icon type={icon} />
          </View>
          <Label style={styles.label}>{label}</Label>
          {children}
        </View>
        {!isLastItem && <SectionBorder />}
      </AnimatedTapView>
      {info ? <TextWithStyledFont style={styles.info}>{info}</TextWithStyledFont> : null}
    </>
  );
}
