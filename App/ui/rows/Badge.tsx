import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { AlwaysLightMode, useDarkMode } from '../base/appearance';
import { Body, Title } from '../base/text';
import { FontWeight, paddingAndMargin, palette } from '../base/tokens';
import { Icon, IconScale, type IconType } from '../icons/Icon';

export const colorMap = {
  passion: palette.red70,
  soothing: palette.green80,
  sincere: palette.yellow50,
} as const;
export type BadgeTheme = keyof typeof colorMap;

type BadgeProps = {
  label?: string;
  theme?: BadgeTheme;
  customBackgroundColor?: string;
  customTextColor?: string;
};

const endDepth = 7;

/** A short label on a ground with pointed ends, drawn as soon as the size of the label is known. */
export function Badge({ label, theme, customBackgroundColor, customTextColor = palette.grey10 }: BadgeProps) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const color = customBackgroundColor ?? (theme && colorMap[theme]) ?? palette.transparent;
  const [right, middle] = [width - endDepth, height / 2];
  return (
    <View style={styles.badgeRow}>
      <View
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={[styles.badge, { opacity: height > 0 ? 1 : 0 }]}
      >
        <Svg aria-hidden width={width} height={height} style={[styles.badgeGround]}>
          <Polygon
            points={`${endDepth},0 ${right},0 ${width},${middle} ${right},${height} ${endDepth},${height} 0,${middle}`}
            fill={color}
          />
        </Svg>
        <Title accessibilityRole="text" style={[styles.badgeLabel, { color: customTextColor }]}>
          {label}
        </Title>
      </View>
    </View>
  );
}

type StatusBadgeProps = {
  isActive?: boolean;
  text?: string;
  small?: boolean;
  bold?: boolean;
  icon?: IconType;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const statusColors = {
  active: [palette.green80, palette.green60],
  inactive: [palette.red70, palette.red50],
} as const;

/** The pill that tells whether something is on. */
export function StatusBadge({ isActive, text, small, bold, icon, style, children }: StatusBadgeProps) {
  const backgroundColor = statusColors[isActive ? 'active' : 'inactive'][useDarkMode() ? 1 : 0];
  return (
    <View style={[styles.status, small && styles.smallStatus, { backgroundColor }, style]}>
      {children}
      {icon && (
        <View style={{ marginRight: paddingAndMargin.xs }}>
          <AlwaysLightMode>
            <Icon type={icon} scale={small ? IconScale.Medium : IconScale.Normal} />
          </AlwaysLightMode>
        </View>
      )}
      {text ? (
        <Body highlight={!bold} bold={bold} style={[styles.statusText, small && styles.smallStatusText]}>
          {text}
        </Body>
      ) : null}
    </View>
  );
}

const { xxs, sm } = paddingAndMargin;

const styles = StyleSheet.create({
  badgeRow: { flexDirection: 'row', marginBottom: sm },
  badge: { paddingHorizontal: endDepth + 17, paddingTop: 8, paddingBottom: 6, flexShrink: 1 },
  badgeGround: { position: 'absolute', top: 0, left: 0 },
  badgeLabel: { fontSize: 14, lineHeight: 16, fontWeight: FontWeight.ExtraBold },
  status: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: sm, borderRadius: 4 },
  smallStatus: { paddingVertical: xxs },
  statusText: { color: palette.grey0, flexShrink: 1 },
  smallStatusText: { fontSize: 12, lineHeight: 20 },
});
