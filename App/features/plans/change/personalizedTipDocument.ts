/*
 * Fetches from the CMS how a personalized tip is to be presented, found by its `suggestionId`. The
 * hook runs the request through `usePromise` and passes on the result with its loading state. A
 * failed request is turned into null.
 */
import { fetchContent } from '@/cms/client';
import type { BlockContent, Localized, ReferencedImage } from '@/cms/documents';
import { logger } from '@/foundation/logger';
import type { LocalizedText } from '@/localization';
import { usePromise } from '@/session/requests/requestHooks';

/** How the editors present a tip. */
export interface PersonalizedTipDocument {
  suggestionId: string;
  heading?: LocalizedText | null;
  description?: Localized<BlockContent> | null;
  buttonText?: LocalizedText | null;
  image?: (ReferencedImage & { altText?: LocalizedText | null }) | null;
}

/**
 * `[0]` makes the answer a single document instead of a list, and null when none matches.
 */
const query = `
*[_type == "personalizedTipEnrichment" && suggestionId == $suggestionId][0] {
    suggestionId, heading, description, buttonText, image
}`;

function fetchDocument(suggestionId: string): Promise<PersonalizedTipDocument | null> {
  logger.breadcrumb('fetchSanityPersonalizedTip', { suggestionId });
  // Callers therefore can't tell a missing document from a failed request.
  return fetchContent<PersonalizedTipDocument | null>(query, { suggestionId }, { suggestionId }).catch(() => null);
}

export function useFetchPersonalizedTip(suggestionId: string) {
  const { state: data, isLoading } = usePromise(() => fetchDocument(suggestionId), [suggestionId]);
  return { data, isLoading };
}
