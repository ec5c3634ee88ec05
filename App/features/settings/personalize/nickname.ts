import type { SubscriptionUserSettings } from '@/foundation/records';
import { getNicknameFromUserSettings, isMbbSubscription, type SubscriptionFields } from '@/foundation/subscriptions';

/** Nobody uses a router, so that its user's name serves as the router's own. */
export function getInitialNickname(
  settings: readonly SubscriptionUserSettings[] | undefined,
  subscription: SubscriptionFields | undefined,
): string {
  const userName = isMbbSubscription(subscription) ? subscription?.username : undefined;
  return getNicknameFromUserSettings(settings, subscription?.id) || userName || '';
}
