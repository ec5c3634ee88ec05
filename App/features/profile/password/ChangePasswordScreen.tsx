import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { InfoBoxType, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { Body, Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox } from '@/ui/boxes/InfoBox';
import { useHeldScreen } from '@/ui/changes/useHeldScreen';
import { Button, ButtonType } from '@/ui/controls/Button';
import { FormError, FormField } from '@/ui/forms/FormGroupInput';
import { formResolver } from '@/ui/forms/formResolver';
import { getPasswordValidationRule } from '@/ui/forms/rules';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { ProfileScreenProps } from '../screens';
import { PasswordAdvice } from './PasswordAdvice';
import { isPasswordValid, MINIMUM_PASSWORD_LENGTH } from './passwordRules';
import { type PasswordChange, type PasswordFields, usePasswordChange } from './usePasswordChange';

export function ChangePasswordScreen({ navigation, route }: ProfileScreenProps<'ChangePassword'>) {
  const { title } = useStrings().ChangePassword;
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={title}
      testID="changePasswordScrollView"
      render={(scrollTo) => (
        <Section fullHeight>
          <SectionContent style={styles.content}>
            <PasswordStep onEnded={() => scrollTo(0)} onContinue={route.params?.onChange} />
          </SectionContent>
        </Section>
      )}
    />
  );
}

type PasswordStepProps = { onEnded: () => void; onContinue?: () => unknown };

function PasswordStep({ onEnded, onContinue }: PasswordStepProps) {
  const change = usePasswordChange(onEnded);
  // The way back leads on as well: the page below still warns of the old password.
  useHeldScreen(change.isChanged && onContinue !== undefined, () => onContinue?.());
  return change.isChanged ? <PasswordChanged onContinue={onContinue} /> : <PasswordForm change={change} />;
}

function PasswordChanged({ onContinue }: { onContinue?: () => unknown }) {
  const { label, body, continueButton } = useStrings().ChangePassword.successfulChangeSection;
  return (
    <InfoBox
      isOutcome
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

const hiddenEntry = {
  secureTextEntry: true,
  autoCorrect: false,
  autoCapitalize: 'none',
  returnKeyType: 'done',
} as const;

function PasswordForm({ change }: { change: PasswordChange }) {
  const strings = useStrings();
  const texts = strings.ChangePassword;
  const { isSending, isChanging, isOldPasswordWrong, error, concern, usesBreached } = change;
  const form = useForm<PasswordFields>({
    defaultValues: { oldPassword: '', newPassword: '' },
    resolver: formResolver({
      oldPassword: getPasswordValidationRule(strings.FormInputs),
      newPassword: [{ test: isPasswordValid, message: texts.invalid_password(MINIMUM_PASSWORD_LENGTH) }],
    }),
  });
  const { control, handleSubmit } = form;
  const [oldPassword, newPassword] = useWatch({ control, name: ['oldPassword', 'newPassword'] });
  const isReady = oldPassword !== '' && isPasswordValid(newPassword) && (concern?.kind !== 'breached' || usesBreached);
  // Locked while sending, so that the password that is sent is the one that was checked.
  const field = { ...hiddenEntry, editable: !isSending };

  return (
    <FormProvider {...form}>
      <Label>{texts.existing_password_label}</Label>
      <FormField
        {...field}
        control={control}
        name="oldPassword"
        testID="oldPassword"
        label={texts.existing_password_placeholder}
        autoComplete="current-password"
      >
        <FormError error={isOldPasswordWrong ? error : undefined} testID="oldPasswordErrorServerValidation" />
      </FormField>
      <Body>{texts.new_password_label(MINIMUM_PASSWORD_LENGTH)}</Body>
      <FormField
        {...field}
        control={control}
        name="newPassword"
        testID="newPassword"
        label={texts.new_password_placeholder}
        autoComplete="new-password"
        onChangeText={change.forgetConcern}
      >
        <FormError error={isOldPasswordWrong ? undefined : error} testID="newPasswordErrorServerValidation" />
      </FormField>
      <PasswordAdvice change={change} />
      <Button
        type={ButtonType.Secondary}
        label={isChanging ? texts.saving : texts.save}
        loading={isSending}
        disabled={!isReady}
        onPress={handleSubmit((fields) => change.run(fields))}
        testID="changePassword"
      />
    </FormProvider>
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: paddingAndMargin.lg, gap: paddingAndMargin.md } });
