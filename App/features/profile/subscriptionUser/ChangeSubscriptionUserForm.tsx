/*
 * Takes the details of a subscription's user and hands them to `onSubmit` once they meet the
 * rules. A single form object holds the values and reaches the field groups through
 * `FormProvider`, while the date of birth is also watched here to judge the plan's age limit.
 * `isChecking` comes from the parent, which works on the submitted values meanwhile, so it locks
 * the entries and shows the button as loading.
 */
import { useState } from 'react';
import { FormProvider, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { PhoneBookVisibilityFormGroup } from '@/features/settings';
import { filterTextForDateOfBirth } from '@/foundation/dates';
import { formatAddress } from '@/foundation/formatting';
import type { Address, SubscriptionInfo } from '@/foundation/records';
import { useStrings } from '@/localization';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { AddressFormGroup } from '@/ui/forms/AddressFormGroup';
import { Checkbox } from '@/ui/forms/Checkbox';
import { FormField } from '@/ui/forms/FormGroupInput';
import { FormSubmitButton } from '@/ui/forms/FormSubmitButton';
import {
  getAddressWithoutNameValidationRules,
  getDateOfBirthValidationRule,
  getFullNameValidationRule,
} from '@/ui/forms/rules';
import { useRecordForm } from '@/ui/forms/useRecordForm';
import { SetMyselfAsUser } from './SetMyselfAsUser';
import { outgrowsPlan, type UserFields } from './userUpdate';

type ChangeSubscriptionUserFormProps = {
  /**
   * Both the form's starting point and the source of the earlier date of birth that `outgrowsPlan`
   * is given.
   */
  initialValues: UserFields;
  subscription: SubscriptionInfo;
  /** The owner's own address. */
  legalAddress?: Address | null;
  /** What has been entered is being checked, and can't be changed meanwhile. */
  isChecking: boolean;
  onSubmit: (fields: UserFields) => unknown;
};

export function ChangeSubscriptionUserForm({
  initialValues,
  subscription,
  legalAddress,
  isChecking,
  onSubmit,
}: ChangeSubscriptionUserFormProps) {
  const { ChangeSubscriptionUser: texts, FormInputs } = useStrings();
  const form = useRecordForm<UserFields>(initialValues, {
    name: getFullNameValidationRule(FormInputs),
    dateOfBirth: getDateOfBirthValidationRule(FormInputs),
    address: getAddressWithoutNameValidationRules(FormInputs),
  });
  const { control, trigger, setValue, handleSubmit } = form;
  // Watching renders the form again whenever the date changes. A value read just once would leave
  // the age warning below at the first date.
  const dateOfBirth = useWatch({ control, name: 'dateOfBirth' });
  // Does two things when true: it shows the warning with the plan's name and limit, and it
  // disables the submit button.
  const isOverAge = outgrowsPlan(dateOfBirth, initialValues.dateOfBirth, subscription);
  const [usesOwnersAddress, setUsesOwnersAddress] = useState(false);

  // Ticking replaces what was typed with the owner's address and locks the fields. Unticking
  // writes the same values again, which changes nothing as they were locked, and opens them for
  // editing: 'Storgata 12' stays until somebody types over it.
  const toggleOwnersAddress = (owners: Address) => {
    setUsesOwnersAddress((before) => !before);
    // Just these three parts are written; anything else in `address` keeps its value.
    // `shouldDirty` makes them count as changed, as if they had been typed.
    for (const part of ['streetAddress', 'postCode', 'city'] as const) {
      setValue(`address.${part}`, owners[part], { shouldDirty: true });
    }
    // `setValue` doesn't validate unless it's told to. Checking once after the loop judges the
    // three together and clears errors left from the address before.
    trigger(['address.streetAddress', 'address.postCode', 'address.city']);
  };
  // The owner's address is offered only when street, post code and city are all there, since a
  // missing part would empty a field and lock it.
  return (
    <FormProvider {...form}>
      <View>
        <FormField
          control={control}
          name="name"
          label={FormInputs.full_name.label}
          autoCapitalize="words"
          autoCorrect={false}
          autoComplete="name"
          editable={!isChecking}
          testID="name"
        />
        {!subscription.isSubscriptionUser && (
          <View style={{ marginBottom: lg }}>
            <SetMyselfAsUser subscription={subscription} backLabel={texts.set_myself_as_user.back_label} />
          </View>
        )}
        <FormField
          control={control}
          name="dateOfBirth"
          label={FormInputs.date_of_birth.label}
          filterText={filterTextForDateOfBirth}
          maxLength={10}
          keyboardType="number-pad"
          autoComplete="birthdate-full"
          editable={!isChecking}
          testID="dateOfBirth"
        />
        <AddressFormGroup editable={!usesOwnersAddress && !isChecking} strings={FormInputs} />
        {legalAddress?.streetAddress && legalAddress.postCode && legalAddress.city ? (
          <Checkbox
            label={texts.form.use_customer_address(formatAddress(legalAddress))}
            accessibilityLabel={texts.form.use_customer_address(formatAddress(legalAddress))}
            onPress={() => toggleOwnersAddress(legalAddress)}
            editable={!isChecking}
            style={{ marginBottom: md }}
            testID="useCustomerAddress"
          />
        ) : null}
        {subscription.canBeDisplayedInPhoneBook && <PhoneBookVisibilityFormGroup disabled={isChecking} />}
        {isOverAge && (
          <InfoBox
            text={texts.warning_age_limit(subscription.subscriptionTypeName ?? '', subscription.upperAgeLimit ?? 0)}
            style={{ marginTop: md }}
          />
        )}
        <FormSubmitButton
          submitButton={{
            label: texts.change_user_button,
            testId: 'changeSubscriptionUserSubmit',
            onPress: handleSubmit((fields) => onSubmit(fields)),
          }}
          isLoading={isChecking}
          isDisabled={isOverAge}
        />
      </View>
    </FormProvider>
  );
}

/**
 * Read when the component renders, by which time the module has been evaluated, so it can stand
 * below its use.
 */
const { md, lg } = paddingAndMargin;
