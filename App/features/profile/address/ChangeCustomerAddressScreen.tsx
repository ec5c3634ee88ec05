import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { openRoute } from '@/foundation/navigation';
import type { Address } from '@/foundation/records';
import { useStrings } from '@/localization';
import { type Customer, useGetCustomerQuery } from '@/session/queries/generated/customer';
import { whyMissing } from '@/session/requests/whyMissing';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { Checkbox } from '@/ui/forms/Checkbox';
import { useKeptQuery } from '@/ui/forms/useKeptRecord';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { ProfileScreenProps } from '../screens';
import { ChangeCustomerAddressForm } from './ChangeCustomerAddressForm';
import { getsInvoicesOnPaper, sendsInvoicesHome } from './invoiceAddress';

export function ChangeCustomerAddressScreen({ navigation, route }: ProfileScreenProps<'ChangeCustomerAddress'>) {
  const { navHeader, header } = useStrings().ChangeCustomerAddress;
  const customer = useKeptQuery(useGetCustomerQuery());
  const drawBody = () => {
    const error = whyMissing(customer);
    if (error) return <SectionEndpointErrorWithInfoBox error={error} onRetry={customer.refetch} />;
    return (
      <Section fullHeight>
        <SectionContent style={styles.content}>
          <Body>{header}</Body>
          {customer.data ? <AddressChange customer={customer.data} /> : <Loader />}
        </SectionContent>
      </Section>
    );
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={navHeader}
      firstTitle={route.params?.navFirstTitle}
      render={drawBody}
    />
  );
}

function AddressChange({ customer }: { customer: Customer }) {
  const strings = useStrings();
  const label = strings.ChangeCustomerAddress.updateInvoiceAddress;
  const [choice, setChoice] = useState<boolean>();
  const isOnPaper = getsInvoicesOnPaper(customer);
  const updateInvoiceAddress = isOnPaper && (choice ?? sendsInvoicesHome(customer));
  const confirm = (legalAddress: Address) => {
    Keyboard.dismiss();
    openRoute('ChangeCustomerAddressConfirm', { legalAddress, updateInvoiceAddress });
  };
  return (
    <>
      {isOnPaper && (
        <Checkbox
          label={label}
          accessibilityLabel={label}
          defaultValue={updateInvoiceAddress}
          onPress={setChoice}
          testID="updateInvoiceAddress"
        />
      )}
      <ChangeCustomerAddressForm legalAddress={customer.legalAddress} strings={strings} onSubmit={confirm} />
    </>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { paddingVertical: lg, gap: md } });
