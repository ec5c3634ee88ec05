import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber, upperFirst } from '@/foundation/formatting';
import type { SubscriptionListItem } from '@/foundation/records';
import {
  filterSupportedSubscriptions,
  getEmojiFromUserSettings,
  getSubscriptionDisplayName,
  isSubscriptionActive,
} from '@/foundation/subscriptions';
import { useStrings } from '@/localization';
import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { whyMissing } from '@/session/requests/whyMissing';
import { EmojiView } from '@/ui/base/EmojiView';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { Icon, IconScale } from '@/ui/icons/Icon';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { ProfileScreenProps } from '../screens';
import { useWidgetSubscription } from './useWidgetSubscription';

/** Which subscription the widget on the phone's home screen shows. */
export function WidgetSettingsScreen({ navigation }: ProfileScreenProps<'WidgetSettings'>) {
  const { title, header, body } = useStrings().WidgetSettings;
  const subscriptions = useGetV2SubscriptionlistQuery();
  const error = whyMissing(subscriptions);
  const { selectedId, isBusy, select } = useWidgetSubscription();
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={title}
      testID="widgetSettingsScrollView"
      render={() => (
        <Section fullHeight>
          <SectionContent style={styles.intro}>
            <Heading>{header}</Heading>
            <Body>{body}</Body>
          </SectionContent>
          {error ? <SectionEndpointErrorWithInfoBox error={error} onRetry={subscriptions.refetch} /> : null}
          <View role="radiogroup" aria-label={header}>
            {filterSupportedSubscriptions(subscriptions.data)?.map((subscription) => (
              <SubscriptionChoice
                key={subscription.id}
                subscription={subscription}
                isSelected={subscription.id === selectedId}
                isBusy={isBusy}
                onSelect={() => select(subscription.id)}
              />
            ))}
          </View>
        </Section>
      )}
    />
  );
}

type SubscriptionChoiceProps = {
  subscription: SubscriptionListItem;
  isSelected: boolean;
  isBusy: boolean;
  onSelect: () => void;
};

function SubscriptionChoice({ subscription, isSelected, isBusy, onSelect }: SubscriptionChoiceProps) {
  const { statuses } = useStrings().Commons.subscription;
  const settings = useGetSettingsQuery().data?.subscriptions;
  const emoji = getEmojiFromUserSettings(settings, subscription.id);
  const name = getSubscriptionDisplayName(settings, subscription, true);
  const number = formatPhoneNumber(subscription.msisdn);
  const isActive = isSubscriptionActive(subscription);

  const drawStatus = () => {
    // Named by its status and not called inactive, as a cancelled subscription works until its last day.
    if (!isActive) return <Body dimmed>{upperFirst(statuses[subscription.status])}</Body>;
    if (!isSelected) return null;
    return isBusy ? <Loader /> : <Icon type="Done" scale={IconScale.Large} />;
  };
  return (
    <TapNavigationButton
      role="radio"
      accessible
      accessibilityLabel={[emoji, name, number].filter(Boolean).join(' ')}
      accessibilityState={{ checked: isSelected && isActive, busy: isSelected && isBusy, disabled: !isActive }}
      showIcon={false}
      onPress={isActive ? onSelect : undefined}
    >
      <View style={styles.row}>
        <View style={styles.emoji}>
          <EmojiView content={emoji} style={styles.bigEmoji} />
        </View>
        <Body bold dimmed={!isActive}>
          {number}
        </Body>
        <View style={styles.names}>
          <Body dimmed={!isActive}>{name}</Body>
          <Body dimmed={!isActive} style={styles.plan}>
            {subscription.name}
          </Body>
        </View>
        <View style={styles.status}>{drawStatus()}</View>
      </View>
    </TapNavigationButton>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  intro: { paddingVertical: lg, gap: md },
  row: { flexDirection: 'row', alignItems: 'center', gap: sm },
  emoji: { width: lg },
  bigEmoji: { fontSize: 20 },
  names: { flex: 1 },
  plan: { fontSize: 14, lineHeight: 22.4 },
  status: { flexShrink: 1, minWidth: 40, alignItems: 'flex-end' },
});
