import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VarededuMood } from '../../../../foundation/vocabulary';
import { useStrings } from '../../../../localization';
import { useIsToggleOn } from '../../../../session/toggles';
import { Body, Heading } from '../../../../ui/base/text';
import { paddingAndMargin } from '../../../../ui/base/tokens';
import { InfoBox } from '../../../../ui/infoBox';
import { Button, ButtonType } from '../../../../ui/press';
import { ContentWrapper } from '../../../../ui/scaffold';
import { Section, SectionContent } from '../../../../ui/sections';
import { finishedNavigation } from '../finishedNavigation';
import type { RegisterScreenProps } from '../screens';
import { onWizardRegisterSubMissingSubmit, onWizardRegisterSubscriptionMissing } from '../tracking';
import type { MissingSubscription } from './form';
import { MissingSubscriptionForm } from './MissingSubscriptionForm';
import { askForContact, type ReportOutcome, reportMissing } from './report';
import { SubscriptionMissingFinishedModal } from './SubscriptionMissingFinishedModal';

/** Where owners report a plan that the app doesn't show. */
export function RegisterSubscriptionMissingScreen({ navigation }: RegisterScreenProps<'RegisterSubscriptionMissing'>) {
  const { navigations, screens } = useStrings().AppIntroWizard;
  const texts = screens.subscriptionMissing;
  const canAskForContact = useIsToggleOn('enableRegisterMissingMbbSubscription');
  const [outcome, setOutcome] = useState<ReportOutcome>();
  useEffect(() => {
    onWizardRegisterSubscriptionMissing();
  }, []);

  const report = async (subscription: MissingSubscription) => {
    setOutcome(undefined);
    onWizardRegisterSubMissingSubmit();
    setOutcome(await reportMissing(subscription));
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
              {outcome && outcome !== 'accepted' && (
                <InfoBox varededuMood={VarededuMood.Worried} text={texts[outcome]} />
              )}
              <View style={styles.part}>
                <Body bold>{texts.subMissing}</Body>
                <Body>{texts.body}</Body>
              </View>
              <MissingSubscriptionForm onSubmit={report} />
              {canAskForContact && <MissingBroadband onOutcome={setOutcome} />}
            </SectionContent>
          </Section>
        )}
      />
      {outcome === 'accepted' && <SubscriptionMissingFinishedModal onDismiss={finishedNavigation} />}
    </>
  );
}

function MissingBroadband({ onOutcome }: { onOutcome: (outcome: ReportOutcome) => void }) {
  const texts = useStrings().AppIntroWizard.screens.subscriptionMissing;
  const [isSending, setIsSending] = useState(false);
  const send = async () => {
    setIsSending(true);
    onOutcome(await askForContact());
    setIsSending(false);
  };
  return (
    <View style={styles.part}>
      <Body bold>{texts.mbbMissingHeader}</Body>
      <Body>{texts.mbbMissingBody}</Body>
      <Button type={ButtonType.Secondary} label={texts.mbbMissingConfirm} loading={isSending} onPress={send} />
    </View>
  );
}

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { gap: lg, paddingVertical: lg }, part: { gap: sm } });
