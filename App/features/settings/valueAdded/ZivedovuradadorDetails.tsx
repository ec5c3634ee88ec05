import { StyleSheet, View } from 'react-native';
import { type Components, SanityComponentFactory } from '@/cms/componentPage';
import { failureText } from '@/foundation/failureText';
import { formatPrice, type ReplacementMap } from '@/foundation/formatting';
import { getPrice } from '@/foundation/prices';
import { failureMs, SnackbarStatus, showSnackbar } from '@/foundation/snackbar';
import { useStrings } from '@/localization';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { StatusBadge } from '@/ui/rows/Badge';
import { LinkButtonList, TapNavigationButton } from '@/ui/rows/navigationRow';
import { Section, SectionContent } from '@/ui/rows/sections';
import { VasDescriptionWithDisclaimer, type VasDetailsProps, VasHeader } from './detailParts';
import { useKnownAddOns } from './useKnownAddOns';
import type { DeviceInsurance } from './valueAddedService';

/** The insurance of phones, with each phone that it covers. */
export function ZivedovuradadorDetails(props: VasDetailsProps) {
  const { vas, enrichment, content, replacementMap, navigation } = props;
  const { VAS, Errors } = useStrings();
  const { terminateSucess } = VAS.zivedovuradador.snack;
  const { isTerminating } = useKnownAddOns();
  const devices = vas.deviceInsurances ?? [];

  const reportDamage = (insuredDevice: DeviceInsurance) => () =>
    navigation.navigate('ZivedovuradadorReportDamageScreen', { insuredDevice });
  const terminateInsurance = (insuredDevice: DeviceInsurance) => () =>
    navigation.navigate('ZivedovuradadorTerminateInsuranceScreen', {
      insuredDevice,
      enrichment,
      replacementMap,
      onTerminateSuccess: () => showSnackbar(terminateSucess, SnackbarStatus.Success),
      onTerminateError: (error) =>
        showSnackbar(
          failureText(error, { unanswered: Errors.unanswered_once }),
          SnackbarStatus.Error,
          undefined,
          failureMs,
        ),
    });

  return (
    <>
      <Section>
        <SectionContent style={styles.content}>
          <VasHeader vas={vas} content={content} replacementMap={replacementMap} />
          <VasDescriptionWithDisclaimer
            content={content}
            replacementMap={replacementMap}
            additionalContent={
              <InsuranceBenefits
                insuranceTypes={insuranceKindsOf(devices)}
                components={content.components}
                replacementMap={replacementMap}
              />
            }
          />
        </SectionContent>
        <LinkButtonList buttons={enrichment.buttonList?.list} />
      </Section>
      {devices.map((device) => (
        <Section key={device.imei}>
          <InsuredDevice
            insuredDevice={device}
            isTerminating={isTerminating(device)}
            reportDamage={reportDamage}
            terminateInsurance={terminateInsurance}
          />
        </Section>
      ))}
    </>
  );
}

interface InsuranceBenefitsProps {
  insuranceTypes: readonly string[];
  components: Components;
  replacementMap?: ReplacementMap;
}

const InsuranceBenefits = ({ insuranceTypes, ...content }: InsuranceBenefitsProps) =>
  insuranceTypes.map((type) => <SanityComponentFactory key={type} id={type} {...content} />);

/** Each kind once, in the order of the phones. */
const insuranceKindsOf = (devices: readonly DeviceInsurance[]): string[] => [
  ...new Set(devices.map(({ valueAddedServiceId }) => valueAddedServiceId)),
];

type PressHandlerOf = (insuredDevice: DeviceInsurance) => () => void;

interface InsuredDeviceProps {
  insuredDevice: DeviceInsurance;
  isTerminating: boolean;
  reportDamage: PressHandlerOf;
  terminateInsurance: PressHandlerOf;
}

function InsuredDevice({ insuredDevice, isTerminating, reportDamage, terminateInsurance }: InsuredDeviceProps) {
  const { VAS, Commons } = useStrings();
  const texts = VAS.zivedovuradador.insurance;
  const { deviceName, imei, insuranceName, monthlyPrice } = insuredDevice;
  return (
    <View testID={`insuredDevice_${imei}`}>
      <SectionContent style={styles.device}>
        <StatusBadge
          small
          isActive={!isTerminating}
          text={isTerminating ? texts.isTerminating : insuranceName}
          style={styles.badge}
        />
        <Heading>{deviceName || texts.unknownName}</Heading>
        {!deviceName && <Body>{texts.imei + imei}</Body>}
        <Body dimmed>{formatPrice(getPrice(monthlyPrice)) + Commons.post_price_monthly}</Body>
      </SectionContent>
      {!isTerminating && (
        <>
          <TapNavigationButton label={texts.reportDamage} onPress={reportDamage(insuredDevice)} />
          <TapNavigationButton label={texts.terminateInsurance} onPress={terminateInsurance(insuredDevice)} />
        </>
      )}
    </View>
  );
}

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  content: { paddingVertical: lg, gap: lg },
  device: { paddingVertical: lg, gap: sm },
  badge: { alignSelf: 'flex-start' },
});
