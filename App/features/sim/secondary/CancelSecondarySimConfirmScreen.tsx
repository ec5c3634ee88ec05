import { OrderConfirm, OrderConfirmContent, OrderSuccessTitleAndDescription } from '@/features/ordering';
import { Event, eventTracker } from '@/foundation/analytics';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import { apiUrls } from '@/session/requests/apiUrls';
import type { SimScreenProps } from '../screens';
import { noteCancelled } from '../simCards/useSimStatus';

function trackCancellation() {
  telemetry.trackPerformed({ featureCategory: FeatureCategory.Subscription, feature: 'CancelledSlaveSimServices' });
  return eventTracker.track(Event.CancelSecondarySim);
}

export function CancelSecondarySimConfirmScreen({
  navigation,
  route,
}: SimScreenProps<'CancelSecondarySimConfirmScreen'>) {
  const { subscriptionId, serviceId, icc } = route.params;
  const { CancelSecondarySim, CancelSecondarySimConfirm: texts } = useStrings();
  return (
    <OrderConfirm
      navigation={navigation}
      isChange
      cancelButtonLabel={CancelSecondarySim.goBackButton}
      url={apiUrls.cancelSecondarySim(subscriptionId, serviceId)}
      apiMethod="DELETE"
      confirmContent={() => <OrderConfirmContent title={texts.confirmTitle} description={texts.confirmDescription} />}
      successContent={() => (
        <OrderSuccessTitleAndDescription title={texts.successTitle} infoMessage={texts.successInfo} />
      )}
      trackOrderSuccess={trackCancellation}
      handleOrderSuccess={() => noteCancelled(icc)}
    />
  );
}
