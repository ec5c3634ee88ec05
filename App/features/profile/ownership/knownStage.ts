import { forgetAccepted, noteAccepted, useAccepted } from '../../../session/useAccepted';
import type { Stage } from './transfer';

const keyOf = (subscriptionId: number | undefined) => `change of owner ${subscriptionId}`;

/** Notes what somebody has asked for or answered. The operator may go on showing the stage before for a while. */
export const noteStage = (subscriptionId: number, before: Stage | undefined, now: Stage): void =>
  noteAccepted(keyOf(subscriptionId), before, now);

/** An owner is not asked again by the request that she has refused. A new owner may get another invitation at once. */
export function noteNo(subscriptionId: number, isOwner: boolean): void {
  if (isOwner) noteStage(subscriptionId, undefined, 'none');
  else forgetAccepted(keyOf(subscriptionId));
}

export const useKnownStage = (subscriptionId: number | undefined, shown: Stage): Stage =>
  useAccepted(keyOf(subscriptionId), shown).value;
