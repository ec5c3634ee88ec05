/*
 * Asks whether the subscription is for the customer or for somebody else, and checks the
 * customer's own age before going on. The choice lives in the route parameters and only the
 * refusal in state. A refusal shows the notice and disables the next button until a choice is
 * pressed again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isUserTooOld } from '@/features/plans';
import { useStrings } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { RadioButtonBox } from '@/ui/rows/radio';
import { gotoToNextScreenAfterSelectingOffering } from '../navigation';
import { SaleStep, StepButtons } from '../SaleStep';
import type { SaleScreenProps } from '../screens';
import { trackUnableToContinueDueToAgeRestriction } from '../tracking';
import { AgeNotice } from './AgeNotice';

const screenName = 'SelectBuyToWhoScreen';

export function SelectBuyToWhoScreen({ navigation, route }: SaleScreenProps<typeof screenName>) {
  const { offering, user } = route.params;
  // Only null and undefined fall back to somebody else; an earlier false is kept.
  const buyToOther = route.params.buyToOther ?? true;
  const texts = useStrings().OrderSubscription.registerForm.selectBuyToWho;
  const [isRefused, setIsRefused] = useState(false);

  const choose = (isForOther: boolean) => () => {
    navigation.setParams({ buyToOther: isForOther });
    // A new choice makes the earlier refusal void and enables the button again.
    setIsRefused(false);
  };
  const goOn = () => {
    // The age of another user isn't known yet; UserInformationScreen checks it.
    if (!buyToOther && isUserTooOld(offering, user.birthDate)) {
      setIsRefused(true);
      trackUnableToContinueDueToAgeRestriction(screenName, offering);
      return;
    }
    // Set explicitly, because the parameters may still lack a choice when the customer accepts the
    // one shown at first.
    gotoToNextScreenAfterSelectingOffering(navigation, { ...route.params, buyToOther });
  };
  return (
    <SaleStep navigation={navigation} testID="selectBuyToWhoScrollview" heading={texts.heading}>
      {isRefused && <AgeNotice offering={offering} />}
      <View role="radiogroup" aria-label={texts.heading} style={styles.choices}>
        <RadioButtonBox
          testID="otherRadioButton"
          radioButtonLabel={texts.other}
          checked={buyToOther}
          onPress={choose(true)}
        />
        <RadioButtonBox
          testID="myselfRadioButton"
          radioButtonLabel={texts.myself}
          checked={!buyToOther}
          onPress={choose(false)}
        />
      </View>
      <StepButtons screenName={screenName} offering={offering} disabled={isRefused} onNext={goOn} />
    </SaleStep>
  );
}

const styles = StyleSheet.create({ choices: { gap: paddingAndMargin.md } });
