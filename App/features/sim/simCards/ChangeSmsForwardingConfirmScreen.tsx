import { OrderConfirm, OrderConfirmContent, OrderSuccessTitleAndDescription } from '@/features/ordering';
import { Event, eventTracker } from '@/foundation/analytics';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import { apiUrls } from '@/session/requests/apiUrls';
import type { SimScreenProps } from '../screens';
import { useSmsForwarding } from './useSmsForwarding';

function trackChange() {
  telemetry.trackPerformed({
    featureCategory: FeatureCategory.Subscription,
    feature: 'OrderedSmsForwardingForSorbelSim',
  });
  return eventTracker.track(Event.OrderedSmsForwardingForSorbelSim);
}

export function ChangeSmsForwardingConfirmScreen({ navigation, route }: SimScreenProps<'ChangeSmsForwardingConfirm'>) {
  const { subscriptionId, serviceId, forwardSms } = route.params;
  const texts = useStrings().ChangeSmsForwardingConfirm;
  const { accept } = useSmsForwarding(subscriptionId, serviceId, !forwardSms);
  return (
    <OrderConfirm
      navigation={navigation}
      isChange
      url={apiUrls.setForwardSms(subscriptionId, serviceId, forwardSms)}
      apiMethod="PUT"
      confirmContent={() => <OrderConfirmContent title={texts.title(forwardSms)} description={texts.description} />}
      successContent={() => <OrderSuccessTitleAndDescription title={texts.successTitle(forwardSms)} />}
      trackOrderSuccess={trackChange}
      handleOrderSuccess={() => accept(forwardSms)}
    />
  );
}
