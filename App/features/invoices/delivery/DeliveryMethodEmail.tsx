import { FormProvider, useForm } from 'react-hook-form';
import { useStrings } from '../../../localization';
import { Body } from '../../../ui/base/text';
import { emailEntry } from '../../../ui/forms/entries';
import { FormGroupError, FormGroupInput } from '../../../ui/forms/FormGroupInput';
import { followRecord } from '../../../ui/forms/followRecord';
import { formResolver } from '../../../ui/forms/formResolver';
import { getEmailValidationRule } from '../../../ui/forms/rules';
import { HighlightBox } from '../../../ui/HighlightBox';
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
  const form = useForm({
    ...followRecord({ email: customer.invoiceEmail ?? '' }),
    resolver: formResolver({ email: getEmailValidationRule(FormInputs) }),
  });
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
