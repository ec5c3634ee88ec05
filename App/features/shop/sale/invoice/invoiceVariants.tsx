import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '../../../../foundation/formatting';
import { useStrings } from '../../../../localization';
import { Body } from '../../../../ui/base/text';
import { paddingAndMargin } from '../../../../ui/base/tokens';
import { AddressFormGroup } from '../../../../ui/forms/AddressFormGroup';
import { FormGroupError, FormGroupInput, type FormHandle } from '../../../../ui/forms/FormInput';
import { FormRadio } from '../../../../ui/forms/FormRadio';
import { InfoBox } from '../../../../ui/infoBox';
import { ListRow } from '../../../../ui/listRow';
import type { InvoiceForm } from './invoiceForm';

type VariantProps = { form: FormHandle<InvoiceForm>; paperInvoicePrice: number; resetEmail: () => void };

const useTexts = () => useStrings().OrderSubscription.registerForm.invoiceStep;

/** Nothing is chosen here: the first invoice of a new customer is always a letter. */
export function InvoiceForNewCustomers({ paperInvoicePrice }: VariantProps) {
  const texts = useTexts();
  return (
    <View testID="invoiceForNewCustomers" style={styles.variant}>
      {texts.toLegalAdresse()}
      <ListRow label={texts.firstPaperInvoiceLabel} value={texts.firstPaperInvoicevalue} />
      <ListRow label={texts.followingPaperInvoiceLabel} value={texts.followingPaperInvoicePrice(paperInvoicePrice)} />
      <InfoBox text={texts.alternativeInvoiceInfo} />
    </View>
  );
}

export function InvoiceForExistingCustomerWithEmail({ form, paperInvoicePrice, resetEmail }: VariantProps) {
  const texts = useTexts();
  const { control, trigger } = form;
  const useEmail = useWatch({ control, name: 'useEmail' });
  const choice = {
    control,
    name: 'useEmail' as const,
    animateOnChange: true,
    otherFieldsToValidate: ['email' as const],
    triggerValidation: trigger,
  };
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
            {...form}
            name="email"
            testID="invoiceEmail"
            label={texts.email}
            keyboardType="email-address"
            autoComplete="email"
            autoCapitalize="none"
            autoCorrect={false}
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
        // Whoever comes back to e-mail begins with the address that is known.
        onChange={resetEmail}
      />
      {!useEmail && <AddressFormGroup {...form} shouldShowCheckmarks />}
      <InfoBox text={texts.alternativeInvoiceInfo} />
    </View>
  );
}

export function InvoiceForExistingCustomerWithPaper({ form, paperInvoicePrice }: VariantProps) {
  const texts = useTexts();
  const { post_price_monthly } = useStrings().Commons;
  return (
    <View testID="InvoiceForExistingCustomerWithPaper" style={styles.variant}>
      {texts.invoiceToThisAddress(formatPrice(paperInvoicePrice) + post_price_monthly)}
      <AddressFormGroup {...form} shouldShowCheckmarks />
      <InfoBox text={texts.alternativeInvoiceInfo} />
    </View>
  );
}

const styles = StyleSheet.create({ variant: { gap: paddingAndMargin.md } });
