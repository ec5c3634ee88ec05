import { FormProvider } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { Event, eventTracker } from '@/foundation/analytics';
import { closeIfShown } from '@/foundation/navigation';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import {
  enhancedApi,
  useGetCustomerQuery,
  usePutCustomerContactphoneMutation,
} from '@/session/queries/generated/customer';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { retryMissing, whyMissing } from '@/session/requests/whyMissing';
import { useIsSubscriptionOwner } from '@/session/store/hooks';
import { Body } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox, SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { useChange } from '@/ui/changes/useChange';
import { Button, ButtonType } from '@/ui/controls/Button';
import { Loader } from '@/ui/controls/Loader';
import { nationalNumber, phoneEntry } from '@/ui/forms/entries';
import { FormError, FormField } from '@/ui/forms/FormGroupInput';
import { isValidContactPhoneNumber } from '@/ui/forms/rules';
import { useKeptQuery, useKeptRecord } from '@/ui/forms/useKeptRecord';
import { useRecordForm } from '@/ui/forms/useRecordForm';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import type { ProfileScreenProps } from '../screens';
import { isNumberRefused } from './contactChanges';

/** The number that the operator calls the customer on. */
export function ChangeContactNumberScreen({ navigation }: ProfileScreenProps<'ChangeContactNumber'>) {
  const { title, not_owner_message } = useStrings().ChangeContactNumber;
  const customer = useKeptQuery(useGetCustomerQuery());
  const list = useGetV2SubscriptionlistQuery();
  // Stays true once it was, so that the form stays even if the list is loaded anew and comes without subscriptions.
  const isOwner = useKeptRecord(useIsSubscriptionOwner() || undefined);

  const drawBody = () => {
    if (customer.isLoading || list.isLoading) return <Loader />;
    const error = whyMissing(list) ?? (isOwner ? whyMissing(customer) : undefined);
    if (error) return <SectionEndpointErrorWithInfoBox error={error} onRetry={() => retryMissing(list, customer)} />;
    return (
      <Section fullHeight>
        <SectionContent style={styles.content}>
          {isOwner ? (
            <ContactNumberForm
              number={nationalNumber(customer.data?.customerPhoneNumber)}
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
  const [putNumber] = usePutCustomerContactphoneMutation();
  // Sent as a number: the operator takes the bare digits, and a text would go out in quotes.
  const { isSending, error, run } = useChange((contactNumber: string) => putNumber(Number(contactNumber)).unwrap(), {
    holds: true,
    describeFailure: (failure) => (isNumberRefused(failure) ? texts.invalid_number : undefined),
    onDone(_answer, customerPhoneNumber) {
      acceptInQuery(enhancedApi.endpoints.getCustomer, undefined, { customerPhoneNumber });
      eventTracker.track(Event.ChangeContactNumber);
      telemetry.trackPerformed({
        feature: 'UpdatedCustomerContactPhoneNumber',
        featureCategory: FeatureCategory.Profile,
      });
      onSaved();
    },
  });
  const form = useRecordForm(
    { contactNumber: number },
    { contactNumber: [{ test: isValidContactPhoneNumber, message: texts.invalid_number }] },
  );
  const { handleSubmit, formState } = form;
  const { isValid, isDirty } = formState;
  const submit = handleSubmit(({ contactNumber }) => run(contactNumber));

  return (
    <FormProvider {...form}>
      <Body>{texts.description}</Body>
      <FormField
        {...phoneEntry}
        control={form.control}
        name="contactNumber"
        testID="phoneNumberInput"
        editable={!isSending}
        label={texts.phone_number}
        returnKeyType="done"
      >
        <FormError error={isValid ? error : undefined} />
      </FormField>
      <Button
        type={ButtonType.Secondary}
        label={isSending ? texts.saving : texts.save}
        loading={isSending}
        disabled={!isDirty || !isValid}
        onPress={submit}
        onDisabledPress={isValid ? undefined : submit}
        testID="saveChanges"
      />
    </FormProvider>
  );
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { paddingVertical: lg, gap: md } });
