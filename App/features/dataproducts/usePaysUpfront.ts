import { useDecisionWait } from '@/foundation/useDecisionWait';
import { useStrings } from '@/localization';
import { useGetConfigAuthenticatedConfigQuery } from '@/session/api/generated/config';

type Order = { subscriptionId: number; isBusinessSubscription: boolean };

/**
 * Whether a company's employee may pay at once, in place of the invoice. The sheet's button waits for the answer; without
 * one it says who will pay.
 */
export function usePaysUpfront({ subscriptionId, isBusinessSubscription }: Order) {
  const { confirmInvoicePaymentButton } = useStrings().OrderConfirm;
  const { currentData: config, isFetching } = useGetConfigAuthenticatedConfigQuery(subscriptionId, {
    skip: !isBusinessSubscription,
  });
  const isWaiting = useDecisionWait(isFetching && !config);
  const paysUpfront = isBusinessSubscription && config?.enableUpfrontPaymentForB2B === true;
  const isUnknown = isBusinessSubscription && !config && !isWaiting;
  return {
    paysUpfront,
    sheet: {
      shouldShowUpfrontPaymentForB2B: paysUpfront,
      loadingConfirmButton: isWaiting,
      confirmButtonLabel: isUnknown ? confirmInvoicePaymentButton : undefined,
    },
  };
}
