import { useEffect } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { formatPhoneNumber } from '../../../../foundation/formatting';
import { useStrings } from '../../../../localization';
import { webPage } from '../../../../localization/webPage';
import { useAppSelector } from '../../../../session/store';
import { Body } from '../../../../ui/base/text';
import { paddingAndMargin } from '../../../../ui/base/tokens';
import { phoneEntry } from '../../../../ui/forms/entries';
import { FormGroup, FormGroupError, FormGroupInput } from '../../../../ui/forms/FormGroupInput';
import { formResolver } from '../../../../ui/forms/formResolver';
import { isValidNorwegianMobileNumber } from '../../../../ui/forms/rules';
import { ExternalLinkButton, useLinkOpener } from '../../../../ui/links';
import { Button, ButtonType } from '../../../../ui/press';
import { ContentWrapper } from '../../../../ui/scaffold';
import { Section, SectionContent } from '../../../../ui/sections';
import { FlowError } from '../../addSubscription/FlowError';
import { isStillOpen, type Phone, sendCode, useCleanProgress } from '../../addSubscription/flow';
import type { RegisterScreenProps } from '../screens';
import { onWizardClaimIsUser } from '../tracking';

/** Sends a code to the phone that the user says to be the user of. */
export function ClaimIsUserScreen({ route, navigation }: RegisterScreenProps<'ClaimIsUser'>) {
  const { navigations, screens } = useStrings().AppIntroWizard;
  const texts = screens.claimIsUser;
  const { id: subscriptionId, msisdn } = route.params?.subscription ?? {};
  const addError = useAppSelector(({ subscriptionAdd }) => subscriptionAdd.addError);
  const openCustomerService = useLinkOpener(webPage('/kundeservice/'));
  useCleanProgress();
  useEffect(() => {
    onWizardClaimIsUser();
  }, []);

  const send = async (phone: Phone) => {
    if ((await sendCode(phone)) && isStillOpen({ route, navigation })) {
      navigation.navigate('Onboarding.Register.ClaimIsUserConfirm', phone);
    }
  };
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
              <FlowError text={addError} />
            </View>
            {texts.body()}
            {msisdn ? (
              <SendButton onPress={() => send({ msisdn, subscriptionId })} />
            ) : (
              <NumberForm onSubmit={(typed) => send({ msisdn: typed })} />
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

function SendButton({ disabled, onPress }: { disabled?: boolean; onPress: () => unknown }) {
  const { confirmButton } = useStrings().AppIntroWizard.screens.claimIsUser;
  const isRequesting = useAppSelector(({ subscriptionAdd }) => subscriptionAdd.isRequesting);
  return (
    <Button
      type={ButtonType.Secondary}
      label={confirmButton}
      loading={isRequesting}
      disabled={disabled}
      onPress={onPress}
      testID="sendCodeButton"
    />
  );
}

function NumberForm({ onSubmit }: { onSubmit: (msisdn: string) => unknown }) {
  const texts = useStrings().AppIntroWizard.screens.claimIsUser;
  const form = useForm({
    mode: 'onTouched',
    defaultValues: { msisdn: '' },
    resolver: formResolver({ msisdn: [{ test: isValidNorwegianMobileNumber, message: texts.phoneNumberError }] }),
  });
  const { handleSubmit, formState } = form;
  const submit = handleSubmit(({ msisdn }) => onSubmit(msisdn));
  return (
    <FormProvider {...form}>
      {texts.inputLabel()}
      <FormGroup style={styles.field}>
        <FormGroupInput
          {...phoneEntry}
          name="msisdn"
          label={texts.inputBody}
          returnKeyType="done"
          onSubmitEditing={submit}
          testID="phoneNumberInput"
        />
        <FormGroupError name="msisdn" />
      </FormGroup>
      <SendButton disabled={!formState.isValid} onPress={submit} />
    </FormProvider>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { gap: md, paddingVertical: lg }, field: { marginBottom: 0 } });
