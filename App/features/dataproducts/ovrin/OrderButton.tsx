import { ChangeOrderProhibited, type NotAllowedReason } from '@/features/ordering';
import type { SubscriptionListItem } from '@/foundation/records';
import type { Permission } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { FullLoginNotice } from '@/ui/boxes/FullLoginNotice';
import { Button, ButtonType } from '@/ui/controls/Button';
import { SectionContent } from '@/ui/rows/sections';
import { useDoesLoginHelp } from '../PurchaseRefusal';

type OrderButtonProps = { label?: string; isPending: boolean; isAllowed: boolean; onPress: () => unknown };

/** Turns the product on or off; busy for as long as an earlier order is under way. */
export function OrderButton({ label, isPending, isAllowed, onPress }: OrderButtonProps) {
  const { pendingOrder } = useStrings().Ovrin;
  return (
    <SectionContent>
      <Button
        type={ButtonType.Secondary}
        testID="activateOvrin"
        label={isPending ? pendingOrder.button : label}
        loading={isPending}
        disabled={!isAllowed}
        onPress={onPress}
      />
    </SectionContent>
  );
}

type RefusalProps = {
  verdict: Permission;
  reason: NotAllowedReason;
  subscription: SubscriptionListItem;
  /** Chooses the text of the notice that offers a full login. */
  about: 'top_ups' | 'subscription_settings';
};

export function Refusal({ verdict, reason, subscription, about }: RefusalProps) {
  const doesLoginHelp = useDoesLoginHelp(subscription, verdict);
  if (doesLoginHelp && !subscription.isBusinessSubscription) return <FullLoginNotice about={about} />;
  return <ChangeOrderProhibited {...reason} subscription={subscription} hideVarededu />;
}
