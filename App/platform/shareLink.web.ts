import { setStringAsync } from 'expo-clipboard';
import type { SharedLink, ShareOutcome } from './sharedLink';

/** Opens the browser's share sheet, or copies the text where there is none. */
export async function shareLink({ message, url, title }: SharedLink): Promise<ShareOutcome> {
  if (!navigator.share) return (await setStringAsync(`${message}\n${url}`)) ? 'copied' : 'dismissed';
  try {
    await navigator.share({ title, text: message, url });
    return 'shared';
  } catch (error) {
    if ((error as Partial<Error> | null)?.name === 'AbortError') return 'dismissed';
    throw error;
  }
}
