import { useEffect } from 'react';
import type { SubscriptionListItem } from '../../foundation/records';
import type { SubscriptionStatus } from '../../foundation/vocabulary';
import { enhancedApi as configApi } from '../../session/api/generated/config';
import { enhancedApi as settingsApi } from '../../session/api/generated/settings';
import {
  enhancedApi as subscriptionsApi,
  useGetV2SubscriptionlistQuery,
} from '../../session/api/generated/subscriptions';
import { useIsOtpLogin } from '../../session/hooks';
import { useAppDispatch } from '../../session/store';
import { useSelectedItem } from './selectedItem';

const outOfService: readonly SubscriptionStatus[] = ['assigning', 'terminated', 'suspended', 'lostStolenFrozen'];

const showsAllCards = ({ isSupportedBySelfService, status }: SubscriptionListItem) =>
  isSupportedBySelfService && !outOfService.includes(status);

/**
 * While the rest of the feed still loads, starts what the cards of the subscription to be shown will ask for. They
 * find it in the cache.
 */
export function useLoadAhead(isFirstLoad: boolean): void {
  const dispatch = useAppDispatch();
  const isOtpLogin = useIsOtpLogin();
  const selected = useSelectedItem();
  const subscription = useGetV2SubscriptionlistQuery().data?.find(({ id }) => selected.isDecided && id === selected.id);

  useEffect(() => {
    if (!isFirstLoad || !subscription) return;
    const { id } = subscription;
    dispatch(settingsApi.util.prefetch('getSettingsSubscriptionsBySubscriptionId', id, {}));
    dispatch(configApi.util.prefetch('getConfig', undefined, {}));
    if (isOtpLogin) dispatch(subscriptionsApi.util.prefetch('getSubscriptionsBySubscriptionIdUserBelowAge16', id, {}));
    if (!showsAllCards(subscription)) return;
    dispatch(subscriptionsApi.util.prefetch('getSubscriptionsBySubscriptionIdCosts', id, {}));
    dispatch(subscriptionsApi.util.prefetch('getSubscriptionsBySubscriptionIdCommitmentperiod', id, {}));
    if (!isOtpLogin) dispatch(subscriptionsApi.util.prefetch('getSubscriptionsBySubscriptionIdZurezerada', id, {}));
  }, [isFirstLoad, subscription?.id]);
}
