import { isMbbSubscription, isUnlimitedSubscription } from '@/foundation/subscriptions';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type { SubscriptionListItem } from '@/session/queries/generated/subscriptions';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { CardInfo } from '@/ui/boxes/cards';
import { DataUsageBar } from './bars';
import { UnlimitedUsage } from './UnlimitedUsage';

type Props = { subscription: SubscriptionListItem };

export function SubscriptionUsageContent({ subscription, hasActiveOvrin }: Props & { hasActiveOvrin: boolean }) {
  const { no_data_title, subscription_card_data_empty_message } = useStrings().SubscriptionDetails.usage;
  const isUnlimited = isUnlimitedSubscription(subscription.subscriptionType);
  if (subscription.dataLookupFailed) return <LookupFailed />;
  if (subscription.totalRemainingData === 0 && !isUnlimited) {
    return (
      <CardInfo
        varededuMood={VarededuMood.Nervous}
        title={no_data_title}
        message={subscription_card_data_empty_message(hasActiveOvrin)}
      />
    );
  }
  return isUnlimited ? (
    <UnlimitedUsage dataQuota={subscription} />
  ) : (
    <DataUsageBar dataQuota={subscription} isMbb={isMbbSubscription(subscription)} />
  );
}

/** Mobile broadband that is paid for by the week, and sleeps while it is not used. */
export function SubscriptionUsageMbbWeeklyContent({ subscription }: Props) {
  const texts = useStrings().SubscriptionDetails.usage;
  const { dataLookupFailed, isActive, daysUntilNextDataCycle: days = 0, hoursUntilNextDataCycle = 0 } = subscription;
  if (dataLookupFailed) return <LookupFailed />;
  if (isActive === false) {
    return (
      <CardInfo
        hideIcon
        title={texts.mbb_weekly_hibernation_title}
        message={texts.mbb_weekly_hibernation_description}
      />
    );
  }
  const timeLeft = days > 0 ? days : hoursUntilNextDataCycle;
  return (
    <>
      <DataUsageBar dataQuota={subscription} isMbb={isMbbSubscription(subscription)} />
      {timeLeft > 0 && (
        <Body style={{ marginTop: paddingAndMargin.sm }}>{texts.mbb_time_left(timeLeft, days <= 0)}</Body>
      )}
    </>
  );
}

function LookupFailed() {
  const { data_lookup_failed_title, data_lookup_failed_message } = useStrings().SubscriptionDetails.usage;
  return (
    <CardInfo
      varededuMood={VarededuMood.Nervous}
      title={data_lookup_failed_title}
      message={data_lookup_failed_message}
    />
  );
}
