import { useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { AddressFormGroup } from '@/ui/forms/AddressFormGroup';
import { emailEntry } from '@/ui/forms/entries';
import { FormGroupError, FormGroupInput } from '@/ui/forms/FormGroupInput';
import { FormRadio } from '@/ui/forms/FormRadio';
import { ListRow } from '@/ui/rows/ListRow';
import type { InvoiceForm } from './invoiceForm';

type VariantProps = { paperInvoicePrice?: number; resetEmail: () => void };

const useTexts = () => useStrings().OrderSubscription.registerForm.invoiceStep;

/** What is agreed with the bank can only be changed there. */
export function InvoiceThroughBank({ isAvtaleGiro }: { isAvtaleGiro: boolean }) {
  const { efakturaIsActive } = useTexts();
  const { title, activeText } = useStrings().InvoiceSettings.avtaleGiroSection;
  return (
    <>
      {isAvtaleGiro && <Body bold>{title}</Body>}
      <Body>{isAvtaleGiro ? activeText : efakturaIsActive}</Body>
    </>
  );
}

/** Nothing is chosen here: the first invoice of a new customer is always a letter. */
export function InvoiceForNewCustomers({ paperInvoicePrice }: VariantProps) {
  const texts = useTexts();
  return (
    <View testID="invoiceForNewCustomers" style={styles.variant}>
      {texts.toLegalAdresse()}
      <ListRow label={texts.firstPaperInvoiceLabel} value={texts.firstPaperInvoicevalue} />
      {paperInvoicePrice !== undefined && (
        <ListRow label={texts.followingPaperInvoiceLabel} value={texts.followingPaperInvoicePrice(paperInvoicePrice)} />
      )}
      <InfoBox text={texts.alternativeInvoiceInfo} />
    </View>
  );
}

export function InvoiceForExistingCustomerWithEmail({ paperInvoicePrice, resetEmail }: VariantProps) {
  const texts = useTexts();
  const { control } = useFormContext<InvoiceForm>();
  const useEmail = useWatch({ control, name: 'useEmail' });
  const choice = { control, name: 'useEmail', animateOnChange: true, otherFieldsToValidate: ['email'] } as const;
  return (
    <View
      testID="InvoiceForExistingCustomerWithEmail"
      role="radiogroup"
      aria-label={texts.emailOrPaper}
      style={styles.variant}
    >
      <Body>{texts.emailOrPaper}</Body>
      <FormRadio {...choice} testID="useEmailRadio" isOnValue={true} label={texts.useEmail} />
      {useEmail && (
        <View>
          <FormGroupInput
            {...emailEntry}
            control={control}
            name="email"
            testID="invoiceEmail"
            label={texts.email}
            shouldShowCheckmark
          />
          <FormGroupError control={control} name="email" />
        </View>
      )}
      <FormRadio
        {...choice}
        testID="usePaperRadio"
        isOnValue={false}
        label={texts.usePaper(paperInvoicePrice)}
        // If the customer then chooses e-mail again, the field begins with the address that is known.
        onChange={resetEmail}
      />
      {!useEmail && <AddressFormGroup shouldShowCheckmarks />}
      <InfoBox text={texts.alternativeInvoiceInfo} />
    </View>
  );
}

export function InvoiceForExistingCustomerWithPaper({ paperInvoicePrice }: VariantProps) {
  const texts = useTexts();
  const { post_price_monthly } = useStrings().Commons;
  return (
    <View testID="InvoiceForExistingCustomerWithPaper" style={styles.variant}>
      {texts.invoiceToThisAddress(
        paperInvoicePrice === undefined ? undefined : formatPrice(paperInvoicePrice) + post_price_monthly,
      )}
      <AddressFormGroup shouldShowCheckmarks />
      <InfoBox text={texts.alternativeInvoiceInfo} />
    </View>
  );
}

const styles = StyleSheet.create({ variant: { gap: paddingAndMargin.md } });
