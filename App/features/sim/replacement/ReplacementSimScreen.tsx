/*
 * Asks whether the replacement will be used in this phone or in another one. Both boxes get their
 * handler from `choose`, which tracks the answer and then passes it, with the subscription and the
 * SIM card, to the screen where the type of SIM is chosen.
 */
import { View } from 'react-native';
import { getSubscriptionRole } from '@/foundation/screenTracking';
import { useStrings } from '@/localization';
import { useEmojiFromUserSettings } from '@/session/store/hooks';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LinkBox } from '@/ui/boxes/LinkBox';
import { SimScreen } from '../SimScreen';
import type { SimScreenProps } from '../screens';
import { trackOtherPhoneSelected, trackThisPhoneSelected } from '../tracking';
import { SubscriptionBadge } from '../UserBadge';

/**
 * The keys double as the `location` param of `OrderNewSimChooseTypeScreen`, so they have to match
 * the values that `SimScreens` allows there.
 */
const trackers = { thisPhone: trackThisPhoneSelected, otherPhone: trackOtherPhoneSelected };

/** Where a replacement for the main SIM will be used. */
export function ReplacementSimScreen({ navigation, route }: SimScreenProps<'ReplacementSimScreen'>) {
  const { subscription, simCard } = route.params;
  const { ReplacementSIM: texts, EsimUsageLocationScreen } = useStrings();
  const emoji = useEmojiFromUserSettings(subscription.id);
  // Returns the handler instead of acting at once: `choose('thisPhone')` is called during render,
  // but tracking and navigation wait for the press.
  const choose = (location: keyof typeof trackers) => () => {
    trackers[location](getSubscriptionRole(subscription));
    navigation.navigate('OrderNewSimChooseTypeScreen', { location, subscription, simCard });
  };
  const { id, username = '', msisdn } = subscription;
  return (
    <SimScreen navigation={navigation} title={texts.navbarTitle} emoji={emoji}>
      <ThemeText variant="heading-l" accessibilityRole="header">
        {texts.orderSim}
      </ThemeText>
      <SubscriptionBadge subscriptionId={id} username={username} msisdn={msisdn} />
      <View style={{ gap: paddingAndMargin.md }}>
        <ThemeText variant="heading-xs">{texts.locationDescription}</ThemeText>
        <LinkBox title={EsimUsageLocationScreen.currentPhone} onPress={choose('thisPhone')} />
        <LinkBox title={EsimUsageLocationScreen.otherPhone} onPress={choose('otherPhone')} />
      </View>
    </SimScreen>
  );
}
