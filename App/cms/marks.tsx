import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { InfoBoxType } from '../foundation/vocabulary';
import { Body, TextWithStyledFont } from '../ui/base/text';
import { FontWeight } from '../ui/base/tokens';
import { InlineLink } from '../ui/links';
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
 * The address of a paragraph that is one link as a whole. A screen reader reads a paragraph in one go, so a link
 * inside it would be hard to reach.
 */
export function wholeLink(block: TextBlock, { isScreenReaderOn, addressOf }: MarkLook): string | undefined {
  const isPlain = block.listItem || (block.style ?? 'normal') === 'normal';
  return isScreenReaderOn && isPlain ? block.markDefs?.map(addressOf).find(Boolean) : undefined;
}

/** Alignment belongs to a paragraph, so a centred span centres the one that it stands in. */
export const alignmentOf = ({ children }: TextBlock): TextStyle | undefined =>
  children?.some(({ marks }) => marks?.includes('centered')) ? { textAlign: 'center' } : undefined;

/** Draws a paragraph that is one link as a whole. Its colour stays that of links. */
export function drawWholeLink(
  { styleContext }: MarkLook,
  url: string,
  block: TextBlock,
  children: ReactNode,
  style?: StyleProp<TextStyle>,
) {
  const { color: _, ...textStyle } = StyleSheet.flatten([alignmentOf(block), style]);
  return (
    <InlineLink url={url} styleContext={styleContext} textStyle={textStyle}>
      {children}
    </InlineLink>
  );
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
  if (address && !wholeLink(block, look)) {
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
