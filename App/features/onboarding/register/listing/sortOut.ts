import { areNamesSame } from '@/foundation/formatting';
import type { SubscriptionListItem } from '@/foundation/records';
import { isBarred, isSubscriptionActivating } from '@/foundation/subscriptions';
import { ProductType } from '@/foundation/vocabulary';
import type { SubscriptionUser } from '@/session/queries/generated/subscriptions';
import type { SubscriptionUserFake } from '@/shell/registerWizardData';

/** What the wizard knows besides the list. Recent changes are noted on the phone, as the operator shows them late. */
export interface Known {
  /** By subscription id; one that could not be had is missing. */
  users: ReadonlyMap<number, SubscriptionUser | null>;
  /** The name of whoever is logged in. */
  fullName?: string;
  updated: readonly string[];
  reset: readonly string[];
  claimed: readonly string[];
  userFakes: readonly SubscriptionUserFake[];
}

export interface OnboardingSubscriptionItem {
  subscription: SubscriptionListItem;
  recentlyClaimed: boolean;
  recentlyUserWasReset: boolean;
  recentlyUserWasUpdated: boolean;
}

/** The customer owns the subscription, and its registered user isn't her but has her name: probably it is her. */
const probablyLacksUserRights = (subscription: SubscriptionListItem, { users, fullName }: Known): boolean =>
  subscription.productType !== ProductType.MBB &&
  !isBarred(subscription) &&
  !isSubscriptionActivating(subscription) &&
  subscription.isSubscriptionOwner &&
  !subscription.isSubscriptionUser &&
  Boolean(fullName) &&
  areNamesSame(users.get(subscription.id)?.name, fullName);

export function sortOut(subscriptions: readonly SubscriptionListItem[], known: Known) {
  const listed = subscriptions.filter(({ id }) => known.users.has(id));
  const detected = listed.filter((subscription) => probablyLacksUserRights(subscription, known));
  const hasRecentReset = detected.some(({ msisdn }) => known.reset.includes(msisdn));
  const claimed =
    detected.length && !hasRecentReset ? listed.filter(({ msisdn }) => known.claimed.includes(msisdn)) : [];

  const toItem = (subscription: SubscriptionListItem): OnboardingSubscriptionItem => {
    const { id, msisdn, username } = subscription;
    const fake = known.userFakes.find((one) => one.id === id);
    return {
      subscription: { ...subscription, username: fake?.name ?? username },
      recentlyClaimed: claimed.includes(subscription),
      recentlyUserWasReset: detected.includes(subscription) && known.reset.includes(msisdn),
      recentlyUserWasUpdated: known.updated.includes(msisdn),
    };
  };
  const lacking = [...new Set([...claimed, ...detected])];
  return {
    subsNotLackingRights: listed.filter((subscription) => !lacking.includes(subscription)).map(toItem),
    subscriptionsThatProbablyLacksUserRights: lacking.map(toItem),
    hasSubscriptionsThatRecentlyHadItsUserReset: hasRecentReset,
  };
}
