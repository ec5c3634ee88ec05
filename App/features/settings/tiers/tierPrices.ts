import { getPrice } from '@/foundation/prices';
import type { SubscriptionServiceOfferingItem } from '@/foundation/records';
import type { StringTypes } from '@/localization';

/** The tier that the subscription has, and the one that is chosen: the same until the user chooses another. */
export function getTierChoice(tiers: readonly SubscriptionServiceOfferingItem[] | null | undefined, chosenId?: string) {
  const current = tiers?.find(({ isAssigned }) => isAssigned);
  return { current, selected: tiers?.find(({ id }) => id === chosenId) ?? current };
}

type Tier = Pick<SubscriptionServiceOfferingItem, 'priceInformation'> | undefined;

/** What a change of tier does to the monthly price; companies are told prices without VAT. */
export function getTierChangePrices(
  { from, to, planPrice }: { from: Tier; to: Tier; planPrice: number },
  isBusinessSubscription: boolean,
) {
  const [before, after] = [from, to].map((tier) => getPrice(tier?.priceInformation?.price, isBusinessSubscription));
  return { increase: (after ?? 0) - (before ?? 0), total: planPrice + (after ?? 0) };
}

type Texts = Pick<
  StringTypes['OrderSubscription']['confirm'],
  'subscriptionServiceOfferingPriceIncrease' | 'subscriptionServiceOfferingPriceReduction'
>;

export const describePriceChange = (increase: number, texts: Texts): string =>
  increase > 0
    ? texts.subscriptionServiceOfferingPriceIncrease(increase)
    : texts.subscriptionServiceOfferingPriceReduction(-increase);
