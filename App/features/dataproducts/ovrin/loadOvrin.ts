import type { BlockContent, Disclaimer, LinkEntry, Localized, PageComponent } from '@/cms/documents';
import {
  type EnrichmentViewModel,
  getOfferingAndProductEnrichmentViewModel,
  type ServiceEnrichment,
} from '@/cms/enrichment';
import { fetchSanityDocumentBySanityId } from '@/cms/fetchHooks';
import { subscriptionServiceEnrichmentQuery } from '@/cms/queries';
import { hurry } from '@/foundation/timers';
import type { LocalizedText } from '@/localization';
import type {
  OvrinOffering,
  OvrinProduct,
  OvrinSubscriptionService,
  SubscriptionDataQuota,
} from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';

/** How the CMS presents the offering, or the product that it becomes. */
export interface OvrinContent {
  title?: LocalizedText;
  subtitle?: LocalizedText;
  description?: Localized<BlockContent>;
  disclaimer?: Disclaimer | null;
  buttonLabel?: LocalizedText;
  components?: PageComponent[] | null;
}

export interface OvrinOrderTexts extends Pick<Disclaimer, 'varededuMood'> {
  confirmTitle?: LocalizedText;
  confirmActionButtonLabel?: LocalizedText;
  summary?: Localized<BlockContent> | null;
  successTitle?: LocalizedText;
  successDisclaimer?: Disclaimer | null;
}

type LinkList = { list?: LinkEntry[] | null };
export type OvrinEnrichment = EnrichmentViewModel<OvrinContent, LinkList, OvrinOrderTexts, unknown>;

interface OvrinOverview {
  ovrinSubscriptionService: OvrinSubscriptionService;
  /** Missing when it is late or could not be loaded. */
  dataQuota: SubscriptionDataQuota | null | undefined;
  ovrinProductEnrichment: OvrinEnrichment | null;
  ovrinOfferingEnrichment: OvrinEnrichment | null;
}

type ProductOrOffering = OvrinProduct | OvrinOffering | null | undefined;

function checkContentId(item: ProductOrOffering): void {
  if (item && !item.sanityId) throw new Error(`SanityId is not set for product: ${item.subscriptionServiceId}`);
}

async function fetchEnrichment(item: ProductOrOffering, isProduct: boolean): Promise<OvrinEnrichment | null> {
  if (!item) return null;
  const document = await fetchSanityDocumentBySanityId<ServiceEnrichment<
    OvrinContent,
    LinkList,
    OvrinOrderTexts
  > | null>(item.sanityId, subscriptionServiceEnrichmentQuery);
  const enrichment = getOfferingAndProductEnrichmentViewModel(document, isProduct);
  if (!enrichment) throw new Error(`No content defined in Sanity for: ${item.sanityId}`);
  return enrichment;
}

/** What the subscription has of the product and what it may order, each with its content. */
export async function fetchOvrinAndEnrichment(subscriptionId: number): Promise<OvrinOverview> {
  const ovrinSubscriptionService = (await api.ovrin(subscriptionId).GET()) ?? {};
  const { product, offering } = ovrinSubscriptionService;
  checkContentId(product);
  checkContentId(offering);
  const [ovrinProductEnrichment, ovrinOfferingEnrichment, dataQuota] = await Promise.all([
    fetchEnrichment(product, true),
    fetchEnrichment(offering, false),
    product && hurry(api.dataQuota(subscriptionId).GET()),
  ]);
  return { ovrinSubscriptionService, dataQuota, ovrinProductEnrichment, ovrinOfferingEnrichment };
}
