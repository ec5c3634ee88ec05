import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CallbackRegistry } from '@/foundation/callbackRegistry';
import { useTrackOTPUserShownFullLoginPrompt } from '@/foundation/loginTracking';
import type { SubscriptionListItem } from '@/foundation/records';
import { isSubscriptionActivating, sortSubscriptions } from '@/foundation/subscriptions';
import { useStrings } from '@/localization';
import { giveHaptic } from '@/platform/haptics';
import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import {
  getPendingSubscriptionOrder,
  type SubscriptionOrder,
  setCurrentSubscriptionId,
} from '@/session/state/subscriptionList';
import { useIsB2B, useIsFullLoginOffered, useIsOtpLogin } from '@/session/store/hooks';
import { useAppDispatch } from '@/session/store/store';
import { paddingAndMargin } from '@/ui/base/tokens';
import { FullLoginButton } from '@/ui/boxes/FullLoginButton';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { Cards } from './Cards';
import { NoSubscriptionCard, OrderSubscriptionCard, WaitingForInitialOrderCard } from './emptyStateCards';
import { OwnAddOns } from './OwnAddOns';
import { OwnerDetails } from './OwnerDetails';
import { SubscriptionPicker } from './picker/SubscriptionPicker';
import { Place } from './places';
import { type FeedContentType, getFeedContentDisplayParts, hasOwnerOverview, OWNER_WITHOUT_SUB_ID } from './selection';
import { SubscriptionDetails } from './subscription/SubscriptionDetails';
import { useSelectedItem } from './useSelectedItem';

type FeedContentProps = {
  /** While the feed is loading, the cards are drawn out of sight, so that they load at the same time. */
  isHidden?: boolean;
  subscriptionOrders: readonly SubscriptionOrder[] | null;
  refreshRegistry: CallbackRegistry;
};

/** The picker and what is chosen in it. */
export function FeedContent({ isHidden = false, subscriptionOrders, refreshRegistry }: FeedContentProps) {
  const dispatch = useAppDispatch();
  const subscriptions = useGetV2SubscriptionlistQuery().data ?? [];
  const { data: settings } = useGetSettingsQuery();
  const isOtpLogin = useIsOtpLogin();
  const { id: selectedId, isToBeStored } = useSelectedItem();
  const selected = subscriptions.find(({ id }) => id === selectedId) ?? subscriptions[0];
  const { contentType, showInstallmentPlans, showSubscriptionPicker } = getFeedContentDisplayParts(
    isOtpLogin,
    selectedId,
    subscriptions,
    subscriptionOrders,
  );

  useEffect(() => {
    if (isToBeStored) dispatch(setCurrentSubscriptionId(selectedId));
  }, [isToBeStored, selectedId, dispatch]);

  const select = (id: number) => {
    giveHaptic('impactLight');
    if (id !== selectedId) dispatch(setCurrentSubscriptionId(id));
  };

  return (
    <>
      {showSubscriptionPicker && !isHidden && (
        <SubscriptionPicker
          subscriptions={sortSubscriptions(subscriptions, settings?.subscriptions)}
          nextSubscriptionId={selectedId}
          subscriptionOrders={subscriptionOrders}
          renderOwnerOverviewButton={hasOwnerOverview(subscriptions)}
          onSubscription={select}
          onOwnerOverview={() => select(OWNER_WITHOUT_SUB_ID)}
        />
      )}
      <View style={isHidden && styles.hidden}>
        {selected && <FullLoginPrompt subscription={selected} />}
        <View key={subscriptions.length ? selectedId : 'empty'} style={styles.content}>
          <Cards>
            <Chosen {...{ contentType, selected, selectedId, subscriptionOrders }} />
            {showInstallmentPlans && (
              <Place name="DeviceInstallmentPlansCardsContainer" refreshRegistry={refreshRegistry} />
            )}
          </Cards>
        </View>
      </View>
    </>
  );
}

type ChosenProps = Pick<FeedContentProps, 'subscriptionOrders'> & {
  contentType: FeedContentType;
  selected: SubscriptionListItem | undefined;
  selectedId: number | null;
};

function Chosen({ contentType, selected, selectedId, subscriptionOrders }: ChosenProps) {
  const isOtpLogin = useIsOtpLogin();
  switch (contentType) {
    case 'emptyList':
      return (
        <>
          <OwnAddOns />
          <NoSubscriptionCard />
          <OrderSubscriptionCard />
        </>
      );
    case 'pendingSubscriptionOrder': {
      const order = getPendingSubscriptionOrder(subscriptionOrders, selectedId);
      return (
        <>
          {order && <WaitingForInitialOrderCard subscriptionOrder={order} />}
          {/* With a one-time code there is no picker, and nothing else would lead to the subscription. */}
          {selected && isOtpLogin ? <SubscriptionDetails subscriptionId={selected.id} /> : <OwnAddOns />}
        </>
      );
    }
    case 'ownerDetails':
      return <OwnerDetails />;
    case 'subscriptionDetails':
      return selected && <SubscriptionDetails subscriptionId={selected.id} />;
  }
}

/** Offers a full login to private customers who have logged in with a one-time code and are at least 16. */
function FullLoginPrompt({ subscription }: { subscription: SubscriptionListItem }) {
  const texts = useStrings().OTP;
  const isB2B = useIsB2B();
  const isShown = useIsFullLoginOffered() && !isB2B && !isSubscriptionActivating(subscription);
  useTrackOTPUserShownFullLoginPrompt(isShown);
  if (!isShown) return null;
  return (
    <InfoBox
      testID="fullLoginOtpInfoBox"
      title={texts.get_access_to_everything_in_the_app}
      text={texts.log_in_with}
      style={{ marginHorizontal: paddingAndMargin.md, marginTop: paddingAndMargin.sm }}
    >
      <FullLoginButton label={texts.continue} style={{ marginTop: paddingAndMargin.sm }} />
    </InfoBox>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  content: { paddingVertical: 20, paddingHorizontal: paddingAndMargin.md },
});
