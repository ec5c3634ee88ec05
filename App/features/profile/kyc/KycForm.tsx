import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { normalizePhoneNumber } from '../../../foundation/formatting';
import { useStrings } from '../../../localization';
import type { BankIdUserInfo } from '../../../session/api/generated/bankId';
import type { Customer } from '../../../session/api/generated/customer';
import { usePostKycMutation } from '../../../session/api/generated/kyc';
import { enhancedApi as userApi } from '../../../session/api/generated/user';
import { getCustomer } from '../../../session/state/customer';
import { useAppDispatch } from '../../../session/store';
import { AddressFormGroup } from '../../../ui/forms/AddressFormGroup';
import { FormError, FormGroup, FormGroupError, FormGroupInput } from '../../../ui/forms/FormInput';
import { formResolver } from '../../../ui/forms/formResolver';
import { Button, ButtonType } from '../../../ui/press';
import { type CustomerData, kycValidationSchema } from '../customerDataRules';
import { FormSection } from './FormSection';
import { createKycUpdate, getCustomerData } from './kycUpdate';
import { LeaveWarning } from './LeaveWarning';
import { NameSection } from './NameSection';
import { trackKycConfirmed, trackKycUpdated } from './tracking';

type KycFormProps = { customer: Customer; person: BankIdUserInfo; onSaved: () => void };

export function KycForm({ customer, person, onSaved }: KycFormProps) {
  const strings = useStrings();
  const texts = strings.Kyc.change;
  const [name, setName] = useState(customer.name);
  const { control, trigger, clearErrors, handleSubmit, formState } = useForm<CustomerData>({
    mode: 'onChange',
    defaultValues: getCustomerData(customer),
    resolver: formResolver(kycValidationSchema(strings)),
  });
  const { isValid, isDirty } = formState;
  const hasChanged = isDirty || name !== customer.name;
  const { save, isSaving, hasFailed, isSaved } = useSave(person, hasChanged);
  const submit = handleSubmit(save);
  // What is saved may be left, but only from the next drawing on.
  useEffect(() => {
    if (isSaved) onSaved();
  }, [isSaved]);

  const field = { control, trigger, clearErrors, autoCorrect: false } as const;
  return (
    <>
      <LeaveWarning isNeeded={hasChanged && !isSaved} />
      <NameSection name={name} person={person} isSaving={isSaving} onChange={setName} />
      <FormSection heading={texts.address}>
        <AddressFormGroup {...{ control, trigger, clearErrors }} strings={strings.FormInputs} />
      </FormSection>
      <FormSection heading={texts.email} info={texts.emailInfo}>
        <FormGroup>
          <FormGroupInput
            {...field}
            name="email"
            testID="changeEmail"
            label={texts.email}
            keyboardType="email-address"
            autoComplete="email"
            autoCapitalize="none"
          />
          <FormGroupError control={control} name="email" />
        </FormGroup>
      </FormSection>
      <FormSection heading={texts.contactNumber} info={texts.phoneInfo}>
        <FormGroup>
          <FormGroupInput
            {...field}
            name="contactNumber"
            testID="changeContactNumber"
            label={texts.phoneNumber}
            keyboardType="phone-pad"
            autoComplete="tel"
            filterText={normalizePhoneNumber}
            maxLength={8}
          />
          <FormGroupError control={control} name="contactNumber" />
        </FormGroup>
        <FormError error={hasFailed ? strings.Kyc.updateError : undefined} />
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
    </>
  );
}

function useSave(person: BankIdUserInfo, hasChanged: boolean) {
  const dispatch = useAppDispatch();
  const [postKyc, { isLoading, isError, isSuccess }] = usePostKycMutation();
  const save = async (data: CustomerData) => {
    const { error } = await postKyc(createKycUpdate(data, person));
    if (error) return;
    if (hasChanged) trackKycUpdated();
    else trackKycConfirmed();
    dispatch(getCustomer());
    dispatch(userApi.util.invalidateTags(['User']));
  };
  return { save, isSaving: isLoading, hasFailed: isError, isSaved: isSuccess };
}
