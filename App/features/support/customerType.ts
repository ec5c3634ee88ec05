/*
 * Works out from the subscriptions whether a customer is private, business or both, and maps that
 * type to a contact point and an FAQ audience. Mobile broadband is asked about separately and has
 * no effect on the type.
 */
import type { SubscriptionListItem } from '@/foundation/records';
import { isMbbSubscription } from '@/foundation/subscriptions';
import { ContactPoint, CustomerType } from '@/foundation/vocabulary';

type Subscriptions = readonly Pick<SubscriptionListItem, 'isBusinessSubscription' | 'productType'>[] | null | undefined;

/** Somebody of whom nothing is known may be either, and so counts as both. */
export function getCustomerType(subscriptions: Subscriptions): CustomerType {
  // Holds the distinct answers: two consumers give {false}, a mixture gives both values, and a
  // missing or empty list gives none. Only a size of 1 is a clear answer. A missing flag counts as
  // private.
  const isBusiness = new Set(subscriptions?.map(({ isBusinessSubscription }) => Boolean(isBusinessSubscription)));
  if (isBusiness.size !== 1) return CustomerType.ComboPrivateBusiness;
  return isBusiness.has(true) ? CustomerType.Business : CustomerType.Private;
}

export const isMbbCustomer = (subscriptions: Subscriptions): boolean =>
  Boolean(subscriptions?.some((subscription) => isMbbSubscription(subscription)));

/**
 * `Record` makes the compiler demand an entry for each customer type, so a new one can't be
 * forgotten here.
 */
export const contactPointOf: Record<CustomerType, ContactPoint> = {
  [CustomerType.Private]: ContactPoint.SupportB2c,
  [CustomerType.Business]: ContactPoint.SupportB2b,
  [CustomerType.ComboPrivateBusiness]: ContactPoint.SupportCombo,
};

/**
 * The value and the type share a name, so it reads like an enum while plain strings such as 'all'
 * fit too.
 */
export const FaqCustomerType = { Private: 'private', Business: 'business', All: 'all' } as const;
export type FaqCustomerType = (typeof FaqCustomerType)[keyof typeof FaqCustomerType];

const faqCustomerTypes: Record<CustomerType, FaqCustomerType> = {
  [CustomerType.Private]: FaqCustomerType.Private,
  [CustomerType.Business]: FaqCustomerType.Business,
  [CustomerType.ComboPrivateBusiness]: FaqCustomerType.All,
};
export const mapToFaqCustomerType = (customerType: CustomerType): FaqCustomerType => faqCustomerTypes[customerType];
