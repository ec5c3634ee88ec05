import { upperFirst } from '../../../foundation/formatting';
import type { ServiceViewModel, SubscriptionInfo, SubscriptionListItem } from '../../../foundation/records';
import { subscriptionStatusLiteralMap } from '../../../foundation/subscriptions';
import { Permission, ServiceStatus } from '../../../foundation/vocabulary';
import type { StringTypes } from '../../../localization';

/** Why an order or a change is refused, and what may help. */
export interface NotAllowedReason {
  message: string;
  testID: string;
  showSetOwnerHelp: boolean;
  showSetUserHelp: boolean;
  /** Only the company's administrators can do it: hand the subscription's id to the message. */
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
export type OrderableItem = Pick<ServiceViewModel, 'canOrderOrCancel' | 'canChange'>;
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

export const isReason = ({ canOrderOrCancel, canChange }: OrderableItem, permission: Permission): boolean =>
  canOrderOrCancel === permission || canChange === permission;

const isService = (item: OrderableItem): item is ServiceViewModel =>
  'attributes' in item && 'isInCostLimitingBarringServices' in item;

export const cannotChangeDueToPrioritySubscriptionReason = ({ OrdersAndActivations }: StringTypes) =>
  reason(OrdersAndActivations.prohibitReasons.mobilePriority, { showContactCustomerService: true });

export function cannotChangeDueToInvalidSubscriptionStatusReason(
  { status }: Pick<Subscription, 'status'>,
  { OrdersAndActivations, Commons }: StringTypes,
): NotAllowedReason {
  const label = subscriptionStatusLiteralMap(Commons).get(status) ?? status;
  return reason(OrdersAndActivations.prohibitReasons.invalidSubscriptionStatus(`"${label}"`), {
    showContactCustomerService: status !== 'assigning',
  });
}

/** The server does not always tell whose subscription it is. */
const withoutEmptyBrackets = (text: string) => text.replace(' ()', '');

function missingRole(
  name: string,
  { isBusinessSubscription, isSubscriptionOwner, isSubscriptionUser, ownername = '', username = '' }: Subscription,
  { OrdersAndActivations: { prohibitReasons } }: StringTypes,
  isAdminForCustomer: boolean,
): NotAllowedReason {
  if (!isBusinessSubscription && !isSubscriptionOwner) {
    const message = withoutEmptyBrackets(prohibitReasons.onlyOwner(name, ownername));
    return reason(message, { showSetOwnerHelp: true, testID: 'notOwner' });
  }
  if (isBusinessSubscription && !isAdminForCustomer) {
    return reason(prohibitReasons.noAdmin(name), { showAdministrators: true });
  }
  if (isSubscriptionUser) return reason(prohibitReasons.general);
  return reason(withoutEmptyBrackets(prohibitReasons.onlyUser(name, username)), { showSetUserHelp: true });
}

const planOf = (subscription: Subscription) =>
  ('usageLookupFailed' in subscription && subscription.name) || subscription.subscriptionTypeName || '';

function subscriptionRequirement(
  item: OrderableItem,
  subscription: Subscription,
  { OrdersAndActivations, ServiceCategory, Settings, Speech }: StringTypes,
  textualName?: string,
): NotAllowedReason {
  if (isService(item) && item.isInCostLimitingBarringServices) {
    return reason(ServiceCategory.costcontrol.locked_by.cost_control);
  }
  const { this_masculine, this_neuter } = Speech.persons_and_things.determiners;
  const name = isService(item)
    ? `${this_masculine} ${Settings.setting}`
    : `${this_neuter} ${OrdersAndActivations.this_subscription}`;
  const { prohibitReasons } = OrdersAndActivations;
  return reason(prohibitReasons.subscriptionRequirement(textualName ?? upperFirst(name), planOf(subscription)));
}

function serviceStatus(item: OrderableItem, { OrdersAndActivations, Settings }: StringTypes) {
  if (!isService(item)) return undefined;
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
  const name = textualName ?? (isService(item) ? Settings.setting : OrdersAndActivations.this_subscription);
  const applies = (check: NotAllowedCheck, permission: Permission) =>
    !excludeChecks.includes(check) && isReason(item, permission);

  if (applies(NotAllowedCheck.PrioritySubscription, Permission.cannotChangePrioritySubscription)) {
    return cannotChangeDueToPrioritySubscriptionReason(strings);
  }
  if (applies(NotAllowedCheck.InvalidSubscriptionStatus, Permission.invalidSubscriptionStatus)) {
    return cannotChangeDueToInvalidSubscriptionStatusReason(subscription, strings);
  }
  if (applies(NotAllowedCheck.InsufficientRemainingCredit, Permission.insufficientRemainingCredit)) {
    const message = OrdersAndActivations.prohibitReasons.insufficientCredits(name);
    return reason(message, { showContactCustomerService: true });
  }
  if (applies(NotAllowedCheck.MissingRole, Permission.missingRole)) {
    return missingRole(name, subscription, strings, isAdminForCustomer);
  }
  if (applies(NotAllowedCheck.SubscriptionRequirement, Permission.notAllowedDueToSubscriptionRequirement)) {
    return subscriptionRequirement(item, subscription, strings, textualName);
  }
  return excludeChecks.includes(NotAllowedCheck.ServiceStatuses) ? undefined : serviceStatus(item, strings);
}
