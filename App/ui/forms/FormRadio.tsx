import { type FieldPath, type FieldValues, useController, useFormContext } from 'react-hook-form';
import { LayoutAnimation } from 'react-native';
import { RadioInput, type RadioInputProps } from '../rows/radio';
import type { FieldOf } from './FormGroupInput';

type FormRadioProps<Values extends FieldValues, Value> = Omit<RadioInputProps, 'isChecked' | 'onPress'> &
  FieldOf<Values> & {
    /** What the field holds while this radio is the chosen one. */
    isOnValue: Value;
    onChange?: (value: Value) => unknown;
    /** For choices that bring up or take away other fields. */
    animateOnChange?: boolean;
    /** Fields whose rules depend on the choice. */
    otherFieldsToValidate?: readonly FieldPath<Values>[];
  };

/** One of several radios that share a field of a form. */
export function FormRadio<Values extends FieldValues, Value>({
  control,
  name,
  isOnValue,
  onChange,
  animateOnChange,
  otherFieldsToValidate,
  ...radio
}: FormRadioProps<Values, Value>) {
  const { trigger } = useFormContext<Values>();
  const { field } = useController({ control, name });
  const choose = () => {
    field.onChange(isOnValue);
    onChange?.(isOnValue);
    field.onBlur();
    if (animateOnChange) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    if (otherFieldsToValidate) trigger(otherFieldsToValidate);
  };
  return <RadioInput {...radio} isChecked={field.value === isOnValue} onPress={choose} />;
}
