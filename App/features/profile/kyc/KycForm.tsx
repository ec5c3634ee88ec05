import { useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { areNamesSame } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import { noteNewName } from '@/session/accepted/verifiedUser';
import type { BankIdUserInfo } from '@/session/queries/generated/bankId';
import { type Customer, enhancedApi as customerApi } from '@/session/queries/generated/customer';
import { enhancedApi as kycApi, usePostKycMutation } from '@/session/queries/generated/kyc';
import { enhancedApi as userApi } from '@/session/queries/generated/user';
import { useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { AddressFormGroup } from '@/ui/forms/AddressFormGroup';
import { emailEntry, phoneEntry } from '@/ui/forms/entries';
import { FormError, FormField } from '@/ui/forms/FormGroupInput';
import { formResolver } from '@/ui/forms/formResolver';
import { type CustomerData, kycValidationSchema } from '../customerDataRules';
import { FormSection } from './FormSection';
import { createKycUpdate, getCustomerData, getFullName } from './kycUpdate';
import { LeaveWarning } from './LeaveWarning';
import { NameSection } from './NameSection';
import { trackKycConfirmed, trackKycUpdated } from './tracking';

type KycFormProps = { customer: Customer; person: BankIdUserInfo; onSaved: () => void };

export function KycForm(props: KycFormProps) {
  const { customer, person } = props;
  const strings = useStrings();
  const texts = strings.Kyc.change;
  const [name, setName] = useState(customer.name);
  const form = useForm<CustomerData>({
    mode: 'onChange',
    defaultValues: getCustomerData(customer),
    resolver: formResolver(kycValidationSchema(strings)),
  });
  const { handleSubmit, formState } = form;
  const { isValid, isDirty } = formState;
  const hasChanged = isDirty || name !== customer.name;
  const { step, isSending: isSaving, error, run } = useSave(props, hasChanged);
  const submit = handleSubmit((data) => run(data));

  const editable = !isSaving;
  return (
    <FormProvider {...form}>
      <LeaveWarning isNeeded={hasChanged && !isSaving && step !== 'done'} />
      <NameSection name={name} person={person} isSaving={isSaving} onChange={setName} />
      <FormSection heading={texts.address}>
        <AddressFormGroup strings={strings.FormInputs} editable={editable} />
      </FormSection>
      <FormSection heading={texts.email} info={texts.emailInfo}>
        <FormField
          {...emailEntry}
          control={form.control}
          name="email"
          testID="changeEmail"
          label={texts.email}
          editable={editable}
        />
      </FormSection>
      <FormSection heading={texts.contactNumber} info={texts.phoneInfo}>
        <FormField
          {...phoneEntry}
          control={form.control}
          name="contactNumber"
          testID="changeContactNumber"
          label={texts.phoneNumber}
          editable={editable}
        />
        <FormError error={error} />
        <Button
          type={ButtonType.Secondary}
          fullWidth
          label={texts.confirmButton}
          loading={isSaving}
          disabled={!isValid}
          onPress={submit}
          onDisabledPress={isSaving ? undefined : submit}
          testID="saveChanges"
        />
      </FormSection>
    </FormProvider>
  );
}

function useSave({ customer, person, onSaved }: KycFormProps, hasChanged: boolean) {
  const { updateError } = useStrings().Kyc;
  const [postKyc] = usePostKycMutation();
  return useChange((data: CustomerData) => postKyc(createKycUpdate(data, person)).unwrap(), {
    withBankId: true,
    holds: true,
    describeFailure: () => updateError,
    onDone(_answer, { address: legalAddress, email, contactNumber: customerPhoneNumber }) {
      const { firstName, lastName } = person;
      const name = getFullName(person);
      acceptInQuery(customerApi.endpoints.getCustomer, undefined, { name, legalAddress, email, customerPhoneNumber });
      // The operator takes over the name and the e-mail for the login, too.
      acceptInQuery(userApi.endpoints.getUser, undefined, { firstName, lastName, fullName: name, email });
      acceptInQuery(kycApi.endpoints.getKyc, undefined, { isRequiredToUpdate: false });
      if (!areNamesSame(name, customer.name)) noteNewName();
      if (hasChanged) trackKycUpdated();
      else trackKycConfirmed();
      onSaved();
    },
  });
}
