import type { ReceivedGift } from '@/session/queries/generated/subscriptions';

const mostShown = 5;

/** One entry for each giver, in the order in which they first appear, with what their last entry says. */
export function getPreviousGifters(gifts: readonly ReceivedGift[]): ReceivedGift[] {
  // A map keeps the place of a key whose value is replaced.
  return [...new Map(gifts.map((gift) => [gift.donorMsisdn, gift])).values()].slice(0, mostShown);
}
