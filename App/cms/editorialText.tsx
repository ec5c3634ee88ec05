import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { openUrl } from '@/foundation/openUrl';
import { InfoBoxType } from '@/foundation/vocabulary';
import { useDarkMode, useIsScreenReaderEnabled } from '@/ui/base/appearance';
import {
  Body,
  Heading,
  Headline1,
  Headline2,
  Headline3,
  Headline4,
  Headline5,
  type StyledTextProps,
} from '@/ui/base/text';
import { Box, ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { PlainInfoBox } from '@/ui/boxes/PlainInfoBox';
import { ButtonType } from '@/ui/controls/Button';
import { ExternalLinkButton } from '@/ui/controls/links';
import { BulletItem, BulletListContainer, BulletStyle } from '@/ui/rows/BulletList';
import { ExpandableTextRow } from '@/ui/rows/expandable';
import type { AccordionGroup, BlockContent, IconBulletList } from './documents';
import { type InfoListItem, SanityBulletList } from './InfoList';
import { SanityImageWithoutRef } from './images';
import { alignmentOf, contentOf, drawLinked, drawMark, headingLevel, type MarkLook } from './marks';
import { type Drawers, PortableText } from './PortableText';

/** The rows of a list with icons; a row without one gets a tick. */
export const toListItems = ({ items }: IconBulletList, draw: (content: BlockContent) => ReactNode): InfoListItem[] =>
  (items ?? []).map(({ icon, iconType, content }) => ({
    icon: icon || iconType || 'Tick',
    textContent: () => draw(content ?? []),
  }));

const { sm, md, lg } = paddingAndMargin;

/** The first element of a text stands at its very top. */
export const getTopMargin = (index: number, margin: number = lg): number => (index > 0 ? margin : 0);

const headlines: Partial<Record<number, ComponentType<StyledTextProps>>> = {
  1: Headline1,
  2: Headline2,
  3: Headline3,
  4: Headline4,
};

const buttonTypes = Object.values<string | undefined>(ButtonType);
const toButtonType = (type: string | undefined) =>
  buttonTypes.includes(type) ? (type as ButtonType) : ButtonType.Secondary;

type EditorialLook = {
  isScreenReaderOn: boolean;
  styleContext?: InfoBoxType;
  headerLevelBumps?: number;
  overrideTextStyle?: StyleProp<TextStyle>;
};

/** The look of whole articles: elements keep their distance to what stands above them. */
export function getPortableTextComponents({
  isScreenReaderOn,
  styleContext = InfoBoxType.Transparent,
  headerLevelBumps = 0,
  overrideTextStyle,
}: EditorialLook): Drawers {
  const look: MarkLook = {
    isScreenReaderOn,
    textStyle: overrideTextStyle,
    styleContext,
    addressOf: ({ _type, href, url }) =>
      _type === 'link' || _type === 'annotationLinkExternal' ? href || url : undefined,
  };

  return {
    mark: (...mark) => drawMark(look, ...mark),
    block(block, { index }, children) {
      const marginTop = getTopMargin(index);
      const level = headingLevel(block.style);
      if (level) {
        const Headline = headlines[level + headerLevelBumps] ?? Headline5;
        return (
          <View style={{ marginTop }}>
            <Headline
              accessibilityRole="header"
              aria-level={Math.min(level + headerLevelBumps, 6)}
              style={[alignmentOf(block), overrideTextStyle]}
            >
              {children}
            </Headline>
          </View>
        );
      }
      return (
        drawLinked(look, block, children, { marginTop }) ?? (
          <Body style={[{ marginTop }, alignmentOf(block), overrideTextStyle]}>{children}</Body>
        )
      );
    },
    list: (_kind, { index }, children) => (
      <BulletListContainer style={{ marginTop: getTopMargin(index) }}>{children}</BulletListContainer>
    ),
    listItem(item, index, children) {
      const bulletStyle = item.listItem === 'number' ? BulletStyle.Number : BulletStyle.Dot;
      const content = contentOf(item, look, children);
      return <BulletItem {...content} bulletStyle={bulletStyle} index={index} isFirst={index === 0} />;
    },
    object(object, index) {
      const marginTop = getTopMargin(index);
      switch (object._type) {
        case 'module.iconBulletList':
          return (
            <SanityBulletList
              index={index}
              boxed={object.config?.boxed}
              listItems={toListItems(object, (content) => <SimpleBlockContentRenderer value={content} />)}
            />
          );
        case 'module.externalLinkButton':
          return (
            <ExternalLinkButton
              fullWidth
              type={toButtonType(object.type)}
              label={object.label}
              onPress={() => openUrl(object.url)}
              style={{ marginTop }}
            />
          );
        case 'module.alert':
          return (
            <PlainInfoBox type={InfoBoxType.Grey} style={{ marginTop }}>
              <SimpleBlockContentRenderer value={object.content} />
            </PlainInfoBox>
          );
        case 'module.ssAccordion':
          return (
            <View style={{ marginTop }}>
              <SanityAccordion title={object.title} groups={object.groups} />
            </View>
          );
        case 'image':
          return (
            <SanityImageWithoutRef image={object.asset} maintainAspectRatio style={{ width: '100%', marginTop }} />
          );
        default:
          return null;
      }
    },
  };
}

const SanityRenderContext = createContext<{ portableTextComponents: Drawers } | null>(null);

type SanityRenderProviderProps = { children?: ReactNode; overrideTextStyle?: StyleProp<TextStyle> };

/** Gives the rich text below it its look. */
export function SanityRenderProvider({ children, overrideTextStyle }: SanityRenderProviderProps) {
  const isScreenReaderOn = useIsScreenReaderEnabled();
  const portableTextComponents = getPortableTextComponents({ isScreenReaderOn, overrideTextStyle });
  return <SanityRenderContext value={{ portableTextComponents }}>{children}</SanityRenderContext>;
}

export function useSanityRender() {
  const render = useContext(SanityRenderContext);
  if (!render) throw new Error('useSanityRender must be used within a SanityRenderProvider');
  return render;
}

export type BlockContentRendererProps = { value?: BlockContent | null; style?: StyleProp<ViewStyle> };

export function BlockContentRenderer({ value, style }: BlockContentRendererProps) {
  const { portableTextComponents } = useSanityRender();
  return (
    <View style={style}>
      <PortableText blocks={value ?? []} drawers={portableTextComponents} />
    </View>
  );
}
export const SimpleBlockContentRenderer = BlockContentRenderer;

export function SanityAccordion({ title, groups }: { title?: string; groups?: readonly AccordionGroup[] | null }) {
  const isDark = useDarkMode();
  const look = {
    borderColor: isDark ? palette.grey30 : palette.grey60,
    backgroundColor: isDark ? palette.grey05 : palette.grey100,
  };
  return (
    <>
      {title ? <Heading style={{ marginBottom: lg }}>{title}</Heading> : null}
      {groups?.map((group, index) => (
        <Box
          key={group._key}
          p="md"
          borderWidth={1}
          borderRadius={sm}
          style={[look, { marginTop: getTopMargin(index, md) }]}
        >
          <ExpandableTextRow
            rowContentAccessibilityLabel={group.title}
            rowContent={() => (
              <ThemeText variant="heading-xs" style={{ flexShrink: 1 }}>
                {group.title}
              </ThemeText>
            )}
            expandableContent={() => (
              <Box pt="sm">
                <BlockContentRenderer value={group.body} />
              </Box>
            )}
          />
        </Box>
      ))}
    </>
  );
}
