import type { KnownAddOn } from './useKnownAddOns';
import { isActivatedByCustomerCare } from './valueAddedService';

export const isConnectedTo = ({ customerConnections }: KnownAddOn, customerNumber: string | undefined): boolean =>
  !!customerNumber && !!customerConnections?.some((connection) => connection.customerNumber === customerNumber);

/** Without a number to go by, it may be. */
const isOf = (vas: KnownAddOn, customerNumber: string | undefined) =>
  !customerNumber || isConnectedTo(vas, customerNumber);

/** The customer's own services that are on; owners see those that they have lost or just ordered, too. */
export const getShownServices = (
  services: readonly KnownAddOn[],
  customerNumber: string | undefined,
  isOwner: boolean,
): KnownAddOn[] =>
  services.filter(
    (vas) =>
      (vas.isActive && isOf(vas, customerNumber)) || (isOwner && (vas.isPending || isActivatedByCustomerCare(vas))),
  );

export const getBuyableServices = (services: readonly KnownAddOn[]): KnownAddOn[] =>
  services.filter((vas) => !vas.isActive && !vas.isPending && !isActivatedByCustomerCare(vas));
