import type { SubscriptionListItem } from '../../foundation/records';
import { Permission } from '../../foundation/vocabulary';
import { useStrings } from '../../localization';
import { useIsFullLoginOffered } from '../../session/hooks';
import { FullLoginNotice } from '../../ui/FullLoginNotice';
import { SectionInfoBox } from '../../ui/InfoBox';
import { useStatusNotice } from '../../ui/useFrozenNotice';
import { ChangeOrderProhibited } from '../ordering';

type PurchaseRefusalProps = {
  subscription: SubscriptionListItem;
  verdict: Permission;
  about: 'top_ups' | 'voice_packages';
  /** What the verdict means where neither the status nor a role stands in the way. */
  text: string;
};

/** Why something can't be bought for a subscription, and who can help. */
export function PurchaseRefusal({ subscription, verdict, about, text }: PurchaseRefusalProps) {
  const strings = useStrings();
  const texts = about === 'top_ups' ? strings.TopUps : strings.VoiceRoamingPackages;
  const isFullLoginOffered = useIsFullLoginOffered();
  const statusNotice = useStatusNotice(subscription, verdict);
  const { isBusinessSubscription, isSubscriptionOwner } = subscription;
  const isSomebodyElses = verdict === Permission.missingRole && !isSubscriptionOwner;

  if (statusNotice) return <SectionInfoBox title={statusNotice} />;
  if (isFullLoginOffered && !isBusinessSubscription) return <FullLoginNotice about={about} />;
  if (isSomebodyElses && isBusinessSubscription) {
    const message = texts.not_administrator_message;
    return <ChangeOrderProhibited hideVarededu showAdministrators message={message} subscription={subscription} />;
  }
  return <SectionInfoBox title={isSomebodyElses ? texts.not_owner_message : text} />;
}
