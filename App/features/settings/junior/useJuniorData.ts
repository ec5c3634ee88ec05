import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import type { SubscriptionListItem } from '../../../foundation/records';
import { ServiceStatus } from '../../../foundation/vocabulary';
import { useGetSettingsSubscriptionsBySubscriptionIdVoicewhitelistQuery } from '../../../session/api/generated/settings';
import {
  useGetSubscriptionsBySubscriptionIdChangeSubscriptionOfferingsRecommendedQuery,
  useGetSubscriptionsBySubscriptionIdFreevoiceQuery,
} from '../../../session/api/generated/subscriptions';
import { usePendingChanges } from '../../../session/hooks';
import type { Offering } from '../../ordering';
import { getTavikJuniorPremium } from './allowedNumbers';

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
  const { havePendingChange } = usePendingChanges(lusko);

  // It may have been turned off on the sheet that the user comes back from.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && id) freeVoice.refetch();
  }, [isFocused, id]);

  return {
    voiceWhitelist: whitelist.currentData,
    reloadWhitelist: () => whitelist.refetch(),
    lusko,
    isActive: lusko?.status === ServiceStatus.active,
    isProcessing: lusko?.status === ServiceStatus.assigning || havePendingChange,
    premium: getTavikJuniorPremium(offerings.currentData as Offering[] | undefined),
    error: whitelist.error ?? freeVoice.error,
    isLoading: queries.some(({ isFetching, currentData }) => isFetching && currentData === undefined),
    isRefreshing: queries.some(({ isFetching, currentData }) => isFetching && currentData !== undefined),
    refresh() {
      for (const { isUninitialized, refetch } of queries) if (!isUninitialized) refetch();
    },
  };
}

export type JuniorData = ReturnType<typeof useJuniorData>;
