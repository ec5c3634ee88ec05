import { endShown, noteAccepted, useAccepted } from '@/session/accepted/useAccepted';
import { putAwayUserNotification } from '@/session/state/userNotifications';
import { dispatch, useAppSelector } from '@/session/store/store';
import { type OwnershipTransfer, type Stage, stageOf } from './transfer';

/** A subscription, or a single invitation by the `encodedid` of its link. */
type Subject = number | string;

const keyOf = (subject: Subject | undefined) => `change of owner ${subject}`;

/** Notes what somebody has asked for or answered. The operator may go on showing the stage before for a while. */
export const noteStage = (subject: Subject, before: Stage | undefined, now: Stage): void =>
  noteAccepted(keyOf(subject), before, now);

/** The same for an answer. The notice that has asked for it goes, too: its id is that of the subscription. */
export function noteAnswer(subscriptionId: number, before: Stage | undefined, now: Stage): void {
  noteStage(subscriptionId, before, now);
  dispatch(putAwayUserNotification(String(subscriptionId)));
}

/**
 * Called with each transfer that is loaded. Once the operator shows what was noted, the note ends: after a refusal, the
 * next request would otherwise pass for the old one.
 */
export const noteShown = (subscriptionId: number | undefined, transfer: OwnershipTransfer | null): void =>
  endShown(keyOf(subscriptionId), transfer?.isInProgress ? stageOf(transfer) : 'none');

export function useKnownStage(subscriptionId: number | undefined, shown: Stage, encodedid?: string): Stage {
  const { value } = useAccepted(keyOf(subscriptionId), shown);
  const { value: ofInvitation } = useAccepted(keyOf(encodedid), shown);
  // The notice that was answered is gone. If there is one, it comes from a new request.
  const isAsked = useAppSelector(({ userNotifications }) =>
    userNotifications.notifications.some(({ notificationIds: [id] }) => id === String(subscriptionId)),
  );
  // A refusal ends a single invitation. The owner may send another at once, with a link of its own.
  if (encodedid && value === 'none') return ofInvitation;
  return isAsked && shown !== 'none' ? shown : value;
}
