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

/** The first attempt is always open, since it shows what is wrong; an untouched form has nothing to send. */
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
