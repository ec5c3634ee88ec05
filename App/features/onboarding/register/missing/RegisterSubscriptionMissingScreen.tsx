import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { isToggleOn } from '@/session/configuration/toggles';
import { api } from '@/session/requests/endpoints';
import { usePromise } from '@/session/requests/requestHooks';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { finishedNavigation } from '../finishedNavigation';
import type { RegisterScreenProps } from '../screens';
import { onWizardRegisterSubMissingSubmit, onWizardRegisterSubscriptionMissing } from '../tracking';
import type { MissingSubscription } from './form';
import { MissingSubscriptionForm } from './MissingSubscriptionForm';
import { reportMissing } from './report';
import { SubscriptionMissingFinishedModal } from './SubscriptionMissingFinishedModal';

/** Where owners report a plan that the app doesn't show. */
export function RegisterSubscriptionMissingScreen({ navigation }: RegisterScreenProps<'RegisterSubscriptionMissing'>) {
  const { AppIntroWizard, Errors } = useStrings();
  const { navigations, screens } = AppIntroWizard;
  const texts = screens.subscriptionMissing;
  // Read once, so that nothing moves under a form that is being filled in.
  const { state: canAskForContact } = usePromise(() => isToggleOn('enableRegisterMissingMbbSubscription'));
  const words = { unanswered: Errors.unanswered_message, describeFailure: () => texts.generalError };
  const report = useChange(reportMissing, words);
  // Broadband has no number that its owner would know, so customer service calls.
  const contact = useChange(() => api.notifyMissingMbbSub().POST(), words);
  const error = report.done === 'alreadyRegistered' ? texts.alreadyRegistered : (report.error ?? contact.error);
  useEffect(() => {
    onWizardRegisterSubscriptionMissing();
  }, []);

  const submit = (subscription: MissingSubscription) => {
    contact.reset();
    onWizardRegisterSubMissingSubmit();
    report.run(subscription);
  };
  const askForContact = () => {
    report.reset();
    contact.run();
  };
  return (
    <>
      <ContentWrapper
        navigation={navigation}
        firstNavbarTitle={navigations.backText}
        testID="registerSubscriptionMissing"
        render={() => (
          <Section fullHeight>
            <SectionContent style={styles.content}>
              <Heading>{texts.heading}</Heading>
              {error && <InfoBox isOutcome varededuMood={VarededuMood.Worried} text={error} />}
              <View style={styles.part}>
                <Body bold>{texts.subMissing}</Body>
                <Body>{texts.body}</Body>
              </View>
              <MissingSubscriptionForm isSending={report.isSending} onSubmit={submit} />
              {canAskForContact && (
                <View style={styles.part}>
                  <Body bold>{texts.mbbMissingHeader}</Body>
                  <Body>{texts.mbbMissingBody}</Body>
                  <Button
                    type={ButtonType.Secondary}
                    label={texts.mbbMissingConfirm}
                    loading={contact.isSending}
                    onPress={askForContact}
                  />
                </View>
              )}
            </SectionContent>
          </Section>
        )}
      />
      {(report.done === 'accepted' || contact.step === 'done') && (
        <SubscriptionMissingFinishedModal onDismiss={finishedNavigation} />
      )}
    </>
  );
}

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { gap: lg, paddingVertical: lg }, part: { gap: sm } });
