/*
 * Takes the code that was sent to a phone and, once it is verified, notes the claim and shows a
 * closing dialog. The phone arrives as route params and is handed to `useCode`, which holds the
 * typed code, its progress and its error; the screen itself holds just whether the question about
 * a new code is open. Leaving the dialog runs `finishedNavigation`, which ends the wizard.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '@/foundation/formatting';
import { logger } from '@/foundation/logger';
import { useStrings } from '@/localization';
import { PersistedDataStore } from '@/shell/registerWizardData';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ErrorText } from '@/ui/boxes/ErrorText';
import { Button, ButtonType } from '@/ui/controls/Button';
import { LinkButton } from '@/ui/controls/links';
import { DefaultInput } from '@/ui/forms/DefaultInput';
import { codeEntry } from '@/ui/forms/entries';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { codeLength, useCleanProgress, useCode } from '../../addSubscription/flow';
import { ResendQuestion } from '../../addSubscription/ResendQuestion';
import { finishedNavigation } from '../finishedNavigation';
import { LastDialog } from '../LastDialog';
import type { RegisterScreenProps } from '../screens';
import { onWizardClaimIsUserConfirm, onWizardClaimSubmit } from '../tracking';

/** Until the operator has caught up, the list of subscriptions goes by these notes. */
const rememberClaim = (msisdn: string) =>
  Promise.all([PersistedDataStore.setClaimedSub(msisdn), PersistedDataStore.removeUserWasReset(msisdn)]).catch(
    (error) => logger.error(error),
  );

/** The code from the phone makes its holder the registered user. */
export function ClaimIsUserConfirmScreen({ route, navigation }: RegisterScreenProps<'ClaimIsUserConfirm'>) {
  // The params are the phone itself, as ClaimIsUserScreen passes it on after sending the code, and
  // not an object that wraps it.
  const phone = route.params;
  const { navigations, screens } = useStrings().AppIntroWizard;
  const texts = screens.claimIsUserConfirm;
  const [isAskingToResend, setIsAskingToResend] = useState(false);
  // `rememberClaim` writes its two notes side by side and logs a failed write instead of passing
  // it on. Its promise therefore doesn't reject for a note that couldn't be kept, and a right code
  // isn't turned into an error by it.
  const { code, setCode, isComplete, isBusy, isVerified, error, verify, sendNew } = useCode(phone, () =>
    rememberClaim(phone.msisdn),
  );
  useCleanProgress();
  // The empty list makes this run at mount, not again for every digit that renders the screen
  // anew.
  useEffect(() => {
    onWizardClaimIsUserConfirm();
  }, []);

  // `verify` is started but not awaited, so the event says that a code was submitted, not that it
  // was right.
  const confirm = () => {
    verify();
    onWizardClaimSubmit();
  };
  // The link under the button merely opens the question; a new code is sent from here, after the
  // user has confirmed. Dismissing the question closes it and sends nothing.
  const resend = () => {
    setIsAskingToResend(false);
    sendNew();
  };
  // For display. The stored notes and the question about resending get the raw `phone.msisdn`.
  const shownNumber = formatPhoneNumber(phone.msisdn);
  // LastDialog holds the screen from the moment it mounts, and Back then runs its `onDismiss`.
  // That is why it is rendered on `isVerified` and not just hidden until then: mounted earlier,
  // Back would end the wizard before a code was verified.
  return (
    <>
      <ContentWrapper
        navigation={navigation}
        firstNavbarTitle={navigations.backText}
        testID="claimIsUserConfirm"
        render={() => (
          <Section fullHeight>
            <SectionContent style={styles.content}>
              <View>
                <Body bold accessibilityRole="header">
                  {texts.enterOtp}
                </Body>
                <ErrorText testID="errorMessage" text={error} />
              </View>
              <Body>{texts.otpSent(shownNumber)}</Body>
              {texts.inputLabel()}
              <DefaultInput
                {...codeEntry}
                label={texts.inputPlaceholder}
                value={code}
                onChangeText={setCode}
                maxLength={codeLength}
                keyboardType="number-pad"
                autoFocus
                returnKeyType="done"
                onSubmitEditing={verify}
                testID="verificationInput"
              />
              <Button
                type={ButtonType.Secondary}
                label={texts.validateButton}
                disabled={!isComplete}
                loading={isBusy}
                onPress={confirm}
                testID="confirmCodeButton"
              />
              <LinkButton
                accessibilityRole="button"
                label={texts.sendNewOtp}
                onPress={() => setIsAskingToResend(true)}
              />
            </SectionContent>
          </Section>
        )}
      />
      <ResendQuestion
        msisdn={phone.msisdn}
        isVisible={isAskingToResend}
        onDismiss={() => setIsAskingToResend(false)}
        onConfirm={resend}
      />
      {isVerified && (
        <LastDialog
          title={texts.successTitle}
          message={texts.successMessage(shownNumber)}
          buttonTitle={texts.successButton}
          onDismiss={finishedNavigation}
        />
      )}
    </>
  );
}

/**
 * Declared below the component that uses it, which works because the styles are read at render,
 * after the whole module has run.
 */
const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { gap: md, paddingVertical: lg } });
