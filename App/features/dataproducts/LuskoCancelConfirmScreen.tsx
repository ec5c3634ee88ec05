import { createListItem } from '@/cms/InfoList';
import {
  getOrderConfirmMontlyCost,
  OrderConfirm,
  OrderConfirmProductContent,
  OrderSuccessTitleAndDescription,
} from '@/features/ordering';
import { getPrice } from '@/foundation/prices';
import { ServiceStatus, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import { path } from '@/session/http/paths';
import { enhancedApi } from '@/session/queries/generated/subscriptions';
import { IconScale } from '@/ui/icons/Icon';
import type { DataProductScreenProps } from './screens';
import { trackLuskoCancelSuccess, trackLuskoCheckout } from './tracking';

/** Turns a child's free calls off, or on. */
export function LuskoCancelConfirmScreen({ navigation, route }: DataProductScreenProps<'LuskoConfirm'>) {
  const { lusko, subscriptionId, isBusinessSubscription } = route.params;
  const { LuskoConfirm, OrderConfirm: sheet } = useStrings();
  const isCancelled = lusko.status === ServiceStatus.active;
  const texts = isCancelled ? LuskoConfirm.cancel : LuskoConfirm.order;
  const price = getPrice(lusko.monthlyFee, isBusinessSubscription);
  return (
    <OrderConfirm
      navigation={navigation}
      isChange={isCancelled}
      cancelButtonLabel={isCancelled ? sheet.goBackButton : undefined}
      url={path`subscriptions/${subscriptionId}/freevoice`}
      apiMethod={isCancelled ? 'DELETE' : 'POST'}
      alwaysFullscreen={isCancelled}
      confirmContent={() => (
        <OrderConfirmProductContent
          title={texts.confirmTitle}
          offeringCost={getOrderConfirmMontlyCost(lusko, isBusinessSubscription, isCancelled)}
          disclaimers={Object.values<string>(texts.disclaimers).map((text) =>
            createListItem(text, 'Info', IconScale.Medium),
          )}
        />
      )}
      successContent={() => (
        <OrderSuccessTitleAndDescription
          varededuMood={VarededuMood.Pensive}
          title={texts.successTitle}
          description={texts.successDescription}
        />
      )}
      trackCheckout={() => trackLuskoCheckout(lusko, price)}
      trackOrderSuccess={isCancelled ? () => trackLuskoCancelSuccess(lusko, price) : undefined}
      handleOrderSuccess={() =>
        acceptInQuery(enhancedApi.endpoints.getSubscriptionsBySubscriptionIdFreevoice, subscriptionId, {
          status: isCancelled ? ServiceStatus.terminating : ServiceStatus.assigning,
        })
      }
    />
  );
}
