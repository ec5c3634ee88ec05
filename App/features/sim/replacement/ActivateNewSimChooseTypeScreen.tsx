import { View } from 'react-native';
import type { SubscriptionListItem } from '@/foundation/records';
import { useStrings } from '@/localization';
import { useFreshData } from '@/session/requests/useFreshData';
import { usePendingEsimOrders } from '@/session/store/hooks';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LinkBox } from '@/ui/boxes/LinkBox';
import { useSuccessorOf } from '../esimOrders';
import { SimScreen } from '../SimScreen';
import type { SimScreenProps } from '../screens';
import { getWaitingEsim, isMainSim, loadSimCards, type SimCardInfo } from '../simCards/simCard';
import { replacedIcc, useEsimProgress } from '../simOrders';
import { SubscriptionBadge } from '../UserBadge';

/** The SIM as the operator lists it now: its eSIM may have been replaced since the screen was opened. */
function useListedSim(subscription: SubscriptionListItem, shown: SimCardInfo): SimCardInfo {
  const { data } = useFreshData(subscription, loadSimCards, usePendingEsimOrders(subscription.id)?.length);
  return data?.find(({ simCard }) => simCard.msisdn === shown.msisdn)?.simCard ?? shown;
}

/** Asks what to activate: a card that the customer has in hand, or an eSIM that has been ordered. */
export function ActivateNewSimChooseTypeScreen({
  navigation,
  route,
}: SimScreenProps<'ActivateNewSimChooseTypeScreen'>) {
  const { subscription, simNickname } = route.params;
  const texts = useStrings().ActivateNewSimChooseTypeScreen;
  const simCard = useListedSim(subscription, route.params.simCard);
  const esimProgress = useEsimProgress(subscription.id, simCard);
  const successor = useSuccessorOf()(replacedIcc(simCard));
  const { id, username = '', msisdn } = subscription;

  const activateEsim = () => {
    const eSimInfo = !successor && isMainSim(simCard) && getWaitingEsim(simCard);
    if (eSimInfo) {
      const order = { subscriptionId: id, subscriptionUsername: username, msisdn, eSimInfo };
      navigation.navigate('EsimUsageLocationScreen', order);
    } else {
      navigation.navigate('ReplacementSimScreen', { subscription, simCard });
    }
  };
  const activateCard = () =>
    navigation.navigate('ActivateReplacementPsimScreen', {
      simCard,
      selectedSubscription: subscription,
      nickname: simNickname,
    });
  return (
    <SimScreen navigation={navigation}>
      <ThemeText variant="heading-l" accessibilityRole="header">
        {texts.title}
      </ThemeText>
      <SubscriptionBadge subscriptionId={id} username={username} msisdn={msisdn} />
      <View style={{ gap: paddingAndMargin.md }}>
        <ThemeText variant="heading-xs">{texts.whatSimToActivate}</ThemeText>
        <LinkBox title={texts.eSim} description={esimProgress} disabled={successor === 'eSim'} onPress={activateEsim} />
        <LinkBox title={texts.pSim} onPress={activateCard} />
      </View>
    </SimScreen>
  );
}
