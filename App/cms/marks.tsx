import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { InfoBoxType } from '@/foundation/vocabulary';
import { Body, TextWithStyledFont } from '@/ui/base/text';
import { FontWeight } from '@/ui/base/tokens';
import { InlineLink, LinkedText } from '@/ui/controls/links';
import type { Annotation, TextBlock } from './documents';

/** The level of a heading style, "h1" to "h6"; nothing for other styles. */
export const headingLevel = (style: string | null | undefined): number | undefined =>
  Number(/^h([1-6])$/.exec(style ?? '')?.[1]) || undefined;

export type MarkLook = {
  isScreenReaderOn: boolean;
  textStyle?: StyleProp<TextStyle>;
  /** The ground that the text stands on, which decides the colour of links. */
  styleContext?: InfoBoxType;
  /** The address behind an annotation, when the look knows it as a link. */
  addressOf: (annotation: Annotation) => string | undefined;
};

/**
 * The links that can't be reached by a screen reader, as it reads their paragraph or list item in one go. `LinkedText`
 * lets it open them.
 */
function hiddenLinks(block: TextBlock, { isScreenReaderOn, addressOf }: MarkLook) {
  const isPlain = block.listItem || (block.style ?? 'normal') === 'normal';
  if (!isScreenReaderOn || !isPlain) return [];
  return (block.markDefs ?? []).flatMap((annotation) => {
    const url = addressOf(annotation);
    const words = (block.children ?? []).filter(({ marks }) => marks?.includes(annotation._key));
    return url && words.length ? { url, children: words.map(({ text }) => text).join('') } : [];
  });
}

/** Alignment belongs to a paragraph, so a centred span centres the one that it stands in. */
export const alignmentOf = ({ children }: TextBlock): TextStyle | undefined =>
  children?.some(({ marks }) => marks?.includes('centered')) ? { textAlign: 'center' } : undefined;

/**
 * Draws a text whose links would be hidden from a screen reader, and gives undefined for any other. The whole text is
 * then a link, so it takes the colour of links and not the caller's.
 */
export function drawLinked(look: MarkLook, block: TextBlock, children: ReactNode, gap?: TextStyle) {
  const links = hiddenLinks(block, look);
  if (!links.length) return undefined;
  const style = StyleSheet.flatten([gap, alignmentOf(block), look.textStyle]);
  const { color: _, marginTop, marginBottom, ...textStyle } = style;
  return (
    <LinkedText
      links={links}
      styleContext={look.styleContext}
      textStyle={textStyle}
      style={{ marginTop, marginBottom }}
    >
      {children}
    </LinkedText>
  );
}

/** What a list item holds, ready for a `BulletItem`. */
export function contentOf(item: TextBlock, look: MarkLook, children: ReactNode) {
  const linked = drawLinked(look, item, children);
  return linked ? { item: linked } : { children };
}

/** Links and emphasised words have a size of their own, which would shrink them inside a heading. */
const asLargeAsHeading = { fontSize: undefined, lineHeight: undefined };

export function drawMark(
  look: MarkLook,
  mark: string,
  annotation: Annotation | undefined,
  block: TextBlock,
  children: ReactNode,
): ReactNode {
  const size = headingLevel(block.style) ? asLargeAsHeading : undefined;
  const address = annotation && look.addressOf(annotation);
  if (address && !hiddenLinks(block, look).length) {
    return (
      <InlineLink url={address} styleContext={look.styleContext} textStyle={size}>
        {children}
      </InlineLink>
    );
  }
  switch (mark) {
    case 'strong':
      // Takes its size from the text around it, which may be a heading.
      return (
        <TextWithStyledFont style={[{ fontWeight: FontWeight.Bold }, look.textStyle]}>{children}</TextWithStyledFont>
      );
    case 'em':
      return (
        <Body emphasize style={[size, look.textStyle]}>
          {children}
        </Body>
      );
    default:
      return children;
  }
}
