import { ProductState } from '@/foundation/vocabulary';
import { forgetAccepted, noteAccepted, useAccepted } from '@/session/accepted/useAccepted';
import type { OvrinSubscriptionService } from '@/session/api/generated/subscriptions';
import type { PendingState } from './ovrinState';

const keyOf = (subscriptionId: number) => `Ovrin ${subscriptionId}`;

/** What is on its way: ordered in the app, or by the server's own word. */
export function usePendingOvrinState(subscriptionId: number, service: OvrinSubscriptionService | null | undefined) {
  const shown: string | null | undefined = service && (service.product?.productState ?? null);
  const { value } = useAccepted(keyOf(subscriptionId), shown);
  return ([ProductState.Assigning, ProductState.Terminating] as const).find((state) => state === value);
}

/** For what ends the product before an order for it has come through. */
export const forgetOvrinOrder = (subscriptionId: number): void => forgetAccepted(keyOf(subscriptionId));

/** Notes an order, and in which state the product was shown before it. */
export function noteOvrinOrder(subscriptionId: number, shown: string | null, ordered: NonNullable<PendingState>): void {
  // What ends within minutes of its order looks as it did before that.
  forgetOvrinOrder(subscriptionId);
  noteAccepted<string | null>(keyOf(subscriptionId), shown, ordered);
}
