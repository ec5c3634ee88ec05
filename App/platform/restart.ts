import { reloadAppAsync } from 'expo';
import { JsonStorage } from './localStorage';
import { hasReasonToStay } from './pageExit';

const markKey = 'app:is_restarted';

/**
 * Starts the app anew, unless something would be lost by it. `isLaunchHandled` says that the link or notification by
 * which the customer had opened the app has been dealt with.
 */
export async function restart(isLaunchHandled: boolean): Promise<void> {
  if (hasReasonToStay()) return;
  if (isLaunchHandled || (await wasLaunchHandled())) await JsonStorage.save(markKey, true);
  await reloadAppAsync();
}

let mark: Promise<boolean> | undefined;

async function takeMark(): Promise<boolean> {
  const isSet = (await JsonStorage.get(markKey)) === true;
  if (isSet) await JsonStorage.delete(markKey);
  return isSet;
}

/**
 * Whether the link or notification that opened the app was dealt with before a restart. Phones go on reporting it
 * afterwards, and the app would open it a second time.
 */
export function wasLaunchHandled(): Promise<boolean> {
  mark ??= takeMark().catch(() => false);
  return mark;
}
