import { FormProvider } from 'react-hook-form';
import { type Address, emptyAddress } from '@/foundation/records';
import type { StringTypes } from '@/localization';
import { Button, ButtonType } from '@/ui/controls/Button';
import { AddressFormGroup } from '@/ui/forms/AddressFormGroup';
import { getAddressWithoutNameValidationRules } from '@/ui/forms/rules';
import { useRecordForm } from '@/ui/forms/useRecordForm';

type ChangeCustomerAddressFormProps = {
  /** What the form begins with. A customer may have no address yet. */
  legalAddress: Address | null | undefined;
  strings: StringTypes;
  onSubmit: (address: Address) => void;
};

export function ChangeCustomerAddressForm({ legalAddress, strings, onSubmit }: ChangeCustomerAddressFormProps) {
  const form = useRecordForm(
    { address: { ...emptyAddress, ...legalAddress } },
    { address: getAddressWithoutNameValidationRules(strings.FormInputs) },
  );
  const { handleSubmit, formState } = form;
  const { isValid, isDirty } = formState;
  const submit = handleSubmit(({ address }) => onSubmit(address));
  return (
    <FormProvider {...form}>
      <AddressFormGroup strings={strings.FormInputs} />
      <Button
        type={ButtonType.Primary}
        label={strings.ChangeCustomerAddress.save}
        disabled={!isValid || !isDirty}
        onPress={submit}
        onDisabledPress={isValid ? undefined : submit}
        testID="saveChanges"
      />
    </FormProvider>
  );
}
