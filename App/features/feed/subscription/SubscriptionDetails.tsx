import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Event, eventTracker } from '@/foundation/analytics';
import { openRoute } from '@/foundation/navigation';
import { isSubscriptionActive, isTavikJuniorSubscription } from '@/foundation/subscriptions';
import { telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import { useGetToggle } from '@/session/configuration/toggles';
import { useGetConfigQuery } from '@/session/queries/generated/config';
import type { SubscriptionListItem } from '@/session/queries/generated/subscriptions';
import { setSelectedSubscriptionById } from '@/session/state/networkProviders';
import { useEsimActivatedCard, useSubscriptionById } from '@/session/store/hooks';
import { useAppDispatch } from '@/session/store/store';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ErrorCard, LoaderView } from '@/ui/boxes/cards';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { Cards } from '../Cards';
import { OwnAddOns } from '../OwnAddOns';
import { Place } from '../places';
import { SubscriptionUsageCardFetcher } from '../usage/SubscriptionUsageCardFetcher';
import { NetworkProviderSelector } from './NetworkProviderSelector';
import { SubscriptionCostCard } from './SubscriptionCostCard';
import { SubscriptionInfoCard } from './SubscriptionInfoCard';
import { SubscriptionNotifications } from './SubscriptionNotifications';
import { InactiveSubscriptionStatusCard, SubscriptionAssigningStatusCard } from './statusCards';
import { useEsimOrders } from './useEsimOrders';

type SubscriptionDetailsProps = {
  subscriptionId: number;
  style?: StyleProp<ViewStyle>;
};

/** All that the feed shows of one subscription. */
export function SubscriptionDetails({ subscriptionId, style }: SubscriptionDetailsProps) {
  const subscription = useSubscriptionById(subscriptionId);
  if (!subscription) return null;
  return (
    <View style={style}>
      <CardStack subscription={subscription} />
    </View>
  );
}

type StackProps = { subscription: SubscriptionListItem };

function CardStack({ subscription }: StackProps) {
  const { id } = subscription;
  const esim = useEsimOrders(subscription);
  const { message_unsupported_subscription } = useStrings().SubscriptionDetails;

  useEffect(() => {
    if (id) telemetry.setCurrentSubscriptionId(id);
  }, [id]);

  const outOfService = () => {
    if (!subscription.isSupportedBySelfService) {
      return <InfoBox text={message_unsupported_subscription} style={{ marginBottom: paddingAndMargin.md }} />;
    }
    switch (subscription.status) {
      case 'assigning':
        // What happens next depends on whether there is an eSIM. Before that is known, only a porting time can be told.
        if (esim.hasEsim === undefined && !subscription.portingTimeUtc) {
          return esim.error ? <ErrorCard title="Status" message={esim.error} refetch={esim.refetch} /> : <LoaderView />;
        }
        return (
          <SubscriptionAssigningStatusCard
            subscription={subscription}
            hasEsim={esim.hasEsim}
            navigateToPorting={() => openRoute('ChangePortingTime', { subscriptionId: id })}
          />
        );
      case 'terminated':
      case 'suspended':
      case 'lostStolenFrozen':
        return <CardOutOfService subscription={subscription} />;
      default:
        return undefined;
    }
  };

  const statusCard = outOfService();
  return (
    <Cards>
      <SubscriptionNotifications subscriptionId={id} />
      {statusCard ?? <CardsInService subscription={subscription} hasEsimCard={!!esim.hasEsim || esim.hasPendingEsim} />}
      {statusCard && <OwnAddOns />}
    </Cards>
  );
}

function CardOutOfService({ subscription }: StackProps) {
  const { data, isLoading } = useGetConfigQuery();
  return isLoading ? <LoaderView /> : <InactiveSubscriptionStatusCard subscription={subscription} config={data} />;
}

function CardsInService({ subscription, hasEsimCard }: StackProps & { hasEsimCard: boolean }) {
  const { id, customerNumber, subscriptionType, isSubscriptionOwner, isSubscriptionUser } = subscription;
  const texts = useStrings().SubscriptionDetails.networkProviderSelector;
  const dispatch = useAppDispatch();
  const threshold = useGetToggle('suggestTopUpDataThreshold');
  const hasActivatedEsim = !!useEsimActivatedCard(id);
  const isOwnerAndUser = isSubscriptionOwner && isSubscriptionUser;

  const onSwitchNetworkProvider = (isOn: boolean) => {
    if (!isOn) return;
    eventTracker.track(Event.SetActiveUser);
    dispatch(setSelectedSubscriptionById(id));
  };

  return (
    <Cards>
      {hasActivatedEsim && <Place name="EsimActivatedCard" subscription={subscription} />}
      {hasEsimCard && <Place name="ESimCard" subscription={subscription} />}
      <SubscriptionUsageCardFetcher
        key={id}
        selectedSubscription={subscription}
        suggestTopUpDataThreshold={threshold.isPending ? 0 : (threshold.value ?? 0)}
      />
      <NetworkProviderSelector
        subscription={subscription}
        label={texts.active_user_title}
        body={texts.active_user_explanation}
        onSwitch={onSwitchNetworkProvider}
      />
      {isSubscriptionActive(subscription) && isTavikJuniorSubscription(subscriptionType) && (
        <Place name="TavikJuniorCard" subscriptionId={id} />
      )}
      <SubscriptionCostCard subscriptionId={id} />
      <SubscriptionInfoCard subscription={subscription} />
      {subscription.isBusinessSubscription ? (
        <OwnAddOns />
      ) : (
        <Place name="VasCard" customerNumber={customerNumber} isOwner={isSubscriptionOwner} />
      )}
      {isOwnerAndUser && <Place name="FamilyCard" />}
    </Cards>
  );
}
