import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import type { ExistingSimType } from '@/session/state/internalFlags';
import { useColors } from '@/ui/base/appearance';
import { ThemeText } from '@/ui/base/themeText';
import { isIos, paddingAndMargin } from '@/ui/base/tokens';
import { LinkBox } from '@/ui/boxes/LinkBox';
import { Illustration } from '@/ui/icons/Illustration';
import { BulletList, BulletStyle } from '@/ui/rows/BulletList';
import { ExpandableTextRow } from '@/ui/rows/expandable';
import { navigateToActivateEsimScreen } from '../esimNavigation';
import { SimScreen } from '../SimScreen';
import { trackEsimFeatureType } from '../tracking';
import type { ActivationScreenProps } from './screens';
import { SimListPicture } from './settingsPictures';

/** Second step, for the phone in the user's hand: what SIM it holds now. */
export function SimTypeSelectionScreen({ navigation, route }: ActivationScreenProps<'SimTypeSelectionScreen'>) {
  const { subscriptionId, eSimInfo } = route.params;
  const texts = useStrings().SimTypeSelectionScreen;
  const activate = (existingSimType: ExistingSimType) =>
    navigateToActivateEsimScreen(subscriptionId, eSimInfo, existingSimType, navigation);

  const choosePhysicalSim = () => {
    trackEsimFeatureType('ActivationPsimSelected');
    navigation.navigate('RemoveSimScreen', { subscriptionId, eSimInfo, existingSimType: 'pSim' });
  };
  const chooseEsim = () => {
    if (!isIos) return activate('eSim');
    trackEsimFeatureType('ActivationEsimSelected');
    navigation.navigate('ChooseCorrectSimInSettingsScreen', { subscriptionId, eSimInfo, existingSimType: 'eSim' });
  };
  const chooseNoSim = () => {
    trackEsimFeatureType('ActivationNoSimSelected');
    activate('noSim');
  };

  return (
    <SimScreen navigation={navigation}>
      <View style={styles.top}>
        <ThemeText variant="heading-m" accessibilityRole="header" style={styles.title}>
          {texts.title}
        </ThemeText>
        <Illustration type="NewSimCard" size={96} />
      </View>
      <View style={styles.choices}>
        <LinkBox title={texts.physicalSim} onPress={choosePhysicalSim} />
        <LinkBox title={texts.esim} onPress={chooseEsim} />
        <LinkBox title={texts.noSim} onPress={chooseNoSim} />
      </View>
      <HowDoIKnow />
    </SimScreen>
  );
}

function HowDoIKnow() {
  const texts = useStrings().SimTypeSelectionScreen;
  const { border } = useColors();
  return (
    <View style={[styles.help, { borderColor: border }]}>
      <ExpandableTextRow
        rowContentAccessibilityLabel={texts.howDoIKnow}
        rowContent={() => <ThemeText variant="body-m-bold">{texts.howDoIKnow}</ThemeText>}
        expandableContent={() => (
          <View style={styles.answer}>
            <BulletList items={texts.howDoIKnowBullets} bulletStyle={BulletStyle.Number} />
            <View>
              <ThemeText variant="paragraph-m-bold">{texts.bothPhysicalAndEsimQuestion}</ThemeText>
              <ThemeText variant="paragraph-m">{texts.bothPhysicalAndEsimAnswer}</ThemeText>
            </View>
            <SimListPicture />
          </View>
        )}
      />
    </View>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: md },
  title: { flex: 1 },
  choices: { gap: md },
  help: { borderWidth: 1, borderRadius: sm, padding: md },
  answer: { gap: md, paddingTop: md },
});
