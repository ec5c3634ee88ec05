import {
  getOrderConfirmMontlyCost,
  OrderConfirm,
  OrderConfirmProductContent,
  OrderSuccessTitleAndDescription,
} from '@/features/ordering';
import { ServiceStatus, VarededuMood, VoiceRoamingPackageOperation } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import { path } from '@/session/http/paths';
import { enhancedApi } from '@/session/queries/generated/subscriptions';
import type { DataProductScreenProps } from '../screens';
import {
  trackVoiceRoamingPackageCancelled,
  trackVoiceRoamingPackageCheckout,
  trackVoiceRoamingPackagePurchase,
} from '../tracking';

/** Orders a package, in the place of another one or not, or cancels it. */
export function ConfirmVoiceRoamingPackageScreen({
  navigation,
  route,
}: DataProductScreenProps<'Subscription.Details.ConfirmVoiceRoamingPackage'>) {
  const { voiceRoamingPackage, subscriptionId, isBusinessSubscription, operation } = route.params;
  const strings = useStrings();
  const texts = {
    [VoiceRoamingPackageOperation.Order]: strings.ConfirmOrderVoiceRoamingPackage,
    [VoiceRoamingPackageOperation.Switch]: strings.ConfirmSwitchVoiceRoamingPackage,
    [VoiceRoamingPackageOperation.Cancel]: strings.ConfirmCancelVoiceRoamingPackage,
  }[operation];
  const isCancelled = operation === VoiceRoamingPackageOperation.Cancel;
  const cost = getOrderConfirmMontlyCost(voiceRoamingPackage, isBusinessSubscription);
  const url = path`subscriptions/${subscriptionId}/roamingpackages/${voiceRoamingPackage.id}`;
  return (
    <OrderConfirm
      navigation={navigation}
      isChange={isCancelled}
      cancelButtonLabel={texts.cancel_button}
      url={isCancelled ? `${url}/cancel` : url}
      confirmContent={() => <OrderConfirmProductContent title={texts.description} offeringCost={cost} />}
      successContent={() => (
        <OrderSuccessTitleAndDescription
          varededuMood={VarededuMood.Grinning}
          title={texts.confirm_info}
          infoMessage={texts.extra_info}
        />
      )}
      trackCheckout={isCancelled ? undefined : () => trackVoiceRoamingPackageCheckout(voiceRoamingPackage, cost.price)}
      trackOrderSuccess={() =>
        isCancelled
          ? trackVoiceRoamingPackageCancelled()
          : trackVoiceRoamingPackagePurchase(voiceRoamingPackage, cost.price)
      }
      handleOrderSuccess={() =>
        acceptInQuery(enhancedApi.endpoints.getSubscriptionsBySubscriptionIdRoamingpackages, subscriptionId, [
          { id: voiceRoamingPackage.id, status: isCancelled ? ServiceStatus.terminating : ServiceStatus.assigning },
        ])
      }
      shouldAskForCustomerSatisfaction
    />
  );
}
