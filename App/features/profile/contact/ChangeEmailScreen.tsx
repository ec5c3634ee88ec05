import { FormProvider, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { InfoBoxType, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useGetUserQuery } from '@/session/queries/generated/user';
import { retryMissing, whyMissing } from '@/session/requests/whyMissing';
import { useHasValidBankIDToken } from '@/session/store/hooks';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox, SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { emailEntry } from '@/ui/forms/entries';
import { FormError, FormField } from '@/ui/forms/FormGroupInput';
import { getEmailValidationRule, getPasswordValidationRule } from '@/ui/forms/rules';
import { useKeptQuery } from '@/ui/forms/useKeptRecord';
import { useRecordForm } from '@/ui/forms/useRecordForm';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { InfoModal } from '@/ui/sheet/InfoModal';
import { useOwnCustomer } from '../ownership/useOwnCustomer';
import type { ProfileScreenProps } from '../screens';
import { type EmailState, getEmailChanges, getEmailNotice } from './contactChanges';
import { type EmailFields, useEmailChange } from './useEmailChange';

/** The e-mail that the person logs in with. */
export function ChangeEmailScreen({ navigation }: ProfileScreenProps<'ChangeEmail'>) {
  const { title } = useStrings().ChangeEmail;
  const user = useKeptQuery(useGetUserQuery());
  const customer = useOwnCustomer();
  const drawBody = () => {
    const error = whyMissing(user, customer);
    if (error) return <SectionEndpointErrorWithInfoBox error={error} onRetry={() => retryMissing(user, customer)} />;
    if (!user.data || customer.isLoading) return <Loader />;
    const state = { loginEmail: user.data.email ?? '', customer: customer.data ?? undefined };
    return (
      <Section fullHeight>
        <SectionContent style={styles.content}>
          <EmailForm state={state} onDone={() => navigation.goBack()} />
        </SectionContent>
      </Section>
    );
  };
  return (
    <ContentWrapper navigation={navigation} firstNavbarTitle={title} testID="ChangeEmailScrollView" render={drawBody} />
  );
}

function EmailForm({ state, onDone }: { state: EmailState; onDone: () => void }) {
  const strings = useStrings();
  const texts = strings.ChangeEmail;
  const { hasValidBankIdToken } = useHasValidBankIDToken();
  const needsBankId = state.customer !== undefined && !hasValidBankIdToken;
  const { isSending: isSaving, step, args, error, mayBeMade, run, reset } = useEmailChange(state);
  const form = useRecordForm<EmailFields>(
    { email: state.loginEmail, password: '' },
    {
      email: getEmailValidationRule(strings.FormInputs),
      password: getPasswordValidationRule(strings.FormInputs),
    },
  );
  const { control, handleSubmit, setError } = form;
  const hasPassword = useWatch({ control, name: 'password' }) !== '';

  const submit = (fields: EmailFields) => {
    const { changesLogin, changesCustomer } = getEmailChanges(fields.email, state);
    // If only the answer to this change was lost, the operator shows it by now: `run` then sends nothing and ends well.
    const isMade = mayBeMade && args?.[0].email === fields.email;
    if (changesLogin || changesCustomer || isMade) return run(fields);
    reset();
    setError('email', { message: texts.no_change_error });
  };
  const isChanged = step === 'done';
  const notice = isSaving || isChanged ? undefined : getEmailNotice(state, texts);
  const field = { editable: !isSaving, autoCorrect: false, autoCapitalize: 'none' } as const;

  return (
    <FormProvider {...form}>
      <Body>{texts.email_label}</Body>
      <FormField
        {...emailEntry}
        {...field}
        control={control}
        name="email"
        testID="changeEmail"
        label={texts.email_placeholder}
        errorTestID="emailError"
      />
      <Body>{texts.password_label}</Body>
      <FormField
        {...field}
        control={control}
        name="password"
        testID="password"
        label={texts.password_placeholder}
        secureTextEntry
        autoComplete="current-password"
        returnKeyType="done"
      />
      {notice && <InfoBox type={InfoBoxType.Grey} {...notice} />}
      <Button
        type={ButtonType.Primary}
        label={isSaving ? texts.saving : needsBankId ? texts.verifyWithBankID : texts.save}
        rightIcon={needsBankId && !isSaving ? 'BankId' : undefined}
        loading={isSaving}
        disabled={!hasPassword}
        onPress={handleSubmit(submit)}
        testID="confirmButton"
      />
      <FormError error={error} testID="changeEmailError" />
      <InfoModal
        isVisible={isChanged}
        varededuMood={VarededuMood.Blink}
        title={texts.successful_change_title}
        message={texts.successful_change_message(args?.[0].email ?? '')}
        renderButton
        buttonTitle={texts.successful_change_button}
        renderCloseButton={false}
        onButtonTap={onDone}
        testID="changeEmailSuccessWindow"
      />
    </FormProvider>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { paddingVertical: lg, gap: md } });
