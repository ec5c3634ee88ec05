import { StyleSheet, View } from 'react-native';
import { SanityComponentFactory } from '@/cms/componentPage';
import { useFetchComponentPage } from '@/cms/fetchHooks';
import { useStrings } from '@/localization';
import { useOwnCustomerNumber } from '@/session/store/hooks';
import { Body, Heading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { PageOfTexts } from './PageOfTexts';
import type { ValueAddedScreenProps, ValueAddedScreens } from './screens';

/** How to report damage to an insured phone, with all that the insurer will ask for. */
export function ReportDamageScreen({ navigation, route }: ValueAddedScreenProps<'ZivedovuradadorReportDamageScreen'>) {
  const { Navigation, VAS } = useStrings();
  const { insuredDevice } = route.params;
  const customerNumber = useOwnCustomerNumber().customerNumber ?? '';
  const { imei } = insuredDevice;
  const source = useFetchComponentPage('deviceInsuranceReportDamage', { customerNumber, imei });
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Navigation.back_button_label}
      firstTitle={VAS.zivedovuradador.reportDamage.navBarTitle}
      testID="reportDamage"
      render={() => (
        <PageOfTexts {...source}>
          {(components) => (
            <Section>
              <SectionContent style={styles.content}>
                <PhoneFacts insuredDevice={insuredDevice} customerNumber={customerNumber} />
                <SanityComponentFactory id="howItWorks" components={components} />
                <SanityComponentFactory id="reportDamage" components={components} isExternalLink />
              </SectionContent>
            </Section>
          )}
        </PageOfTexts>
      )}
    />
  );
}

function PhoneFacts({
  insuredDevice: { deviceName, imei, startDate },
  customerNumber,
}: ValueAddedScreens['ZivedovuradadorReportDamageScreen'] & { customerNumber: string }) {
  const { insurance, reportDamage } = useStrings().VAS.zivedovuradador;
  const facts = [
    insurance.imei + imei,
    customerNumber && `${reportDamage.customerNumber}: ${customerNumber}`,
    startDate && reportDamage.purchaseDate(startDate.day, startDate.month, startDate.year),
  ];
  return (
    <View>
      <Heading style={styles.name}>{deviceName || insurance.unknownName}</Heading>
      {facts.map(
        (fact) =>
          fact && (
            <Body key={fact} dimmed>
              {fact}
            </Body>
          ),
      )}
    </View>
  );
}

const { sm, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { paddingVertical: lg, gap: lg }, name: { marginBottom: sm } });
