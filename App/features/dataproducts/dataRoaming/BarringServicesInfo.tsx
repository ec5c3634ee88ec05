import { View } from 'react-native';
import { useHasNewLimit } from '@/features/settings';
import { openRoute } from '@/foundation/navigation';
import type { DataRoamingBarring } from '@/session/api/generated/subscriptions';
import { SectionInfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { MarkdownBody } from '@/ui/text/MarkdownBody';

type BarringServicesInfoProps = { subscriptionId: number; barringCheckResult: DataRoamingBarring };

/** A package would be of no use while the subscription's own settings keep its data at home. */
export function BarringServicesInfo({ subscriptionId, barringCheckResult }: BarringServicesInfoProps) {
  const { description, actionText, actionType } = barringCheckResult;
  const hasNewLimit = useHasNewLimit(subscriptionId);
  // It would send the customer back to what was just done there.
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
