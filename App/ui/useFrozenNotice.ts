import type { SubscriptionListItem } from '../foundation/records';
import { isSubscriptionFrozen, shouldPresentUnfreezeOption } from '../foundation/subscriptions';
import { useStrings } from '../localization';
import { useIsInUnfreezeOrder } from '../session/hooks';

/** What a frozen subscription says of itself, also while it is being reopened. Nothing for any other. */
export function useFrozenNotice(subscription: SubscriptionListItem | undefined): string | undefined {
  const { in_unfreeze_order, frozen_message_detail } = useStrings().SubscriptionDetails.inactive;
  const isReopening = useIsInUnfreezeOrder(subscription?.id ?? 0);
  if (!isSubscriptionFrozen(subscription)) return undefined;
  return isReopening ? in_unfreeze_order : frozen_message_detail(!shouldPresentUnfreezeOption(subscription));
}
