import { fetchContent } from '@/cms/client';
import type { ReferencedImage } from '@/cms/documents';
import { logger } from '@/foundation/logger';
import type { LocalizedText } from '@/localization';
import { usePromise } from '@/session/requests/requestHooks';
import type { ShopProduct } from './product';

/** On a dark picture texts are white. */
export type ShopImage = ReferencedImage & { isDark?: boolean | null };

interface Block<Type extends string> {
  _type: Type;
  _key: string;
}

export interface HeroBanner extends Block<'heroBanner'> {
  image?: ShopImage | null;
  kicker?: LocalizedText | null;
  title?: LocalizedText;
  buttonText?: LocalizedText;
  url?: string;
  /** Texts stand at the top of the picture, not at the bottom. */
  topAligned?: boolean | null;
}

export interface ContentAlignedImage extends Block<'contentAlignedImageCard'> {
  image?: ShopImage | null;
  title?: LocalizedText;
  ingress?: LocalizedText;
  buttonText?: LocalizedText;
  url?: string;
  rightAligned?: boolean | null;
}

export interface CallToActionSection extends Block<'callToActionSection'> {
  /** What the button does; later versions of the app may know more. */
  deepLinkUri?: string;
  title?: LocalizedText;
  subTitle?: LocalizedText | null;
  callToActionTitle?: LocalizedText;
}

export interface CuratedProducts extends Block<'curatedProducts'> {
  name?: LocalizedText;
  /** A product that has been removed arrives as null. */
  products?: (ShopProduct | null)[] | null;
}

/** A block of a kind that this version does not know arrives empty. */
type UnknownBlock = { _type?: undefined; _key?: undefined };
export type ShopItem = HeroBanner | ContentAlignedImage | CallToActionSection | CuratedProducts | UnknownBlock;

export const query = `
*[_type == "appShop"] {
    content[] {
        _type in ["heroBanner", "contentAlignedImageCard", "callToActionSection"] => {...},
        _type == "curatedProducts" => {_key, name, _type, products[]->}
    }
}`;

async function fetchItems(): Promise<ShopItem[]> {
  logger.breadcrumb('fetchSanityItems');
  const shops = await fetchContent<{ content?: ShopItem[] | null }[] | null>(query);
  return shops?.[0]?.content ?? [];
}

/** What the editors have put into the shop. */
export function useFetchSanityItems() {
  const { state: items = [], error, busy, isLoading, isRefreshing, refresh } = usePromise(fetchItems);
  const isEmpty = !items.some(({ _type }) => _type);
  return {
    items,
    isEmpty,
    /** Whether it is being loaded, for the first time or again, with nothing to show meanwhile. */
    isLoading: isLoading || (isRefreshing && isEmpty),
    isRefreshing,
    isError: Boolean(error) && !busy,
    error,
    refetch: refresh,
  };
}
