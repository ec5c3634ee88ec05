import type { SubscriptionUserSettings } from '@/foundation/records';
import { getNicknameFromUserSettings, isMbbSubscription, type SubscriptionFields } from '@/foundation/subscriptions';

/** The name that the field begins with. As nobody uses a router, the name of its registered user serves as its own. */
export function getInitialNickname(
  settings: readonly SubscriptionUserSettings[] | undefined,
  subscription: SubscriptionFields | undefined,
): string {
  const userName = isMbbSubscription(subscription) ? subscription?.username : undefined;
  return getNicknameFromUserSettings(settings, subscription?.id) || userName || '';
}
