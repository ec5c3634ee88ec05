import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CallbackRegistry } from '../../foundation/callbackRegistry';
import { useTrackOTPUserShownFullLoginPrompt } from '../../foundation/loginTracking';
import type { SubscriptionListItem } from '../../foundation/records';
import { isSubscriptionActivating, sortSubscriptions } from '../../foundation/subscriptions';
import { useStrings } from '../../localization';
import { giveHaptic } from '../../platform/haptics';
import { useGetSettingsQuery } from '../../session/api/generated/settings';
import {
  useGetSubscriptionsBySubscriptionIdUserBelowAge16Query,
  useGetV2SubscriptionlistQuery,
} from '../../session/api/generated/subscriptions';
import { useIsB2B, useIsOtpLogin } from '../../session/hooks';
import { initLogout } from '../../session/login';
import {
  getPendingSubscriptionOrder,
  type SubscriptionOrder,
  setCurrentSubscriptionId,
} from '../../session/state/subscriptionList';
import { useAppDispatch } from '../../session/store';
import { paddingAndMargin } from '../../ui/base/tokens';
import { InfoBox } from '../../ui/infoBox';
import { Button, ButtonType } from '../../ui/press';
import { NoSubscriptionCard, OrderSubscriptionCard, WaitingForInitialOrderCard } from './emptyStateCards';
import { OwnerDetails } from './OwnerDetails';
import { SubscriptionPicker } from './picker/SubscriptionPicker';
import { Place } from './places';
import { useSelectedItem } from './selectedItem';
import { type FeedContentType, getFeedContentDisplayParts, hasOwnerOverview, OWNER_WITHOUT_SUB_ID } from './selection';
import { SubscriptionDetails } from './subscription/CardStack';

type FeedContentProps = {
  subscriptionOrders: readonly SubscriptionOrder[] | null;
  refreshRegistry: CallbackRegistry;
};

/** The picker and what is chosen in it. */
export function FeedContent({ subscriptionOrders, refreshRegistry }: FeedContentProps) {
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
      {showSubscriptionPicker && (
        <SubscriptionPicker
          subscriptions={sortSubscriptions(subscriptions, settings?.subscriptions)}
          nextSubscriptionId={selectedId}
          subscriptionOrders={subscriptionOrders}
          renderOwnerOverviewButton={hasOwnerOverview(subscriptions)}
          onSubscription={select}
          onOwnerOverview={() => select(OWNER_WITHOUT_SUB_ID)}
        />
      )}
      {isOtpLogin && selected && <FullLoginPrompt subscription={selected} />}
      <View key={subscriptions.length ? selectedId : 'empty'} style={styles.content}>
        <Chosen {...{ contentType, selected, selectedId, subscriptionOrders, refreshRegistry }} />
        {showInstallmentPlans && (
          <Place name="DeviceInstallmentPlansCardsContainer" refreshRegistry={refreshRegistry} />
        )}
      </View>
    </>
  );
}

type ChosenProps = FeedContentProps & {
  contentType: FeedContentType;
  selected: SubscriptionListItem | undefined;
  selectedId: number | null;
};

function Chosen({ contentType, selected, selectedId, subscriptionOrders, refreshRegistry }: ChosenProps) {
  switch (contentType) {
    case 'emptyList':
      return (
        <>
          <NoSubscriptionCard />
          <OrderSubscriptionCard />
        </>
      );
    case 'pendingSubscriptionOrder': {
      const order = getPendingSubscriptionOrder(subscriptionOrders, selectedId);
      return order && <WaitingForInitialOrderCard subscriptionOrder={order} />;
    }
    case 'ownerDetails':
      return <OwnerDetails refreshRegistry={refreshRegistry} />;
    case 'subscriptionDetails':
      return selected && <SubscriptionDetails subscriptionId={selected.id} refreshRegistry={refreshRegistry} />;
  }
}

/** Shows the way out of a login with a one-time code to grown-up private customers. */
function FullLoginPrompt({ subscription }: { subscription: SubscriptionListItem }) {
  const dispatch = useAppDispatch();
  const texts = useStrings().OTP;
  const isB2B = useIsB2B();
  const { data: isBelow16 } = useGetSubscriptionsBySubscriptionIdUserBelowAge16Query(subscription.id);
  const isShown = !isB2B && isBelow16 === false && !isSubscriptionActivating(subscription);
  useTrackOTPUserShownFullLoginPrompt(isShown);
  if (!isShown) return null;
  return (
    <InfoBox
      testID="fullLoginOtpInfoBox"
      title={texts.get_access_to_everything_in_the_app}
      text={texts.log_in_with}
      style={{ marginHorizontal: paddingAndMargin.md, marginTop: paddingAndMargin.sm }}
    >
      <Button
        type={ButtonType.Secondary}
        label={texts.continue}
        onPress={() => dispatch(initLogout({ revokeTokens: true, triggerLogin: true }))}
        style={{ marginTop: paddingAndMargin.sm }}
      />
    </InfoBox>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: 20, paddingHorizontal: paddingAndMargin.md },
});
