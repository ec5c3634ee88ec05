import { getMBAsBytes } from '@/foundation/dataAmounts';
import { formatName, formatPhoneNumber } from '@/foundation/formatting';
import type { SubscriptionFields } from '@/foundation/subscriptions';
import type { StringTypes } from '@/localization';
import type { GiftingHistoryItem } from '@/session/queries/generated/subscriptions';
import { isRecentOrder, type PendingOrder } from '@/session/state/pendingOrders';
import type { GiftingContact } from '@/session/state/userSettings';
import type { GiftingScreens } from './screens';

/** The smallest gift, and the step between two amounts. */
export const GIFTING_MINIMUM_MB = 100;
export const smallestGift = getMBAsBytes(GIFTING_MINIMUM_MB);

export const notEnoughData = (bytes: number): boolean => bytes < smallestGift;

/** What texts call the giver. */
export function getDonorName(donor: SubscriptionFields | undefined, { Gifting }: Pick<StringTypes, 'Gifting'>): string {
  if (donor?.isSubscriptionUser) return Gifting.me;
  return formatName(donor?.username) || formatPhoneNumber(donor?.msisdn);
}

/** What texts call the recipient. A contact may have several numbers, so the name alone doesn't say who gets the data. */
export function getRecipientName({
  recipientName,
  recipientMsisdn,
}: Pick<GiftingScreens['GiftingConfirm'], 'recipientName' | 'recipientMsisdn'>): string {
  const number = formatPhoneNumber(recipientMsisdn);
  return recipientName && number ? `${recipientName} (${number})` : recipientName || number;
}

// Whom to give to

/** Somebody who has received data before, or one of the user's own subscriptions. */
export interface GiftSuggestion extends GiftingHistoryItem {
  receiverMsisdn: string;
  subscriptionId?: number;
  username?: string;
}

type OwnSubscription = SubscriptionFields & { id: number };

const hasNumber = <T extends GiftingHistoryItem>(item: T): item is T & { receiverMsisdn: string } =>
  Boolean(item.receiverMsisdn);

function firstOfEachNumber<T extends { receiverMsisdn: string }>(items: readonly T[]): T[] {
  const seen = new Set<string>();
  return items.filter(({ receiverMsisdn }) => !seen.has(receiverMsisdn) && seen.add(receiverMsisdn));
}

/** Earlier recipients, one for each number; the user's own subscriptions are named. */
export function createHistoryList(
  history: readonly GiftingHistoryItem[],
  subscriptions: readonly OwnSubscription[],
): GiftSuggestion[] {
  const own = new Map(subscriptions.map((subscription) => [subscription.msisdn, subscription]));
  return firstOfEachNumber(history.filter(hasNumber)).map((item) => {
    const subscription = own.get(item.receiverMsisdn);
    return subscription
      ? { ...item, subscriptionId: subscription.id, username: subscription.username ?? undefined }
      : item;
  });
}

/** Earlier recipients first, then the user's other subscriptions. One without a name gets that of a contact. */
export function getSuggestions(
  history: readonly GiftingHistoryItem[],
  subscriptions: readonly OwnSubscription[],
  donorMsisdn: string | null | undefined,
  contacts: readonly GiftingContact[],
) {
  const nameOf = (number: string) => contacts.find(({ msisdn }) => msisdn === number)?.name;
  const own = subscriptions
    .filter(({ msisdn }) => msisdn !== donorMsisdn)
    .map(({ id, msisdn, username }) => ({ receiverMsisdn: msisdn ?? '', subscriptionId: id, username }));
  return firstOfEachNumber([...createHistoryList(history, subscriptions), ...own.filter(hasNumber)]).map(
    (suggestion) => ({ ...suggestion, username: suggestion.username || nameOf(suggestion.receiverMsisdn) }),
  );
}

// Gifts that can't be given, or have just been given

type Gift = Pick<
  GiftingScreens['GiftingConfirm'],
  'donorSubscriptionId' | 'recipientMsisdn' | 'recipientSubscriptionId'
>;

const isToGiver = (gift: Gift, donorMsisdn: string | null | undefined): boolean =>
  gift.recipientSubscriptionId === undefined
    ? gift.recipientMsisdn !== undefined && gift.recipientMsisdn === donorMsisdn
    : gift.recipientSubscriptionId === gift.donorSubscriptionId;

/** Why this gift can't be ordered; nothing when it can. */
export function getGiftObstacle(
  gift: GiftingScreens['GiftingConfirm'],
  donor: SubscriptionFields | undefined,
  texts: StringTypes['GiftingConfirm'],
): string | undefined {
  if (!gift.isValid) return texts.invalid_number;
  if (notEnoughData(gift.remainingGiftableData)) {
    return texts.not_enough_data(gift.donorName, Boolean(donor?.isSubscriptionUser));
  }
  return isToGiver(gift, donor?.msisdn) ? texts.same_donor_and_recipient : undefined;
}

export const GIFT_DATA = 'GIFT_DATA';
export type GiftOrder = PendingOrder<Gift & { amount: number }>;

/** A gift between the same two, accepted less than a minute ago. */
export function findRecentGift(orders: readonly PendingOrder[], gift: Gift, now: number): GiftOrder | undefined {
  const isSame = <Key extends keyof Gift>(data: Gift, key: Key) => gift[key] !== undefined && data[key] === gift[key];
  return (orders as readonly GiftOrder[]).find(
    ({ name, data, orderTime }) =>
      name === GIFT_DATA &&
      data?.donorSubscriptionId === gift.donorSubscriptionId &&
      (isSame(data, 'recipientMsisdn') || isSame(data, 'recipientSubscriptionId')) &&
      isRecentOrder({ orderTime }, now),
  );
}
