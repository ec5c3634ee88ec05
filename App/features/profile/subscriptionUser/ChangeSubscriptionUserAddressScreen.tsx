/*
 * Loads the user of a subscription and takes a new address for that user on to the confirmation.
 * Each component on the way down settles one question: `UsersAddress` whether there is data and
 * whether the change is allowed, `KnownAddress` who the user is by now, and `Form` what has been
 * entered. The address comes back up through `onSubmit`, together with a callback that records it
 * as accepted. Nothing is ordered from here: the confirmation route gets the request and both
 * callbacks.
 */
import { FormProvider } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ChangeOrderProhibited } from '@/features/ordering';
import { type loadListedUser, useDateOfBirth, useKnownUser, useListedUser } from '@/features/settings';
import { isPersonOfLegalAge } from '@/foundation/dates';
import { formatPhoneNumber } from '@/foundation/formatting';
import { openRoute } from '@/foundation/navigation';
import type { Address } from '@/foundation/records';
import { subscriptionUserMustBeUpdated } from '@/foundation/subscriptionUser';
import { InfoBoxType, PhoneBookVisibility } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useAwaitsVerifiedUser } from '@/session/accepted/verifiedUser';
import { useEmojiFromUserSettings, useSubscriptionById } from '@/session/store/hooks';
import { Body, Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox, SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { AddressFormGroup } from '@/ui/forms/AddressFormGroup';
import { FormSubmitButton } from '@/ui/forms/FormSubmitButton';
import { getAddressWithoutNameValidationRules } from '@/ui/forms/rules';
import { useRecordForm } from '@/ui/forms/useRecordForm';
import { Section, SectionContent } from '@/ui/rows/sections';
import { ContentWrapper } from '@/ui/screen/ContentWrapper';
import { whyNotChangeAddress } from './canChange';
import type { SubscriptionUserScreenProps } from './screens';
import { createAddress } from './userUpdate';

/** Lets the owner or the user say where the user of a subscription lives. */
export function ChangeSubscriptionUserAddressScreen({
  navigation,
  route,
}: SubscriptionUserScreenProps<'ChangeUserAddress'>) {
  const { subscriptionId } = route.params;
  const texts = useStrings().ChangeSubscriptionUserAddress;
  const msisdn = useSubscriptionById(subscriptionId)?.msisdn;
  const emoji = useEmojiFromUserSettings(subscriptionId);
  // The confirmation gets two callbacks with separate tasks: `onOrderSuccess` records the address
  // with the known user, and `onGoBackSuccess` leaves this screen.
  const confirm = (requestData: { address: Address }, onOrderSuccess: () => void) => {
    Keyboard.dismiss();
    openRoute('Subscription.ChangeUserAddressConfirm', {
      subscriptionId,
      requestData,
      onOrderSuccess,
      onGoBackSuccess: () => navigation.goBack(),
    });
  };
  // The `key` mounts the content anew for another subscription. Without it, an address entered for
  // one could stay in the form and be submitted for the next.
  return (
    <ContentWrapper
      navigation={navigation}
      firstNavbarTitle={msisdn}
      firstTitle={texts.title(formatPhoneNumber(msisdn))}
      emoji={emoji}
      render={() => <UsersAddress key={subscriptionId} subscriptionId={subscriptionId} onSubmit={confirm} />}
    />
  );
}

/**
 * `onAccepted` travels with the fields because `KnownAddress` has the whole user and `accept`,
 * while the screen above has the navigation.
 */
type SubmitProps = { onSubmit: (fields: { address: Address }, onAccepted: () => void) => unknown };

function UsersAddress({ subscriptionId, onSubmit }: SubmitProps & { subscriptionId: number }) {
  const strings = useStrings();
  const { data: known, error, isLoading, refetch } = useListedUser(subscriptionId);
  if (isLoading) return <Loader />;
  // The test is on the data and not on the error, so data that is at hand is shown even if an
  // error comes with it.
  if (!known) return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;

  // Asked before the form is mounted, so nobody fills in an address only to be refused afterwards.
  const refusal = whyNotChangeAddress(known.subscription, strings);
  if (refusal) return <ChangeOrderProhibited {...refusal} subscription={known.subscription} />;
  return <KnownAddress {...known} onSubmit={onSubmit} />;
}

/**
 * The props are the fields of a loaded user, spread out, and `loaded` holds those that remain.
 * Their type follows `loadListedUser`, which is imported as a type only.
 */
function KnownAddress({ subscription, onSubmit, ...loaded }: SubmitProps & Awaited<ReturnType<typeof loadListedUser>>) {
  const strings = useStrings();
  const { user, visibility, accept } = useKnownUser(subscription.id, loaded.user, loaded.visibility);
  const { dateOfBirth } = useDateOfBirth(user);
  // Judged by the user as loaded, while the form is filled from `user`, which `accept` can have
  // changed since.
  const isAwaited = useAwaitsVerifiedUser(subscription.id, loaded.user);
  if (isAwaited) return <SectionInfoBox text={strings.ChangeSubscriptionUser.being_registered} />;
  // `||` lets an empty name fall back to the subscription's username, which `??` would not.
  // `accept` gets the whole user with just the address replaced, so the name and the date of birth
  // stay as they were.
  return (
    <Section fullHeight>
      <SectionContent style={styles.content}>
        {subscriptionUserMustBeUpdated(user) && (
          <InfoBox type={InfoBoxType.Grey} text={strings.ChangeSubscriptionUser.subscription_user_must_be_updated} />
        )}
        <View>
          <Label>{strings.FormInputs.full_name.label}</Label>
          <Body>{user.name || subscription.username}</Body>
        </View>
        <Form
          address={createAddress(user.address)}
          displayAddressInPhoneBook={visibility.value === PhoneBookVisibility.Visible}
          canChangeListing={subscription.isSubscriptionOwner || isPersonOfLegalAge(dateOfBirth)}
          onSubmit={({ address }) => onSubmit({ address }, () => accept({ ...user, address }))}
        />
      </SectionContent>
    </Section>
  );
}

type FormProps = {
  address: Address;
  /**
   * Decides whether the notice about the phone book is shown at all; `canChangeListing` just picks
   * its wording.
   */
  displayAddressInPhoneBook: boolean;
  /** Only the owner can change how a minor is listed. */
  canChangeListing: boolean;
  onSubmit: (fields: { address: Address }) => unknown;
};

function Form({ address, displayAddressInPhoneBook, canChangeListing, onSubmit }: FormProps) {
  const { ChangeSubscriptionUserAddress: texts, FormInputs } = useStrings();
  const form = useRecordForm({ address }, { address: getAddressWithoutNameValidationRules(FormInputs) });
  const { handleSubmit } = form;
  // `AddressFormGroup` is handed no control and relies on the `FormProvider` around it.
  // `handleSubmit` calls back only when the rules are met, and the arrow passes on the fields
  // without the press event that comes as a second argument.
  return (
    <FormProvider {...form}>
      <View>
        <AddressFormGroup strings={FormInputs} />
        {displayAddressInPhoneBook && <InfoBox text={texts.address_will_be_displayed_in_phonebook(canChangeListing)} />}
        <FormSubmitButton
          submitButton={{
            label: texts.change_address_button,
            testId: 'changeSubscriptionUserAddressSubmit',
            onPress: handleSubmit((fields) => onSubmit(fields)),
          }}
        />
      </View>
    </FormProvider>
  );
}

const { md, lg } = paddingAndMargin;

/**
 * Evaluated as the module loads, so `md` and `lg` have to be declared above it.
 */
const styles = StyleSheet.create({ content: { paddingVertical: lg, gap: md } });
