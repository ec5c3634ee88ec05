import { endShown, noteAccepted, useAccepted } from '@/session/accepted/useAccepted';
import { putAwayUserNotification } from '@/session/state/userNotifications';
import { dispatch, useAppSelector } from '@/session/store/store';
import { type OwnershipTransfer, type Stage, stageOf } from './transfer';

const keyOf = (subscriptionId: number | undefined) => `change of owner ${subscriptionId}`;

/** Notes what somebody has asked for or answered. The operator may go on showing the stage before for a while. */
export const noteStage = (subscriptionId: number, before: Stage | undefined, now: Stage): void =>
  noteAccepted(keyOf(subscriptionId), before, now);

/** The notice that has asked for the answer goes with it. It is named after the subscription. */
export function noteAnswer(subscriptionId: number, before: Stage | undefined, now: Stage): void {
  noteStage(subscriptionId, before, now);
  dispatch(putAwayUserNotification(String(subscriptionId)));
}

/** For each answer of the operator's: a request that comes after a refusal has shown is a new one. */
export const noteShown = (subscriptionId: number | undefined, transfer: OwnershipTransfer | null): void =>
  endShown(keyOf(subscriptionId), transfer?.isInProgress ? stageOf(transfer) : 'none');

export function useKnownStage(subscriptionId: number | undefined, shown: Stage): Stage {
  const { value } = useAccepted(keyOf(subscriptionId), shown);
  // The notice of what was answered has been put away: one that is there asks anew.
  const isAsked = useAppSelector(({ userNotifications }) =>
    userNotifications.notifications.some(({ notificationIds: [id] }) => id === String(subscriptionId)),
  );
  return isAsked && shown !== 'none' ? shown : value;
}
