import { formatPhoneNumber, getSubscriptionName } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import type { SubscriptionListItem, SubscriptionUserSettings } from '@/foundation/records';
import {
  getEmojiFromUserSettings,
  getNicknameFromUserSettings,
  isUnlimitedSubscription,
} from '@/foundation/subscriptions';
import { useStrings } from '@/localization';
import { giveHaptic } from '@/platform/haptics';
import { useIsToggleOn } from '@/session/configuration/toggles';
import { useGetFamilyQuery } from '@/session/queries/generated/family';
import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import type { SubscriptionOrder } from '@/session/state/subscriptionList';
import { Label, largestTabFontScale } from '@/ui/base/text';
import { Icon, IconScale } from '@/ui/icons/Icon';
import { OWNER_WITHOUT_SUB_ID } from '../selection';
import { SubscriptionPickerTab } from './SubscriptionPickerTab';
import { TabStrip } from './TabStrip';
import { OwnerOverviewButton, SubscriptionPickerButton, SubscriptionPickerButtonWrapper } from './tabContents';
import { trackNavigateToPersonalizeFromFeed } from './tracking';

export type SubscriptionPickerProps = {
  /** What the feed shows: a subscription, a waiting order or the owner's overview. */
  nextSubscriptionId: number | null;
  subscriptions: readonly SubscriptionListItem[];
  subscriptionOrders?: readonly SubscriptionOrder[] | null;
  renderOwnerOverviewButton?: boolean;
  onOwnerOverview: () => void;
  onSubscription: (id: number) => void;
};

type Tab =
  | { type: 'overview' | 'add'; id?: undefined }
  | { type: 'subscription'; id: number; subscription: SubscriptionListItem }
  | { type: 'order'; id: number; productName: string };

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
  const tabs: Tab[] = [
    ...(renderOwnerOverviewButton ? [{ type: 'overview' } as const] : []),
    ...subscriptions.map((subscription) => ({ type: 'subscription', id: subscription.id, subscription }) as const),
    ...(subscriptionOrders ?? []).map(({ id, productName }) => ({ type: 'order', id, productName }) as const),
    { type: 'add' },
  ];
  const personalize = ({ id, msisdn }: SubscriptionListItem) => {
    giveHaptic('notificationSuccess');
    trackNavigateToPersonalizeFromFeed(isAnimated, isAnyPersonal(subscriptions, settings));
    openRoute('Personalize', { subscriptionId: id, title: formatPhoneNumber(msisdn) });
  };

  const renderSubscription = (subscription: SubscriptionListItem, width?: number) => {
    const { id, subscriptionType, dataLookupFailed, totalRemainingDataPercentage } = subscription;
    const emoji = getEmojiFromUserSettings(settings, id);
    const name = getNicknameFromUserSettings(settings, id) || getSubscriptionName(subscription);
    return (
      <SubscriptionPickerTab
        testID={`subscriptionPicker_${id}`}
        accessibilityLabel={emoji ? `${emoji} ${name}` : name}
        isSelected={nextSubscriptionId === id}
        shouldUseLongPressAnimation={isAnimated}
        onPress={() => onSubscription(id)}
        onLongPress={() => personalize(subscription)}
        width={width}
      >
        <SubscriptionPickerButton
          subscriptionName={name}
          emoji={emoji}
          totalRemainingDataPercentage={dataLookupFailed ? undefined : totalRemainingDataPercentage}
          isTavikFamily={family?.some(({ subscriptionId }) => subscriptionId === id)}
          isUnlimited={isUnlimitedSubscription(subscriptionType)}
        />
      </SubscriptionPickerTab>
    );
  };
  const renderTab = (tab: Tab, width?: number) => {
    switch (tab.type) {
      case 'overview':
        return (
          <OwnerOverviewButton
            isSelected={nextSubscriptionId === OWNER_WITHOUT_SUB_ID}
            accessibilityLabel={texts.button_overview_accessibility_label}
            onPress={onOwnerOverview}
            width={width}
          />
        );
      case 'subscription':
        return renderSubscription(tab.subscription, width);
      case 'order':
        return (
          <SubscriptionPickerTab
            accessibilityLabel={tab.productName}
            isSelected={nextSubscriptionId === tab.id}
            onPress={() => onSubscription(tab.id)}
            width={width}
          >
            <SubscriptionPickerButtonWrapper>
              <Icon type="User" scale={IconScale.Large} />
            </SubscriptionPickerButtonWrapper>
          </SubscriptionPickerTab>
        );
      case 'add':
        return (
          <SubscriptionPickerTab
            testID="add_subscription"
            accessibilityLabel={texts.button_add_accessibility_label}
            onPress={() => openRoute('AddSubscriptionScreen')}
            width={width}
          >
            <SubscriptionPickerButtonWrapper>
              <Icon type="Plus" />
              <Label maxFontSizeMultiplier={largestTabFontScale}>{texts.button_add}</Label>
            </SubscriptionPickerButtonWrapper>
          </SubscriptionPickerTab>
        );
    }
  };

  return <TabStrip tabs={tabs} selectedId={nextSubscriptionId} renderTab={renderTab} />;
}

const isAnyPersonal = (
  subscriptions: readonly SubscriptionListItem[],
  settings: readonly SubscriptionUserSettings[] | undefined,
): boolean =>
  subscriptions.some(({ id }) => getEmojiFromUserSettings(settings, id) || getNicknameFromUserSettings(settings, id));
