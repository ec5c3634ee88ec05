import type { SubscriptionListItem } from '../../../foundation/records';
import { useStrings } from '../../../localization';
import { Button, ButtonType } from '../../../ui/Button';
import { SectionContent } from '../../../ui/sections';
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

type RefusalProps = { reason: NotAllowedReason; subscription: SubscriptionListItem };

export const Refusal = ({ reason, subscription }: RefusalProps) => (
  <ChangeOrderProhibited {...reason} subscription={subscription} hideVarededu />
);
