import type { KnownAddOn } from './useKnownAddOns';
import { isActivatedByCustomerCare } from './valueAddedService';

/**
 * `null` stands for nobody, who has no services. While the number isn't known it is undefined, and every service may be
 * this customer's.
 */
export type CustomerNumber = string | null | undefined;

export const isOf = ({ customerConnections }: KnownAddOn, customerNumber: CustomerNumber): boolean =>
  customerNumber === undefined ||
  Boolean(customerConnections?.some((connection) => connection.customerNumber === customerNumber));

/**
 * The active services of these customers, and all that were just ordered or ended. An owner also sees those that only
 * customer care can turn on again.
 */
export const getShownServices = (
  services: readonly KnownAddOn[],
  customerNumbers: readonly CustomerNumber[],
  isOwner: boolean,
): KnownAddOn[] =>
  services.filter(
    (vas) =>
      vas.isPending ||
      (vas.isActive && customerNumbers.some((customerNumber) => isOf(vas, customerNumber))) ||
      (isOwner && isActivatedByCustomerCare(vas)),
  );

export const getBuyableServices = (services: readonly KnownAddOn[]): KnownAddOn[] =>
  services.filter((vas) => !vas.isActive && !vas.isPending && !isActivatedByCustomerCare(vas));
