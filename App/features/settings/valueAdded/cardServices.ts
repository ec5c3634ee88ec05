import { isActivatedByCustomerCare, type ValueAddedService } from './valueAddedService';

/** The customer's own services that are on; owners see those that they have lost, too. */
export const getShownServices = (
  services: readonly ValueAddedService[],
  customerNumber: string | undefined,
  isOwner: boolean,
): ValueAddedService[] =>
  services.filter(
    (vas) =>
      (vas.isActive && vas.customerConnections?.some((connection) => connection.customerNumber === customerNumber)) ||
      (isOwner && isActivatedByCustomerCare(vas)),
  );

export const getBuyableServices = (services: readonly ValueAddedService[]): ValueAddedService[] =>
  services.filter((vas) => !vas.isActive && !isActivatedByCustomerCare(vas));
