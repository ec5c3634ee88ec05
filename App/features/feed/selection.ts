import type { SubscriptionUserSettings } from '@/foundation/records';
import { hasMinimumOneVoiceB2C, type SubscriptionFields, sortSubscriptions } from '@/foundation/subscriptions';
import {
  getFirstSubscriptionOrder,
  getSubscriptionOrder,
  type SubscriptionOrder,
} from '@/session/state/subscriptionList';

/** Stands in place of a subscription's id for the overview of an owner who uses none of her subscriptions. */
export const OWNER_WITHOUT_SUB_ID = -1;

type Subscriptions = readonly (SubscriptionFields & { id: number })[];
type Orders = readonly SubscriptionOrder[] | null | undefined;
type Settings = readonly SubscriptionUserSettings[] | null | undefined;

export const getUserRoles = (subscriptions: Subscriptions | undefined) => ({
  isOwner: !!subscriptions?.some(({ isSubscriptionOwner }) => isSubscriptionOwner),
  isOwnerAndUser: !!subscriptions?.some((one) => one.isSubscriptionOwner && one.isSubscriptionUser),
});

/** Owners of private calling plans that others use get a page about all of them. */
export function hasOwnerOverview(subscriptions: Subscriptions | undefined): boolean {
  const { isOwner, isOwnerAndUser } = getUserRoles(subscriptions);
  return isOwner && !isOwnerAndUser && hasMinimumOneVoiceB2C(subscriptions);
}

interface SelectionInput {
  isOwner: boolean;
  isOwnerAndUser: boolean;
  subscriptions: Subscriptions;
  subscriptionOrders: Orders;
  settings: Settings;
  /** What was chosen last, perhaps gone by now. */
  storedId: number | null;
}

/** What the feed is to show: a subscription, a waiting order or the owner's overview; null when there is nothing. */
export function getCurrentSubscriptionId(input: SelectionInput): number | null {
  const { isOwner, isOwnerAndUser, subscriptions, subscriptionOrders, settings, storedId } = input;
  const isListed = (id: number | undefined) => subscriptions.some((subscription) => subscription.id === id);
  if (storedId && (getSubscriptionOrder(storedId, subscriptionOrders) || isListed(storedId))) return storedId;
  if (!subscriptions.length) return getFirstSubscriptionOrder(subscriptionOrders)?.id ?? null;
  if (isOwner && !isOwnerAndUser && hasMinimumOneVoiceB2C(subscriptions)) return OWNER_WITHOUT_SUB_ID;
  const placedFirst = settings?.find(({ order }) => order === 0)?.subscriptionId;
  if (placedFirst !== undefined && isListed(placedFirst)) return placedFirst;
  return sortSubscriptions(subscriptions, settings)[0]?.id ?? null;
}

export type FeedContentType = 'emptyList' | 'pendingSubscriptionOrder' | 'ownerDetails' | 'subscriptionDetails';

function getContentType(id: number | null, subscriptions: Subscriptions, orders: Orders): FeedContentType {
  const hasOrders = !!orders?.length;
  if (!subscriptions.length) return hasOrders ? 'pendingSubscriptionOrder' : 'emptyList';
  if (getSubscriptionOrder(id, orders)) return 'pendingSubscriptionOrder';
  return id === OWNER_WITHOUT_SUB_ID ? 'ownerDetails' : 'subscriptionDetails';
}

export function getFeedContentDisplayParts(
  isOtpLogin: boolean,
  id: number | null,
  subscriptions: Subscriptions,
  orders: Orders,
) {
  const contentType = getContentType(id, subscriptions, orders);
  return {
    contentType,
    showInstallmentPlans: !isOtpLogin && contentType !== 'pendingSubscriptionOrder',
    showSubscriptionPicker: !isOtpLogin && (subscriptions.length > 0 || (orders?.length ?? 0) > 1),
  };
}
