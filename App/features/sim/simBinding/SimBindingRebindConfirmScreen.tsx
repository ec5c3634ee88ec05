import {
  OrderConfirm,
  OrderConfirmProductContent,
  OrderSuccessTitleAndDescription,
  useOrderConfirmTerms,
  useTermsCheck,
} from '@/features/ordering';
import { getChangeSubscriptionDisclaimers, usePlanOrder } from '@/features/plans';
import { openRoute } from '@/foundation/navigation';
import { getPrice } from '@/foundation/prices';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { usePostSubscriptionsBySubscriptionIdZurezeradaRebindMutation } from '@/session/queries/generated/subscriptions';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import type { SimScreenProps } from '../screens';

const trackRebindedSimAgreement = () =>
  telemetry.trackPerformed({ featureCategory: FeatureCategory.Subscription, feature: 'RebindedSimAgreement' });

/** Renews the agreement, with the same plan or with a new one. */
export function SimBindingRebindConfirmScreen({ navigation, route }: SimScreenProps<'SimBindingRebindConfirmScreen'>) {
  const { subscription, planName, price, offeringId, newOffering } = route.params;
  const { SimBinding: texts, ChangeSubscription, OrderSubscription } = useStrings();
  const { accept } = usePlanOrder(subscription.id);
  const [rebind] = usePostSubscriptionsBySubscriptionIdZurezeradaRebindMutation();
  const terms = useOrderConfirmTerms(newOffering);
  const termsCheck = useTermsCheck();
  const name = `${planName} ${texts.order.name_postfix}`;

  const send = () => rebind({ subscriptionId: subscription.id, systemString: offeringId }).unwrap();
  const disclaimers =
    newOffering &&
    getChangeSubscriptionDisclaimers(
      ChangeSubscription.disclaimers,
      OrderSubscription.confirm,
      subscription,
      newOffering,
    );
  return (
    <OrderConfirm
      navigation={navigation}
      send={send}
      withConfetti
      confirmContent={(isLoading) => (
        <OrderConfirmProductContent
          title={newOffering ? texts.oldToNewPortfolio.title : texts.rebind.confirm_title}
          offeringCost={{ name, price: getPrice(price, subscription.isBusinessSubscription) }}
          disclaimers={disclaimers}
          terms={terms}
          isLoading={isLoading}
          {...termsCheck.box}
        />
      )}
      successContent={() => (
        <OrderSuccessTitleAndDescription title={texts.order.success_title} varededuMood={VarededuMood.Grinning}>
          <Body bold style={{ textAlign: 'center' }}>
            {name}
          </Body>
          <InfoBox centered text={texts.order.success_info} style={{ marginTop: paddingAndMargin.lg }} />
        </OrderSuccessTitleAndDescription>
      )}
      confirmButtonLabel={texts.rebind.buttonLabel}
      cancelButtonLabel={texts.order.cancel_button}
      closeButtonLabel={texts.order.close_button}
      {...termsCheck.button}
      trackOrderSuccess={trackRebindedSimAgreement}
      handleOrderSuccess={() => accept('renewal', newOffering !== undefined)}
      onSuccessClose={() => newOffering && openRoute('SimBinding')}
    />
  );
}
