import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextProps, type TextStyle, View, type ViewStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { openUrl } from '../foundation/openUrl';
import { InfoBoxType } from '../foundation/vocabulary';
import { useStrings } from '../localization';
import { AlwaysLightMode, useDarkMode, useStroke } from './base/appearance';
import { Body, Label } from './base/text';
import { FontWeight, paddingAndMargin, palette, softShadow } from './base/tokens';
import { Color, ColorDarkMode } from './boxColors';
import { Icon, IconScale } from './icons/Icon';
import { AnimatedTapView, type AnimatedTapViewProps, Button, type ButtonProps } from './press';
import { pressByKey } from './touchArea';

/** An action that opens the target, ready for any `onPress`; a target that is a function delivers the address. */
export function useLinkOpener(target: string | undefined | (() => Promise<string | undefined>)) {
  return () => openUrl(typeof target === 'function' ? target() : target);
}

function useLinkHint(role: string | undefined) {
  const hint = useStrings().Navigation.external_link_hint;
  return role === 'link' ? hint : undefined;
}

type LinkButtonProps = Omit<AnimatedTapViewProps, 'children' | 'style'> & {
  label?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  withIcon?: boolean;
};

export function LinkButton({
  label,
  style,
  textStyle,
  withIcon,
  accessibilityRole = 'link',
  ...rest
}: LinkButtonProps) {
  const line = useDarkMode() ? palette.yellow50 : palette.grey0;
  return (
    <AnimatedTapView
      accessibilityLabel={label}
      accessibilityHint={useLinkHint(accessibilityRole)}
      accessibilityRole={accessibilityRole}
      hitSlop={12}
      {...rest}
    >
      <View style={styles.row}>
        <View style={[{ borderBottomWidth: 1, borderBottomColor: line, flexShrink: 1 }, style]}>
          <Label style={textStyle}>{label}</Label>
        </View>
        {withIcon && <Icon type="ExternalLink" scale={IconScale.Small} />}
      </View>
    </AnimatedTapView>
  );
}

type ExternalLinkButtonProps = Omit<ButtonProps, 'accessibilityRole' | 'accessibilityHint' | 'rightIcon' | 'iconScale'>;

export function ExternalLinkButton(props: ExternalLinkButtonProps) {
  return (
    <Button
      {...props}
      accessibilityRole="link"
      accessibilityHint={useLinkHint('link')}
      rightIcon="ExternalLink"
      iconScale={IconScale.Small}
    />
  );
}

type InlineLinkProps = Omit<TextProps, 'onPress' | 'style'> & {
  label?: string;
  url?: string;
  /** The link still opens `url` when this yields nothing. */
  onPress?: () => unknown;
  styleContext?: InfoBoxType;
  textStyle?: StyleProp<TextStyle>;
  withIcon?: boolean;
};

/** A link inside running text. It is a text itself, so that a long one breaks across lines with its surroundings. */
export function InlineLink({
  label,
  children,
  url,
  onPress,
  styleContext = InfoBoxType.Transparent,
  textStyle,
  withIcon,
  accessibilityRole = 'link',
  ...rest
}: InlineLinkProps) {
  const color = (useDarkMode() ? ColorDarkMode : Color)[styleContext];
  const press = () => {
    if (!onPress?.()) openUrl(url);
  };
  return (
    <Label
      accessibilityLabel={label}
      accessibilityHint={useLinkHint(accessibilityRole)}
      accessibilityRole={accessibilityRole}
      suppressHighlighting
      {...rest}
      {...pressByKey(accessibilityRole, press)}
      onPress={press}
      style={[{ color, textDecorationLine: 'underline' }, textStyle]}
    >
      {label || children}
      {withIcon && (
        <View style={styles.inlineIcon}>
          <Icon type="ExternalLink" scale={IconScale.Small} />
        </View>
      )}
    </Label>
  );
}

type LinkedTextProps = Pick<InlineLinkProps, 'children' | 'styleContext' | 'textStyle'> & {
  links: readonly Pick<InlineLinkProps, 'children' | 'url' | 'onPress'>[];
  style?: StyleProp<ViewStyle>;
};

/**
 * A text with links for a screen reader, which can't reach them within it. So the text as a whole is the first one, and
 * the others follow below it.
 */
export const LinkedText = ({ links: [first, ...others], children, style, ...look }: LinkedTextProps) => (
  <View style={[styles.shrinks, style]}>
    <InlineLink {...look} {...first}>
      {children}
    </InlineLink>
    {others.map((link, index) => (
      <InlineLink key={index} {...look} {...link} />
    ))}
  </View>
);

export enum BulletStyle {
  Dot = 0,
  FilledDot = 1,
  Tick = 2,
  Lock = 3,
  Number = 4,
  Point = 5,
}

export type IBulletItem = { text: string; boldText?: string; link?: string };
type BulletContent = string | IBulletItem | ReactElement;

type BulletLook = {
  bulletStyle?: BulletStyle;
  bulletColor?: string;
  textColor?: string;
  textStyle?: StyleProp<TextStyle>;
  iconLabelMargin?: number;
};

type BulletListProps = BulletLook & {
  items: readonly BulletContent[];
  noRowMargin?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function BulletList({ items, noRowMargin, style, ...look }: BulletListProps) {
  return (
    <BulletListContainer style={style}>
      {items.map((item, index) => (
        <BulletItem key={index} {...look} item={item} index={index} isFirst={index === 0} noMargin={noRowMargin} />
      ))}
    </BulletListContainer>
  );
}

export const BulletListContainer = ({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <View style={[{ alignSelf: 'stretch' }, style]}>{children}</View>
);

type BulletItemProps = BulletLook & {
  item?: BulletContent;
  children?: ReactNode;
  index?: number;
  isFirst?: boolean;
  noMargin?: boolean;
};

export function BulletItem({
  item,
  children,
  index = 0,
  isFirst,
  noMargin,
  textColor,
  textStyle,
  ...look
}: BulletItemProps) {
  const text = [styles.bulletText, textStyle, textColor ? { color: textColor } : undefined];
  return (
    <View style={[styles.bulletRow, !isFirst && !noMargin && { marginTop: 12 }]}>
      <Bullet {...look} index={index} />
      <BulletText item={item} style={text}>
        {children}
      </BulletText>
    </View>
  );
}

function Bullet({
  bulletStyle,
  bulletColor: color,
  iconLabelMargin = paddingAndMargin.sm,
  index,
}: BulletLook & { index: number }) {
  switch (bulletStyle) {
    case BulletStyle.Tick:
      return <Icon type="Tick" color={color} style={{ marginRight: iconLabelMargin, marginTop: 5, maxWidth: 16 }} />;
    case BulletStyle.Lock:
      return <Icon type="Lock" style={{ marginRight: iconLabelMargin }} />;
    case BulletStyle.Number:
      return <Label style={{ marginRight: paddingAndMargin.sm }}>{`${index + 1}.`}</Label>;
    case BulletStyle.Point:
      return <Body style={[styles.point, color ? { color } : undefined]}>{'·  '}</Body>;
    default:
      return (
        <Dot
          color={color}
          filled={bulletStyle === BulletStyle.FilledDot}
          style={{ marginRight: iconLabelMargin, marginTop: 9 }}
        />
      );
  }
}

function BulletText({
  item,
  style,
  children,
}: {
  item?: BulletContent;
  style: StyleProp<TextStyle>;
  children?: ReactNode;
}) {
  if (typeof item === 'string') return <Label style={style}>{item}</Label>;
  if (item && 'text' in item) {
    const { text, boldText, link } = item;
    if (link) {
      return (
        <View style={styles.shrinks}>
          <LinkButton label={text} textStyle={styles.bulletText} onPress={() => openUrl(link)} />
        </View>
      );
    }
    return (
      <Label style={style}>
        {boldText ? <Body bold>{boldText}</Body> : null}
        {text}
      </Label>
    );
  }
  return children ? <Label style={style}>{children}</Label> : item;
}

type DotProps = { color?: string; scale?: number; filled?: boolean; style?: StyleProp<ViewStyle> };

export function Dot({ color, scale = 1, filled, style }: DotProps) {
  const shown = useStroke(color);
  return (
    <Svg
      aria-hidden
      width={9 * scale}
      height={9 * scale}
      viewBox="0 0 9 9"
      style={[{ flexShrink: 0 }, StyleSheet.flatten(style)]}
    >
      <Circle cx={4.5} cy={4.5} r={3.5} stroke={shown} strokeWidth={1} fill={filled ? shown : 'none'} />
    </Svg>
  );
}

type HighlightBoxProps = {
  children?: ReactNode;
  important?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
};

export function HighlightBox({ children, important, style, ...rest }: HighlightBoxProps) {
  const ground = useDarkMode() ? styles.darkGround : styles.lightGround;
  const box = (
    <View {...rest} style={[styles.highlightBox, important ? styles.importantGround : ground, style]}>
      {children}
    </View>
  );
  return important ? <AlwaysLightMode>{box}</AlwaysLightMode> : box;
}

const styles = StyleSheet.create({
  // Without the margin the icon would push the lines of a text apart in a browser.
  inlineIcon: { marginTop: -6, transform: [{ translateY: 3 }] },
  row: { flexDirection: 'row', alignItems: 'center' },
  bulletRow: { flexDirection: 'row', alignItems: 'flex-start' },
  shrinks: { flexShrink: 1 },
  // A browser would squeeze it beside a text that wraps.
  point: { flexShrink: 0 },
  bulletText: { fontWeight: FontWeight.Regular, flexShrink: 1 },
  highlightBox: {
    paddingHorizontal: paddingAndMargin.sm,
    paddingVertical: paddingAndMargin.md,
    borderRadius: 4,
  },
  importantGround: { backgroundColor: palette.yellow90 },
  darkGround: { backgroundColor: palette.grey20 },
  lightGround: { backgroundColor: palette.grey80, ...softShadow },
});
