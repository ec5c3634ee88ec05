import { useController, useFormContext } from 'react-hook-form';
import { LayoutAnimation } from 'react-native';
import { RadioInput, type RadioInputProps } from '../radio';

type FormRadioProps<Value> = Omit<RadioInputProps, 'isChecked' | 'onPress'> & {
  name: string;
  /** What the field holds while this radio is the chosen one. */
  isOnValue: Value;
  onChange?: (value: Value) => unknown;
  /** For choices that bring up or take away other fields. */
  animateOnChange?: boolean;
  /** Fields whose rules depend on the choice. */
  otherFieldsToValidate?: string[];
};

/** One of several radios that share a field of a form. */
export function FormRadio<Value>({
  name,
  isOnValue,
  onChange,
  animateOnChange,
  otherFieldsToValidate,
  ...radio
}: FormRadioProps<Value>) {
  const { trigger } = useFormContext();
  const { field } = useController({ name });
  const choose = () => {
    field.onChange(isOnValue);
    onChange?.(isOnValue);
    field.onBlur();
    if (animateOnChange) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    if (otherFieldsToValidate) trigger(otherFieldsToValidate);
  };
  return <RadioInput {...radio} isChecked={field.value === isOnValue} onPress={choose} />;
}
