import { useDecisionWait } from '@/foundation/useDecisionWait';
import { useStrings } from '@/localization';
import { useGetConfigAuthenticatedConfigQuery } from '@/session/queries/generated/config';

type Order = { subscriptionId: number; isBusinessSubscription: boolean };

/**
 * Whether the user of a company's subscription may pay at once, instead of the company by invoice. The sheet's button
 * waits until that is known. If it can't be found out, the button says that the company gets the invoice.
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
