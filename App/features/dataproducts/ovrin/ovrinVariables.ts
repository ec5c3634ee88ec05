import { createReplacementMapVariable, type Variables } from '@/cms/replacements';
import { getUsageCountProps } from '@/foundation/dataAmounts';
import { formatDate, getTimeRemaining, type TimeLeftStrings, tavikDateToDate } from '@/foundation/dates';
import { formatAmount, formatPhoneNumber, getSubscriptionName } from '@/foundation/formatting';
import { getPrice } from '@/foundation/prices';
import type { SubscriptionListItem } from '@/foundation/records';
import { CounterTypes, DateFormatType } from '@/foundation/vocabulary';
import type { OvrinOffering, OvrinProduct, SubscriptionDataQuota } from '@/session/queries/generated/subscriptions';

type Quota = Pick<SubscriptionDataQuota, 'initialOvrinData' | 'remainingOvrinData'> | null;

const createVariables = (values: Record<string, string | undefined>): Variables =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => createReplacementMapVariable(name, value)));

function pricesOf({ name, priceInformation }: OvrinOffering | OvrinProduct, isBusiness: boolean) {
  const { price, originalPrice } = priceInformation;
  return {
    productName: name,
    productPrice: formatAmount(getPrice(price, isBusiness)),
    originalPrice: formatAmount(getPrice(originalPrice, isBusiness)),
  };
}

/** What is used of the product's own data, in whole gigabytes or megabytes. */
export function formatUsedData(quota: Quota): string {
  const total = quota?.initialOvrinData ?? 0;
  const used = Math.max(0, total - (quota?.remainingOvrinData ?? total));
  const { to, postfix } = getUsageCountProps(0, used, [1], CounterTypes.Data);
  return Math.round(to) + postfix;
}

/** The values for placeholders such as `{{productPrice}}` in the editors' texts, while the product is for sale. */
export const getOfferingVariables = (offering: OvrinOffering, isBusiness: boolean): Variables =>
  createVariables({
    ...pricesOf(offering, isBusiness),
    campaignEndDate: formatDate(offering.campaignInformation?.endDate, DateFormatType.LongDay),
  });

/** The same for a product that the subscription has. */
export function getProductVariables(
  product: OvrinProduct,
  { isBusinessSubscription, username, msisdn }: SubscriptionListItem,
  quota: Quota,
  strings: TimeLeftStrings,
  now: number,
): Variables {
  const { discountEndDate } = product.priceInformation;
  return createVariables({
    ...pricesOf(product, isBusinessSubscription),
    userName: getSubscriptionName({ username, msisdn }),
    msisdn: formatPhoneNumber(msisdn),
    ...(discountEndDate && {
      remainingDiscountPeriod: getTimeRemaining(tavikDateToDate(discountEndDate, true), strings, now),
    }),
    dataUsed: formatUsedData(quota),
  });
}
