import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import { ServiceStatus } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import {
  useGetSettingsSubscriptionsBySubscriptionIdVoicewhitelistQuery as useVoiceWhitelist,
  type VoiceWhitelist,
} from '@/session/queries/generated/settings';
import {
  type SubscriptionListItem,
  useGetSubscriptionsBySubscriptionIdFreevoiceQuery as useFreeVoice,
} from '@/session/queries/generated/subscriptions';
import { useSubscriptionById } from '@/session/store/hooks';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardContent, CardHeader, ErrorCard, LoaderView } from '@/ui/boxes/cards';
import { AnimatedTapView } from '@/ui/controls/AnimatedTapView';
import { canCallEverybody, getWhitelistedNumbers, type VoiceWhitelistEntry } from './allowedNumbers';
import { dialCall } from './dialCall';
import { LuskoActivated } from './Lusko';
import { NobodyToCall } from './NobodyToCall';
import { openAllowedNumber } from './openAllowedNumber';
import { PhoneContactChoice } from './PhoneContactChoice';
import { useAllowedNumbers, useNamedNumber } from './useAllowedNumbers';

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
  const allowed = useAllowedNumbers(subscription.id, voiceWhitelist);
  const entries = getWhitelistedNumbers(empty_slot, allowed.entries, subscription);
  if (!entries.length) return <NobodyToCall ownername={subscription.ownername} />;
  return (
    <View style={styles.entries}>
      {entries.map((entry, index) => (
        <AllowedColumn key={index} {...{ entry, subscription, voiceWhitelist }} />
      ))}
    </View>
  );
}

function AllowedColumn({ entry, subscription, voiceWhitelist }: AllowedColumnsProps & { entry: VoiceWhitelistEntry }) {
  const { empty_slot } = useStrings().PhoneAllowedCard;
  const { id: subscriptionId, isSubscriptionUser } = subscription;
  const named = useNamedNumber(subscriptionId, entry);
  const onPressPhoneNumber = () => {
    if (isSubscriptionUser && named.msisdn) dialCall(named.msisdn);
    else openAllowedNumber(named, { subscriptionId, voiceWhitelist });
  };
  return (
    <AnimatedTapView
      accessibilityLabel={named.nickname || formatPhoneNumber(named.msisdn)}
      onPress={onPressPhoneNumber}
      style={styles.entry}
    >
      <PhoneContactChoice {...named} emptySlot={empty_slot} renderType="column" />
    </AnimatedTapView>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  card: { paddingBottom: md },
  entries: { flexDirection: 'row', gap: sm },
  entry: { flex: 1 },
});
