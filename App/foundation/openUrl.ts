import { openAddress, reserveWindow } from '@/platform/addressWindow';
import { refusedScheme } from '@/platform/refusedScheme';
import { Event, eventTracker } from './analytics';
import { logger } from './logger';
import { isRequestError } from './requestErrors';
import { strings } from './strings';

/**
 * Phones quote the address that they can't open: its query may hold a code that signs the user in, and a number to call
 * is somebody's own.
 */
const withoutSecrets = (error: unknown) =>
  new Error(String((error as Error | undefined)?.message ?? error).replace(/\?[^\s'"]*|\+?\d{8,}/g, ''));

type Address = string | null | undefined;

/**
 * The one way out of the app: hands an address to the system. If the address still has to be fetched, pass its promise
 * directly in the handler of the press: browsers block a tab that opens later. Never fails, but answers whether the
 * system took the address.
 */
export async function openUrl(address: Address | Promise<Address>, { counted = true } = {}): Promise<boolean> {
  const isLate = typeof address === 'object' && address !== null;
  const reserved = isLate ? reserveWindow(strings().Commons.accessibility_labels.progressbar) : undefined;
  try {
    const url = isLate ? await address : address;
    const scheme = url && refusedScheme(url);
    if (scheme) throw new Error(`Refused to open an address of the kind "${scheme}:"`);
    if (!url) {
      reserved?.close();
      return false;
    }
    await (reserved?.open ?? openAddress)(url);
  } catch (error) {
    reserved?.close();
    logger.info(isRequestError(error) ? error : withoutSecrets(error));
    return false;
  }
  if (counted) eventTracker.track(Event.ExternalLinkOpened);
  return true;
}
