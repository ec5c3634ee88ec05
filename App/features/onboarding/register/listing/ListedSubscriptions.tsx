import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import type { SubscriptionListItem } from '@/foundation/records';
import { useStrings } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { sectionRows } from '@/ui/rows/sections';
import { ContentWrapper, type ContentWrapperProps } from '@/ui/screen/ContentWrapper';
import { finishedNavigation } from '../finishedNavigation';
import { FixLacksSubscriptionRightsScreen } from './FixLacksSubscriptionRightsScreen';
import { ListingError } from './ListingError';
import { ReportedNumbers } from './ReportedNumbers';
import { type RowActions, SubscriptionListRow } from './SubscriptionListRow';
import type { Listing } from './useSubscriptionListing';

type ListedSubscriptionsProps = Listing &
  Pick<RowActions, 'onChangeUser' | 'onSetNickname'> & {
    page: ContentWrapperProps;
    onRetry: () => void;
    onClaim: (subscription: SubscriptionListItem) => void;
    onSomethingMissing: () => void;
  };

/** Lists the subscriptions. Those whose user is probably the owner herself come in a part of their own. */
export function ListedSubscriptions({
  page,
  subsNotLackingRights: others,
  subscriptionsThatProbablyLacksUserRights: lacking,
  hasSubscriptionsThatRecentlyHadItsUserReset: hasRecentReset,
  ownerSubscriptionFakes,
  isAsking,
  isCutShort,
  onRetry,
  onClaim,
  onSomethingMissing,
  ...actions
}: ListedSubscriptionsProps) {
  const texts = useStrings().AppIntroWizard.screens.subscriptionListing;
  const [isUnfolded, setIsUnfolded] = useState(false);
  const canFold = lacking.length > 0 && (others.length > 0 || isAsking);
  const isOpen = isUnfolded || !canFold;

  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsUnfolded(!isUnfolded);
  };

  const parts = [
    <ReportedNumbers key="reported" numbers={ownerSubscriptionFakes} />,
    ...others.map((item) => <SubscriptionListRow key={item.subscription.id} item={item} {...actions} />),
    isAsking && <Loader key="loader" style={styles.loader} />,
    canFold && (
      <TapNavigationButton
        key="toggle"
        label={texts.toggleSubs(isOpen)}
        accessibilityLabel={texts.toggleSubs(isOpen)}
        accessibilityHint={texts.toggleSubsHint(isOpen)}
        accessibilityState={{ expanded: isOpen }}
        rotation={isOpen ? -90 : 90}
        hideBorder
        onPress={toggle}
        style={styles.toggle}
      />
    ),
    isOpen && lacking.length > 0 && (
      <FixLacksSubscriptionRightsScreen
        key="lacking"
        items={lacking}
        hasRecentReset={hasRecentReset}
        onClaim={onClaim}
      />
    ),
    <View key="buttons" style={styles.buttons}>
      {isCutShort ? (
        <ListingError onRetry={onRetry} />
      ) : (
        <Button type={ButtonType.Secondary} fullWidth label={texts.allGoodButton} onPress={finishedNavigation} />
      )}
      {isOpen && (
        <Button
          type={ButtonType.Outline}
          fullWidth
          label={texts.somethingsMissingButton}
          onPress={onSomethingMissing}
        />
      )}
    </View>,
  ];
  return (
    <ContentWrapper
      {...page}
      firstTitle={texts.firstTitle}
      secondTitle={texts.navTitle}
      rows={sectionRows(
        'subscriptions',
        parts.filter((part) => part !== false),
      )}
    />
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  loader: { marginTop: lg },
  toggle: { marginHorizontal: 0 },
  buttons: { gap: md, marginTop: lg },
});
