/*
 * Starts a claim for one phone number, which comes from the route's subscription or, failing that,
 * from a small form. Both ways end in the same `run`, and when the code has been sent, the phone
 * is passed on to the confirm screen. Sending state and error belong to the screen, so the one
 * error line and the shared button look the same whichever way the number came.
 */
import { useEffect } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '@/foundation/formatting';
import { useStrings } from '@/localization';
import { webPage } from '@/localization/webPage';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { ErrorText } from '@/ui/boxes/ErrorText';
import { useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { ExternalLinkButton, useLinkOpener } from '@/ui/controls/links';
import { phoneEntry } from '@/ui/forms/entries';
import { FormGroup, FormGroupError, FormGroupInput } from '@/ui/forms/FormGroupInput';
import { formResolver } from '@/ui/forms/formResolver';
import { isValidNorwegianMobileNumber } from '@/ui/forms/rules';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { sendCode } from '../../addSubscription/flow';
import type { RegisterScreenProps } from '../screens';
import { onWizardClaimIsUser } from '../tracking';

/** Sends a code to the phone that the user says to be the user of. */
export function ClaimIsUserScreen({ route, navigation }: RegisterScreenProps<'ClaimIsUser'>) {
  const { AppIntroWizard, AddSubscription } = useStrings();
  const { navigations, screens } = AppIntroWizard;
  const texts = screens.claimIsUser;
  // The params may be missing, as when the user arrives from SubscriptionChooseWhatsMissingScreen.
  // Both values are then undefined, the header gets no number, and the form takes the place of the
  // single button.
  const { id: subscriptionId, msisdn } = route.params?.subscription ?? {};
  const { isSending, error, run } = useChange(sendCode, {
    unanswered: AddSubscription.errors.unanswered_otp,
    isUntold: true,
    // The phone is taken from the argument because a typed number is kept in NumberForm and isn't
    // known to this component otherwise.
    onDone(_answer, phone) {
      // The answer may come after the user has left. Without this check, a screen no longer in
      // front would open the code entry on top of whatever is shown by then.
      if (navigation.isFocused()) navigation.navigate('Onboarding.Register.ClaimIsUserConfirm', phone);
    },
  });
  const openCustomerService = useLinkOpener(webPage('/kundeservice/'));
  // Tracked once per mount; sending, failing and typing all render the screen again without
  // another event.
  useEffect(() => {
    onWizardClaimIsUser();
  }, []);

  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={navigations.backText}
      testID="claimIsUser"
      render={() => (
        <Section fullHeight>
          <SectionContent style={styles.content}>
            <View>
              <Body bold accessibilityRole="header">
                {texts.header(msisdn && formatPhoneNumber(msisdn))}
              </Body>
              <ErrorText testID="errorMessage" text={error} />
            </View>
            {texts.body()}
            {msisdn ? (
              <SendButton isSending={isSending} onPress={() => run({ msisdn, subscriptionId })} />
            ) : (
              <NumberForm isSending={isSending} onSubmit={(typed) => run({ msisdn: typed })} />
            )}
            <Body>{texts.contactCs}</Body>
            <ExternalLinkButton
              type={ButtonType.Tertiary}
              fullWidth
              label={texts.contactCsLabel}
              onPress={openCustomerService}
            />
          </SectionContent>
        </Section>
      )}
    />
  );
}

/**
 * `disabled` is left out where the number is already known, as there is nothing to validate.
 */
type SendButtonProps = { isSending: boolean; disabled?: boolean; onPress: () => unknown };

/**
 * Used in both ways with one testID, which stays unique since the screen renders either the lone
 * button or the form.
 */
function SendButton({ isSending, disabled, onPress }: SendButtonProps) {
  const { confirmButton } = useStrings().AppIntroWizard.screens.claimIsUser;
  return (
    <Button
      type={ButtonType.Secondary}
      label={confirmButton}
      loading={isSending}
      disabled={disabled}
      onPress={onPress}
      testID="sendCodeButton"
    />
  );
}

type NumberFormProps = { isSending: boolean; onSubmit: (msisdn: string) => unknown };

/**
 * A component of its own, so that the form's hooks run only when there is a number to type. Hooks
 * can't be called conditionally inside the screen itself.
 */
function NumberForm({ isSending, onSubmit }: NumberFormProps) {
  const texts = useStrings().AppIntroWizard.screens.claimIsUser;
  // With 'onTouched' the error first appears when the field is left and then follows each change,
  // so a half-typed number isn't called wrong at once. `isValid` keeps up with the typing
  // meanwhile, so the button can open before the field is left.
  const form = useForm({
    mode: 'onTouched',
    defaultValues: { msisdn: '' },
    resolver: formResolver({ msisdn: [{ test: isValidNorwegianMobileNumber, message: texts.phoneNumberError }] }),
  });
  const { handleSubmit, formState } = form;
  // Calls `onSubmit` only when the rule holds. The disabled button would stop a wrong number by
  // itself, but the keyboard's done key comes here too.
  const submit = handleSubmit(({ msisdn }) => onSubmit(msisdn));
  return (
    <FormProvider {...form}>
      {texts.inputLabel()}
      <FormGroup style={styles.field}>
        <FormGroupInput
          {...phoneEntry}
          control={form.control}
          name="msisdn"
          label={texts.inputBody}
          returnKeyType="done"
          onSubmitEditing={submit}
          testID="phoneNumberInput"
        />
        <FormGroupError control={form.control} name="msisdn" />
      </FormGroup>
      <SendButton isSending={isSending} disabled={!formState.isValid} onPress={submit} />
    </FormProvider>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { gap: md, paddingVertical: lg }, field: { marginBottom: 0 } });
