import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useStrings } from '@/localization';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { Button, ButtonType } from '@/ui/controls/Button';
import { phoneEntry } from '@/ui/forms/entries';
import { FormGroup, FormGroupError, FormGroupInput } from '@/ui/forms/FormGroupInput';
import { FormRadio } from '@/ui/forms/FormRadio';
import { formResolver } from '@/ui/forms/formResolver';
import { type MissingSubscription, makeSchema } from './form';

type MissingSubscriptionFormProps = { isSending: boolean; onSubmit: (subscription: MissingSubscription) => unknown };

export function MissingSubscriptionForm({ isSending, onSubmit }: MissingSubscriptionFormProps) {
  const texts = useStrings().AppIntroWizard.screens.subscriptionMissing;
  const form = useForm<MissingSubscription>({
    mode: 'onTouched',
    defaultValues: { isUser: true, msisdn: '', fullName: '' },
    resolver: formResolver(makeSchema(texts.form)),
  });
  const { control, handleSubmit, formState } = form;
  const isUser = useWatch({ control, name: 'isUser' });
  const field = { autoCorrect: false, returnKeyType: 'done' } as const;
  const radio = { control, name: 'isUser', animateOnChange: true, otherFieldsToValidate: ['fullName'] } as const;

  return (
    <FormProvider {...form}>
      <View style={styles.form}>
        <FormGroup style={styles.field}>
          <FormGroupInput
            {...phoneEntry}
            {...field}
            control={control}
            name="msisdn"
            label={texts.form.msisdnLabel}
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
                control={control}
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
          loading={isSending}
          disabled={!formState.isValid}
          onPress={handleSubmit(onSubmit)}
          testID="sendReport"
        />
      </View>
    </FormProvider>
  );
}

const { sm, md } = paddingAndMargin;

const styles = StyleSheet.create({ form: { gap: md }, choice: { gap: sm }, field: { marginBottom: 0 } });
