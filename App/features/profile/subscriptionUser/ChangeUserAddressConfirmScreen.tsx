import { OrderConfirm, OrderConfirmContent, OrderSuccessTitleAndDescription } from '@/features/ordering';
import { Event, eventTracker } from '@/foundation/analytics';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import type { SubscriptionUserScreenProps } from './screens';

async function trackAddressChange() {
  await eventTracker.track(Event.ChangeSubscriptionUser);
  telemetry.trackPerformed({
    feature: 'ChangedSubscriptionUserAddress',
    featureCategory: FeatureCategory.Subscription,
  });
}

export function ChangeUserAddressConfirmScreen({
  navigation,
  route,
}: SubscriptionUserScreenProps<'ChangeUserAddressConfirm'>) {
  const { subscriptionId, requestData, onGoBackSuccess, onOrderSuccess } = route.params;
  const { address } = requestData;
  const texts = useStrings().ChangeSubscriptionUserAddressConfirm;
  return (
    <OrderConfirm
      navigation={navigation}
      isChange
      endpoint={api.subscriptionUserAddress(subscriptionId).withMethod('PUT').withPutBody(address)}
      confirmContent={() => (
        <OrderConfirmContent
          iconType="User"
          title={texts.confirmTitle}
          description={texts.confirmDescription(address)}
        />
      )}
      successContent={() => (
        <OrderSuccessTitleAndDescription
          testID="orderSucess"
          title={texts.successTitle}
          description={texts.successDescription}
        />
      )}
      trackOrderSuccess={trackAddressChange}
      handleOrderSuccess={onOrderSuccess}
      onSuccessClose={onGoBackSuccess}
    />
  );
}
