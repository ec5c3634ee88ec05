import type { BlockContent, ThemedImage } from '@/cms/documents';
import type { Offering as OfferingRecord } from '@/foundation/records';

/** Any other value counts as a campaign. */
export const BadgeLevel = { New: 'new', Campaign: 'campaign', BestSeller: 'bestSeller' } as const;
export type BadgeLevel = (typeof BadgeLevel)[keyof typeof BadgeLevel];

export interface OfferingFeature {
  content?: BlockContent | null;
}

/** Editorial content, in the user's language already. */
export interface OfferingEnrichment {
  badge?: BadgeLevel | (string & {});
  name?: string;
  shortDescription?: string;
  description?: BlockContent;
  callout?: { title?: string; graphic?: string | ThemedImage; body?: BlockContent };
  features?: OfferingFeature[];
  limitations?: OfferingFeature[];
}

/** A plan to change to, or to order as a new subscription. */
export interface Offering extends Omit<OfferingRecord, 'enrichment'> {
  enrichment?: OfferingEnrichment;
}
