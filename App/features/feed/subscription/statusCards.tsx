import { useEffect } from 'react';
import { View } from 'react-native';
import { trackEsimSubscriptionAssigningCardVisited, trackEsimSubscriptionPortingCardVisited } from '@/features/sim';
import type { SubscriptionListItem } from '@/foundation/records';
import { type StringTypes, useStrings } from '@/localization';
import type { ServerConfiguration } from '@/session/queries/generated/config';
import { paddingAndMargin } from '@/ui/base/tokens';
import { CardInfo, StatusCard } from '@/ui/boxes/cards';
import { InlineLink } from '@/ui/controls/links';
import { SubscriptionReceiptCard } from './receiptCards';

/** Collects unpaid invoices; a name, alike in both languages. */
const debtCollector = 'Visma Amili';

function inactiveTexts(
  { status }: SubscriptionListItem,
  config: ServerConfiguration | null | undefined,
  texts: StringTypes['SubscriptionDetails']['inactive'],
) {
  switch (status) {
    case 'terminated':
      return { title: texts.terminated_title, message: texts.terminated_message };
    case 'suspended': {
      const link = config?.amiliUrl ? <InlineLink url={config.amiliUrl} label={debtCollector} /> : debtCollector;
      return { title: texts.suspended_title, message: texts.suspended_message(link, InlineLink) };
    }
    default:
      return { title: texts.lostStolenFrozen_title, message: texts.lostStolenFrozen_message };
  }
}

type InactiveSubscriptionStatusCardProps = { subscription: SubscriptionListItem; config?: ServerConfiguration | null };

/** Tells why nothing else is shown of a subscription that is out of service. */
export function InactiveSubscriptionStatusCard({ subscription, config }: InactiveSubscriptionStatusCardProps) {
  const texts = useStrings().SubscriptionDetails.inactive;
  return (
    <StatusCard>
      <View style={{ marginTop: paddingAndMargin.md }}>
        <CardInfo {...inactiveTexts(subscription, config, texts)} />
      </View>
    </StatusCard>
  );
}

type SubscriptionAssigningStatusCardProps = {
  subscription: SubscriptionListItem;
  hasEsim: boolean | undefined;
  navigateToPorting: () => unknown;
};

/** What happens next with a subscription that is being set up. */
export function SubscriptionAssigningStatusCard({
  subscription,
  hasEsim,
  navigateToPorting,
}: SubscriptionAssigningStatusCardProps) {
  const { name, msisdn, portingTimeUtc = null } = subscription;

  useEffect(() => {
    if (!hasEsim) return;
    if (subscription.portingTimeUtc) trackEsimSubscriptionPortingCardVisited();
    else trackEsimSubscriptionAssigningCardVisited();
  }, [hasEsim, subscription]);

  return (
    <SubscriptionReceiptCard
      subscriptionName={name}
      hasEsim={hasEsim}
      portingMsisdn={portingTimeUtc ? msisdn : null}
      portingTimeUtc={portingTimeUtc}
      navigateToPorting={navigateToPorting}
    />
  );
}
