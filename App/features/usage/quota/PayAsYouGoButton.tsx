import { openRoute } from '@/foundation/navigation';
import { Permission } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type { PayAsYouGoStatus, SubscriptionInfo } from '@/session/queries/generated/subscriptions';
import { RowWithReason } from './RowWithReason';

type PayAsYouGoButtonProps = { subscription: SubscriptionInfo; payAsYouGo: PayAsYouGoStatus };

export function PayAsYouGoButton({ subscription, payAsYouGo }: PayAsYouGoButtonProps) {
  const texts = useStrings().PayAsYouGo;
  const { productName, canOrderOrCancel } = payAsYouGo;
  const { id: subscriptionId, isBusinessSubscription } = subscription;
  // In a company the administrators decide, and not the owner.
  const isOwnersChoice = canOrderOrCancel === Permission.missingRole && !isBusinessSubscription;
  return (
    <RowWithReason
      label={productName}
      leftIcon="Running"
      disabled={canOrderOrCancel !== Permission.allowed}
      reason={isOwnersChoice ? texts.error_permission_missing_role : texts.error_generic_permission}
      onPress={() => openRoute('Subscription.Details.PayAsYouGo', { subscriptionId, payAsYouGo })}
      testID="payAsYouGoButton"
    />
  );
}
