import { randomUUID } from 'expo-crypto';
import { AppState } from 'react-native';
import { isUnanswered } from '@/foundation/requestErrors';
import { SnackbarStatus, showSnackbar } from '@/foundation/snackbar';
import { strings } from '@/foundation/strings';
import { pageStays } from '@/platform/pageExit';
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

/** Whoever comes back hours later knows no more of it. */
const untoldSeconds = 86_400;

const note = (change: PendingChange) => storeRef().dispatch(addPendingChange(key, change));

/** The change may have been made all the same: a restart goes on asking what the operator shows. */
const noteTold = ({ id, timeOfLastOrder }: PendingChange) => note({ id, timeOfLastOrder, interval: patienceSeconds });

/**
 * Sends a change, and keeps until its answer what to tell when none comes: the phone may end the app before that, or the
 * customer load the page anew. The next start then tells it.
 */
export async function sendNoted<Answer>(words: string, send: () => Promise<Answer>): Promise<Answer> {
  const isSameSession = watchSession();
  const change = { id: randomUUID(), timeOfLastOrder: Date.now(), interval: untoldSeconds, value: words };
  const forget = () => storeRef().dispatch(deletePendingChange(key, change.id));
  note(change);
  try {
    const answer = await send();
    forget();
    return answer;
  } catch (failure) {
    if (isUnanswered(failure)) pageStays().then(() => isSameSession() && noteTold(change));
    else if (AppState.currentState === 'background' && isSameSession()) {
      // Nobody has read yet that it was refused.
      note({ ...change, value: strings().Errors.refused_meanwhile });
      pageStays().then(forget);
    } else forget();
    throw failure;
  }
}

/** For the start, as soon as messages are shown and before anything can be sent. */
export function tellLostAnswers(): void {
  const sent = getPendingChangesByKey(key, storeRef().getState().pendingChanges) ?? [];
  const untold = sent.filter(({ value }) => value);
  if (!untold.length) return;
  untold.forEach(noteTold);
  const words = new Set(untold.map(({ value }) => value));
  // With an action it stays until it is closed.
  showSnackbar([...words].join('\n\n'), SnackbarStatus.Information, undefined, null, () => {});
}
