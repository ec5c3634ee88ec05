import type { InfoBoxType, VarededuMood } from '@/foundation/vocabulary';
import type { LocalizedText } from '@/localization';

/** A value in both languages; `LocalizedText` is the one for plain texts. */
export type Localized<T> = { en?: T | null; no?: T | null };

/** An image in the CMS, known by its asset's name. */
export type ReferencedImage = { asset: { _ref: string } | null; imageRatio?: number | null };
/** An image whose address is given. */
export type ResolvedImage = { url: string | null };
export type ImageVariant = ReferencedImage | ResolvedImage;
export type ThemedImage = { _type?: string; lightMode: ImageVariant | null; darkMode?: ImageVariant | null };

export type Annotation = { _key: string; _type: string; href?: string; url?: string };
export type Span = { _type: 'span'; _key?: string; text: string; marks?: string[] | null };

export type TextBlock = {
  _type: 'block';
  _key?: string;
  style?: string | null;
  children?: Span[] | null;
  markDefs?: Annotation[] | null;
  listItem?: string | null;
  level?: number | null;
};

export type IconBulletList = {
  _type: 'module.iconBulletList';
  _key?: string;
  items?: { _key?: string; icon?: ThemedImage | string | null; iconType?: string | null; content?: BlockContent }[];
  config?: { boxed?: boolean } | null;
};
export type LinkButtonObject = {
  _type: 'module.externalLinkButton';
  _key?: string;
  label?: string;
  url?: string;
  type?: string;
};
export type Alert = { _type: 'module.alert'; _key?: string; content?: BlockContent };
export type AccordionGroup = { _key: string; title?: string; body?: BlockContent | null };
export type Accordion = { _type: 'module.ssAccordion'; _key?: string; title?: string; groups?: AccordionGroup[] };
export type ImageObject = { _type: 'image'; _key?: string; asset?: ResolvedImage | null };

/** What may stand between the paragraphs of a rich text. */
export type ContentObject = IconBulletList | LinkButtonObject | Alert | Accordion | ImageObject;
export type BlockContent = (TextBlock | ContentObject)[];

export type Disclaimer = {
  title?: LocalizedText;
  description?: Localized<BlockContent>;
  varededuMood?: VarededuMood;
  infoBoxType?: InfoBoxType;
};
export type LinkEntry = { _key: string; url?: LocalizedText; label?: LocalizedText };
export type BulletListEntry = {
  _key?: string;
  icon?: string | null;
  iconImage?: ThemedImage | null;
  content?: Localized<BlockContent>;
};

type Entry<Kind extends string, Content> = { id: string; _type: Kind; _key?: string; component?: Content | null };

/** One part of a page. The kind tells what its content is. */
export type PageComponent =
  | Entry<'localeBlockContentWithId' | 'wrappedLocaleBlockContent', Localized<BlockContent>>
  | Entry<'localeStringWithId' | 'wrappedLocaleString', LocalizedText>
  | Entry<'wrappedCtaButton', { label?: LocalizedText; url?: LocalizedText }>
  | Entry<'wrappedBadge', { label?: LocalizedText; colorTheme?: 'passion' | 'soothing' | 'sincere' }>
  | Entry<'disclaimerWithId', Disclaimer>
  | Entry<'localeBulletListWithId', { items?: BulletListEntry[] }>
  | Entry<'themedIconWithId' | 'themedImageWithId', ThemedImage>
  | Entry<'appLinkButtonListWithId', { list?: LinkEntry[] }>;

export type ComponentPage = { sanityId: string; components?: PageComponent[] | null };

export type WizardStep = {
  image?: ThemedImage | null;
  title?: LocalizedText | null;
  content?: Localized<BlockContent> | null;
};

type Carrying<T, Field extends string> = [Extract<T, Record<Field, unknown>>] extends [never]
  ? T & Record<Field, NonNullable<unknown>>
  : Extract<T, Record<Field, unknown>>;

/** Tells kinds of content apart by a field that only one of them has. */
export const isOfType = <T, Field extends string>(value: T, field: Field): value is Carrying<T, Field> =>
  (value as Partial<Record<string, unknown>> | null | undefined)?.[field] != null;
