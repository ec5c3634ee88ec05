import type { SubscriptionListItem } from '../../../foundation/records';
import { Permission, ServiceStatus } from '../../../foundation/vocabulary';
import type { StringTypes } from '../../../localization';
import type { NotAllowedReason } from '../../ordering';
import type { SecondarySimService } from './simCard';

/** Nothing but the message counts unless it is said. */
type Reason = Pick<NotAllowedReason, 'message'> & Partial<NotAllowedReason>;

interface Cancellation {
  subscription: Pick<SubscriptionListItem, 'isBusinessSubscription' | 'isSubscriptionOwner'>;
  secondarySimService: Pick<SecondarySimService, 'canOrderOrCancel' | 'status'> | undefined;
  /** What the user knows the SIM as. */
  typeName: string;
  isAdminForCustomer: boolean;
  strings: StringTypes['CancelSecondarySim'];
}

/** Why a secondary SIM can't be cancelled, or null when it can. */
export function getCancelProhibitReasonOrNull(cancellation: Cancellation): Reason | null {
  const { secondarySimService: service, typeName, strings } = cancellation;
  if (!service) return { message: strings.serviceError };
  switch (service.canOrderOrCancel) {
    case Permission.allowed:
      return statusReason(service.status, typeName, strings);
    case Permission.missingRole:
      return missingRoleReason(cancellation);
    case Permission.cannotChangePrioritySubscription:
      return { message: strings.mobilePriority(typeName), showContactCustomerService: true };
    case Permission.invalidSubscriptionStatus:
      return { message: strings.inactive, showContactCustomerService: true };
    default:
      return { message: strings.notAllowed(typeName) };
  }
}

function missingRoleReason({ subscription, typeName, isAdminForCustomer, strings }: Cancellation): Reason {
  const { isBusinessSubscription, isSubscriptionOwner } = subscription;
  if (isBusinessSubscription && !isAdminForCustomer) {
    return { message: strings.adminsOnly(typeName), showAdministrators: true };
  }
  if (isBusinessSubscription || isSubscriptionOwner) return { message: strings.generalError(typeName) };
  return { message: strings.ownerOnly(typeName), showSetOwnerHelp: true };
}

function statusReason(status: string, typeName: string, strings: StringTypes['CancelSecondarySim']): Reason | null {
  switch (status) {
    case ServiceStatus.inactive:
    case ServiceStatus.terminated:
      return { message: strings.terminated(typeName) };
    case ServiceStatus.assigning:
      return { message: strings.activating(typeName) };
    case ServiceStatus.terminating:
      return { message: strings.deactivating(typeName) };
    default:
      return null;
  }
}

interface Order {
  subscription: Pick<SubscriptionListItem, 'isBusinessSubscription' | 'isSubscriptionOwner' | 'ownername'>;
  secondarySimService: Pick<SecondarySimService, 'canOrderOrCancel'> | undefined;
  /** What the order calls the SIM. */
  name: string;
  /** Nothing while it isn't known. */
  isAdminForCustomer: boolean | undefined;
  strings: StringTypes['OrderSecondarySim']['prohibitReasons'];
}

/** Why the user can't order a secondary SIM of a kind, or null when that is allowed. */
export function getOrderProhibitMessageOrNull(order: Order): string | null {
  const { subscription, secondarySimService: service, name, isAdminForCustomer, strings } = order;
  const { isBusinessSubscription, isSubscriptionOwner, ownername } = subscription;
  switch (service?.canOrderOrCancel) {
    case undefined:
      return strings.noSecondarySimService;
    case Permission.allowed:
      return null;
    case Permission.missingRole:
      if (isBusinessSubscription && isAdminForCustomer === false) return strings.adminsOnly(name);
      if (isBusinessSubscription || isSubscriptionOwner) return strings.cannotOrder(name);
      return strings.ownersOnly(ownername, name);
    case Permission.cannotChangePrioritySubscription:
      return strings.mobilePriority(name);
    case Permission.invalidSubscriptionStatus:
      return strings.notActive;
    case Permission.notAllowedDueToSubscriptionRequirement:
      return strings.notAllowedSub(name);
    default:
      return strings.notAllowed(name);
  }
}

interface SmsForwarding {
  secondarySimService: Pick<SecondarySimService, 'canChange' | 'canOrderOrCancel' | 'status'> | undefined;
  strings: StringTypes['ChangeSmsForwarding'];
}

/** Why the SMS forwarding to a twin SIM can't be changed, or null when it can. */
export function getProhibitSmsForwardingOrNull({ secondarySimService, strings }: SmsForwarding): Reason | null {
  if (!secondarySimService) return { message: strings.serviceError };
  const { canChange, canOrderOrCancel, status } = secondarySimService;
  if (canChange === Permission.cannotChangePrioritySubscription) {
    return { message: strings.mobilePriority, showContactCustomerService: true };
  }
  if (canOrderOrCancel === Permission.invalidSubscriptionStatus) {
    return { message: strings.inactive, showContactCustomerService: true };
  }
  if (canChange !== Permission.allowed) return { message: strings.unauthorized, showContactCustomerService: true };
  if (status === ServiceStatus.assigning) return { message: strings.assigning };
  if (status === ServiceStatus.inactive || status === ServiceStatus.terminated) return { message: strings.inactiveSim };
  return null;
}
