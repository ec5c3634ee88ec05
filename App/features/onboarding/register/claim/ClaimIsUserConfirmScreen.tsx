import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '../../../../foundation/formatting';
import { logger } from '../../../../foundation/logger';
import { VarededuMood } from '../../../../foundation/vocabulary';
import { useStrings } from '../../../../localization';
import { useAppSelector } from '../../../../session/store';
import { PersistedDataStore } from '../../../../shell/registerWizardData';
import { Body } from '../../../../ui/base/text';
import { paddingAndMargin } from '../../../../ui/base/tokens';
import { DefaultInput } from '../../../../ui/forms/DefaultInput';
import { LinkButton } from '../../../../ui/links';
import { Button, ButtonType } from '../../../../ui/press';
import { ContentWrapper } from '../../../../ui/scaffold';
import { Section, SectionContent } from '../../../../ui/sections';
import { InfoModal } from '../../../../ui/sheet/InfoModal';
import { FlowError } from '../../addSubscription/FlowError';
import { codeLength, sendNewCode, useCleanProgress, verifyCode } from '../../addSubscription/flow';
import { ResendQuestion } from '../../addSubscription/ResendQuestion';
import { finishedNavigation } from '../finishedNavigation';
import type { RegisterScreenProps } from '../screens';
import { onWizardClaimIsUserConfirm, onWizardClaimSubmit } from '../tracking';

/** Until the operator has caught up, the list of subscriptions goes by these notes. */
const rememberClaim = (msisdn: string) =>
  Promise.all([PersistedDataStore.setClaimedSub(msisdn), PersistedDataStore.removeUserWasReset(msisdn)]).catch(
    (error) => logger.error(error),
  );

/** The code from the phone makes its holder the registered user. */
export function ClaimIsUserConfirmScreen({ route, navigation }: RegisterScreenProps<'ClaimIsUserConfirm'>) {
  const phone = route.params;
  const { navigations, screens } = useStrings().AppIntroWizard;
  const texts = screens.claimIsUserConfirm;
  const { isRequesting, verifyError, sendNewCodeError } = useAppSelector(({ subscriptionAdd }) => subscriptionAdd);
  const [code, setCode] = useState('');
  const [isAskingToResend, setIsAskingToResend] = useState(false);
  const [isClaimed, setIsClaimed] = useState(false);
  useCleanProgress();
  useEffect(() => {
    onWizardClaimIsUserConfirm();
  }, []);

  const verify = async () => {
    if (code.length !== codeLength || !(await verifyCode(phone, code))) return;
    rememberClaim(phone.msisdn);
    setIsClaimed(true);
  };
  const confirm = () => {
    verify();
    onWizardClaimSubmit();
  };
  const resend = () => {
    setIsAskingToResend(false);
    setCode('');
    sendNewCode(phone);
  };
  const shownNumber = formatPhoneNumber(phone.msisdn);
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
                <FlowError text={verifyError ?? sendNewCodeError} />
              </View>
              <Body>{texts.otpSent(shownNumber)}</Body>
              {texts.inputLabel()}
              <DefaultInput
                label={texts.inputPlaceholder}
                value={code}
                onChangeText={setCode}
                maxLength={codeLength}
                keyboardType="number-pad"
                autoComplete="sms-otp"
                textContentType="oneTimeCode"
                autoFocus
                returnKeyType="done"
                onSubmitEditing={verify}
                testID="verificationInput"
              />
              <Button
                type={ButtonType.Secondary}
                label={texts.validateButton}
                disabled={code.length !== codeLength}
                loading={isRequesting}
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
      <InfoModal
        isVisible={isClaimed}
        varededuMood={VarededuMood.Blink}
        title={texts.successTitle}
        message={texts.successMessage(shownNumber)}
        renderButton
        buttonTitle={texts.successButton}
        onButtonTap={finishedNavigation}
        onDismiss={finishedNavigation}
        renderCloseButton={false}
      />
    </>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { gap: md, paddingVertical: lg } });
