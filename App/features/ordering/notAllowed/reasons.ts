import { upperFirst } from '@/foundation/formatting';
import type { ServiceViewModel, SubscriptionInfo, SubscriptionListItem } from '@/foundation/records';
import { Permission, ServiceStatus } from '@/foundation/vocabulary';
import type { StringTypes } from '@/localization';
import { getStatusNotice } from '@/ui/boxes/useStatusNotice';

/** Why an order or a change is refused, and what may help. */
export interface NotAllowedReason {
  message: string;
  testID: string;
  showSetOwnerHelp: boolean;
  showSetUserHelp: boolean;
  /** Only the company's administrators can do it. `ChangeOrderProhibited` names them if it gets the subscription. */
  showAdministrators: boolean;
  showContactCustomerService: boolean;
}

export const defaultNotAllowedReasonValues: NotAllowedReason = {
  message: '',
  testID: '',
  showSetOwnerHelp: false,
  showSetUserHelp: false,
  showAdministrators: false,
  showContactCustomerService: false,
};

const reason = (message: string, values: Partial<NotAllowedReason> = {}): NotAllowedReason => ({
  ...defaultNotAllowedReasonValues,
  ...values,
  message,
});

/** A service, an add-on or an offering, with the server's verdicts. */
type OrderableItem = Pick<ServiceViewModel, 'canOrderOrCancel' | 'canChange'>;
type Subscription = SubscriptionInfo | SubscriptionListItem;

/** The rules that a caller can leave out. */
export const NotAllowedCheck = {
  PrioritySubscription: 1,
  InvalidSubscriptionStatus: 2,
  InsufficientRemainingCredit: 3,
  MissingRole: 4,
  SubscriptionRequirement: 5,
  ServiceStatuses: 6,
} as const;
export type NotAllowedCheck = (typeof NotAllowedCheck)[keyof typeof NotAllowedCheck];

export const isServiceType = (item: object): item is ServiceViewModel =>
  'attributes' in item && 'isInCostLimitingBarringServices' in item;

export const isSubscriptionListItemType = (subscription: object): subscription is SubscriptionListItem =>
  'usageLookupFailed' in subscription && 'name' in subscription;

export const isNotAllowed = (item: OrderableItem): boolean => !isReason(item, Permission.allowed);

export const isReason = ({ canOrderOrCancel, canChange }: OrderableItem, permission: Permission): boolean =>
  canOrderOrCancel === permission || canChange === permission;

export const isReasonPrioritySubscription = (item: OrderableItem): boolean =>
  isReason(item, Permission.cannotChangePrioritySubscription);
export const isReasonInvalidSubscriptionStatus = (item: OrderableItem): boolean =>
  isReason(item, Permission.invalidSubscriptionStatus);
export const isReasonInsufficientRemainingCredit = (item: OrderableItem): boolean =>
  isReason(item, Permission.insufficientRemainingCredit);
export const isReasonMissingRole = (item: OrderableItem): boolean => isReason(item, Permission.missingRole);
export const isReasonSubscriptionRequirement = (item: OrderableItem): boolean =>
  isReason(item, Permission.notAllowedDueToSubscriptionRequirement);

export const isServiceIncludedInCostControlBundle = (
  service: Pick<ServiceViewModel, 'isInCostLimitingBarringServices'>,
): boolean => Boolean(service.isInCostLimitingBarringServices);

export const cannotChangeDueToPrioritySubscriptionReason = ({ OrdersAndActivations }: StringTypes) =>
  reason(OrdersAndActivations.prohibitReasons.mobilePriority, { showContactCustomerService: true });

export function cannotChangeDueToInvalidSubscriptionStatusReason(
  { status }: Pick<Subscription, 'status'>,
  strings: StringTypes,
): NotAllowedReason {
  return reason(getStatusNotice(status, strings), { showContactCustomerService: status !== 'assigning' });
}

export const cannotChangeDueToInsufficientRemainingCreditReason = (
  name: string,
  { OrdersAndActivations }: StringTypes,
): NotAllowedReason =>
  reason(OrdersAndActivations.prohibitReasons.insufficientCredits(name), { showContactCustomerService: true });

/** The server does not always tell whose subscription it is. */
const withoutEmptyBrackets = (text: string) => text.replace(' ()', '');

export function cannotChangeDueToNotOwnerOfPrivateSubscription(
  name: string,
  { ownername }: Pick<Subscription, 'ownername'>,
  { OrdersAndActivations }: StringTypes,
): NotAllowedReason {
  const message = withoutEmptyBrackets(OrdersAndActivations.prohibitReasons.onlyOwner(name, ownername ?? ''));
  return reason(message, { showSetOwnerHelp: true, testID: 'notOwner' });
}

export const cannotChangeDueToNotAdminOfBusinessSubscriptions = (
  name: string,
  { OrdersAndActivations }: StringTypes,
): NotAllowedReason => reason(OrdersAndActivations.prohibitReasons.noAdmin(name), { showAdministrators: true });

export function cannotChangeDueToNotUserOfSubscription(
  name: string,
  { username }: Pick<Subscription, 'username'>,
  { OrdersAndActivations }: StringTypes,
): NotAllowedReason {
  const message = withoutEmptyBrackets(OrdersAndActivations.prohibitReasons.onlyUser(name, username ?? ''));
  return reason(message, { showSetUserHelp: true });
}

export function getMissingRoleReason(
  strings: StringTypes,
  name: string,
  subscription: Subscription,
  { isAdminForCustomer = false }: Pick<NotAllowedOptions, 'isAdminForCustomer'> = {},
): NotAllowedReason {
  const { isBusinessSubscription, isSubscriptionOwner, isSubscriptionUser } = subscription;
  if (!isBusinessSubscription && !isSubscriptionOwner) {
    return cannotChangeDueToNotOwnerOfPrivateSubscription(name, subscription, strings);
  }
  if (isBusinessSubscription && !isAdminForCustomer) {
    return cannotChangeDueToNotAdminOfBusinessSubscriptions(name, strings);
  }
  if (isSubscriptionUser) return reason(strings.OrdersAndActivations.prohibitReasons.general);
  return cannotChangeDueToNotUserOfSubscription(name, subscription, strings);
}

const planOf = (subscription: Subscription) =>
  (isSubscriptionListItemType(subscription) && subscription.name) || subscription.subscriptionTypeName || '';

export const cannotChangeDueToSubscriptionRequirements = (
  name: string,
  subscription: Subscription,
  { OrdersAndActivations }: StringTypes,
): NotAllowedReason => reason(OrdersAndActivations.prohibitReasons.subscriptionRequirement(name, planOf(subscription)));

export const cannotChangeDueToBeingIncludedInCostControlBundle = ({ ServiceCategory }: StringTypes): NotAllowedReason =>
  reason(ServiceCategory.costcontrol.locked_by.cost_control);

function subscriptionRequirement(
  item: OrderableItem,
  subscription: Subscription,
  strings: StringTypes,
  textualName?: string,
): NotAllowedReason {
  if (isServiceType(item) && isServiceIncludedInCostControlBundle(item)) {
    return cannotChangeDueToBeingIncludedInCostControlBundle(strings);
  }
  const { OrdersAndActivations, Settings, Speech } = strings;
  const { this_masculine, this_neuter } = Speech.persons_and_things.determiners;
  const name = isServiceType(item)
    ? `${this_masculine} ${Settings.setting}`
    : `${this_neuter} ${OrdersAndActivations.this_subscription}`;
  return cannotChangeDueToSubscriptionRequirements(textualName ?? upperFirst(name), subscription, strings);
}

function serviceStatus(item: OrderableItem, { OrdersAndActivations, Settings }: StringTypes) {
  if (!isServiceType(item)) return undefined;
  const { assigning, terminating } = OrdersAndActivations.prohibitReasons;
  const name = upperFirst(Settings.setting);
  if (item.status === ServiceStatus.assigning) return reason(assigning(name));
  if (item.status === ServiceStatus.terminating) return reason(terminating(name));
  return undefined;
}

export interface NotAllowedOptions {
  /** What the texts call the thing that is refused. */
  textualName?: string;
  excludeChecks?: readonly NotAllowedCheck[];
  isAdminForCustomer?: boolean;
}

/** The reasons that all orders and changes have in common; nothing when none of them applies. */
export function getCommonIOrderableChangeNotAllowedReason(
  item: OrderableItem,
  subscription: Subscription,
  strings: StringTypes,
  { textualName, excludeChecks = [], isAdminForCustomer = false }: NotAllowedOptions = {},
): NotAllowedReason | undefined {
  const { OrdersAndActivations, Settings } = strings;
  const name = textualName ?? (isServiceType(item) ? Settings.setting : OrdersAndActivations.this_subscription);
  const isChecked = (check: NotAllowedCheck) => !excludeChecks.includes(check);

  if (isChecked(NotAllowedCheck.PrioritySubscription) && isReasonPrioritySubscription(item)) {
    return cannotChangeDueToPrioritySubscriptionReason(strings);
  }
  if (isChecked(NotAllowedCheck.InvalidSubscriptionStatus) && isReasonInvalidSubscriptionStatus(item)) {
    return cannotChangeDueToInvalidSubscriptionStatusReason(subscription, strings);
  }
  if (isChecked(NotAllowedCheck.InsufficientRemainingCredit) && isReasonInsufficientRemainingCredit(item)) {
    return cannotChangeDueToInsufficientRemainingCreditReason(name, strings);
  }
  if (isChecked(NotAllowedCheck.MissingRole) && isReasonMissingRole(item)) {
    return getMissingRoleReason(strings, name, subscription, { isAdminForCustomer });
  }
  if (isChecked(NotAllowedCheck.SubscriptionRequirement) && isReasonSubscriptionRequirement(item)) {
    return subscriptionRequirement(item, subscription, strings, textualName);
  }
  return isChecked(NotAllowedCheck.ServiceStatuses) ? serviceStatus(item, strings) : undefined;
}

// No screen uses the ones below.

export const isIOrderableType = (record: object): record is OrderableItem =>
  'canOrderOrCancel' in record && 'canChange' in record;

export const isSubscriptionInfoType = (subscription: object): subscription is SubscriptionInfo =>
  'subscriptionTypeName' in subscription && 'canBeDisplayedInPhoneBook' in subscription;

export const canToggleService = ({ canBeToggled }: Pick<ServiceViewModel, 'canBeToggled'>): boolean =>
  canBeToggled === Permission.allowed;
