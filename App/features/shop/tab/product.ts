/*
 * Describes a product of the shop and fetches a single one by its slug from the content store,
 * with null for none found.
 */
import { fetchContent } from '@/cms/client';
import type { BlockContent, Localized, ReferencedImage } from '@/cms/documents';
import { logger } from '@/foundation/logger';
import type { LocalizedText } from '@/localization';
import { usePromise } from '@/session/requests/requestHooks';

/** Something that the web shop sells. */
export interface ShopProduct {
  _id?: string;
  name: string;
  vendorTitle: string;
  price?: { sum?: number | null } | null;
  shortDescription?: LocalizedText | null;
  description?: Localized<BlockContent> | null;
  image?: (ReferencedImage & { altText?: LocalizedText | null }) | null;
  /**
   * Typed as present, though a product in a curated list may lack it, so canBeOpened checks there
   * first.
   */
  slug: { current: string };
}

/**
 * If several documents share a slug, the one updated last is taken; [0] gives null when there is
 * none.
 */
const query = `
*[_type == "appShopPhone" && defined(slug.current) && slug.current == $slug] | order(_updatedAt desc) [0] {
    id, name, price, shortDescription, description, vendorTitle, image, slug
}`;

function fetchProduct(slug: string) {
  logger.breadcrumb('fetchSanityProduct', { slug });
  return fetchContent<ShopProduct | null>(query, { slug }, { slug });
}

export function useFetchSanityProduct(slug: string) {
  const { state: data, busy: isLoading, refresh } = usePromise(() => fetchProduct(slug), [slug]);
  return { data, isLoading, refetch: refresh };
}
