import { formatPhoneNumber } from '@/foundation/formatting';
import type { ScreenFor } from '@/foundation/navigation';
import {
  getSubscriptionClassifications,
  isEligibleForChangeOwnershipMerge,
  isEligibleForChangeOwnershipSplit,
  shouldPresentUnfreezeOption,
} from '@/foundation/subscriptions';
import type { StringTypes } from '@/localization';
import type { SubscriptionInfo, SubscriptionListItem } from '@/session/queries/generated/subscriptions';

export interface HubRow {
  label: string;
  /** The screen that it leads to, always told the subscription's id. */
  route: ScreenFor<{ subscriptionId: number; title: string }>;
  params?: { title: string };
}

export interface Hub {
  subscription: SubscriptionListItem;
  /** Missing when it is late or could not be loaded. */
  subscriptionInfo: SubscriptionInfo | null | undefined;
  isOtpLogin: boolean;
  isSimBindingEnabled: boolean;
  /** An emoji behind the label that leads to other plans, to draw the eye. */
  callout?: string | null;
  canChangeOwnership: boolean;
  canCancel: boolean;
}

type Texts = StringTypes['SubscriptionDetails']['info'];

const shown = (rows: (HubRow | false)[]): HubRow[] => rows.filter((row) => row !== false);

/** The list of subscriptions stands in when the detailed record is missing: it has the same fields for the rows. */
const recordOf = ({ subscriptionInfo, subscription }: Hub) => subscriptionInfo ?? subscription;

export function subscriptionRows(hub: Hub, texts: Texts): HubRow[] {
  const { subscription, isOtpLogin, isSimBindingEnabled, callout } = hub;
  const isJuniorsCode = isOtpLogin && getSubscriptionClassifications(recordOf(hub)).isTavikJuniorSubscription;
  const changePlan = [texts.change_subscription, callout].filter(Boolean).join(' ');
  return shown([
    !isOtpLogin &&
      shouldPresentUnfreezeOption(subscription) && { label: texts.unfreeze_subscription, route: 'UnfreezeScreen' },
    !isJuniorsCode && { label: changePlan, route: 'ChangeSubscription' },
    { label: texts.mobile_services, route: 'SubscriptionMobileServices' },
    !isJuniorsCode && { label: texts.barring_settings, route: 'SubscriptionBarring' },
    { label: texts.sim_settings, route: 'Subscription.Details.SimCards' },
    isSimBindingEnabled && { label: texts.add_on_services, route: 'SimBinding' },
  ]);
}

/** Nothing of the user can be changed with a one-time code. */
export function userRows(hub: Hub, texts: Texts): HubRow[] {
  const { subscription, subscriptionInfo, isOtpLogin, canChangeOwnership } = hub;
  if (isOtpLogin) return [];
  const { isSubscriptionOwner, isSubscriptionUser } = subscription;
  const hasPerson = !getSubscriptionClassifications(recordOf(hub)).isMBBSubscription;
  return shown([
    hasPerson && isSubscriptionOwner && { label: texts.change_subscription_user, route: 'Subscription.ChangeUser' },
    hasPerson &&
      isSubscriptionUser &&
      !isSubscriptionOwner && {
        label: texts.change_subscription_user_address,
        route: 'Subscription.ChangeUserAddress',
      },
    canChangeOwnership &&
      isEligibleForChangeOwnershipSplit(subscription) && {
        label: texts.request_ownership,
        route: 'Subscription.NewOwnerInitChangeOwnership',
      },
    canChangeOwnership &&
      isEligibleForChangeOwnershipMerge(subscription) && {
        label: texts.change_ownership,
        route: 'Subscription.OwnerInitChangeOwnership',
      },
    { label: texts.personalize, route: 'Personalize', params: { title: formatPhoneNumber(recordOf(hub).msisdn) } },
    subscriptionInfo?.canBeDisplayedInPhoneBook !== false && {
      label: texts.phonebook_settings,
      route: 'PhoneBookScreen',
    },
  ]);
}

export const businessRows = (hub: Hub, texts: Texts): HubRow[] =>
  recordOf(hub).isBusinessSubscription
    ? [
        { label: texts.duvureduveve, route: 'DuvureduveveSettings' },
        { label: texts.additional_services, route: 'B2BAdditionalServices' },
      ]
    : [];

export const cancelRows = ({ subscription, isOtpLogin, canCancel }: Hub, texts: Texts): HubRow[] =>
  canCancel && !isOtpLogin && !subscription.isBusinessSubscription
    ? [{ label: texts.cancel_subscription, route: 'Subscription.CancelSubscription' }]
    : [];
