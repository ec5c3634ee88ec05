import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '../../../foundation/formatting';
import { openRoute } from '../../../foundation/navigation';
import { ServiceStatus } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import {
  useGetSettingsSubscriptionsBySubscriptionIdVoicewhitelistQuery as useVoiceWhitelist,
  type VoiceWhitelist,
} from '../../../session/api/generated/settings';
import {
  type SubscriptionListItem,
  useGetSubscriptionsBySubscriptionIdFreevoiceQuery as useFreeVoice,
} from '../../../session/api/generated/subscriptions';
import { useSubscriptionById } from '../../../session/hooks';
import { AnimatedTapView } from '../../../ui/AnimatedTapView';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { Card, CardContent, CardHeader, ErrorCard, LoaderView } from '../../../ui/cards';
import { canCallEverybody, getWhitelistedNumbers, type VoiceWhitelistEntry } from './allowedNumbers';
import { dialCall } from './dialCall';
import { LuskoActivated } from './Lusko';
import { NobodyToCall } from './NobodyToCall';
import { openAllowedNumber } from './openAllowedNumber';
import { PhoneContactChoice } from './PhoneContactChoice';

const anew = { refetchOnMountOrArgChange: true };

/** Whom a child can call. */
export function TavikJuniorCard({ subscriptionId }: { subscriptionId: number }) {
  const { PhoneAllowedCard, Errors } = useStrings();
  const subscription = useSubscriptionById(subscriptionId);
  const freeVoice = useFreeVoice(subscriptionId, anew);
  const whitelist = useVoiceWhitelist(subscriptionId, anew);
  const reload = () => Promise.all([freeVoice.refetch(), whitelist.refetch()]);

  const title = subscription?.isSubscriptionOwner ? subscription.name : PhoneAllowedCard.header_user;
  if (freeVoice.currentData === undefined || !whitelist.currentData) {
    if (freeVoice.isFetching || whitelist.isFetching) return <LoaderView />;
    return <ErrorCard title={title} message={Errors.unknown_error} refetch={reload} />;
  }
  const lusko = freeVoice.data;
  return (
    <Card testID="tavikJuniorCard" style={styles.card}>
      <CardHeader
        title={title}
        onPress={() => openRoute('TavikJuniorScreen', { subscriptionId })}
        onPressAccessibilityLabel={PhoneAllowedCard.edit_accessibility_label}
        testID="openTavikJunior"
      />
      <CardContent>
        {canCallEverybody(lusko) ? (
          <LuskoActivated
            lusko={lusko}
            isBusinessSubscription={Boolean(subscription?.isBusinessSubscription)}
            isProcessing={lusko.status === ServiceStatus.terminating}
          />
        ) : (
          subscription && <AllowedColumns subscription={subscription} voiceWhitelist={whitelist.currentData} />
        )}
      </CardContent>
    </Card>
  );
}

type AllowedColumnsProps = {
  subscription: SubscriptionListItem;
  voiceWhitelist: VoiceWhitelist;
};

function AllowedColumns({ subscription, voiceWhitelist }: AllowedColumnsProps) {
  const { empty_slot } = useStrings().PhoneAllowedCard;
  const { id: subscriptionId, ownername, isSubscriptionUser } = subscription;
  const entries = getWhitelistedNumbers(empty_slot, voiceWhitelist.whitelist, subscription);
  if (!entries.length) return <NobodyToCall ownername={ownername} />;

  const onPressPhoneNumber = (entry: VoiceWhitelistEntry) => {
    if (isSubscriptionUser && entry.msisdn) dialCall(entry.msisdn);
    else openAllowedNumber(entry, { subscriptionId, voiceWhitelist });
  };
  return (
    <View style={styles.entries}>
      {entries.map((entry, index) => (
        <AnimatedTapView
          key={index}
          accessibilityLabel={entry.nickname || formatPhoneNumber(entry.msisdn)}
          onPress={() => onPressPhoneNumber(entry)}
          style={styles.entry}
        >
          <PhoneContactChoice {...entry} emptySlot={empty_slot} renderType="column" />
        </AnimatedTapView>
      ))}
    </View>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  card: { paddingBottom: md },
  entries: { flexDirection: 'row', gap: sm },
  entry: { flex: 1 },
});
