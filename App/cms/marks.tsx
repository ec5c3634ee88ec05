import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { InfoBoxType } from '../foundation/vocabulary';
import { Body, TextWithStyledFont } from '../ui/base/text';
import { FontWeight } from '../ui/base/tokens';
import { InlineLink } from '../ui/links';
import type { Annotation, TextBlock } from './documents';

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

export function drawMark(
  look: MarkLook,
  mark: string,
  annotation: Annotation | undefined,
  block: TextBlock,
  children: ReactNode,
): ReactNode {
  const address = annotation && look.addressOf(annotation);
  if (address && !wholeLink(block, look)) {
    return (
      <InlineLink url={address} styleContext={look.styleContext}>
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
        <Body emphasize style={look.textStyle}>
          {children}
        </Body>
      );
    default:
      return children;
  }
}
