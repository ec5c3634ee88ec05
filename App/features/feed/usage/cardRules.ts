import { getOvrinFlags, isWorking } from '@/features/dataproducts';
import { tavikDateToDate } from '@/foundation/dates';
import {
  isMbbWeekly,
  isRolloverGiftingEnabled,
  isSubscriptionActive,
  isTavikJuniorSubscription,
  isThrottled,
  isUnlimitedSubscription,
  isValidGiftRequester,
} from '@/foundation/subscriptions';
import type {
  OvrinProduct,
  OvrinSubscriptionService,
  SubscriptionListItem,
} from '@/session/queries/generated/subscriptions';

/** Undefined while it isn't known whether there is one. */
type Service = OvrinSubscriptionService | null | undefined;

/** The threshold is the share of data left, in per cent, at which buying more is suggested. */
export function shouldSuggestTopUp(subscription: SubscriptionListItem, threshold: number): boolean {
  const { name, subscriptionType, dataLookupFailed, totalRemainingDataPercentage } = subscription;
  if (dataLookupFailed) return false;
  const canBuyMore =
    !isMbbWeekly(name) && !isTavikJuniorSubscription(subscriptionType) && !isUnlimitedSubscription(subscriptionType);
  return isThrottled(subscription) || (canBuyMore && (totalRemainingDataPercentage ?? 100) <= threshold);
}

/** The campaign whose texts are needed to offer Ovrin. */
export function offeredCampaign(service: Service): string | undefined {
  const { isAllowedToView, hasActiveOvrin } = getOvrinFlags(service);
  return (isAllowedToView && !hasActiveOvrin && service?.offering?.campaignInformation?.id) || undefined;
}

/** While Ovrin's own record isn't known, the subscription's entry in the list tells. */
export const hasOvrin = (subscription: SubscriptionListItem, service: Service): boolean =>
  service === undefined ? !!subscription.hasOvrin : getOvrinFlags(service).hasActiveOvrin;

/** Whether data on the operator's own network goes on at full speed once that of the plan is used up. */
export const hasFreeData = (subscription: SubscriptionListItem, service: Service): boolean =>
  hasOvrin(subscription, service) && (!service?.product || isWorking(service.product));

/** A lower price for a time, as long as it lasts. None if the product ends no later: no higher price follows then. */
export function campaignOf(product: OvrinProduct | null | undefined, now: number) {
  const { discountEndDate, originalPrice } = product?.priceInformation ?? {};
  if (!product || !discountEndDate) return undefined;
  const end = tavikDateToDate(discountEndDate, true).getTime();
  const endsWithProduct = product.endDate && tavikDateToDate(product.endDate, true).getTime() <= end;
  return end <= now || endsWithProduct ? undefined : { endDate: discountEndDate, priceAfter: originalPrice };
}

/** What the card shows below the usage itself. */
export function usageCardParts(
  subscription: SubscriptionListItem,
  service: Service,
  { showTopUpButton, hasEnrichment }: { showTopUpButton: boolean; hasEnrichment: boolean },
) {
  const { isAllowedToView, isAllowedToViewRestricted, isCampaignOffering } = getOvrinFlags(service);
  const hasActiveOvrin = hasOvrin(subscription, service);
  const isActive = isSubscriptionActive(subscription);
  const isOffered = isAllowedToView && !hasActiveOvrin && !isTavikJuniorSubscription(subscription.subscriptionType);
  const hasCampaign = isAllowedToViewRestricted && !hasActiveOvrin && isCampaignOffering && hasEnrichment;
  const canGive = isRolloverGiftingEnabled(subscription);
  const canAsk = isValidGiftRequester(subscription);
  return {
    details: isActive,
    ovrin: hasActiveOvrin && isActive,
    voiceRoaming: !!subscription.hasRoamingPackage && isActive,
    separator: !subscription.services && (isOffered || showTopUpButton || canGive || canAsk),
    campaign: hasCampaign,
    addOvrin: isOffered && !hasCampaign,
    topUp: showTopUpButton,
    gifting: canGive && !showTopUpButton,
    askForData: canAsk,
  };
}
