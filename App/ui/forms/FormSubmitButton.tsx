import { useFormState } from 'react-hook-form';
import { View } from 'react-native';
import { paddingAndMargin } from '../base/tokens';
import { Button, ButtonType } from '../controls/Button';

export type FormSubmitButtonProps = {
  submitButton: { onPress: () => unknown; label: string; testId?: string };
  isLoading?: boolean;
  isDisabled?: boolean;
};

type Progress = { isSubmitted: boolean; isValid: boolean; isDirty: boolean };

/**
 * Before the first attempt, an invalid form can be sent, since that shows what is wrong; a valid one only if something
 * has changed. Afterwards it has to be valid.
 */
export const canSubmit = ({ isSubmitted, isValid, isDirty }: Progress) => (isSubmitted ? isValid : isDirty || !isValid);

export function FormSubmitButton({ submitButton, isLoading, isDisabled = false }: FormSubmitButtonProps) {
  const { isSubmitted, isValid, isDirty } = useFormState();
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
