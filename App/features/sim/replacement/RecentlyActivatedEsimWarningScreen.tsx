import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { useStrings } from '@/localization';
import { ThemeText } from '@/ui/base/themeText';
import { isIos, paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Illustration } from '@/ui/icons/Illustration';
import { SimScreen } from '../SimScreen';
import type { SimScreenProps } from '../screens';
import { isMainSim } from '../simCards/simCard';
import { trackEsimFeatureType } from '../tracking';

const titleKeys: Record<string, 'titleSorbelSim' | 'titleDataSim'> = {
  sorbel: 'titleSorbelSim',
  extraDataSim: 'titleDataSim',
};

/** Who has just activated an eSIM that does not work needs help with the phone rather than another eSIM. */
export function RecentlyActivatedEsimWarningScreen({
  navigation,
  route,
}: SimScreenProps<'RecentlyActivatedEsimWarningScreen'>) {
  const { type, nickname, subscription, simCard } = route.params;
  const texts = useStrings().RecentlyActivatedEsimWarningScreen;
  const isMain = isMainSim(simCard);

  const getHelp = () => {
    if (isMain) {
      trackEsimFeatureType('RecentlyActivatedEsimWarningGoToSupport');
      openRoute('FaqScreen', { questionName: isIos ? 'eSimCallingIos' : 'eSimCallingAndroid' });
    } else {
      trackEsimFeatureType('RecentlyActivatedEsimWarningContactSupportSecondarySim');
      openRoute('CustomerService');
    }
  };
  const goOn = () => {
    trackEsimFeatureType(
      isMain
        ? 'RecentlyActivatedEsimWarningContinueWithActivation'
        : 'RecentlyActivatedEsimWarningContinueWithActivationSecondarySim',
    );
    if (type === 'activate') {
      navigation.navigate('ActivateNewSimChooseTypeScreen', { simCard, simNickname: nickname, subscription });
    } else if (isMain) {
      navigation.navigate('ReplacementSimScreen', { simCard, subscription });
    } else {
      navigation.navigate('OrderNewSimChooseTypeScreen', { location: 'otherPhone', simCard, subscription });
    }
  };
  return (
    <SimScreen navigation={navigation}>
      <View style={styles.message}>
        <Illustration type="Warning" />
        <ThemeText variant="heading-m" textAlign="center" accessibilityRole="header">
          {texts[titleKeys[simCard.simServiceType] ?? 'title']}
        </ThemeText>
        <ThemeText variant="paragraph-m" textAlign="center">
          {isMain ? texts.description : texts.descriptionSecondarySim}
        </ThemeText>
      </View>
      <View style={styles.buttons}>
        <Button
          type={ButtonType.Secondary}
          fullWidth
          label={isMain ? texts.goToSupport : texts.contactSupport}
          onPress={getHelp}
        />
        <Button type={ButtonType.Outline} fullWidth label={texts.continueOrder} onPress={goOn} />
      </View>
    </SimScreen>
  );
}

const styles = StyleSheet.create({
  message: { flexGrow: 1, alignItems: 'center', gap: paddingAndMargin.lg },
  buttons: { gap: 12 },
});
