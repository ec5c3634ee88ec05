import { forgetAccepted, noteAccepted, useAccepted } from '../../../session/useAccepted';
import type { Stage } from './transfer';

const keyOf = (subscriptionId: number | undefined) => `change of owner ${subscriptionId}`;

/** Notes what somebody has asked for or said yes to. The operator may go on showing the stage before for a while. */
export const noteStage = (subscriptionId: number, before: Stage | undefined, now: Stage): void =>
  noteAccepted(keyOf(subscriptionId), before, now);

/** A no may be followed by another request at once. */
export const forgetStage = (subscriptionId: number): void => forgetAccepted(keyOf(subscriptionId));

export const useKnownStage = (subscriptionId: number | undefined, shown: Stage): Stage =>
  useAccepted(keyOf(subscriptionId), shown).value;
