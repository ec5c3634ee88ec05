import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import type { Customer } from '@/session/queries/generated/customer';
import { Body, Label, SubHeading } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { FormGroup } from '@/ui/forms/FormGroupInput';
import { RadioInput } from '@/ui/rows/radio';
import type { DeliveryTarget } from './deliveryChange';

/** What `DeliveryMethod` hands to the form of each method. */
export type MethodProps = {
  customer: Customer;
  isChecked: boolean;
  /** Missing where there is nothing to choose: a customer on paper can only change the address. */
  onSelect?: () => void;
  /** The customer has this method already: the form can only be sent with something new in it. */
  mustChange: boolean;
  disabled: boolean;
  isSubmitting: boolean;
  submit: (target: DeliveryTarget) => unknown;
};

type MethodSectionProps = Pick<MethodProps, 'isChecked' | 'onSelect' | 'disabled'> & {
  label: string;
  sublabel?: string;
  children: ReactNode;
};

/** One way to receive invoices. The selected one shows where they go, in a form to change that. */
export function MethodSection({ label, sublabel, isChecked, onSelect, disabled, children }: MethodSectionProps) {
  const { invoiceIsSentTo } = useStrings().InvoiceSettings;
  return (
    <FormGroup>
      <RadioInput
        isChecked={isChecked}
        disabled={disabled}
        onPress={onSelect}
        customIcon={onSelect ? undefined : 'Done'}
      >
        <Label dimmed={disabled}>{label}</Label>
        {sublabel ? <Body dimmed>{sublabel}</Body> : null}
      </RadioInput>
      {isChecked && (
        <View style={styles.form}>
          <SubHeading>{invoiceIsSentTo}</SubHeading>
          {children}
        </View>
      )}
    </FormGroup>
  );
}

type ConfirmButtonProps = Pick<MethodProps, 'mustChange' | 'disabled' | 'isSubmitting'> & {
  formState: { isValid: boolean; isDirty: boolean; isSubmitted: boolean };
  onPress: () => unknown;
};

export function ConfirmButton({ formState, mustChange, disabled, isSubmitting, onPress }: ConfirmButtonProps) {
  const { confirm } = useStrings().Commons;
  const { isValid, isDirty, isSubmitted } = formState;
  const isReady = isValid && (!mustChange || isDirty || isSubmitted);
  return (
    <Button
      type={ButtonType.Primary}
      label={confirm}
      loading={isSubmitting}
      disabled={disabled || !isReady}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({ form: { marginTop: paddingAndMargin.md, gap: paddingAndMargin.md } });
