import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { LinkButton } from '@/ui/controls/links';

type SetMyselfAsUserProps = { subscription: { id: number; msisdn?: string | null }; backLabel: string };

/** For an owner who uses the phone without being registered as its user. */
export function SetMyselfAsUser({ subscription: { id: subscriptionId, msisdn }, backLabel }: SetMyselfAsUserProps) {
  const { button_label } = useStrings().ChangeSubscriptionUser.set_myself_as_user;
  return (
    <LinkButton
      accessibilityRole="button"
      label={button_label}
      onPress={() => openRoute('Subscription.Add', { msisdn: msisdn || undefined, subscriptionId, backLabel })}
    />
  );
}
