import type { SubscriptionListItem } from '@/foundation/records';
import { getSubscriptionRoles } from '@/foundation/subscriptions';
import { Permission, ServiceStatus } from '@/foundation/vocabulary';
import { type StringTypes, useStrings } from '@/localization';
import { useIsB2B, useIsFullLoginOffered } from '@/session/store/hooks';
import { FullLoginNotice } from '@/ui/boxes/FullLoginNotice';
import { InfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { useStatusNotice } from '@/ui/boxes/useStatusNotice';

type SubscriptionRoles = {
  isSubscriptionUser?: boolean | null;
  isSubscriptionOwner?: boolean | null;
  isBusinessSubscription?: boolean | null;
};

type Change = {
  /** Whether the operator allows the change that the screen offers, or why not. */
  canOrderOrCancel: Permission;
  /** The status before the change: after a success it tells whether the service was turned on or off. */
  status: ServiceStatus;
  success: boolean;
  /** After a success: whether the values of the service were changed, and not the service turned on or off. */
  changeSuccess: boolean;
  /** Another service of its group can be turned on in its place. */
  isReplaceable?: boolean;
};

export type ServiceStatusInput = Change & { subscriptionRoles: SubscriptionRoles; statusNotice?: string };

type Notice = { title?: string; text: string };

export function serviceStatusNotice(
  {
    canOrderOrCancel,
    subscriptionRoles,
    statusNotice,
    status,
    success,
    changeSuccess,
    isReplaceable,
  }: ServiceStatusInput,
  { Settings, ServiceCategory, SmsCopy }: Pick<StringTypes, 'Settings' | 'ServiceCategory' | 'SmsCopy'>,
): Notice | undefined {
  if (success) {
    if (status !== ServiceStatus.active) return { text: Settings.activating };
    return { text: changeSuccess ? Settings.changing : Settings.deactivating };
  }
  if (status === ServiceStatus.assigning) return { text: Settings.activating };
  if (status === ServiceStatus.terminating) return { text: Settings.deactivating };
  const { mobilePriority, invalidStatus, insufficientFunds } = SmsCopy.prohibitReasons;
  const { header, description } = ServiceCategory.costcontrol;
  switch (canOrderOrCancel) {
    case Permission.allowed:
      return undefined;
    case Permission.missingRole:
      return { text: missingRoleText(subscriptionRoles, Settings) };
    case Permission.notAllowedDueToSubscriptionRequirement:
      return { title: header, text: description };
    case Permission.cannotChangePrioritySubscription:
      return { text: mobilePriority };
    case Permission.invalidSubscriptionStatus:
      return { text: statusNotice ?? invalidStatus };
    case Permission.insufficientRemainingCredit:
      return { text: insufficientFunds };
    default:
      return isReplaceable ? undefined : { text: Settings.not_allowed };
  }
}

function missingRoleText(
  { isSubscriptionUser, isSubscriptionOwner, isBusinessSubscription }: SubscriptionRoles,
  { only_owner, only_user, not_allowed }: StringTypes['Settings'],
): string {
  if (!isBusinessSubscription && !isSubscriptionOwner) return only_owner;
  return isSubscriptionUser ? not_allowed : only_user;
}

type ServiceStatusInfoProps = Change & {
  subscription?: SubscriptionListItem;
  /** Drawn within one service, and not above all of them. */
  isInside?: boolean;
};

/** Tells what is happening to a service, or why the user can't change it. */
export function ServiceStatusInfo({ subscription, isInside = false, ...change }: ServiceStatusInfoProps) {
  const strings = useStrings();
  const statusNotice = useStatusNotice(subscription);
  const isFullLoginOffered = useIsFullLoginOffered();
  const isB2B = useIsB2B();
  if (isFullLoginOffered && !isB2B && change.canOrderOrCancel === Permission.missingRole) {
    return <FullLoginNotice about="subscription_settings" />;
  }

  const subscriptionRoles = getSubscriptionRoles(subscription);
  const notice = serviceStatusNotice({ ...change, subscriptionRoles, statusNotice }, strings);
  const Box = isInside ? InfoBox : SectionInfoBox;
  return notice ? <Box isOutcome={change.success} {...notice} /> : null;
}
