import { sanityClient } from '../../../cms/client';
import type { BlockContent, Localized, ReferencedImage } from '../../../cms/documents';
import { logger } from '../../../foundation/logger';
import type { LocalizedText } from '../../../localization';
import { usePromise } from '../../../session/requestHooks';

/** How the editors present a tip. */
export interface PersonalizedTipDocument {
  suggestionId: string;
  heading?: LocalizedText | null;
  description?: Localized<BlockContent> | null;
  buttonText?: LocalizedText | null;
  image?: (ReferencedImage & { altText?: LocalizedText | null }) | null;
}

const query = `
*[_type == "personalizedTipEnrichment" && suggestionId == $suggestionId][0] {
    suggestionId, heading, description, buttonText, image
}`;

async function fetchDocument(suggestionId: string): Promise<PersonalizedTipDocument | null> {
  logger.breadcrumb('fetchSanityPersonalizedTip', { suggestionId });
  try {
    return await sanityClient.fetch<PersonalizedTipDocument | null>(query, { suggestionId });
  } catch (error) {
    logger.error(error, { message: 'Sanity fetch failed', query, suggestionId });
    return null;
  }
}

export function useFetchPersonalizedTip(suggestionId: string) {
  const { state: data, isLoading } = usePromise(() => fetchDocument(suggestionId), [suggestionId]);
  return { data, isLoading };
}
