import { OrderConfirm, OrderConfirmContent, OrderSuccessTitleAndDescription } from '@/features/ordering';
import { Event, eventTracker } from '@/foundation/analytics';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import { apiUrls } from '@/session/requests/apiUrls';
import { addNewUnfreezeOrder } from '@/session/state/subscriptionList';
import { useAppDispatch } from '@/session/store/store';
import type { SettingsScreenProps } from '../screens';

async function trackUnfreeze() {
  await eventTracker.track(Event.UnfreezeSuccess);
  telemetry.trackPerformed({ feature: 'UnfrozeSubscription', featureCategory: FeatureCategory.Subscription });
}

/** Reopens a subscription that its owner has frozen. */
export function UnfreezeConfirmScreen({ navigation, route }: SettingsScreenProps<'UnfreezeConfirmScreen'>) {
  const { subscriptionId } = route.params;
  const { confirmTitle, successTitle, successInfo } = useStrings().UnfreezeScreenConfirm;
  const dispatch = useAppDispatch();
  return (
    <OrderConfirm
      navigation={navigation}
      isChange
      url={apiUrls.unfreeze(subscriptionId)}
      confirmContent={() => <OrderConfirmContent title={confirmTitle} />}
      successContent={() => <OrderSuccessTitleAndDescription title={successTitle} infoMessage={successInfo} />}
      trackOrderSuccess={trackUnfreeze}
      handleOrderSuccess={() => dispatch(addNewUnfreezeOrder(subscriptionId))}
    />
  );
}
