import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { InfoBoxType, VarededuMood } from '../../../foundation/vocabulary';
import { type StringTypes, useStrings } from '../../../localization';
import { Body, Label } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { FormError, FormGroup, FormGroupError, FormGroupInput } from '../../../ui/forms/FormInput';
import { formResolver } from '../../../ui/forms/formResolver';
import { getPasswordValidationRule } from '../../../ui/forms/rules';
import { InfoBox } from '../../../ui/infoBox';
import { Button, ButtonType } from '../../../ui/press';
import { ContentWrapper } from '../../../ui/scaffold';
import { Section, SectionContent } from '../../../ui/sections';
import { getRefusal } from '../refusal';
import type { ProfileScreenProps } from '../screens';
import { PasswordAdvice } from './PasswordAdvice';
import { isPasswordValid, MINIMUM_PASSWORD_LENGTH } from './passwordRules';
import { type PasswordChange, type PasswordFields, usePasswordChange } from './usePasswordChange';

export function ChangePasswordScreen({ navigation, route }: ProfileScreenProps<'ChangePassword'>) {
  const { title } = useStrings().ChangePassword;
  const change = usePasswordChange();
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={title}
      testID="changePasswordScrollView"
      render={(scrollTo) => (
        <Section fullHeight>
          <SectionContent style={styles.content}>
            {change.isChanged ? (
              <PasswordChanged onContinue={route.params?.onChange} />
            ) : (
              <PasswordForm change={change} onSent={() => scrollTo(0)} />
            )}
          </SectionContent>
        </Section>
      )}
    />
  );
}

function PasswordChanged({ onContinue }: { onContinue?: () => unknown }) {
  const { label, body, continueButton } = useStrings().ChangePassword.successfulChangeSection;
  return (
    <InfoBox
      type={InfoBoxType.Transparent}
      varededuMood={VarededuMood.Smiling}
      varededuSize={80}
      title={label}
      text={body}
      testID="successfulPasswordChangeBox"
    >
      {onContinue && <Button type={ButtonType.Secondary} label={continueButton} onPress={() => onContinue()} />}
    </InfoBox>
  );
}

/** What is wrong with the new password, or with the way to the server. */
function getNewPasswordError({ changeError, hasCheckFailed }: PasswordChange, strings: StringTypes) {
  const refusal = getRefusal(changeError);
  if (refusal === 'invalidCredentials') return undefined;
  if (refusal === 'invalidInput') return strings.ChangePassword.invalid_password(MINIMUM_PASSWORD_LENGTH);
  if (changeError) return strings.ChangeEmail.unknown_error;
  return hasCheckFailed ? strings.OnBoarding.General.networkError : undefined;
}

const hiddenEntry = {
  secureTextEntry: true,
  autoCorrect: false,
  autoCapitalize: 'none',
  returnKeyType: 'done',
} as const;

function PasswordForm({ change, onSent }: { change: PasswordChange; onSent: () => void }) {
  const strings = useStrings();
  const texts = strings.ChangePassword;
  const { isChecking, isChanging, isBreached, usesBreached } = change;
  const isBusy = isChecking || isChanging;
  const { control, trigger, clearErrors, handleSubmit } = useForm<PasswordFields>({
    mode: 'onBlur',
    defaultValues: { oldPassword: '', newPassword: '' },
    resolver: formResolver({
      oldPassword: getPasswordValidationRule(strings.FormInputs),
      newPassword: [{ test: isPasswordValid, message: texts.invalid_password(MINIMUM_PASSWORD_LENGTH) }],
    }),
  });
  const [oldPassword, newPassword] = useWatch({ control, name: ['oldPassword', 'newPassword'] });
  const isReady = oldPassword !== '' && isPasswordValid(newPassword) && (!isBreached || usesBreached);
  const submit = async (fields: PasswordFields) => {
    if (await change.submit(fields)) onSent();
  };
  // What is being checked is what is sent.
  const field = { ...hiddenEntry, control, trigger, clearErrors, editable: !isBusy };
  const isOldPasswordWrong = getRefusal(change.changeError) === 'invalidCredentials';

  return (
    <>
      <Label>{texts.existing_password_label}</Label>
      <FormGroup>
        <FormGroupInput
          {...field}
          name="oldPassword"
          testID="oldPassword"
          label={texts.existing_password_placeholder}
          autoComplete="current-password"
        />
        <FormGroupError control={control} name="oldPassword" />
        <FormError
          error={isOldPasswordWrong ? texts.wrong_existing_password : undefined}
          testID="oldPasswordErrorServerValidation"
        />
      </FormGroup>
      <Body>{texts.new_password_label(MINIMUM_PASSWORD_LENGTH)}</Body>
      <FormGroup>
        <FormGroupInput
          {...field}
          name="newPassword"
          testID="newPassword"
          label={texts.new_password_placeholder}
          autoComplete="new-password"
          onChangeText={change.forgetChecks}
        />
        <FormGroupError control={control} name="newPassword" />
        <FormError error={getNewPasswordError(change, strings)} testID="newPasswordErrorServerValidation" />
      </FormGroup>
      <PasswordAdvice change={change} />
      <Button
        type={ButtonType.Secondary}
        label={isChanging ? texts.saving : texts.save}
        loading={isBusy}
        disabled={!isReady}
        onPress={handleSubmit(submit)}
        testID="changePassword"
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: paddingAndMargin.lg, gap: paddingAndMargin.md } });
