import { FormProvider } from 'react-hook-form';
import { emptyAddress } from '@/foundation/records';
import { useStrings } from '@/localization';
import { AddressFormGroup } from '@/ui/forms/AddressFormGroup';
import { getAddressWithoutNameValidationRules } from '@/ui/forms/rules';
import { useRecordForm } from '@/ui/forms/useRecordForm';
import { ConfirmButton, type MethodProps, MethodSection } from './MethodSection';

export function DeliveryMethodPaper({ sublabel, ...props }: MethodProps & { sublabel?: string }) {
  const { title } = useStrings().InvoiceSettings.paperSection;
  return (
    <MethodSection {...props} label={title} sublabel={sublabel}>
      <AddressForm {...props} />
    </MethodSection>
  );
}

function AddressForm({ customer, submit, ...state }: MethodProps) {
  const texts = useStrings().FormInputs;
  const form = useRecordForm(
    { address: { ...emptyAddress, ...customer.invoiceAddress } },
    { address: getAddressWithoutNameValidationRules(texts) },
  );
  const { handleSubmit, formState } = form;
  const { isValid, isDirty, isSubmitted } = formState;
  return (
    <FormProvider {...form}>
      <AddressFormGroup editable={!state.disabled} />
      <ConfirmButton
        {...state}
        formState={{ isValid, isDirty, isSubmitted }}
        onPress={handleSubmit(({ address }) => submit(address))}
      />
    </FormProvider>
  );
}
