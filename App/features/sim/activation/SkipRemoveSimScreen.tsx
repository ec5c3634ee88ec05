import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import { ThemeText } from '@/ui/base/themeText';
import { isIos, paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Illustration } from '@/ui/icons/Illustration';
import { navigateToActivateEsimScreen } from '../esimNavigation';
import { SimScreen } from '../SimScreen';
import type { ActivationScreenProps } from './screens';
import { NeedsWifi } from './TurnOnWifi';

/** What it means to leave the old card in. */
export function SkipRemoveSimScreen({ navigation, route }: ActivationScreenProps<'SkipRemoveSimScreen'>) {
  const { subscriptionId, eSimInfo, existingSimType } = route.params;
  const texts = useStrings().SkipRemoveSimCard;
  const goOn = () => {
    if (isIos) navigation.navigate('ChooseCorrectSimInSettingsScreen', route.params);
    else navigateToActivateEsimScreen(subscriptionId, eSimInfo, existingSimType, navigation);
  };
  return (
    <SimScreen navigation={navigation}>
      <NeedsWifi>
        <View style={styles.message}>
          <Illustration type="Warning" />
          <ThemeText variant="heading-m" accessibilityRole="header">
            {texts.title}
          </ThemeText>
          {texts.description()}
          <ThemeText variant="paragraph-m">{texts.notNeccessaryIfSimIsRemoved}</ThemeText>
        </View>
        <Button type={ButtonType.Secondary} fullWidth label={texts.continueWithoutRemoving} onPress={goOn} />
      </NeedsWifi>
    </SimScreen>
  );
}

const styles = StyleSheet.create({ message: { flexGrow: 1, gap: paddingAndMargin.lg } });
