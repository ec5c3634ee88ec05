import type { SubscriptionListItem } from '../../../foundation/records';
import { getSubscriptionRoles } from '../../../foundation/subscriptions';
import { Permission, ServiceStatus } from '../../../foundation/vocabulary';
import { type StringTypes, useStrings } from '../../../localization';
import { useIsB2B, useIsFullLoginOffered } from '../../../session/hooks';
import { FullLoginNotice } from '../../../ui/FullLoginNotice';
import { SectionInfoBox } from '../../../ui/InfoBox';
import { useFrozenNotice } from '../../../ui/useFrozenNotice';

type SubscriptionRoles = {
  isSubscriptionUser?: boolean | null;
  isSubscriptionOwner?: boolean | null;
  isBusinessSubscription?: boolean | null;
};

type Change = {
  /** The verdict on what the screen offers to do. */
  canOrderOrCancel: Permission;
  /** As it was loaded: after a success it tells what the change was. */
  status: ServiceStatus;
  success: boolean;
  /** The success was a change of values. */
  changeSuccess: boolean;
};

export type ServiceStatusInput = Change & { subscriptionRoles: SubscriptionRoles; frozenNotice?: string };

type Notice = { title?: string; text: string };

export function serviceStatusNotice(
  { canOrderOrCancel, subscriptionRoles, frozenNotice, status, success, changeSuccess }: ServiceStatusInput,
  { Settings, ServiceCategory }: Pick<StringTypes, 'Settings' | 'ServiceCategory'>,
): Notice | undefined {
  if (success) {
    if (status !== ServiceStatus.active) return { text: Settings.activating };
    return { text: changeSuccess ? Settings.changing : Settings.deactivating };
  }
  if (status === ServiceStatus.assigning) return { text: Settings.activating };
  if (status === ServiceStatus.terminating) return { text: Settings.deactivating };
  if (canOrderOrCancel === Permission.notAllowedDueToSubscriptionRequirement) {
    const { header, description } = ServiceCategory.costcontrol;
    return { title: header, text: description };
  }
  if (canOrderOrCancel === Permission.invalidSubscriptionStatus && frozenNotice) return { text: frozenNotice };
  if (canOrderOrCancel === Permission.allowed) return undefined;
  if (canOrderOrCancel !== Permission.missingRole) return { text: Settings.not_allowed };
  const { isSubscriptionUser, isSubscriptionOwner, isBusinessSubscription } = subscriptionRoles;
  if (!isBusinessSubscription && !isSubscriptionOwner) return { text: Settings.only_owner };
  return { text: isSubscriptionUser ? Settings.not_allowed : Settings.only_user };
}

/** Tells what is happening to a service, or why the user can't change it. */
export function ServiceStatusInfo({ subscription, ...change }: Change & { subscription?: SubscriptionListItem }) {
  const strings = useStrings();
  const frozenNotice = useFrozenNotice(subscription);
  const isFullLoginOffered = useIsFullLoginOffered();
  const isB2B = useIsB2B();
  if (isFullLoginOffered && !isB2B && change.canOrderOrCancel === Permission.missingRole) {
    return <FullLoginNotice about="subscription_settings" />;
  }

  const subscriptionRoles = getSubscriptionRoles(subscription);
  const notice = serviceStatusNotice({ ...change, subscriptionRoles, frozenNotice }, strings);
  return notice ? <SectionInfoBox isOutcome={change.success} {...notice} /> : null;
}
