import { ChangeOrderProhibited } from '@/features/ordering';
import type { SubscriptionListItem } from '@/foundation/records';
import { isSubscriptionActive, isSubscriptionFrozen } from '@/foundation/subscriptions';
import { Permission } from '@/foundation/vocabulary';
import { type StringTypes, useStrings } from '@/localization';
import { useIsFullLoginOffered } from '@/session/store/hooks';
import { FullLoginNotice } from '@/ui/boxes/FullLoginNotice';
import { SectionInfoBox } from '@/ui/boxes/InfoBox';
import { useStatusNotice } from '@/ui/boxes/useStatusNotice';

type PurchaseRefusalProps = {
  subscription: SubscriptionListItem;
  verdict: Permission;
  about: 'top_ups' | 'voice_packages';
  /** The page's own text, told where neither the status nor a role explains the refusal. */
  text?: string;
};

/** A full login brings another role than a one-time code. Status, priority, credit and the like stay as they are. */
const verdictsOfLogin: readonly Permission[] = [Permission.missingRole, Permission.notAllowed];

export function useDoesLoginHelp(subscription: SubscriptionListItem, verdict: Permission): boolean {
  const isFullLoginOffered = useIsFullLoginOffered();
  return isFullLoginOffered && verdictsOfLogin.includes(verdict) && !isSubscriptionFrozen(subscription);
}

/** Why something can't be bought for a subscription, and who can help. */
export function PurchaseRefusal({ subscription, verdict, about, text }: PurchaseRefusalProps) {
  const strings = useStrings();
  const texts = about === 'top_ups' ? strings.TopUps : strings.VoiceRoamingPackages;
  const doesLoginHelp = useDoesLoginHelp(subscription, verdict);
  const statusNotice = useStatusNotice(subscription, verdict);
  const { isBusinessSubscription, isSubscriptionOwner } = subscription;
  const isSomebodyElses = verdict === Permission.missingRole && !isSubscriptionOwner;

  if (statusNotice) return <SectionInfoBox title={statusNotice} />;
  if (doesLoginHelp && !isBusinessSubscription) return <FullLoginNotice about={about} />;
  if (isSomebodyElses && isBusinessSubscription) {
    const message = texts.not_administrator_message;
    if (doesLoginHelp && about === 'voice_packages') return <FullLoginNotice about={about} title={message} />;
    return <ChangeOrderProhibited hideVarededu showAdministrators message={message} subscription={subscription} />;
  }
  if (isSomebodyElses) return <SectionInfoBox title={texts.not_owner_message} />;
  return <SectionInfoBox title={text ?? getNotBuyableText(verdict, subscription, strings.TopUps)} />;
}

/** What a verdict means where neither the status nor a role stands in the way. */
function getNotBuyableText(
  verdict: Permission,
  subscription: SubscriptionListItem,
  texts: StringTypes['TopUps'],
): string {
  switch (verdict) {
    case Permission.cannotChangePrioritySubscription:
      return texts.subscription_is_priority_message;
    case Permission.invalidSubscriptionStatus:
      return isSubscriptionActive(subscription)
        ? texts.unknown_topup_canbuy_state
        : texts.invalid_subscription_state_message;
    case Permission.insufficientRemainingCredit:
      return texts.not_enough_credit_message;
    default:
      return texts.unknown_topup_canbuy_state;
  }
}

/** The verdict that keeps the user from buying any of them, when it is the same for all. */
export function getCommonRefusal(verdicts: readonly Permission[]): Permission | undefined {
  const [verdict] = verdicts;
  return new Set(verdicts).size === 1 && verdict !== Permission.allowed ? verdict : undefined;
}
