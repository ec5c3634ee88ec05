import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SadPhoneIllustration } from '@/artwork/SadPhoneIllustration';
import { SanityComponentFactory } from '@/cms/componentPage';
import { closeIfShown } from '@/foundation/navigation';
import { useStrings, useTranslate } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { BottomSheet } from '@/ui/sheet/BottomSheet';
import type { ValueAddedScreenProps, ValueAddedScreens } from './screens';
import { noteEndOfInsurance } from './useKnownAddOns';

type Props = ValueAddedScreenProps<'ZivedovuradadorTerminateInsuranceScreen'>;
type Params = ValueAddedScreens['ZivedovuradadorTerminateInsuranceScreen'];

/** Ends the insurance of one phone, once the user has seen what is lost with it. */
export function TerminateInsuranceScreen({ navigation, route }: Props) {
  const { Navigation, OrderConfirm, VAS } = useStrings();
  const { insurance, terminateInsurance: texts } = VAS.zivedovuradador;
  const { insuredDevice, enrichment } = route.params;
  const { deviceName, imei, valueAddedServiceId } = insuredDevice;
  const [isAsking, setIsAsking] = useState(false);
  const hide = () => setIsAsking(false);
  const { isRunning, terminate } = useTermination(route.params, navigation, hide);

  const replacementMap = new Map([...route.params.replacementMap, ['deviceName', deviceName || texts.unknownDevice]]);
  const content = { components: enrichment.ui?.components, replacementMap };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Navigation.back_button_label}
      firstTitle={texts.navBarTitle}
      testID="terminateInsurance"
      render={() => (
        <Section>
          <SectionContent style={styles.content}>
            <View>
              <Heading>{deviceName || insurance.unknownName}</Heading>
              {deviceName ? <Body>{insurance.imei + imei}</Body> : null}
            </View>
            <SanityComponentFactory {...content} id={valueAddedServiceId} />
            <SanityComponentFactory {...content} id="terminateInsuranceDisclaimer" />
            <Button
              type={ButtonType.Secondary}
              fullWidth
              label={texts.terminateButton}
              onPress={() => setIsAsking(!isAsking)}
              testID="terminateInsuranceButton"
            />
          </SectionContent>
          <BottomSheet visible={isAsking} height={480} disableClose={isRunning} onRequestClose={hide}>
            <ScrollView contentContainerStyle={styles.sheet}>
              <WhatIsLost {...route.params} replacementMap={replacementMap} />
              <Button
                type={ButtonType.Primary}
                fullWidth
                label={texts.terminateButton}
                loading={isRunning}
                onPress={terminate}
                testID="confirmTerminationButton"
              />
              <Button
                type={ButtonType.Outline}
                fullWidth
                label={OrderConfirm.goBackButton}
                disabled={isRunning}
                onPress={hide}
              />
            </ScrollView>
          </BottomSheet>
        </Section>
      )}
    />
  );
}

function WhatIsLost({ insuredDevice, enrichment, replacementMap }: Params) {
  const { cardSubtitle, unknownDevice, navBarTitle } = useStrings().VAS.zivedovuradador.terminateInsurance;
  const translate = useTranslate();
  const { confirmTitle, components } = enrichment.orderConfirm ?? {};
  return (
    <>
      <View style={styles.illustration}>
        <SadPhoneIllustration />
      </View>
      <Heading style={styles.centered}>{translate(confirmTitle) || navBarTitle}</Heading>
      {cardSubtitle(insuredDevice.deviceName || unknownDevice)}
      <SanityComponentFactory
        id={insuredDevice.valueAddedServiceId}
        components={components}
        replacementMap={replacementMap}
        textStyle={styles.centered}
      />
    </>
  );
}

const pause = () => new Promise((resolve) => setTimeout(resolve, 500));

/** The outcome is told on the screen before, so the sheet and this screen make way first, one after the other. */
function useTermination(params: Params, navigation: Props['navigation'], hideSheet: () => void) {
  const { insuredDevice, onTerminateSuccess, onTerminateError } = params;
  const { valueAddedServiceId, imei } = insuredDevice;
  const { unanswered_once: unanswered } = useStrings().Errors;
  const leaveAndTell = async (tellOutcome: () => void): Promise<void> => {
    await pause();
    hideSheet();
    await pause();
    closeIfShown(navigation);
    await pause();
    tellOutcome();
    // A customer who had gone to another tab finds this screen still open, and can use it again.
    reset();
  };
  const { step, run, reset } = useChange(() => api.cancelValueAddedService(valueAddedServiceId, imei).POST(), {
    unanswered,
    onDone() {
      noteEndOfInsurance(insuredDevice);
      return leaveAndTell(onTerminateSuccess);
    },
    onFailed: (error) => leaveAndTell(() => onTerminateError(error)),
  });
  return { isRunning: step !== 'idle', terminate: run };
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: lg, gap: lg },
  sheet: { padding: lg, gap: md },
  illustration: { alignItems: 'center' },
  centered: { textAlign: 'center' },
});
