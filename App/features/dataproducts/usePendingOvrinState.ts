import { ProductState } from '@/foundation/vocabulary';
import { forgetAccepted, noteAccepted, useAccepted } from '@/session/accepted/useAccepted';
import type { OvrinSubscriptionService } from '@/session/queries/generated/subscriptions';
import type { PendingState } from './ovrinState';

const keyOf = (subscriptionId: number) => `Ovrin ${subscriptionId}`;

/** Whether the product is being turned on or off: by an order in this app, or because the operator says so. */
export function usePendingOvrinState(subscriptionId: number, service: OvrinSubscriptionService | null | undefined) {
  const shown: string | null | undefined = service && (service.product?.productState ?? null);
  const { value } = useAccepted(keyOf(subscriptionId), shown);
  return ([ProductState.Assigning, ProductState.Terminating] as const).find((state) => state === value);
}

/** Called when a change of the plan ends the product before an order for it has come through. */
export const forgetOvrinOrder = (subscriptionId: number): void => forgetAccepted(keyOf(subscriptionId));

/** Notes an order, and in which state the product was shown before it. */
export function noteOvrinOrder(subscriptionId: number, shown: string | null, ordered: NonNullable<PendingState>): void {
  // A product that is ended within minutes of its order is gone again, as before it. If that order stayed noted, the
  // true answer would pass for outdated.
  forgetOvrinOrder(subscriptionId);
  noteAccepted<string | null>(keyOf(subscriptionId), shown, ordered);
}
