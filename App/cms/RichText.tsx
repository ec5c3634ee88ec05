import type { ComponentType } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { type ReplacementMap, replaceSanityVariable } from '@/foundation/formatting';
import { InfoBoxType, Languages } from '@/foundation/vocabulary';
import { useLocalized } from '@/localization';
import { useIsScreenReaderEnabled } from '@/ui/base/appearance';
import { Body, Heading, LargeTitle, type StyledTextProps, SubHeading, Title } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { BulletItem, BulletListContainer, BulletStyle } from '@/ui/rows/BulletList';
import type { BlockContent, Localized } from './documents';
import { alignmentOf, contentOf, drawLinked, drawMark, headingLevel, type MarkLook } from './marks';
import { type Drawers, type Place, PortableText } from './PortableText';

const { xs, sm, md } = paddingAndMargin;

const SemiBoldBody = ({ style, ...rest }: StyledTextProps) => (
  <Body {...rest} style={[{ fontWeight: FontWeight.SemiBold }, style]} />
);

type HeadingLook = { Text: ComponentType<StyledTextProps>; gap?: number; size?: TextStyle };

const headings: Partial<Record<number, HeadingLook>> = {
  1: { Text: LargeTitle },
  2: { Text: Heading, gap: xs },
  3: { Text: Title, gap: sm },
  4: { Text: SubHeading, gap: sm },
  5: { Text: SemiBoldBody, gap: sm, size: { fontSize: 16, lineHeight: 22 } },
};
const smallestHeading: HeadingLook = { Text: SemiBoldBody, size: { fontSize: 14, lineHeight: 18 } };

export type RenderOptions = {
  isScreenReaderOn: boolean;
  textStyle?: StyleProp<TextStyle>;
  styleContext?: InfoBoxType;
  bulletStyle?: BulletStyle;
  listTextStyle?: StyleProp<TextStyle>;
  noBulletRowMargin?: boolean;
  headerLevelBumps?: number;
  /** Leaves out the distance below the last paragraph, for boxes that have their own. */
  endsTight?: boolean;
};

/** The look of short texts among other things on a screen: each paragraph keeps its distance to what follows. */
export function createRenderConfig({
  isScreenReaderOn,
  textStyle,
  styleContext = InfoBoxType.Transparent,
  bulletStyle = BulletStyle.Tick,
  listTextStyle,
  noBulletRowMargin = false,
  headerLevelBumps = 0,
  endsTight = false,
}: RenderOptions): Drawers {
  const gapBelow = ({ isLast }: Place) => ({ marginBottom: isLast && endsTight ? 0 : md });
  const look: MarkLook = {
    isScreenReaderOn,
    textStyle,
    styleContext,
    addressOf: ({ _type, href }) => (_type === 'link' ? href : undefined),
  };

  return {
    mark: (...mark) => drawMark(look, ...mark),
    object: () => null,
    block(block, place, children) {
      const style = block.style ?? 'normal';
      const level = headingLevel(style);
      if (level) {
        const { Text, gap, size } = headings[level + headerLevelBumps] ?? smallestHeading;
        const heading = (
          <Text
            accessibilityRole="header"
            aria-level={Math.min(level + headerLevelBumps, 6)}
            style={[size, alignmentOf(block), textStyle]}
          >
            {children}
          </Text>
        );
        return gap ? <View style={{ marginBottom: gap }}>{heading}</View> : heading;
      }
      const linked = drawLinked(look, block, children, gapBelow(place));
      if (linked) return linked;
      const isParagraph = style === 'normal';
      if (!isParagraph && style !== 'blockquote' && style !== 'title') return null;
      return <Body style={[isParagraph && gapBelow(place), alignmentOf(block), textStyle]}>{children}</Body>;
    },
    list: (_kind, place, children) => (
      <BulletListContainer style={place.index ? gapBelow(place) : undefined}>{children}</BulletListContainer>
    ),
    listItem(item, index, children) {
      const isNumbered = item.listItem === 'number';
      return (
        <BulletItem
          {...contentOf(item, look, children)}
          bulletStyle={isNumbered ? BulletStyle.Number : bulletStyle}
          textStyle={isNumbered ? undefined : listTextStyle}
          index={index}
          isFirst={index === 0}
          noMargin={noBulletRowMargin}
        />
      );
    },
  };
}

export type BlockContentRendererProps = Omit<RenderOptions, 'isScreenReaderOn' | 'listTextStyle'> & {
  blocks?: BlockContent | BlockContent[number] | null;
  style?: StyleProp<ViewStyle>;
  /** What stands in the text for each name between double braces. */
  replacementMap?: ReplacementMap;
};

/** Takes out the empty braces that stay in a text when an editor has removed the name of a variable. */
const noVariables: ReplacementMap = new Map([['', '']]);

const fillBlocks = (blocks: BlockContent, variables: ReplacementMap = noVariables): BlockContent =>
  blocks.map((block) =>
    block._type === 'block'
      ? {
          ...block,
          children: (block.children ?? []).map((span) => ({
            ...span,
            text: replaceSanityVariable(span.text, variables),
          })),
        }
      : block,
  );

type RichTextProps = BlockContentRendererProps & { createDrawers: (options: RenderOptions) => Drawers };

export function RichText({ createDrawers, blocks, style, replacementMap, ...look }: RichTextProps) {
  const isScreenReaderOn = useIsScreenReaderEnabled();
  if (!blocks) return null;
  const drawers = createDrawers({ ...look, isScreenReaderOn, listTextStyle: look.textStyle });
  return (
    <View style={style}>
      <PortableText blocks={fillBlocks([blocks].flat(), replacementMap)} drawers={drawers} />
    </View>
  );
}

/** Draws rich text whose variables are filled from a map. */
export const BlockContentRendererV2 = (props: BlockContentRendererProps) => (
  <RichText {...props} createDrawers={createRenderConfig} />
);

type LocalizedRichTextProps = Omit<BlockContentRendererProps, 'blocks'> & {
  content?: Localized<BlockContent> | null;
};

/** The same for content that comes in both languages. */
export function LocalizedRichText({ content, ...rest }: LocalizedRichTextProps) {
  const isNorwegian = useLocalized().getLanguage() === Languages.nb;
  return <BlockContentRendererV2 {...rest} blocks={isNorwegian ? content?.no : content?.en} />;
}
