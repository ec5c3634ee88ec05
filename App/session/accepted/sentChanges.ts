import { randomUUID } from 'expo-crypto';
import { isUnanswered } from '@/foundation/requestErrors';
import { SnackbarStatus, showSnackbar } from '@/foundation/snackbar';
import { strings } from '@/foundation/strings';
import { untilFailureCounts } from '@/platform/pageExit';
import { untilInFront } from '@/platform/untilInFront';
import { watchSession } from '../currentSession';
import {
  addPendingChange,
  deletePendingChange,
  getPendingChangesByKey,
  type PendingChange,
  patienceSeconds,
} from '../state/pendingChanges';
import { storeRef } from '../storeRef';

const key = 'sent';

/** How long a start may tell of a change without an answer. After a day the customer wouldn't know what is meant. */
const untoldSeconds = 86_400;

const note = (change: PendingChange) => storeRef().dispatch(addPendingChange(key, change));

/** Drops the message and keeps the time: the change may have been made, so a restart goes on loading its outcome. */
const noteTold = ({ id, timeOfLastOrder }: PendingChange) => note({ id, timeOfLastOrder, interval: patienceSeconds });

/**
 * Sends a change, and saves what to tell if no answer comes. The phone may end the app before that, or the customer
 * load the page anew: the next start then tells her that the change may have been made.
 */
export async function sendNoted<Answer>(unansweredText: string, send: () => Promise<Answer>): Promise<Answer> {
  const isSameSession = watchSession();
  const change = { id: randomUUID(), timeOfLastOrder: Date.now(), interval: untoldSeconds, value: unansweredText };
  const forget = () => storeRef().dispatch(deletePendingChange(key, change.id));
  note(change);
  try {
    const answer = await send();
    forget();
    return answer;
  } catch (failure) {
    // The screen tells of the failure, but nobody reads that in the background. If the phone ends the app there, the
    // next start tells it.
    if (isUnanswered(failure)) {
      untilFailureCounts()
        .then(untilInFront)
        .then(() => isSameSession() && noteTold(change));
    } else {
      if (isSameSession()) note({ ...change, value: strings().Errors.refused_meanwhile });
      untilInFront().then(forget);
    }
    throw failure;
  }
}

/** Called once at the start, when messages can be shown. Later it would tell of changes that are still being sent. */
export function tellLostAnswers(): void {
  const sent = getPendingChangesByKey(key, storeRef().getState().pendingChanges) ?? [];
  const untold = sent.filter(({ value }) => value);
  if (!untold.length) return;
  untold.forEach(noteTold);
  const messages = new Set(untold.map(({ value }) => value));
  // The empty action keeps the message open until the customer closes it.
  showSnackbar([...messages].join('\n\n'), SnackbarStatus.Information, undefined, null, () => {});
}
