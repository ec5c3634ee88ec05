import type { KnownAddOn } from './useKnownAddOns';
import { isActivatedByCustomerCare } from './valueAddedService';

/** Nobody is `null`. Without a number to go by, it may be theirs. */
export type CustomerNumber = string | null | undefined;

export const isOf = ({ customerConnections }: KnownAddOn, customerNumber: CustomerNumber): boolean =>
  customerNumber === undefined ||
  Boolean(customerConnections?.some((connection) => connection.customerNumber === customerNumber));

/** The services of these customers that are on, and what was just ordered or ended; owners see what they have lost, too. */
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
