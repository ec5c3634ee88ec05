import { View } from 'react-native';
import { useHasNewLimit } from '@/features/settings';
import { openRoute } from '@/foundation/navigation';
import type { DataRoamingBarring } from '@/session/queries/generated/subscriptions';
import { SectionInfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { MarkdownBody } from '@/ui/text/MarkdownBody';

type BarringServicesInfoProps = { subscriptionId: number; barringCheckResult: DataRoamingBarring };

/** Tells that the subscription's own settings bar data abroad, so that a package would be of no use. */
export function BarringServicesInfo({ subscriptionId, barringCheckResult }: BarringServicesInfoProps) {
  const { description, actionText, actionType } = barringCheckResult;
  const hasNewLimit = useHasNewLimit(subscriptionId);
  // The operator may not know the new limit yet: the notice would ask the customer for what she has just done.
  if (actionType === 'billShock' && hasNewLimit) return null;
  const settings = actionType === 'billShock' ? 'SubscriptionSettings.BillShock' : 'SubscriptionSettings';
  return (
    <SectionInfoBox centered>
      <MarkdownBody style={{ paragraph: { textAlign: 'center' } }}>{description}</MarkdownBody>
      <View style={{ alignSelf: 'stretch' }}>
        <Button
          fullWidth
          type={ButtonType.Tertiary}
          label={actionText}
          onPress={() => openRoute(settings, { subscriptionId })}
        />
      </View>
    </SectionInfoBox>
  );
}
