import type { BlockContent, Disclaimer, LinkEntry, Localized, PageComponent } from '@/cms/documents';
import type { EnrichmentViewModel } from '@/cms/enrichment';
import { fetchSanityDocumentBySanityId } from '@/cms/fetchHooks';
import { getDaysRemaining, tavikDateToDate } from '@/foundation/dates';
import { formatPrice, type ReplacementMap } from '@/foundation/formatting';
import { getPrice } from '@/foundation/prices';
import type { LocalizedText } from '@/localization';
import type { ValueAddedService } from '@/session/queries/generated/customer';
import { api } from '@/session/requests/endpoints';

export type { DeviceInsurance, ValueAddedService } from '@/session/queries/generated/customer';

/** The services that this version of the app can show. */
export const ValueAddedServiceId = {
  Tulva: 'TULVA',
  TavikTryggFamilie: 'TAVIKTRYGG_FAMILIE',
  TavikTryggStandalone: 'TAVIKTRYGG_STANDALONE',
  Zivedovuradador: 'ZIVEDOVURADADOR',
} as const;

/** What the CMS calls the variants of the security product. */
export const ValueAddedServiceVariants = {
  TavikTryggFamilie: 'SERVICETYPEVARIANT_TAVIKTRYGG_FAMILIE',
  TavikTryggStandalone: 'SERVICETYPEVARIANT_TAVIKTRYGG_STANDALONE',
  TavikTryggStandaloneFree3Mth: 'SERVICETYPEVARIANT_TAVIKTRYGG_STANDALONE_FREE_3MTH',
} as const;

type Kind = Pick<ValueAddedService, 'valueAddedServiceId'>;

const isOneOf =
  (...ids: string[]) =>
  (vas?: Kind | null): boolean =>
    !!vas && ids.includes(vas.valueAddedServiceId);

export const isVasSupported = isOneOf(...Object.values(ValueAddedServiceId));
export const isTavikTrygg = isOneOf(ValueAddedServiceId.TavikTryggFamilie, ValueAddedServiceId.TavikTryggStandalone);
export const isTulva = isOneOf(ValueAddedServiceId.Tulva);
export const isZivedovuradador = isOneOf(ValueAddedServiceId.Zivedovuradador);

/** Only customer care can turn these on again, so their owners see them while they are off, too. */
export const isActivatedByCustomerCare = isOneOf(ValueAddedServiceId.TavikTryggFamilie, ValueAddedServiceId.Tulva);

export const showBadge = (vas: ValueAddedService): boolean => vas.isActive || isActivatedByCustomerCare(vas);

/** What the details say of a service that is on, or that can be ordered. */
export interface VasContent {
  title?: LocalizedText | null;
  subtitle?: LocalizedText | null;
  description?: Localized<BlockContent> | null;
  disclaimer?: Disclaimer | null;
  buttonLabel?: LocalizedText | null;
  components?: PageComponent[] | null;
}

/** What the customer is told when ordering or cancelling. */
export interface VasOrderTexts extends Pick<Disclaimer, 'varededuMood'> {
  confirmTitle?: LocalizedText | null;
  confirmDisclaimer?: Disclaimer | null;
  confirmActionButtonLabel?: LocalizedText | null;
  successTitle?: LocalizedText | null;
  summary?: Localized<BlockContent> | null;
  successDisclaimer?: Disclaimer | null;
  components?: PageComponent[] | null;
}

type LinkList = { list?: LinkEntry[] | null };
type Fallback = Localized<BlockContent>;

export interface VasEnrichment {
  active_UI?: VasContent | null;
  inactive_UI?: VasContent | null;
  active_buttonList?: LinkList | null;
  inactive_buttonList?: LinkList | null;
  active_OrderConfirm?: VasOrderTexts | null;
  inactive_OrderConfirm?: VasOrderTexts | null;
  fallbackBlock?: Fallback | null;
}

export type VasEnrichmentView = EnrichmentViewModel<VasContent, LinkList, VasOrderTexts, Fallback>;

export const getSanityEnrichment = (
  document: VasEnrichment | null | undefined,
  isActive = false,
): VasEnrichmentView => ({
  ui: isActive ? document?.active_UI : document?.inactive_UI,
  buttonList: isActive ? document?.active_buttonList : document?.inactive_buttonList,
  orderConfirm: isActive ? document?.active_OrderConfirm : document?.inactive_OrderConfirm,
  fallbackBlock: document?.fallbackBlock,
});

const orderTexts = '{ ..., confirmDisclaimer->, successDisclaimer->, orderableItem[]-> }';

const vasEnrichmentQuery = `
*[_type == "appVASEnrichmentV2" && vas->sanityId == $sanityId][0] {
    ...,
    inactive_UI { ..., disclaimer-> },
    active_UI { ..., disclaimer-> },
    inactive_OrderConfirm-> ${orderTexts},
    active_OrderConfirm-> ${orderTexts},
    vas->
}`;

/** Nothing for a service that the customer can't have. */
export async function getVasAndEnrichment(
  valueAddedServiceId: string,
): Promise<{ vas: ValueAddedService; vasEnrichment: VasEnrichment } | null> {
  const vas = await api.getValueAddedServiceDetails(valueAddedServiceId).GET();
  if (!vas) return null;
  if (!vas.sanityId) throw new Error(`SanityId is not set for value added service: ${vas.valueAddedServiceId}`);
  const vasEnrichment = await fetchSanityDocumentBySanityId<VasEnrichment | null>(vas.sanityId, vasEnrichmentQuery);
  if (!vasEnrichment) throw new Error(`No content defined in Sanity for: ${vas.valueAddedServiceId}`);
  return { vas, vasEnrichment };
}

const missing = '[?]';

/** What stands for the placeholders in the texts of the CMS. */
export const createVasReplacementMap = (
  { name, monthlyPrice, originalPrice, discount }: ValueAddedService,
  remainingDays: (days: number) => string,
  now?: number,
): ReplacementMap =>
  new Map([
    [
      'remainingDiscountPeriod',
      discount ? remainingDays(getDaysRemaining(tavikDateToDate(discount.endDate), now)) : missing,
    ],
    ['productPrice', formatPrice(getPrice(monthlyPrice))],
    ['originalPrice', formatPrice(getPrice(originalPrice))],
    ['productName', name || missing],
  ]);

// No screen uses the ones below.

export const isTavikTryggFamilie = isOneOf(ValueAddedServiceId.TavikTryggFamilie);

export const isTavikTryggStandalone = isOneOf(ValueAddedServiceId.TavikTryggStandalone);
