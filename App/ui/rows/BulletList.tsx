import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { openUrl } from '@/foundation/openUrl';
import { Body, Label } from '../base/text';
import { FontWeight, paddingAndMargin } from '../base/tokens';
import { LinkButton } from '../controls/links';
import { Icon } from '../icons/Icon';
import { Dot } from './Dot';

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

const styles = StyleSheet.create({
  bulletRow: { flexDirection: 'row', alignItems: 'flex-start' },
  shrinks: { flexShrink: 1 },
  // A browser would squeeze it beside a text that wraps.
  point: { flexShrink: 0 },
  bulletText: { fontWeight: FontWeight.Regular, flexShrink: 1 },
});
