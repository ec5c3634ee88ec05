import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '@/foundation/formatting';
import { openRoute, type ScreenFor } from '@/foundation/navigation';
import { isTavikJuniorSubscription } from '@/foundation/subscriptions';
import { useBriefWait } from '@/foundation/useBriefWait';
import { useStrings } from '@/localization';
import {
  type SubscriptionListItem,
  useGetSubscriptionsBySubscriptionIdCommitmentperiodQuery,
  useGetSubscriptionsBySubscriptionIdZurezeradaQuery,
} from '@/session/queries/generated/subscriptions';
import { useIsOtpLogin } from '@/session/store/hooks';
import { Body, Subtitle } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Card, CardContent, CardHeader, InnerCardBorder, LoaderView } from '@/ui/boxes/cards';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { useFrozenNotice } from '@/ui/boxes/useStatusNotice';
import { TapNavigationButton } from '@/ui/rows/navigationRow';
import { CardButton } from './CardButton';
import { cardQuery } from './cardQuery';
import { SubscriptionInfoListRows } from './SubscriptionInfoListRows';

/** Whose subscription it is, and the ways to its SIM cards, its plan and its settings. */
export function SubscriptionInfoCard({ subscription }: { subscription: SubscriptionListItem }) {
  const texts = useStrings().SubscriptionDetails.info;
  const { id: subscriptionId, name, msisdn, subscriptionType } = subscription;
  const isOtpLogin = useIsOtpLogin();
  const simBinding = cardQuery(
    useGetSubscriptionsBySubscriptionIdZurezeradaQuery(subscriptionId, { skip: isOtpLogin }),
  );
  const commitment = cardQuery(useGetSubscriptionsBySubscriptionIdCommitmentperiodQuery(subscriptionId));
  const isWaiting = useBriefWait(simBinding.isLoading || commitment.isLoading);
  const open = (route: ScreenFor<{ subscriptionId: number }>) => () => openRoute(route, { subscriptionId });

  if (isWaiting) return <LoaderView />;
  return (
    <Card testID="subscriptionInfoCard">
      <CardHeader title={texts.title} />
      <CardContent>
        <Subtitle>{name}</Subtitle>
        <Body>{formatPhoneNumber(msisdn)}</Body>
        <FrozenNotice subscription={subscription} />
        <View style={styles.rows}>
          <SubscriptionInfoListRows
            strings={texts}
            commitmentPeriod={commitment.data}
            isSimBinding={!!simBinding.data}
            subscription={subscription}
          />
        </View>
      </CardContent>
      <InnerCardBorder />
      <TapNavigationButton
        hideBorder
        label={texts.sim_settings}
        leftIcon="SimCard"
        onPress={open('Subscription.Details.SimCards')}
      />
      <InnerCardBorder />
      {!(isOtpLogin && isTavikJuniorSubscription(subscriptionType)) && (
        <>
          <TapNavigationButton
            hideBorder
            label={texts.change_subscription}
            leftIcon="ArrowSwitch"
            onPress={open('ChangeSubscription')}
          />
          <InnerCardBorder />
        </>
      )}
      <View style={styles.settings}>
        <CardButton label={texts.settings} onPress={open('SubscriptionSettings')} />
      </View>
    </Card>
  );
}

function FrozenNotice({ subscription }: { subscription: SubscriptionListItem }) {
  const text = useFrozenNotice(subscription);
  return text && <InfoBox text={text} style={styles.notice} />;
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  notice: { marginTop: md },
  rows: { marginTop: sm, marginBottom: md },
  settings: { marginTop: md },
});
