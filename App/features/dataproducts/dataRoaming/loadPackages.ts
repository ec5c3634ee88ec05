import { fetchContent } from '@/cms/client';
import type { BlockContent, Disclaimer, Localized, PageComponent } from '@/cms/documents';
import { logger } from '@/foundation/logger';
import { OrderableState } from '@/foundation/vocabulary';
import type { LocalizedText } from '@/localization';
import type { DataRoamingPackage } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';

/** What the CMS says about an order. */
export interface OrderableContent {
  /** The packages that this content is about, by their `sanityId`. */
  sanityIds: (string | null)[];
  confirmDisclaimer?: Disclaimer | null;
  successTitle?: LocalizedText | null;
  summary?: Localized<BlockContent> | null;
  successDisclaimer?: Disclaimer | null;
}

export interface DataRoamingPackageEnrichment {
  orderableContents: OrderableContent[];
  components: PageComponent[] | null;
}

export interface DataRoamingPackageData {
  packages: DataRoamingPackage[];
  packageEnrichment?: DataRoamingPackageEnrichment;
}

const disclaimer = '{ title, varededuMood, infoBoxType, description }';
const enrichmentQuery = `{
  "orderableContents": *[
    _type == "appOrderableContent" && state == $state && count((orderableItem[]->sanityId)[@ in $sanityIds]) > 0
  ]{
    "sanityIds": orderableItem[]->sanityId,
    "confirmDisclaimer": confirmDisclaimer->${disclaimer},
    "successDisclaimer": successDisclaimer->${disclaimer},
    successTitle, summary
  },
  "components": *[_type == "componentPage" && sanityId == $pageId][0].components
}`;

const fetchEnrichment = (pageId: string, sanityIds: string[]) =>
  fetchContent<DataRoamingPackageEnrichment>(enrichmentQuery, { pageId, sanityIds, state: OrderableState.ordering });

export const findOrderableContent = (
  sanityId: string | null | undefined,
  contents: readonly OrderableContent[] | undefined,
): OrderableContent | undefined => contents?.find(({ sanityIds }) => sanityId && sanityIds.includes(sanityId));

/** The packages for sale. None is sold without the content that its order needs. */
export async function getDataRoamingPackageData(
  pageId: string,
  subscriptionId: number,
): Promise<DataRoamingPackageData> {
  const packages = await api.dataRoamingPackages(subscriptionId).GET();
  if (!packages.length) return { packages };

  const sanityIds = [...new Set(packages.flatMap(({ sanityId }) => sanityId ?? []))];
  const packageEnrichment = await fetchEnrichment(pageId, sanityIds);
  const hasContent = ({ sanityId }: DataRoamingPackage) =>
    Boolean(findOrderableContent(sanityId, packageEnrichment.orderableContents));
  const missing = packages.filter((one) => !hasContent(one)).map(({ id }) => id);
  const problem = `No orderable content in Sanity for the data roaming packages ${missing.join(', ')}`;
  if (missing.length === packages.length) throw new Error(problem);
  if (missing.length) logger.warning(new Error(problem));
  return { packages: packages.filter(hasContent), packageEnrichment };
}
