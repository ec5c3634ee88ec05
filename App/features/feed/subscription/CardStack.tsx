import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Event, eventTracker } from '../../../foundation/analytics';
import type { CallbackRegistry } from '../../../foundation/callbackRegistry';
import { openRoute } from '../../../foundation/navigation';
import { isSubscriptionActive, isTavikJuniorSubscription } from '../../../foundation/subscriptions';
import { telemetry } from '../../../foundation/telemetry';
import { useStrings } from '../../../localization';
import { useGetConfigQuery } from '../../../session/api/generated/config';
import { useGetSettingsSubscriptionsBySubscriptionIdQuery } from '../../../session/api/generated/settings';
import type { SubscriptionListItem } from '../../../session/api/generated/subscriptions';
import { useEsimActivatedCard, useSubscriptionById } from '../../../session/hooks';
import { setSelectedSubscriptionById } from '../../../session/state/networkProviders';
import { useAppDispatch } from '../../../session/store';
import { useGetToggle } from '../../../session/toggles';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { LoaderView } from '../../../ui/cards';
import { InfoBox } from '../../../ui/infoBox';
import { Place } from '../places';
import { SubscriptionUsageCardFetcher } from '../usage/UsageCard';
import { SubscriptionCostCard } from './CostCard';
import { useEsimOrders } from './esimOrders';
import { SubscriptionInfoCard } from './InfoCard';
import { NetworkProviderSelector } from './NetworkProviderSelector';
import { SubscriptionNotifications } from './Notices';
import { InactiveSubscriptionStatusCard, SubscriptionAssigningStatusCard } from './statusCards';

type SubscriptionDetailsProps = {
  subscriptionId: number;
  refreshRegistry: CallbackRegistry;
  style?: StyleProp<ViewStyle>;
};

/** All that the feed shows of one subscription. */
export function SubscriptionDetails({ subscriptionId, refreshRegistry, style }: SubscriptionDetailsProps) {
  const subscription = useSubscriptionById(subscriptionId);
  if (!subscription) return null;
  return (
    <View style={style}>
      <CardStack subscription={subscription} refreshRegistry={refreshRegistry} />
    </View>
  );
}

type StackProps = { subscription: SubscriptionListItem; refreshRegistry: CallbackRegistry };

function CardStack({ subscription, refreshRegistry }: StackProps) {
  const { id } = subscription;
  const settings = useGetSettingsSubscriptionsBySubscriptionIdQuery(id);
  const config = useGetConfigQuery();
  const esim = useEsimOrders(subscription, refreshRegistry);
  const { message_unsupported_subscription } = useStrings().SubscriptionDetails;

  useEffect(() => {
    if (id) telemetry.setCurrentSubscriptionId(id);
  }, [id]);

  const cards = () => {
    if (!subscription.isSupportedBySelfService) {
      return <InfoBox text={message_unsupported_subscription} style={{ marginBottom: paddingAndMargin.md }} />;
    }
    switch (subscription.status) {
      case 'assigning':
        return esim.isLoading ? (
          <LoaderView />
        ) : (
          <SubscriptionAssigningStatusCard
            subscription={subscription}
            hasEsim={esim.hasEsim}
            navigateToPorting={() => openRoute('ChangePortingTime', { subscriptionId: id })}
          />
        );
      case 'terminated':
      case 'suspended':
      case 'lostStolenFrozen':
        return config.isLoading ? (
          <LoaderView />
        ) : (
          <InactiveSubscriptionStatusCard subscription={subscription} config={config.data} />
        );
      default:
        return (
          <CardsInService
            subscription={subscription}
            refreshRegistry={refreshRegistry}
            hasEsimCard={esim.hasEsim || esim.hasPendingEsim}
          />
        );
    }
  };

  // After a failure it is asked for again, which the cards don't wait for.
  if (settings.isLoading && !settings.error) return <LoaderView />;
  return (
    <>
      <SubscriptionNotifications subscriptionId={id} />
      {cards()}
    </>
  );
}

function CardsInService({ subscription, refreshRegistry, hasEsimCard }: StackProps & { hasEsimCard: boolean }) {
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
    <>
      {hasActivatedEsim && <Place name="EsimActivatedCard" subscription={subscription} />}
      {hasEsimCard && <Place name="ESimCard" subscription={subscription} />}
      <SubscriptionUsageCardFetcher
        selectedSubscription={subscription}
        suggestTopUpDataThreshold={threshold.isPending ? 0 : (threshold.value ?? 0)}
        refreshRegistry={refreshRegistry}
      />
      <NetworkProviderSelector
        subscription={subscription}
        label={texts.active_user_title}
        body={texts.active_user_explanation}
        onSwitch={onSwitchNetworkProvider}
      />
      {isSubscriptionActive(subscription) && isTavikJuniorSubscription(subscriptionType) && (
        <Place name="TavikJuniorCard" subscriptionId={id} refreshRegistry={refreshRegistry} />
      )}
      <SubscriptionCostCard subscriptionId={id} refreshRegistry={refreshRegistry} />
      <SubscriptionInfoCard subscription={subscription} refreshRegistry={refreshRegistry} />
      {!subscription.isBusinessSubscription && (
        <Place
          name="VasCard"
          customerNumber={customerNumber}
          isOwner={isOwnerAndUser}
          refreshRegistry={refreshRegistry}
        />
      )}
      {isOwnerAndUser && <Place name="FamilyCard" />}
    </>
  );
}
