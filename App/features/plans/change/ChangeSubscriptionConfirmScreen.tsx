import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet } from 'react-native';
import {
  getOrderConfirmMontlyCost,
  OrderConfirm,
  OrderConfirmProductContent,
  OrderSuccessTitleAndDescription,
  totalOf,
  useOrderConfirmTerms,
  useTermsCheck,
} from '@/features/ordering';
import { popToStart } from '@/foundation/navigation';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { apiUrls } from '@/session/requests/endpoints';
import { useSubscriptionById } from '@/session/store/hooks';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { ErrorMessage } from '@/ui/boxes/InfoMessage';
import { getAdditionalCosts, getOfferingId, getSimBindingOffer } from '../offerings/offeringRules';
import { completeChange, reportFailedChange } from './afterChange';
import { getChangeSubscriptionDisclaimers } from './changeDisclaimers';
import type { ChangePlanScreens } from './screens';
import { trackChangeSubscriptionCheckout } from './tracking';
import { usePlanOrder } from './usePlanOrder';

type Props = NativeStackScreenProps<ChangePlanScreens, 'ChangeSubscriptionConfirm'>;

/** The last step to another plan: what it costs, what it brings with it, and the order. */
export function ChangeSubscriptionConfirmScreen({ route, navigation }: Props) {
  const { subscriptionId, changeToOffering: offering, subscriptionServiceOfferingItem: tier } = route.params;
  const { isBusinessSubscription, withSimBinding = false, updatedSubscriptionUser } = route.params;
  const { ChangeSubscription, OrderSubscription, Errors } = useStrings();
  const subscription = useSubscriptionById(subscriptionId);
  const terms = useOrderConfirmTerms(offering);
  const termsCheck = useTermsCheck();
  const { accept } = usePlanOrder(subscriptionId);

  const offeringId = getOfferingId({ offering, serviceOfferingItem: tier, simBinding: withSimBinding });
  // The chosen agreement is no longer offered. The plan alone would cost more than the customer has agreed to.
  if (!offeringId) return <ErrorMessage withBackButton message={Errors.general_error} />;

  const discount = (withSimBinding && getSimBindingOffer(offering)?.discount) || 0;
  const offeringCost = getOrderConfirmMontlyCost(offering, isBusinessSubscription);
  const additionalCosts = getAdditionalCosts(OrderSubscription.confirm, discount, tier, isBusinessSubscription);
  const { price } = totalOf([offeringCost, ...additionalCosts]);
  return (
    <OrderConfirm
      alwaysFullscreen
      withConfetti
      navigation={navigation}
      url={apiUrls.changeSubscriptionV2(subscriptionId, offeringId, updatedSubscriptionUser !== undefined)}
      data={updatedSubscriptionUser ?? {}}
      confirmContent={(isLoading) => (
        <OrderConfirmProductContent
          title={ChangeSubscription.confirm_title}
          offeringCost={offeringCost}
          additionalCosts={additionalCosts}
          disclaimers={getChangeSubscriptionDisclaimers(
            ChangeSubscription.disclaimers,
            OrderSubscription.confirm,
            subscription,
            offering,
            tier,
          )}
          terms={terms}
          isLoading={isLoading}
          {...termsCheck.box}
        />
      )}
      successContent={() => <Changed planName={offering.name} />}
      {...termsCheck.button}
      trackCheckout={() => trackChangeSubscriptionCheckout(offering, price)}
      trackOrderSuccess={() => completeChange(route.params, price)}
      handleOrderSuccess={() => accept('change of plan')}
      onError={(message, responseCode) => reportFailedChange(route.params, responseCode || message)}
      onSuccessClose={popToStart}
    />
  );
}

function Changed({ planName }: { planName: string }) {
  const { success_title, extra_info } = useStrings().ChangeSubscription;
  return (
    <OrderSuccessTitleAndDescription title={success_title} varededuMood={VarededuMood.Grinning}>
      <Body bold style={styles.planName}>
        {planName}
      </Body>
      <InfoBox centered text={extra_info} style={styles.info} />
    </OrderSuccessTitleAndDescription>
  );
}

const styles = StyleSheet.create({
  planName: { textAlign: 'center' },
  info: { marginTop: paddingAndMargin.lg },
});
