import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing, type DrawingData } from '@/artwork/Drawing';
import { useStrings } from '@/localization';
import { AlwaysLightMode } from '@/ui/base/appearance';
import { ThemeText } from '@/ui/base/themeText';
import { paddingAndMargin, palette } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { RadioButtonBox } from '@/ui/rows/radio';
import { RemoveSimAnimation } from '../animations';
import { navigateToActivateEsimScreen } from '../esimNavigation';
import { QuietButton } from '../QuietButton';
import { SimScreen } from '../SimScreen';
import type { ActivationScreenProps } from './screens';
import { NeedsWifi } from './TurnOnWifi';

/** With the old card still in, the phone would ask what to use each SIM for. */
export function RemoveSimScreen({ navigation, route }: ActivationScreenProps<'RemoveSimScreen'>) {
  const { subscriptionId, eSimInfo, existingSimType } = route.params;
  const texts = useStrings().RemoveSimCard;
  const [hasRemovedSim, setHasRemovedSim] = useState(false);

  return (
    <SimScreen navigation={navigation}>
      <NeedsWifi>
        <RemoveSimAnimation />
        <ThemeText variant="heading-m" accessibilityRole="header">
          {texts.title}
        </ThemeText>
        {texts.description()}
        <Tip />
        <RadioButtonBox
          variant="checkbox"
          radioButtonLabel={texts.haveRemovedSim}
          checked={hasRemovedSim}
          onPress={() => setHasRemovedSim(!hasRemovedSim)}
        />
        <View style={styles.buttons}>
          <Button
            type={ButtonType.Secondary}
            fullWidth
            label={texts.continue}
            disabled={!hasRemovedSim}
            onPress={() => navigateToActivateEsimScreen(subscriptionId, eSimInfo, existingSimType, navigation)}
          />
          <QuietButton
            label={texts.continueWithoutRemoving}
            onPress={() => navigation.navigate('SkipRemoveSimScreen', route.params)}
          />
        </View>
      </NeedsWifi>
    </SimScreen>
  );
}

function Tip() {
  const texts = useStrings().RemoveSimCard;
  return (
    <AlwaysLightMode>
      <View style={styles.tip}>
        <View style={styles.tipText}>
          <ThemeText variant="paragraph-m-bold">{texts.tip}</ThemeText>
          <ThemeText variant="paragraph-m">{texts.tipDescription}</ThemeText>
        </View>
        <Drawing of={simEjectorTool} />
      </View>
    </AlwaysLightMode>
  );
}

const simEjectorTool: DrawingData = {
  box: [0, 0, 24, 28],
  size: { w: 24, h: 28, by: 'fixed' },
  shapes: [
    { circle: [12, 8.5, 7], stroke: 'stroke', width: 2 },
    { circle: [12, 8.5, 2.5], stroke: 'stroke', width: 2 },
    { d: 'M12 15.5V27', stroke: 'stroke', width: 2, cap: 'round' },
  ],
};

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({
  buttons: { gap: md },
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: md,
    padding: md,
    borderRadius: sm,
    backgroundColor: palette.beige80,
  },
  tipText: { flex: 1 },
});
