import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { normalizePhoneNumber } from '../../../../foundation/formatting';
import { useStrings } from '../../../../localization';
import { Body } from '../../../../ui/base/text';
import { paddingAndMargin } from '../../../../ui/base/tokens';
import { FormGroup, FormGroupError, FormGroupInput } from '../../../../ui/forms/FormInput';
import { FormRadio } from '../../../../ui/forms/FormRadio';
import { formResolver } from '../../../../ui/forms/formResolver';
import { Button, ButtonType } from '../../../../ui/press';
import { type MissingSubscription, makeSchema } from './form';

type MissingSubscriptionFormProps = { onSubmit: (subscription: MissingSubscription) => Promise<void> };

export function MissingSubscriptionForm({ onSubmit }: MissingSubscriptionFormProps) {
  const texts = useStrings().AppIntroWizard.screens.subscriptionMissing;
  const { control, trigger, clearErrors, handleSubmit, formState } = useForm<MissingSubscription>({
    mode: 'onTouched',
    defaultValues: { isUser: true, msisdn: '', fullName: '' },
    resolver: formResolver(makeSchema(texts.form)),
  });
  const isUser = useWatch({ control, name: 'isUser' });
  const field = { control, trigger, clearErrors, autoCorrect: false, returnKeyType: 'done' } as const;
  const radio = {
    control,
    name: 'isUser',
    animateOnChange: true,
    otherFieldsToValidate: ['fullName'],
    triggerValidation: trigger,
  } satisfies Partial<Parameters<typeof FormRadio<MissingSubscription, 'isUser'>>[0]>;

  return (
    <View style={styles.form}>
      <FormGroup style={styles.field}>
        <FormGroupInput
          {...field}
          name="msisdn"
          label={texts.form.msisdnLabel}
          keyboardType="phone-pad"
          autoComplete="tel"
          filterText={normalizePhoneNumber}
          testID="phoneNumberInput"
        />
        <FormGroupError control={control} name="msisdn" />
      </FormGroup>
      <View role="radiogroup" style={styles.choice}>
        <FormRadio {...radio} isOnValue label={texts.form.userLabel} />
        <FormRadio {...radio} isOnValue={false} label={texts.form.nonUser} />
      </View>
      {!isUser && (
        <View style={styles.choice}>
          <Body bold>{texts.nameTitle}</Body>
          <Body>{texts.nameBody}</Body>
          <FormGroup style={styles.field}>
            <FormGroupInput
              {...field}
              name="fullName"
              label={texts.form.fullNameLabel}
              autoComplete="name"
              testID="fullNameInput"
            />
            <FormGroupError control={control} name="fullName" />
          </FormGroup>
        </View>
      )}
      <Button
        type={ButtonType.Secondary}
        label={texts.submitButton}
        loading={formState.isSubmitting}
        disabled={!formState.isValid}
        onPress={handleSubmit(onSubmit)}
        testID="sendReport"
      />
    </View>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({ form: { gap: md }, choice: { gap: sm }, field: { marginBottom: 0 } });
