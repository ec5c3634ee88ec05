import { useGetConfigAuthenticatedConfigQuery } from '../../session/api/generated/config';

type Order = { subscriptionId: number; isBusinessSubscription: boolean };

/** Whether a company may pay by itself at once, in place of the invoice. */
export function usePaysUpfront({ subscriptionId, isBusinessSubscription }: Order): boolean {
  const { currentData } = useGetConfigAuthenticatedConfigQuery(subscriptionId, { skip: !isBusinessSubscription });
  return isBusinessSubscription && currentData?.enableUpfrontPaymentForB2B === true;
}
