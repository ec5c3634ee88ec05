import { useStrings } from '@/localization';
import { ThemeText } from '@/ui/base/themeText';
import { Button, ButtonType } from '@/ui/controls/Button';
import { navigateToActivateEsimScreen } from '../esimNavigation';
import { SimScreen } from '../SimScreen';
import type { ActivationScreenProps } from './screens';
import { SetupQuestionPictures } from './settingsPictures';
import { NeedsWifi } from './TurnOnWifi';

type Props = ActivationScreenProps<'ChooseCorrectSimInSettingsScreen'>;

/** An iPhone that holds another SIM asks during the activation which one to use for what. */
export function ChooseCorrectSimInSettingsScreen({ navigation, route }: Props) {
  const { subscriptionId, eSimInfo, existingSimType } = route.params;
  const texts = useStrings().ChooseCorrectSimInSettingsScreen;
  return (
    <SimScreen navigation={navigation}>
      <NeedsWifi>
        <ThemeText variant="heading-m" accessibilityRole="header">
          {texts.title}
        </ThemeText>
        {texts.listInfo()}
        <SetupQuestionPictures />
        <ThemeText variant="paragraph-m">{texts.thisIsYourNewSim}</ThemeText>
        <Button
          type={ButtonType.Outline}
          fullWidth
          label={texts.buttonLabel}
          onPress={() => navigateToActivateEsimScreen(subscriptionId, eSimInfo, existingSimType, navigation)}
        />
      </NeedsWifi>
    </SimScreen>
  );
}
