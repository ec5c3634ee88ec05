import type { BlockContent, ThemedImage } from '@/cms/documents';
import { formatName } from '@/foundation/formatting';
import type { SubscriptionUserSettings } from '@/foundation/records';
import { getEmojiFromUserSettings, getNicknameFromUserSettings } from '@/foundation/subscriptions';

export interface PilvoRecipient {
  subscriptionId: number;
  msisdn: string;
  fullName?: string | null;
  /** Bytes. */
  totalRemainingData: number;
}

/** Data that the operator gives its customers to pass on. */
export interface PilvoCampaign {
  title: string;
  subtitle: string;
  image: ThemedImage;
  content: BlockContent;
  /** One entry for each gift that is left. */
  remainingGiftsInBytesList: number[];
  potentialRecipients: PilvoRecipient[];
}

export const getNameAndEmoji = (
  settings: readonly SubscriptionUserSettings[] | null | undefined,
  { subscriptionId, fullName, msisdn }: PilvoRecipient,
) => ({
  subscriptionName: getNicknameFromUserSettings(settings, subscriptionId) || formatName(fullName) || msisdn,
  emoji: getEmojiFromUserSettings(settings, subscriptionId),
});
