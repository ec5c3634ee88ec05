import { ScrollView, StyleSheet } from 'react-native';
import { formatPhoneNumber, getSubscriptionName } from '../../../foundation/formatting';
import { openRoute } from '../../../foundation/navigation';
import type { SubscriptionListItem, SubscriptionUserSettings } from '../../../foundation/records';
import {
  getEmojiFromUserSettings,
  getNicknameFromUserSettings,
  isUnlimitedSubscription,
} from '../../../foundation/subscriptions';
import { useStrings } from '../../../localization';
import { giveHaptic } from '../../../platform/haptics';
import { useGetFamilyQuery } from '../../../session/api/generated/family';
import { useGetSettingsQuery } from '../../../session/api/generated/settings';
import type { SubscriptionOrder } from '../../../session/state/subscriptionList';
import { useIsToggleOn } from '../../../session/toggles';
import { Label, largestTabFontScale } from '../../../ui/base/text';
import { Icon, IconScale } from '../../../ui/icons/Icon';
import { OWNER_WITHOUT_SUB_ID } from '../selection';
import { SubscriptionPickerTab } from './SubscriptionPickerTab';
import { OwnerOverviewButton, SubscriptionPickerButton, SubscriptionPickerButtonWrapper } from './tabContents';
import { trackNavigateToPersonalizeFromFeed } from './tracking';
import { useScrollItemIntoView } from './useScrollItemIntoView';

export type SubscriptionPickerProps = {
  /** What the feed shows: a subscription, a waiting order or the owner's overview. */
  nextSubscriptionId: number | null;
  subscriptions: readonly SubscriptionListItem[];
  subscriptionOrders?: readonly SubscriptionOrder[] | null;
  renderOwnerOverviewButton?: boolean;
  onOwnerOverview: () => void;
  onSubscription: (id: number) => void;
};

/** The tabs at the top of the feed. */
export function SubscriptionPicker({
  nextSubscriptionId,
  subscriptions,
  subscriptionOrders,
  renderOwnerOverviewButton,
  onOwnerOverview,
  onSubscription,
}: SubscriptionPickerProps) {
  const texts = useStrings().SubscriptionPicker;
  const settings = useGetSettingsQuery().data?.subscriptions;
  const family = useGetFamilyQuery(false).data?.subscriptions;
  const isAnimated = useIsToggleOn('enableLongPressAnimationOnSubscriptionPicker');
  const scroll = useScrollItemIntoView(nextSubscriptionId);

  const personalize = ({ id, msisdn }: SubscriptionListItem) => {
    giveHaptic('notificationSuccess');
    trackNavigateToPersonalizeFromFeed(isAnimated, isAnyPersonal(subscriptions, settings));
    openRoute('Personalize', { subscriptionId: id, title: formatPhoneNumber(msisdn) });
  };

  return (
    <ScrollView
      horizontal
      ref={scroll.scrollViewRef}
      role="tablist"
      testID="subscriptionPicker"
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={scroll.onScroll}
      onLayout={scroll.onScrollViewLayout}
      style={styles.strip}
      contentContainerStyle={styles.tabs}
    >
      {renderOwnerOverviewButton && (
        <OwnerOverviewButton
          isSelected={nextSubscriptionId === OWNER_WITHOUT_SUB_ID}
          accessibilityLabel={texts.button_overview_accessibility_label}
          onPress={onOwnerOverview}
        />
      )}
      {subscriptions.map((subscription) => {
        const { id, subscriptionType, totalRemainingDataPercentage } = subscription;
        const emoji = getEmojiFromUserSettings(settings, id);
        const name = getNicknameFromUserSettings(settings, id) || getSubscriptionName(subscription);
        return (
          <SubscriptionPickerTab
            key={id}
            testID={`subscriptionPicker_${id}`}
            accessibilityLabel={emoji ? `${emoji} ${name}` : name}
            isSelected={nextSubscriptionId === id}
            shouldUseLongPressAnimation={isAnimated}
            onPress={() => onSubscription(id)}
            onLongPress={() => personalize(subscription)}
            onLayout={scroll.onItemLayout(id)}
          >
            <SubscriptionPickerButton
              subscriptionName={name}
              emoji={emoji}
              totalRemainingDataPercentage={totalRemainingDataPercentage}
              isTavikFamily={family?.some(({ subscriptionId }) => subscriptionId === id)}
              isUnlimited={isUnlimitedSubscription(subscriptionType)}
            />
          </SubscriptionPickerTab>
        );
      })}
      {subscriptionOrders?.map(({ id }) => (
        <SubscriptionPickerTab
          key={`order ${id}`}
          accessibilityLabel={texts.button_add_accessibility_label}
          isSelected={nextSubscriptionId === id}
          onPress={() => onSubscription(id)}
          onLayout={scroll.onItemLayout(id)}
        >
          <SubscriptionPickerButtonWrapper>
            <Icon type="User" scale={IconScale.Large} />
          </SubscriptionPickerButtonWrapper>
        </SubscriptionPickerTab>
      ))}
      <SubscriptionPickerTab
        testID="add_subscription"
        accessibilityLabel={texts.button_add_accessibility_label}
        onPress={() => openRoute('AddSubscriptionScreen')}
      >
        <SubscriptionPickerButtonWrapper>
          <Icon type="Plus" />
          <Label maxFontSizeMultiplier={largestTabFontScale}>{texts.button_add}</Label>
        </SubscriptionPickerButtonWrapper>
      </SubscriptionPickerTab>
    </ScrollView>
  );
}

const isAnyPersonal = (
  subscriptions: readonly SubscriptionListItem[],
  settings: readonly SubscriptionUserSettings[] | undefined,
): boolean =>
  subscriptions.some(({ id }) => getEmojiFromUserSettings(settings, id) || getNicknameFromUserSettings(settings, id));

const gap = 12;

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  tabs: { alignItems: 'flex-end', gap, paddingVertical: 8, paddingLeft: 16, paddingRight: gap + 32 + 16 },
});
