import { View } from 'react-native';
import { useStrings } from '@/localization';
import { canTellEsimSupport } from '@/platform/esim';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LinkBox } from '@/ui/boxes/LinkBox';
import { SimScreen } from '../SimScreen';
import { SubscriptionBadge } from '../UserBadge';
import type { ActivationScreenProps, ActivationScreens } from './screens';

/** First step: where the eSIM will be used. */
export function EsimUsageLocationScreen({ navigation, route }: ActivationScreenProps<'EsimUsageLocationScreen'>) {
  const { subscriptionId, subscriptionUsername, msisdn, eSimInfo } = route.params;
  const texts = useStrings().EsimUsageLocationScreen;
  const isTwin = eSimInfo.simServiceType === 'sorbel';
  const activateHere = () => navigation.navigate('SimTypeSelectionScreen', { subscriptionId, eSimInfo });
  const showQrCode = (location: ActivationScreens['ActivateEsimQrCodeScreen']['location']) => () =>
    navigation.navigate('ActivateEsimQrCodeScreen', { ...route.params, location });

  return (
    <SimScreen navigation={navigation}>
      <ThemeText variant="heading-l" accessibilityRole="header">
        {isTwin ? texts.activateSorbelEsim : texts.activateEsim}
      </ThemeText>
      <SubscriptionBadge subscriptionId={subscriptionId} username={subscriptionUsername} msisdn={msisdn} />
      {isTwin && <ThemeText variant="paragraph-m">{texts.sorbelInfo}</ThemeText>}
      <View style={{ gap: paddingAndMargin.md }}>
        <ThemeText variant="heading-xs">{texts.description}</ThemeText>
        <LinkBox title={texts.currentPhone} onPress={canTellEsimSupport() ? activateHere : showQrCode('thisPhone')} />
        <LinkBox title={texts.otherPhone} onPress={showQrCode('otherPhone')} />
        {isTwin && (
          <LinkBox
            title={texts.otherDevice}
            description={texts.otherDeviceDescription}
            onPress={showQrCode('otherDevice')}
          />
        )}
      </View>
    </SimScreen>
  );
}
