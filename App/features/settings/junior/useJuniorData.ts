import type { Offering } from '@/features/plans';
import type { SubscriptionListItem } from '@/foundation/records';
import { ServiceStatus } from '@/foundation/vocabulary';
import { useGetSettingsSubscriptionsBySubscriptionIdVoicewhitelistQuery } from '@/session/queries/generated/settings';
import {
  useGetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsRecommendedQuery,
  useGetSubscriptionsBySubscriptionIdFreevoiceQuery,
} from '@/session/queries/generated/subscriptions';
import { whyMissing } from '@/session/requests/whyMissing';
import { canCallEverybody, getTavikJuniorPremium } from './allowedNumbers';

/** Whom a child can call, and what its parent could order instead. */
export function useJuniorData(subscription: SubscriptionListItem | undefined) {
  const { id = 0, isSubscriptionOwner } = subscription ?? {};
  const whitelist = useGetSettingsSubscriptionsBySubscriptionIdVoicewhitelistQuery(id, { skip: !id });
  const freeVoice = useGetSubscriptionsBySubscriptionIdFreevoiceQuery(id, { skip: !id });
  const offerings = useGetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsRecommendedQuery(id, {
    skip: !id || !isSubscriptionOwner,
  });
  const queries = [whitelist, freeVoice, offerings];
  const lusko = freeVoice.currentData;

  return {
    voiceWhitelist: whitelist.currentData,
    lusko,
    isActive: canCallEverybody(lusko),
    isProcessing: lusko?.status === ServiceStatus.assigning || lusko?.status === ServiceStatus.terminating,
    premium: getTavikJuniorPremium(offerings.currentData as Offering[] | undefined),
    error:
      whyMissing({ ...whitelist, data: whitelist.currentData }) ??
      (freeVoice.currentData === undefined ? freeVoice.error : undefined),
    // The page doesn't wait for the offer of another plan, which stands at the bottom.
    isLoading: [whitelist, freeVoice].some(({ isFetching, currentData }) => isFetching && currentData === undefined),
    refetch: () =>
      Promise.all(queries.map(({ isUninitialized, refetch }) => (isUninitialized ? undefined : refetch()))),
  };
}

export type JuniorData = ReturnType<typeof useJuniorData>;
