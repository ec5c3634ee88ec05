import { FormProvider, useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { Event, eventTracker } from '../../../foundation/analytics';
import { failureText } from '../../../foundation/failureText';
import { normalizePhoneNumber } from '../../../foundation/formatting';
import { closeIfShown } from '../../../foundation/navigation';
import { SnackbarStatus, showSnackbar } from '../../../foundation/snackbar';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { useStrings } from '../../../localization';
import { useGetCustomerQuery, usePutCustomerContactphoneMutation } from '../../../session/api/generated/customer';
import { useGetV2SubscriptionlistQuery } from '../../../session/api/generated/subscriptions';
import { useIsSubscriptionOwner } from '../../../session/hooks';
import { Body } from '../../../ui/base/text';
import { paddingAndMargin } from '../../../ui/base/tokens';
import { phoneEntry } from '../../../ui/forms/entries';
import { FormError, FormGroup, FormGroupError, FormGroupInput } from '../../../ui/forms/FormGroupInput';
import { formResolver } from '../../../ui/forms/formResolver';
import { isValidContactPhoneNumber } from '../../../ui/forms/rules';
import { InfoBox } from '../../../ui/infoBox';
import { Loader } from '../../../ui/Loader';
import { Button, ButtonType } from '../../../ui/press';
import { ContentWrapper } from '../../../ui/scaffold';
import { Section, SectionContent } from '../../../ui/sections';
import type { ProfileScreenProps } from '../screens';
import { isNumberRefused } from './contactChanges';

/** The number that the operator calls the customer on. */
export function ChangeContactNumberScreen({ navigation }: ProfileScreenProps<'ChangeContactNumber'>) {
  const { title, not_owner_message } = useStrings().ChangeContactNumber;
  const { data: customer, isLoading } = useGetCustomerQuery();
  const { isLoading: isListLoading } = useGetV2SubscriptionlistQuery();
  const isOwner = useIsSubscriptionOwner();

  const drawBody = () => {
    if (isLoading || isListLoading) return <Loader animating />;
    return (
      <Section fullHeight>
        <SectionContent style={styles.content}>
          {isOwner ? (
            <ContactNumberForm
              number={normalizePhoneNumber(customer?.customerPhoneNumber)}
              onSaved={() => closeIfShown(navigation)}
            />
          ) : (
            <InfoBox text={not_owner_message} />
          )}
        </SectionContent>
      </Section>
    );
  };
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={title}
      testID="ChangeContactNumberScrollView"
      render={drawBody}
    />
  );
}

function ContactNumberForm({ number, onSaved }: { number: string; onSaved: () => void }) {
  const texts = useStrings().ChangeContactNumber;
  const [putNumber, { isLoading: isSaving, error }] = usePutCustomerContactphoneMutation();
  const form = useForm({
    defaultValues: { contactNumber: number },
    resolver: formResolver({ contactNumber: [{ test: isValidContactPhoneNumber, message: texts.invalid_number }] }),
  });
  const { handleSubmit, formState } = form;
  const { isValid, isDirty } = formState;

  const save = async ({ contactNumber }: { contactNumber: string }) => {
    const { error: failure } = await putNumber(contactNumber);
    if (failure) {
      if (!isNumberRefused(failure)) showSnackbar(failureText(failure), SnackbarStatus.Error);
      return;
    }
    eventTracker.track(Event.ChangeContactNumber);
    telemetry.trackPerformed({
      feature: 'UpdatedCustomerContactPhoneNumber',
      featureCategory: FeatureCategory.Profile,
    });
    onSaved();
  };
  return (
    <FormProvider {...form}>
      <Body>{texts.description}</Body>
      <FormGroup>
        <FormGroupInput
          {...phoneEntry}
          name="contactNumber"
          testID="phoneNumberInput"
          label={texts.phone_number}
          returnKeyType="done"
        />
        <FormGroupError name="contactNumber" />
        <FormError error={isValid && isNumberRefused(error) ? texts.invalid_number : undefined} />
      </FormGroup>
      <Button
        type={ButtonType.Secondary}
        label={isSaving ? texts.saving : texts.save}
        loading={isSaving}
        disabled={!isDirty || !isValid}
        onPress={handleSubmit(save)}
        testID="saveChanges"
      />
    </FormProvider>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { paddingVertical: lg, gap: md } });
