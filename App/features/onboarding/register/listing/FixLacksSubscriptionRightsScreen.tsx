import { View } from 'react-native';
import { Event } from '@/foundation/analytics';
import type { SubscriptionListItem } from '@/foundation/records';
import { useStrings } from '@/localization';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { onWizardSetAsUserFromFixSubRights, useTrackOnboardingScreen } from '../tracking';
import { SubscriptionListRow } from './SubscriptionListRow';
import type { OnboardingSubscriptionItem } from './sortOut';

type FixLacksSubscriptionRightsScreenProps = {
  items: readonly OnboardingSubscriptionItem[];
  hasRecentReset: boolean;
  onClaim: (subscription: SubscriptionListItem) => void;
};

/** The subscriptions whose user is probably the owner herself, who can say so here. */
export function FixLacksSubscriptionRightsScreen({
  items,
  hasRecentReset,
  onClaim,
}: FixLacksSubscriptionRightsScreenProps) {
  const { lacksRights, recentChanges } = useStrings().AppIntroWizard.screens.fixLacksSubscriptionRights;
  useTrackOnboardingScreen(Event.WizardFixMissingRights, 'onWizardFixMissingRights');
  const setAsUser = (subscription: SubscriptionListItem) => {
    onWizardSetAsUserFromFixSubRights();
    onClaim(subscription);
  };
  return (
    <View style={{ paddingTop: paddingAndMargin.md }}>
      <Body>{hasRecentReset ? recentChanges : lacksRights(items.length > 1)}</Body>
      {items.map((item) => (
        <SubscriptionListRow key={item.subscription.id} item={item} onSetAsUser={setAsUser} />
      ))}
    </View>
  );
}
