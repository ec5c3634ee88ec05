import { openRoute } from '@/foundation/navigation';
import { isRolloverGiftingEnabled, isUnlimitedSubscription } from '@/foundation/subscriptions';
import { SubscriptionType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type { SubscriptionInfo } from '@/session/queries/generated/subscriptions';
import { IconScale } from '@/ui/icons/Icon';
import { RowWithReason } from './RowWithReason';

/** Leads to giving data away, or tells why that is not possible. */
export function GiftingButton({ subscription }: { subscription: SubscriptionInfo }) {
  const texts = useStrings().SubscriptionUsage;
  const { id: subscriptionId, subscriptionType } = subscription;
  const look = isUnlimitedSubscription(subscriptionType)
    ? ({ label: texts.gifting_button, leftIcon: 'Gift', iconScale: IconScale.Normal } as const)
    : ({ label: texts.rollover_gifting_button, leftIcon: 'Rollover', iconScale: IconScale.Small } as const);
  return (
    <RowWithReason
      {...look}
      disabled={!isRolloverGiftingEnabled(subscription)}
      reason={subscriptionType === SubscriptionType.Nesto ? texts.gifting_disabled_nesto : texts.gifting_disabled_other}
      onPress={() => openRoute('Gifting', { subscriptionId })}
      testID="giftingButton"
    />
  );
}
