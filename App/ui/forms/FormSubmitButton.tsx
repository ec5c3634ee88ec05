import { type Control, type FieldValues, useFormState } from 'react-hook-form';
import { View } from 'react-native';
import { paddingAndMargin } from '../base/tokens';
import { Button, ButtonType } from '../press';

export type FormSubmitButtonProps<Values extends FieldValues> = {
  control: Control<Values>;
  submitButton: { onPress: () => unknown; label: string; testId?: string };
  isLoading?: boolean;
  isDisabled?: boolean;
};

type Progress = { isSubmitted: boolean; isValid: boolean; isDirty: boolean };

/** The first attempt is always open, since it shows what is wrong; an untouched form has nothing to send. */
export const canSubmit = ({ isSubmitted, isValid, isDirty }: Progress) => (isSubmitted ? isValid : isDirty || !isValid);

export function FormSubmitButton<Values extends FieldValues>({
  control,
  submitButton,
  isLoading,
  isDisabled = false,
}: FormSubmitButtonProps<Values>) {
  const { isSubmitted, isValid, isDirty } = useFormState({ control });
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', marginTop: md, marginBottom: xl + sm }}>
      <Button
        type={ButtonType.Primary}
        label={submitButton.label}
        testID={submitButton.testId}
        onPress={submitButton.onPress}
        loading={isLoading}
        disabled={isDisabled || !canSubmit({ isSubmitted, isValid, isDirty })}
      />
    </View>
  );
}

const { sm, md, xl } = paddingAndMargin;
