/*
 * Prepares the family's subscriptions for display with pure functions and leaves the fetching to
 * their callers. Costs, usage and members each carry the subscription's id, so they can be matched
 * later whatever their order. Amounts leave here as finished strings; the percentage stays a
 * number for the progress bar.
 */
import { bytesToGb, getCount, getFormattedCount } from '@/foundation/dataAmounts';
import { formatCost } from '@/foundation/formatting';
import type { SubscriptionListItem, SubscriptionUserSettings } from '@/foundation/records';
import { getEmojiFromUserSettings, getSubscriptionDisplayName } from '@/foundation/subscriptions';
import { CounterTypes } from '@/foundation/vocabulary';
import type { FamilySubscription } from '@/session/queries/generated/family';

export type IndividualCost = { subscriptionId: number; cost: string };

/**
 * Prices are added first and formatted once. A subscription without costs still gets an entry,
 * with a sum of 0.
 */
export const getIndividualCosts = (subscriptions: readonly FamilySubscription[]): IndividualCost[] =>
  subscriptions.map(({ subscriptionId, costs }) => ({
    subscriptionId,
    cost: formatCost((costs ?? []).reduce((sum, { price }) => sum + price, 0)),
  }));

/**
 * Only total carries the unit, as the two are drawn together: 3.3/10 GB.
 */
export type IndividualUsage = { subscriptionId: number; remaining: string; total: string; remainingPercentage: number };

/** Subscriptions without data of their own have no entry. */
export const getIndividualUsage = (subscriptions: readonly FamilySubscription[]): IndividualUsage[] =>
  subscriptions.flatMap(({ subscriptionId, dataQuota }) =>
    dataQuota
      ? {
          subscriptionId,
          remaining: getCount(bytesToGb(dataQuota.totalRemainingData), 1),
          total: getFormattedCount(dataQuota.totalInitialData, CounterTypes.DataForcedGB, 1),
          remainingPercentage: dataQuota.totalRemainingDataPercentage,
        }
      : [],
  );

export interface FamilyMember {
  id: number;
  /**
   * An empty string where there is none; the row then draws an avatar.
   */
  emoji: string;
  name: string;
  /**
   * Taken from the name field of the listed subscription, whereas name is the display name worked
   * out with the settings.
   */
  plan: string;
  /** The person who is logged in, on the subscription that they use themselves. */
  isAdmin: boolean;
}

interface Sources {
  family: readonly FamilySubscription[];
  list: readonly SubscriptionListItem[];
  settings: readonly SubscriptionUserSettings[] | undefined;
}

/** The family as far as its subscriptions are in the user's own list, in the order of that list. */
export function getFamilyMembers({ family, list, settings }: Sources): FamilyMember[] {
  // Duplicate ids in the family collapse in the set and cannot double a row. Family 1, 2, 9 with
  // list 2, 1 gives the members 2 and 1.
  const ids = new Set(family.map(({ subscriptionId }) => subscriptionId));
  return list
    .filter(({ id }) => ids.has(id))
    .map((subscription) => ({
      id: subscription.id,
      emoji: getEmojiFromUserSettings(settings, subscription.id),
      name: getSubscriptionDisplayName(settings, subscription, true),
      plan: subscription.name,
      isAdmin: subscription.isSubscriptionOwner && subscription.isSubscriptionUser,
    }));
}
