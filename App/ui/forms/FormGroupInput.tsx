import type { ReactNode } from 'react';
import {
  type Control,
  type FieldPath,
  type FieldValues,
  useController,
  useFormContext,
  useFormState,
} from 'react-hook-form';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useColors, useDarkMode } from '../base/appearance';
import { TextWithStyledFont, useFontScale } from '../base/text';
import { baseLineHeight, baseline, paddingAndMargin } from '../base/tokens';
import { useSpoken } from '../controls/useSpoken';
import { Icon, IconScale } from '../icons/Icon';
import { afterPress } from './afterPress';
import { DefaultInput, type DefaultInputProps } from './DefaultInput';
import { formError, inputStyles } from './inputStyles';

type FieldState = { error?: object; isTouched: boolean; isDirty: boolean };

/** A field that the customer merely passed through shows its error only after an attempt to submit. */
const isShownInvalid = ({ error, isTouched, isDirty }: FieldState, isSubmitted: boolean) =>
  Boolean(error) && ((isTouched && isDirty) || isSubmitted);

export const FormGroup = ({ style, ...rest }: ViewProps) => <View {...rest} style={[inputStyles.inputGroup, style]} />;

/** `NoInfer`, so that the type of the form alone decides which names there are. */
export type FieldOf<Values extends FieldValues> = { control: Control<Values>; name: FieldPath<NoInfer<Values>> };

export type FormGroupInputProps<Values extends FieldValues> = FieldOf<Values> & {
  shouldShowCheckmark?: boolean;
  shouldShowLocked?: boolean;
} & Omit<DefaultInputProps, 'value' | 'onBlur' | 'onFocus' | 'isInvalid' | 'isChecked' | 'showLock'>;

/** A text field of the form around it, which a screen hands down with `FormProvider`. */
export function FormGroupInput<Values extends FieldValues>({
  control,
  name,
  defaultValue,
  shouldShowCheckmark,
  shouldShowLocked,
  onChangeText,
  ...rest
}: FormGroupInputProps<Values>) {
  const { trigger, clearErrors } = useFormContext<Values>();
  const { field, fieldState, formState } = useController({ control, name, defaultValue: defaultValue as never });
  const { error, isTouched, isDirty } = fieldState;
  const { isSubmitted } = formState;

  const change = (text: string) => {
    field.onChange(text);
    if (error && isTouched && isDirty && !isSubmitted) trigger(name);
    onChangeText?.(text);
  };
  const leave = () => {
    field.onBlur();
    trigger(name);
  };
  const focus = () => {
    if (error && isTouched && !isDirty && !isSubmitted && !field.value) clearErrors(name);
  };

  return (
    <DefaultInput
      {...rest}
      value={field.value ?? ''}
      onChangeText={change}
      onBlur={afterPress(leave)}
      onFocus={focus}
      isInvalid={isShownInvalid(fieldState, isSubmitted)}
      isChecked={!error && isDirty && shouldShowCheckmark}
      showLock={!error && shouldShowLocked}
    />
  );
}

/** The message of a field, while the field shows itself invalid. */
export function useShownError<Values extends FieldValues>({ control, name }: FieldOf<Values>) {
  const formState = useFormState({ control, name });
  const fieldState = control.getFieldState(name, formState);
  return isShownInvalid(fieldState, formState.isSubmitted) ? fieldState.error?.message : undefined;
}

export const FormGroupError = <Values extends FieldValues>({
  testID,
  ...field
}: FieldOf<Values> & { testID?: string }) => <FormError error={useShownError(field)} testID={testID} />;

type FormFieldProps<Values extends FieldValues> = FormGroupInputProps<Values> & {
  errorTestID?: string;
  /** Stands below the field's own error. */
  children?: ReactNode;
};

/** A text field with its error below. */
export const FormField = <Values extends FieldValues>({ errorTestID, children, ...input }: FormFieldProps<Values>) => (
  <FormGroup>
    <FormGroupInput {...input} />
    <FormGroupError control={input.control} name={input.name} testID={errorTestID} />
    {children}
  </FormGroup>
);

export function FormError({ error, testID }: { error?: string; testID?: string }) {
  const colors = useColors();
  const look = formError(useDarkMode());
  const lineHeight = baseLineHeight * useFontScale();
  useSpoken(error);
  if (!error) return null;
  return (
    <View role="alert" style={styles.error}>
      <View style={[styles.errorIcon, { height: lineHeight }]}>
        <Icon type="Warning2" scale={IconScale.Small} color={colors.error} />
      </View>
      <TextWithStyledFont testID={testID} style={[styles.errorText, look]}>
        {error}
      </TextWithStyledFont>
    </View>
  );
}

const styles = StyleSheet.create({
  error: { flexDirection: 'row', marginTop: baseline },
  errorIcon: { justifyContent: 'center', marginRight: paddingAndMargin.sm },
  errorText: { flex: 1, lineHeight: baseLineHeight },
});
