import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { ThemedImage } from '@/cms/documents';
import { ThemedSanityImage, type ThemedSanityImageProps } from '@/cms/images';
import { AlwaysLightMode } from '@/ui/base/appearance';
import { Body } from '@/ui/base/text';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { Icon, IconScale, type IconType } from '@/ui/icons/Icon';
import { StatusBadge } from '@/ui/rows/Badge';
import { HexagonOutline } from '@/ui/rows/navigationRow';

type StatusLabelProps = { text?: string; alert?: boolean };

export const StatusLabel = ({ text, alert = false }: StatusLabelProps) =>
  alert ? (
    <StatusBadge small isActive={false} text={text} />
  ) : (
    <Body dimmed highlight style={styles.status}>
      {text}
    </Body>
  );

type UsageLabelsProps = {
  active?: boolean;
  leftLabel?: string;
  rightLabel?: string;
  leftLabelAlert?: boolean;
  rightLabelAlert?: boolean;
  /** Stands at the right in place of a label. */
  children?: ReactNode;
};

export const UsageLabels = ({
  active = true,
  leftLabel,
  rightLabel,
  leftLabelAlert,
  rightLabelAlert,
  children,
}: UsageLabelsProps) => (
  <View style={[styles.labels, !active && { marginTop: paddingAndMargin.xs }]}>
    <StatusLabel text={leftLabel} alert={leftLabelAlert} />
    {rightLabel ? <StatusLabel text={rightLabel} alert={rightLabelAlert} /> : null}
    {children}
  </View>
);

type LabelWithIconProps = {
  label?: string;
  iconType?: IconType;
  iconScale?: number;
  iconColor?: string;
  /** Draws the outline of an active product around the icon. */
  active?: boolean;
  disabled?: boolean;
  textColor?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

export function LabelWithIconComponent({
  label,
  iconType,
  iconScale = IconScale.Normal,
  iconColor,
  active,
  disabled,
  textColor,
  testID,
  style,
}: LabelWithIconProps) {
  const color: TextStyle | undefined = textColor ? { color: textColor } : undefined;
  return (
    <View style={[styles.row, style]}>
      {iconType && (
        <View style={styles.icon}>
          <Icon type={iconType} scale={iconScale} color={iconColor} />
          {active && (
            <View style={[StyleSheet.absoluteFill, styles.centered]}>
              <HexagonOutline scale={iconScale * 2} />
            </View>
          )}
        </View>
      )}
      <Body highlight dimmed={disabled} testID={testID && `${testID}Label`} style={[styles.label, color]}>
        {label}
      </Body>
    </View>
  );
}

type UsageIconProps = { label?: string; iconType: IconType; active?: boolean };

/** The first line of a product's row. */
export const UsageIcon = ({ active = true, ...rest }: UsageIconProps) => (
  <LabelWithIconComponent {...rest} active={active} iconScale={IconScale.Small} style={styles.firstLine} />
);

export type TagProps = { label?: string; backgroundColor?: string; icon?: IconType; iconScale?: number };

/** A chip on a light ground, in dark mode too. */
export const Tag = ({ label, backgroundColor = palette.grey80, icon, iconScale }: TagProps) => (
  <AlwaysLightMode>
    <View style={[styles.tag, { backgroundColor }]}>
      {icon && <Icon type={icon} scale={iconScale} />}
      <Body>{label}</Body>
    </View>
  </AlwaysLightMode>
);

export const ThemedSanityIcon = (props: ThemedSanityImageProps & { image: ThemedImage | null | undefined }) => (
  <ThemedSanityImage width={24} height={24} {...props} />
);

const { xs, sm } = paddingAndMargin;

const styles = StyleSheet.create({
  status: { fontSize: 12, lineHeight: 20, flexShrink: 1 },
  labels: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: sm,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  /** Room for the outline, which is larger than the icon. */
  icon: { marginRight: 12 },
  firstLine: { minHeight: 40, marginBottom: xs },
  centered: { alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1 },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    borderRadius: 4,
    paddingHorizontal: sm,
    paddingVertical: xs,
  },
});
