import { Share } from 'react-native';
import type { SharedLink, ShareOutcome } from './sharedLink';

/** Android shares one text alone, so the address goes with it. */
export async function shareLink({ message, url, title }: SharedLink): Promise<ShareOutcome> {
  const { action } = await Share.share({ message: `${message}\n${url}`, title }, { dialogTitle: title });
  return action === Share.sharedAction ? 'shared' : 'dismissed';
}
