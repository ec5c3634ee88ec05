/*
 * Offers two buttons, each with an explanation beneath it, and sends the user on to the route that
 * fits. It keeps no state and makes no request: the choice lives on only in the screen that opens
 * next.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Varededu } from '@/artwork/Varededu';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { Body, TextWithStyledFont } from '@/ui/base/text';
import { FontWeight, paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { RegisterScreenProps } from '../screens';
import { onWizardChooseWhatsMissing } from '../tracking';

/** Owners report a plan that is missing; users prove that they have the phone. */
export function SubscriptionChooseWhatsMissingScreen({
  navigation,
}: RegisterScreenProps<'SubscriptionChooseWhatsMissing'>) {
  const { navigations, screens } = useStrings().AppIntroWizard;
  const texts = screens.subscriptionChooseWhatsMissing;
  // Runs at mount. Where a stack navigator keeps this screen beneath the one it opens, coming back
  // from either path is not tracked as a new visit.
  useEffect(() => {
    onWizardChooseWhatsMissing();
  }, []);
  // Neither button passes params. ClaimIsUserScreen relies on that: with no subscription in its
  // route it asks for the number, where it would otherwise offer to send a code to a known one.
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={navigations.backText}
      testID="chooseWhatsMissing"
      render={() => (
        <Section fullHeight>
          <SectionContent style={styles.content}>
            <Varededu mood={VarededuMood.Smiling} size={72} />
            <TextWithStyledFont accessibilityRole="header" style={styles.title}>
              {texts.whatsMissing}
            </TextWithStyledFont>
            <Button
              type={ButtonType.Secondary}
              label={texts.ownerButton}
              onPress={() => navigation.navigate('Onboarding.Register.RegisterSubscriptionMissing')}
            />
            <Body style={styles.text}>{texts.isOwner}</Body>
            <Button
              type={ButtonType.Secondary}
              label={texts.userButton}
              onPress={() => navigation.navigate('Onboarding.Register.ClaimIsUser')}
            />
            <Body style={styles.text}>{texts.isUser}</Body>
          </SectionContent>
        </Section>
      )}
    />
  );
}

const { md, lg } = paddingAndMargin;

/**
 * The gap alone separates a button from its explanation, while the text's own margin comes on top
 * of the gap below it. So there is `md` within a pair and twice `md` after it, which shows what
 * belongs together.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: md, paddingVertical: lg },
  title: { fontSize: 22, fontWeight: FontWeight.Bold, textAlign: 'center' },
  text: { textAlign: 'center', marginBottom: md },
});
