import type { ReactNode } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import type { PhoneBookVisibility } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { FormSubmitButton } from '@/ui/forms/FormSubmitButton';
import { PhoneBookVisibilityFormGroup, phoneBookFieldsOf } from './PhoneBookVisibilityFormGroup';

type PhoneBookFormProps = {
  /** The choice that the form begins with. */
  visibility: PhoneBookVisibility;
  isNotAllowed: boolean;
  isPending: boolean;
  onSubmit: (visibility: PhoneBookVisibility) => Promise<void>;
  /** Drawn above the fields, and within the form: it can read what is chosen there. */
  children: ReactNode;
};

export function PhoneBookForm({ visibility, isNotAllowed, isPending, onSubmit, children }: PhoneBookFormProps) {
  const { buttonSave } = useStrings().PhoneBookScreen.phoneBookVisibility;
  const form = useForm({ mode: 'onChange', defaultValues: phoneBookFieldsOf(visibility) });
  const { handleSubmit } = form;
  return (
    <FormProvider {...form}>
      {children}
      <View>
        <PhoneBookVisibilityFormGroup disabled={isPending || isNotAllowed} />
        <FormSubmitButton
          submitButton={{
            label: buttonSave,
            testId: 'submitButton',
            onPress: handleSubmit((fields) => onSubmit(fields.phoneBookVisibility)),
          }}
          isLoading={isPending}
          isDisabled={isNotAllowed}
        />
      </View>
    </FormProvider>
  );
}
