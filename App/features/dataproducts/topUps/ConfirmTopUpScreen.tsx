import { StyleSheet } from 'react-native';
import { createListItem } from '@/cms/InfoList';
import {
  getOrderConfirmOneTimeCost,
  OrderConfirm,
  OrderConfirmProductContent,
  type OrderCost,
  OrderSuccessTitleAndDescription,
} from '@/features/ordering';
import { formatPrice } from '@/foundation/formatting';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { path } from '@/session/http/paths';
import { Headline4, Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { IconScale } from '@/ui/icons/Icon';
import type { DataProductScreenProps } from '../screens';
import { trackTopUpCheckout, trackTopUpPurchase } from '../tracking';
import { usePaysUpfront } from '../usePaysUpfront';

export function ConfirmTopUpScreen({ navigation, route }: DataProductScreenProps<'Subscription.Detail.ConfirmTopUp'>) {
  const { topUp, subscriptionId, isBusinessSubscription, isMbbSubscription } = route.params;
  const { ConfirmTopUp, TopUps } = useStrings();
  const { paysUpfront, sheet } = usePaysUpfront(route.params);
  const cost = getOrderConfirmOneTimeCost(topUp, isBusinessSubscription);
  const url = path`subscriptions/${subscriptionId}/topups/${topUp.id}`;
  return (
    <OrderConfirm
      navigation={navigation}
      url={url}
      upfrontPaymentUrlForB2B={`${url}/upfront-payment`}
      {...sheet}
      confirmContent={() => (
        <OrderConfirmProductContent
          title={ConfirmTopUp.confirmTitle}
          offeringCost={cost}
          disclaimers={
            paysUpfront ? [createListItem(TopUps.businessUpfrontPaymentDisclaimer, 'Info', IconScale.Medium)] : []
          }
        />
      )}
      withConfetti
      successContent={() => <Ordered cost={cost} isAnnounced={!isMbbSubscription} />}
      trackCheckout={() => trackTopUpCheckout(topUp, cost.price)}
      trackOrderSuccess={() => trackTopUpPurchase(topUp, cost.price)}
      shouldAskForCustomerSatisfaction
    />
  );
}

function Ordered({ cost: { name, price }, isAnnounced }: { cost: OrderCost; isAnnounced: boolean }) {
  const { successTitle, successDescription, successInfo } = useStrings().ConfirmTopUp;
  return (
    <OrderSuccessTitleAndDescription
      varededuMood={VarededuMood.Grinning}
      title={successTitle}
      description={successDescription}
    >
      <Label>{name}</Label>
      <Headline4>{formatPrice(price)}</Headline4>
      {isAnnounced && <InfoBox centered text={successInfo} style={styles.info} />}
    </OrderSuccessTitleAndDescription>
  );
}

const styles = StyleSheet.create({ info: { marginTop: paddingAndMargin.lg } });
