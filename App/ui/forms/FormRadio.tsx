import {
  type FieldPath,
  type FieldPathValue,
  type FieldValues,
  type UseFormTrigger,
  useController,
} from 'react-hook-form';
import { LayoutAnimation } from 'react-native';
import { RadioInput, type RadioInputProps } from '../radio';
import type { FormHandle } from './FormInput';

type FormRadioProps<Values extends FieldValues, Name extends FieldPath<Values>> = Omit<
  RadioInputProps,
  'isChecked' | 'onPress'
> &
  Pick<FormHandle<Values>, 'control'> & {
    name: Name;
    /** What the field holds while this radio is the chosen one. */
    isOnValue: FieldPathValue<Values, Name>;
    onChange?: (value: FieldPathValue<Values, Name>) => unknown;
    /** For choices that bring up or take away other fields. */
    animateOnChange?: boolean;
    /** Fields whose rules depend on the choice. */
    otherFieldsToValidate?: FieldPath<Values>[];
    triggerValidation?: UseFormTrigger<Values>;
  };

/** One of several radios that share a field of a form. */
export function FormRadio<Values extends FieldValues, Name extends FieldPath<Values>>({
  name,
  control,
  isOnValue,
  onChange,
  animateOnChange,
  otherFieldsToValidate,
  triggerValidation,
  ...radio
}: FormRadioProps<Values, Name>) {
  const { field } = useController({ name, control });
  const choose = () => {
    field.onChange(isOnValue);
    onChange?.(isOnValue);
    field.onBlur();
    if (animateOnChange) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    if (otherFieldsToValidate) triggerValidation?.(otherFieldsToValidate);
  };
  return <RadioInput {...radio} isChecked={field.value === isOnValue} onPress={choose} />;
}
