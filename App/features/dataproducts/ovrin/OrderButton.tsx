import type { SubscriptionListItem } from '../../../foundation/records';
import { useStrings } from '../../../localization';
import { Button, ButtonType } from '../../../ui/Button';
import { SectionInfoBox } from '../../../ui/InfoBox';
import { SectionContent } from '../../../ui/sections';
import { useFrozenNotice } from '../../../ui/useFrozenNotice';
import { ChangeOrderProhibited, type NotAllowedReason } from '../../ordering';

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

export function Refusal({ reason, subscription }: { reason: NotAllowedReason; subscription: SubscriptionListItem }) {
  const frozenNotice = useFrozenNotice(subscription);
  if (frozenNotice) return <SectionInfoBox text={frozenNotice} />;
  return (
    <ChangeOrderProhibited
      {...reason}
      hideVarededu
      subscriptionId={reason.showAdministrators ? subscription.id : undefined}
    />
  );
}
