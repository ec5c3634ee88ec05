import { FormProvider } from 'react-hook-form';
import { useStrings } from '@/localization';
import { Body } from '@/ui/base/text';
import { HighlightBox } from '@/ui/boxes/HighlightBox';
import { emailEntry } from '@/ui/forms/entries';
import { FormGroupError, FormGroupInput } from '@/ui/forms/FormGroupInput';
import { getEmailValidationRule } from '@/ui/forms/rules';
import { useRecordForm } from '@/ui/forms/useRecordForm';
import { ConfirmButton, type MethodProps, MethodSection } from './MethodSection';

export function DeliveryMethodEmail(props: MethodProps) {
  const { title } = useStrings().InvoiceSettings.emailSection;
  return (
    <MethodSection {...props} label={title}>
      <EmailForm {...props} />
    </MethodSection>
  );
}

function EmailForm({ customer, submit, ...state }: MethodProps) {
  const { FormInputs, InvoiceSettings } = useStrings();
  const form = useRecordForm({ email: customer.invoiceEmail ?? '' }, { email: getEmailValidationRule(FormInputs) });
  const { handleSubmit, formState } = form;
  const { isValid, isDirty, isSubmitted } = formState;
  return (
    <FormProvider {...form}>
      <FormGroupInput
        {...emailEntry}
        control={form.control}
        name="email"
        testID="changeInvoiceEmail"
        label={FormInputs.email.label}
        editable={!state.disabled}
      />
      <FormGroupError control={form.control} name="email" />
      <HighlightBox>
        <Body>{InvoiceSettings.emailSection.warning}</Body>
      </HighlightBox>
      <ConfirmButton
        {...state}
        formState={{ isValid, isDirty, isSubmitted }}
        onPress={handleSubmit(({ email }) => submit(email))}
      />
    </FormProvider>
  );
}
