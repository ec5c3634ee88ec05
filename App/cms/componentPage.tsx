import { memo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { type ReplacementMap, replaceSanityVariable } from '@/foundation/formatting';
import { openUrl } from '@/foundation/openUrl';
import { type LocalizedText, useTranslate } from '@/localization';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { ExternalLinkButton } from '@/ui/controls/links';
import { Badge } from '@/ui/rows/Badge';
import type { BulletStyle } from '@/ui/rows/BulletList';
import { LinkButtonList } from '@/ui/rows/navigationRow';
import type { BlockContent, Disclaimer, Localized, PageComponent, ThemedImage } from './documents';
import { type InfoListItem, SanityBulletList } from './InfoList';
import { getOwnSize, ThemedSanityImage, useThemedImage } from './images';
import { BlockContentRendererV2, LocalizedRichText } from './RichText';

export type Components = readonly PageComponent[] | null | undefined;

export const findComponent = (components: Components, id: string): PageComponent | undefined =>
  components?.find((component) => component.id === id);

export function findLocaleStringComponent(components: Components, id: string): LocalizedText | null {
  const entry = findComponent(components, id);
  return entry?._type === 'localeStringWithId' ? (entry.component ?? null) : null;
}

export function findInfoBoxComponent(components: Components, id: string): Disclaimer | null {
  const entry = findComponent(components, id);
  return entry?._type === 'disclaimerWithId' ? (entry.component ?? null) : null;
}

const tight: TextStyle = { marginBottom: 0 };

/** A row of a list with icons; a picture wins over a named icon. */
export const makeListItem = (
  icon: string | null | undefined,
  iconImage: ThemedImage | null | undefined,
  content: Localized<BlockContent> | null | undefined,
  replacementMap?: ReplacementMap,
  noBulletRowMargin?: boolean,
  textStyle: StyleProp<TextStyle> = tight,
  bulletStyle?: BulletStyle,
): InfoListItem => ({
  icon: iconImage || icon || 'Tick',
  textContent: () => (
    <LocalizedRichText
      content={content}
      replacementMap={replacementMap}
      textStyle={textStyle}
      bulletStyle={bulletStyle}
      noBulletRowMargin={noBulletRowMargin}
    />
  ),
});

type ComponentLook = {
  replacementMap?: ReplacementMap;
  textStyle?: StyleProp<TextStyle>;
  bulletStyle?: BulletStyle;
  noBulletRowMargin?: boolean;
  imageSize?: { width?: number; height?: number };
  isExternalLink?: boolean;
};

type SanityComponentFactoryProps = ComponentLook & { id: string; components: Components };

/** Draws the component of a page that has this id, whatever its kind. */
export const SanityComponentFactory = memo(function SanityComponentFactory({
  id,
  components,
  ...look
}: SanityComponentFactoryProps) {
  const entry = findComponent(components, id);
  return entry ? <PagePart entry={entry} {...look} /> : null;
});

function PagePart({
  entry,
  replacementMap,
  textStyle,
  bulletStyle,
  noBulletRowMargin,
  imageSize,
  isExternalLink,
}: ComponentLook & { entry: PageComponent }) {
  const translate = useTranslate();
  if (!entry.component) return null;
  switch (entry._type) {
    case 'localeBlockContentWithId':
    case 'wrappedLocaleBlockContent':
      return (
        <LocalizedRichText
          content={entry.component}
          replacementMap={replacementMap}
          textStyle={textStyle}
          bulletStyle={bulletStyle}
          noBulletRowMargin={noBulletRowMargin}
        />
      );
    case 'localeStringWithId':
    case 'wrappedLocaleString':
      return <Body style={textStyle}>{replaceSanityVariable(translate(entry.component), replacementMap)}</Body>;
    case 'wrappedCtaButton': {
      const { label, url } = entry.component;
      if (!url) return null;
      const button = { label: translate(label), onPress: () => openUrl(translate(url), { counted: false }) };
      return isExternalLink ? (
        <ExternalLinkButton {...button} type={ButtonType.Secondary} />
      ) : (
        <Button {...button} type={ButtonType.Tertiary} />
      );
    }
    case 'wrappedBadge': {
      const { label, colorTheme } = entry.component;
      return colorTheme ? <Badge label={translate(label)} theme={colorTheme} /> : null;
    }
    case 'disclaimerWithId': {
      const { title, description, varededuMood, infoBoxType } = entry.component;
      if (!infoBoxType) return null;
      return (
        <InfoBox
          centered
          type={infoBoxType}
          title={title}
          text={description}
          varededuMood={varededuMood}
          replacementMap={replacementMap}
          style={{ marginBottom: paddingAndMargin.lg }}
        />
      );
    }
    case 'localeBulletListWithId': {
      const rows = entry.component.items?.map(({ icon, iconImage, content }) =>
        makeListItem(icon, iconImage, content, replacementMap, noBulletRowMargin),
      );
      return <SanityBulletList listItems={rows} />;
    }
    case 'themedIconWithId':
      return entry.component.lightMode ? <ThemedIcon image={entry.component} /> : null;
    case 'themedImageWithId':
      return entry.component.lightMode ? (
        <ThemedSanityImage image={entry.component} width={imageSize?.width ?? 130} height={imageSize?.height ?? 130} />
      ) : null;
    case 'appLinkButtonListWithId':
      return entry.component.list ? <LinkButtonList buttons={entry.component.list} /> : null;
    default:
      return null;
  }
}

/** Pages give no size to their icons, so each is drawn in its own. */
const ThemedIcon = ({ image }: { image: ThemedImage }) => (
  <ThemedSanityImage image={image} {...getOwnSize(useThemedImage(image))} />
);

// No screen uses the ones below.

export const findComponentWithoutLocale = findComponent;

export const makeListItemWithoutLocale = (
  icon: string | null | undefined,
  iconImage: ThemedImage | null | undefined,
  blocks: BlockContent | null | undefined,
  noBulletRowMargin?: boolean,
  textStyle: StyleProp<TextStyle> = tight,
  bulletStyle?: BulletStyle,
): InfoListItem => ({
  icon: iconImage || icon || 'Tick',
  textContent: () => <BlockContentRendererV2 {...{ blocks, textStyle, bulletStyle, noBulletRowMargin }} />,
});
