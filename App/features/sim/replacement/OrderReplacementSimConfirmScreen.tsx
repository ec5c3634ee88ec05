import {
  getOrderConfirmOneTimeCost,
  OrderConfirm,
  OrderConfirmProductContent,
  OrderSuccessTitleAndDescription,
} from '@/features/ordering';
import { Event, eventTracker } from '@/foundation/analytics';
import { openRoute } from '@/foundation/navigation';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import type { DeliveryInfo } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import type { NamedAddress, SimScreenProps } from '../screens';
import { isMainSim } from '../simCards/simCard';
import { noteSimOrder } from '../simOrders';

async function deliverTo(customAddress: NamedAddress): Promise<{ deliveryInfo: DeliveryInfo }> {
  const { fullName, email } = await api.user().GET();
  return {
    deliveryInfo: {
      customerName: customAddress.name,
      address: customAddress,
      contactName: fullName,
      contactEmail: email,
    },
  };
}

async function trackOrder() {
  await eventTracker.track(Event.OrderReplacementSim);
  telemetry.trackPerformed({ featureCategory: FeatureCategory.Subscription, feature: 'OrderedReplacementSim' });
}

export function OrderReplacementSimConfirmScreen({ navigation, route }: SimScreenProps<'OrderReplacementSimConfirm'>) {
  const { subscriptionId, simCard, isCustomAddress, customAddress } = route.params;
  const { OrderReplacementSIM: texts, OrderSecondarySimConfirm, OrderConfirm: sheet } = useStrings();
  const { simServiceType, msisdn, icc } = simCard;
  const name = texts.simTypeFromServiceType(simServiceType);
  const endpoint = api.orderSIMReplacement(subscriptionId).withMethod('POST');
  if (customAddress) endpoint.withBodyTransform('POST', () => deliverTo(customAddress));
  return (
    <OrderConfirm
      navigation={navigation}
      endpoint={endpoint}
      withBankId={isCustomAddress}
      unanswered={sheet.unansweredOrderByPost}
      confirmContent={() => (
        <OrderConfirmProductContent title={texts.confirmTitle} offeringCost={getOrderConfirmOneTimeCost({ name })} />
      )}
      successContent={() => (
        <OrderSuccessTitleAndDescription
          testID="order-success"
          title={
            isMainSim(simCard) ? texts.successTitle : OrderSecondarySimConfirm.successTitle('pSim', simServiceType)
          }
          infoMessage={texts.successInfo}
        />
      )}
      trackOrderSuccess={trackOrder}
      handleOrderSuccess={() =>
        noteSimOrder(subscriptionId, { simType: 'pSim', simServiceType, msisdn, listed: [icc] })
      }
      shouldAskForCustomerSatisfaction
      onSuccessClose={() => openRoute('Subscription.Details.SimCards')}
    />
  );
}
