import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import type { SubscriptionListItem } from '../../../../foundation/records';
import { useStrings } from '../../../../localization';
import { paddingAndMargin } from '../../../../ui/base/tokens';
import { TapNavigationButton } from '../../../../ui/navigationRow';
import { Button, ButtonType } from '../../../../ui/press';
import { finishedNavigation } from '../finishedNavigation';
import { FixLacksSubscriptionRightsScreen } from './FixLacksSubscriptionRightsScreen';
import { type RowActions, SubscriptionListRow } from './SubscriptionListRow';
import type { sortOut } from './sortOut';

type ListedSubscriptionsProps = ReturnType<typeof sortOut> &
  Pick<RowActions, 'onChangeUser' | 'onSetNickname'> & {
    onClaim: (subscription: SubscriptionListItem) => void;
    onSomethingMissing: () => void;
  };

export function ListedSubscriptions({
  subsNotLackingRights,
  subscriptionsThatProbablyLacksUserRights: lacking,
  hasSubscriptionsThatRecentlyHadItsUserReset: hasRecentReset,
  onChangeUser,
  onSetNickname,
  onClaim,
  onSomethingMissing,
}: ListedSubscriptionsProps) {
  const texts = useStrings().AppIntroWizard.screens.subscriptionListing;
  const [isUnfolded, setIsUnfolded] = useState(false);
  const canFold = lacking.length > 0 && subsNotLackingRights.length > 0;
  const isOpen = isUnfolded || !canFold;
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsUnfolded(!isUnfolded);
  };
  return (
    <View>
      {subsNotLackingRights.map((item) => (
        <SubscriptionListRow
          key={item.subscription.id}
          item={item}
          onChangeUser={onChangeUser}
          onSetNickname={onSetNickname}
        />
      ))}
      {canFold && (
        <TapNavigationButton
          label={texts.toggleSubs(isOpen)}
          accessibilityLabel={texts.toggleSubs(isOpen)}
          accessibilityHint={texts.toggleSubsHint(isOpen)}
          accessibilityState={{ expanded: isOpen }}
          rotation={isOpen ? -90 : 90}
          hideBorder
          onPress={toggle}
          style={styles.toggle}
        />
      )}
      {lacking.length > 0 && isOpen && (
        <FixLacksSubscriptionRightsScreen items={lacking} hasRecentReset={hasRecentReset} onClaim={onClaim} />
      )}
      <View style={styles.buttons}>
        <Button type={ButtonType.Secondary} fullWidth label={texts.allGoodButton} onPress={finishedNavigation} />
        {isOpen && (
          <Button
            type={ButtonType.Outline}
            fullWidth
            label={texts.somethingsMissingButton}
            onPress={onSomethingMissing}
          />
        )}
      </View>
    </View>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  toggle: { marginHorizontal: 0 },
  buttons: { gap: md, marginTop: lg },
});
