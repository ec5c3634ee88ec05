import { reloadAppAsync } from 'expo';
import { JsonStorage } from './localStorage';
import { hasReasonToStay } from './pageExit';

const markKey = 'app:is_restarted';

/** Begins the app anew, unless something would be lost by it. */
export async function restart(isOver: boolean): Promise<void> {
  if (hasReasonToStay()) return;
  if (isOver || (await isLaunchOver())) await JsonStorage.save(markKey, true);
  await reloadAppAsync();
}

let mark: Promise<boolean> | undefined;

async function takeMark(): Promise<boolean> {
  const isSet = (await JsonStorage.get(markKey)) === true;
  if (isSet) await JsonStorage.delete(markKey);
  return isSet;
}

/** After a restart the phone tells once more of the link or notice that had first opened the app. */
export function isLaunchOver(): Promise<boolean> {
  mark ??= takeMark().catch(() => false);
  return mark;
}
