import { cannotChangeDueToInvalidSubscriptionStatusReason, type NotAllowedReason } from '@/features/ordering';
import type { SubscriptionListItem } from '@/foundation/records';
import { Permission, ServiceStatus } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import type { SecondarySimService } from './simCard';

type Reason = Pick<NotAllowedReason, 'message'> & Partial<NotAllowedReason>;

interface Cancellation {
  subscription: Pick<SubscriptionListItem, 'status' | 'isBusinessSubscription' | 'isSubscriptionOwner'>;
  secondarySimService: Pick<SecondarySimService, 'canOrderOrCancel' | 'status'> | undefined;
  /** What the user knows the SIM as. */
  typeName: string;
  isAdminForCustomer: boolean;
  strings: StringTypes;
}

/** Why a secondary SIM can't be cancelled, or null when it can. */
export function getCancelProhibitReasonOrNull(cancellation: Cancellation): Reason | null {
  const { subscription, secondarySimService: service, typeName, strings } = cancellation;
  const texts = strings.CancelSecondarySim;
  if (!service) return { message: texts.serviceError };
  switch (service.canOrderOrCancel) {
    case Permission.allowed:
      return statusReason(service.status, typeName, texts);
    case Permission.missingRole:
      return missingRoleReason(cancellation);
    case Permission.cannotChangePrioritySubscription:
      return { message: texts.mobilePriority(typeName), showContactCustomerService: true };
    case Permission.invalidSubscriptionStatus:
      return cannotChangeDueToInvalidSubscriptionStatusReason(subscription, strings);
    default:
      return { message: texts.notAllowed(typeName) };
  }
}

function missingRoleReason({ subscription, typeName, isAdminForCustomer, strings }: Cancellation): Reason {
  const { isBusinessSubscription, isSubscriptionOwner } = subscription;
  const texts = strings.CancelSecondarySim;
  if (isBusinessSubscription && !isAdminForCustomer) {
    return { message: texts.adminsOnly(typeName), showAdministrators: true };
  }
  if (isBusinessSubscription || isSubscriptionOwner) return { message: texts.generalError(typeName) };
  return { message: texts.ownerOnly(typeName), showSetOwnerHelp: true };
}

function statusReason(status: string, typeName: string, texts: StringTypes['CancelSecondarySim']): Reason | null {
  switch (status) {
    case ServiceStatus.inactive:
    case ServiceStatus.terminated:
      return { message: texts.terminated(typeName) };
    case ServiceStatus.assigning:
      return { message: texts.activating(typeName) };
    case ServiceStatus.terminating:
      return { message: texts.deactivating(typeName) };
    default:
      return null;
  }
}

interface Order {
  subscription: Pick<SubscriptionListItem, 'status' | 'isBusinessSubscription' | 'isSubscriptionOwner' | 'ownername'>;
  secondarySimService: Pick<SecondarySimService, 'canOrderOrCancel'> | undefined;
  /** What the order calls the SIM. */
  name: string;
  /** Nothing while it isn't known. */
  isAdminForCustomer: boolean | undefined;
  strings: StringTypes;
}

/** Why the user can't order a secondary SIM of a kind, or null when that is allowed. */
export function getOrderProhibitMessageOrNull(order: Order): string | null {
  const { subscription, secondarySimService: service, name, isAdminForCustomer, strings } = order;
  const { isBusinessSubscription, isSubscriptionOwner, ownername } = subscription;
  const texts = strings.OrderSecondarySim.prohibitReasons;
  switch (service?.canOrderOrCancel) {
    case undefined:
      return texts.noSecondarySimService;
    case Permission.allowed:
      return null;
    case Permission.missingRole:
      if (isBusinessSubscription && isAdminForCustomer === false) return texts.adminsOnly(name);
      if (isBusinessSubscription || isSubscriptionOwner) return texts.cannotOrder(name);
      return texts.ownersOnly(ownername, name);
    case Permission.cannotChangePrioritySubscription:
      return texts.mobilePriority(name);
    case Permission.invalidSubscriptionStatus:
      return cannotChangeDueToInvalidSubscriptionStatusReason(subscription, strings).message;
    case Permission.notAllowedDueToSubscriptionRequirement:
      return texts.notAllowedSub(name);
    default:
      return texts.notAllowed(name);
  }
}

interface SmsForwarding {
  subscription: Pick<SubscriptionListItem, 'status'>;
  secondarySimService: Pick<SecondarySimService, 'canChange' | 'canOrderOrCancel' | 'status'> | undefined;
  strings: StringTypes;
}

/** Why the SMS forwarding to a twin SIM can't be changed, or null when it can. */
export function getProhibitSmsForwardingOrNull(change: SmsForwarding): Reason | null {
  const { subscription, secondarySimService, strings } = change;
  const texts = strings.ChangeSmsForwarding;
  if (!secondarySimService) return { message: texts.serviceError };
  const { canChange, canOrderOrCancel, status } = secondarySimService;
  if (canChange === Permission.cannotChangePrioritySubscription) {
    return { message: texts.mobilePriority, showContactCustomerService: true };
  }
  if (canOrderOrCancel === Permission.invalidSubscriptionStatus) {
    return cannotChangeDueToInvalidSubscriptionStatusReason(subscription, strings);
  }
  if (canChange !== Permission.allowed) return { message: texts.unauthorized, showContactCustomerService: true };
  if (status === ServiceStatus.assigning) return { message: texts.assigning };
  if (status === ServiceStatus.inactive || status === ServiceStatus.terminated) return { message: texts.inactiveSim };
  return null;
}
