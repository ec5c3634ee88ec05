import { ProductState } from '../../foundation/vocabulary';
import type { OvrinSubscriptionService } from '../../session/api/generated/subscriptions';
import { acceptancesKey } from '../../session/state/acceptances';
import { deletePendingChange } from '../../session/state/pendingChanges';
import { dispatch } from '../../session/store';
import { noteAccepted, useAllAccepted } from '../../session/useAccepted';
import type { PendingState } from './ovrinState';

/** Each by itself: what ends within minutes of its order looks as it did before that. */
const keyOf = (subscriptionId: number, ordered: PendingState) => `Ovrin ${subscriptionId} ${ordered}`;

/** What is on its way: ordered in the app, or by the server's own word. */
export function usePendingOvrinState(subscriptionId: number, service: OvrinSubscriptionService | null | undefined) {
  const shown: string | null | undefined = service && (service.product?.productState ?? null);
  const withAccepted = useAllAccepted();
  return ([ProductState.Assigning, ProductState.Terminating] as const).find(
    (state) => withAccepted(keyOf(subscriptionId, state), shown) === state,
  );
}

/** Notes an order, and in which state the product was shown before it. Of an order and its end only the later counts. */
export function noteOvrinOrder(subscriptionId: number, shown: string | null, ordered: NonNullable<PendingState>): void {
  const opposite = ordered === ProductState.Assigning ? ProductState.Terminating : ProductState.Assigning;
  dispatch(deletePendingChange(acceptancesKey, keyOf(subscriptionId, opposite)));
  noteAccepted<string | null>(keyOf(subscriptionId, ordered), shown, ordered);
}
