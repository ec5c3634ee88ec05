import { StyleSheet, View } from 'react-native';
import { formatPrice } from '@/foundation/formatting';
import type { Address } from '@/foundation/records';
import { InfoBoxType, InvoiceType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type { Customer } from '@/session/queries/generated/customer';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';

type ChangeOwnershipInvoiceInfoProps = {
  /** Nothing for somebody who is not a customer yet. */
  customer?: Customer;
  /** Not told where it isn't known. */
  paperInvoicePrice?: number;
};

/** How the new owner will be billed. */
export function ChangeOwnershipInvoiceInfo({ customer, paperInvoicePrice }: ChangeOwnershipInvoiceInfoProps) {
  const { digitalInvoiceInfo } = useStrings().NewOwnerChangeOwnership.invoice;
  const isInBank = customer?.invoiceType === InvoiceType.Efaktura || customer?.invoiceType === InvoiceType.Suppress;
  return (
    <>
      {customer?.customerNumber ? (
        <CustomersInvoice customer={customer} paperInvoicePrice={paperInvoicePrice} />
      ) : (
        <FirstInvoice paperInvoicePrice={paperInvoicePrice} />
      )}
      {!isInBank && <InfoBox type={InfoBoxType.Grey} text={digitalInvoiceInfo} />}
    </>
  );
}

function CustomersInvoice({ customer, paperInvoicePrice }: ChangeOwnershipInvoiceInfoProps & { customer: Customer }) {
  const { NewOwnerChangeOwnership, InvoiceSettings } = useStrings();
  const texts = NewOwnerChangeOwnership.invoice.existingCustomer;
  switch (customer.invoiceType) {
    case InvoiceType.Efaktura:
      return <Body>{texts.eFaktura}</Body>;
    case InvoiceType.Suppress:
      return (
        <View>
          <Body bold>{InvoiceSettings.avtaleGiroSection.title}</Body>
          <Body>{InvoiceSettings.avtaleGiroSection.activeText}</Body>
        </View>
      );
    case InvoiceType.Email:
      return (
        <View>
          <Body>{texts.emailInvoiceAddress}</Body>
          <Body bold>{customer.invoiceEmail}</Body>
        </View>
      );
    case InvoiceType.Paper: {
      const { streetAddress, postCode, city }: Partial<Address> = customer.invoiceAddress ?? {};
      return (
        <>
          {texts.paperInvoiceAddress(paperInvoicePrice)}
          <Fact label={texts.address} value={streetAddress} />
          <Fact label={texts.postCode} value={postCode} />
          <Fact label={texts.city} value={city} />
        </>
      );
    }
    default:
      return null;
  }
}

function FirstInvoice({ paperInvoicePrice }: { paperInvoicePrice?: number }) {
  const { NewOwnerChangeOwnership, Commons } = useStrings();
  const texts = NewOwnerChangeOwnership.invoice.newCustomer;
  return (
    <>
      <Body>{texts.paperInvoiceAddress}</Body>
      <Fact label={texts.firstInvoice} value={texts.free} />
      {paperInvoicePrice !== undefined && (
        <Fact
          label={texts.followingPaperInvoices}
          value={formatPrice(paperInvoicePrice) + Commons.post_price_monthly}
        />
      )}
    </>
  );
}

const Fact = ({ label, value }: { label: string; value?: string }) => (
  <View style={styles.fact}>
    <Body dimmed>{label}</Body>
    <Body bold>{value}</Body>
  </View>
);

const styles = StyleSheet.create({ fact: { gap: paddingAndMargin.xxs } });
