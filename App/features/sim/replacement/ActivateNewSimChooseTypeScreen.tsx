import { View } from 'react-native';
import { useStrings } from '../../../localization';
import { ThemeText } from '../../../ui/base/themeText';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { LinkBox } from '../../../ui/LinkBox';
import { SimScreen } from '../SimScreen';
import type { SimScreenProps } from '../screens';
import { getWaitingEsim, isMainSim } from '../simCards/simCard';
import { SubscriptionBadge } from '../UserBadge';

/** For a SIM that the user has in hand, or an eSIM that has been ordered. */
export function ActivateNewSimChooseTypeScreen({
  navigation,
  route,
}: SimScreenProps<'ActivateNewSimChooseTypeScreen'>) {
  const { subscription, simCard, simNickname } = route.params;
  const texts = useStrings().ActivateNewSimChooseTypeScreen;
  const { id, username = '', msisdn } = subscription;

  const activateEsim = () => {
    const eSimInfo = isMainSim(simCard) && getWaitingEsim(simCard);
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
        <LinkBox title={texts.eSim} onPress={activateEsim} />
        <LinkBox title={texts.pSim} onPress={activateCard} />
      </View>
    </SimScreen>
  );
}
