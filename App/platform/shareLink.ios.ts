import { Share } from 'react-native';
import type { SharedLink, ShareOutcome } from './sharedLink';

export async function shareLink(link: SharedLink): Promise<ShareOutcome> {
  const { action } = await Share.share(link);
  return action === Share.sharedAction ? 'shared' : 'dismissed';
}
