import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import { InvoiceType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useGetConfigQuery } from '@/session/queries/generated/config';
import { type Customer, useGetCustomerQuery } from '@/session/queries/generated/customer';
import { retryMissing, whyMissing } from '@/session/requests/whyMissing';
import { Body, Title } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { LoaderView } from '@/ui/boxes/cards';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { useKeptQuery } from '@/ui/forms/useKeptRecord';
import { Icon } from '@/ui/icons/Icon';
import { Section, SectionBorder, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { DeliveryMethod } from './DeliveryMethod';

/** How the customer receives invoices. */
export function InvoiceSettingsScreen({ navigation }: { navigation: { goBack: () => void } }) {
  const { Navigation, InvoiceSettings } = useStrings();
  // Loaded anew each time: the operator shows a change late, and the customer comes back here to look for it.
  const customer = useKeptQuery(useGetCustomerQuery(undefined, { refetchOnMountOrArgChange: true }));
  const config = useKeptQuery(useGetConfigQuery());

  const drawBody = () => {
    if (customer.isLoading || config.isLoading) return <LoaderView />;
    if (!customer.data || !config.data) {
      const retry = () => retryMissing(customer, config);
      return <SectionEndpointErrorWithInfoBox error={whyMissing(customer, config)} onRetry={retry} />;
    }
    return (
      <Section>
        <InvoiceSettingsDetails invoiceType={customer.data.invoiceType}>
          <DeliveryMethod customer={customer.data} paperInvoicePrice={config.data.paperInvoicePrice} />
        </InvoiceSettingsDetails>
      </Section>
    );
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={Navigation.back_button_label}
      firstTitle={InvoiceSettings.navbarTitle}
      testID="InvoiceSettingsScrollView"
      render={drawBody}
    />
  );
}

type InvoiceSettingsDetailsProps = Pick<Customer, 'invoiceType'> & { children: ReactNode };

/** The methods that are ordered and ended in the customer's bank, above those that can be chosen here. */
function InvoiceSettingsDetails({ invoiceType, children }: InvoiceSettingsDetailsProps) {
  const { avtaleGiroSection, eFakturaSection } = useStrings().InvoiceSettings;
  const isDebit = invoiceType === InvoiceType.Suppress;
  const isEfaktura = invoiceType === InvoiceType.Efaktura;
  const { title, activeText } = isDebit ? avtaleGiroSection : eFakturaSection;
  return (
    <>
      <SectionContent style={styles.block}>
        <View style={styles.title}>
          {(isDebit || isEfaktura) && <Icon type="Done" />}
          <Title style={styles.shrinking}>{title}</Title>
        </View>
        <Body>{isDebit || isEfaktura ? activeText : eFakturaSection.description}</Body>
        {!isDebit && !isEfaktura && (
          <Button
            type={ButtonType.Tertiary}
            fullWidth
            testID="invoiceSettingsEFakturaButton"
            label={eFakturaSection.readMore}
            onPress={() => openRoute('VippsInformationScreen')}
          />
        )}
      </SectionContent>
      <SectionBorder />
      {children}
    </>
  );
}

const { sm, md, lg } = paddingAndMargin;

const styles = StyleSheet.create({
  block: { paddingVertical: lg, gap: md },
  title: { flexDirection: 'row', alignItems: 'center', gap: sm },
  shrinking: { flexShrink: 1 },
});
