import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '@/foundation/formatting';
import { useGetSettingsQuery } from '@/session/queries/generated/settings';
import { useEmojiFromUserSettings } from '@/session/store/hooks';
import { useColors } from '@/ui/base/appearance';
import { EmojiView } from '@/ui/base/EmojiView';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';

type UserBadgeProps = { emoji?: string; name: string; msisdn: string };

/** Tells which subscription a screen is about. */
export function UserBadge({ emoji, name, msisdn }: UserBadgeProps) {
  const { fill } = useColors();
  return (
    <View style={[styles.badge, { backgroundColor: fill }]}>
      {emoji ? <EmojiView content={emoji} style={styles.emoji} /> : null}
      <View style={styles.texts}>
        <ThemeText variant="body-m-bold" numberOfLines={1}>
          {name}
        </ThemeText>
        <ThemeText>{formatPhoneNumber(msisdn)}</ThemeText>
      </View>
    </View>
  );
}

type SubscriptionBadgeProps = { subscriptionId: number; username: string; msisdn: string };

/** With the nickname and the emoji that the user has given the subscription. */
export function SubscriptionBadge({ subscriptionId, username, msisdn }: SubscriptionBadgeProps) {
  const emoji = useEmojiFromUserSettings(subscriptionId);
  const settings = useGetSettingsQuery().data?.subscriptions?.find((entry) => entry.subscriptionId === subscriptionId);
  return <UserBadge emoji={emoji} name={settings?.nickname || username} msisdn={msisdn} />;
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', padding: md, borderRadius: sm },
  emoji: { fontSize: 32, lineHeight: 40, marginRight: 12 },
  texts: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: sm },
});
