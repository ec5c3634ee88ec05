import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { ChangeOrderProhibited } from '@/features/ordering';
import { whyNotChangeAddress } from '@/features/profile';
import { Event, eventTracker } from '@/foundation/analytics';
import { openRoute } from '@/foundation/navigation';
import { subscriptionUserIsMissingAddress, subscriptionUserMustBeUpdated } from '@/foundation/subscriptionUser';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useDecisionWait } from '@/foundation/useDecisionWait';
import { InfoBoxType, type PhoneBookVisibility, VarededuMood } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import type { SubscriptionUser } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import { Body, Label } from '@/ui/base/text';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox, SectionEndpointErrorWithInfoBox } from '@/ui/boxes/InfoBox';
import { useChange } from '@/ui/changes/useChange';
import { Loader } from '@/ui/controls/Loader';
import { LinkButton } from '@/ui/controls/links';
import { Section, SectionContent } from '@/ui/rows/sections';
import { SubscriptionScaffold } from '@/ui/screen/SubscriptionScaffold';
import type { SettingsScreenProps } from '../screens';
import { PhoneBookForm } from './PhoneBookForm';
import type { PhoneBookFields } from './PhoneBookVisibilityFormGroup';
import { getChangeNotAllowedReason, getListedContact } from './phoneBook';
import { useDateOfBirth } from './useDateOfBirth';
import { useKnownUser } from './useKnownUser';
import { type loadListedUser, useListedUser } from './useListedUser';

/** What directory services tell of the subscription's user. */
export function PhoneBookScreen({ navigation, route }: SettingsScreenProps<'PhoneBookScreen'>) {
  const { subscriptionId } = route.params;
  const { title } = useStrings().PhoneBookScreen;
  return (
    <SubscriptionScaffold
      navigation={navigation}
      title={title}
      subscriptionId={subscriptionId}
      render={(scrollTo) => <Listing subscriptionId={subscriptionId} onOutcome={() => scrollTo(0)} />}
    />
  );
}

/** `onOutcome` scrolls up: the outcome of saving is told at the top, far above the button. */
type ListingProps = { subscriptionId: number; onOutcome: () => void };

function Listing({ subscriptionId, onOutcome }: ListingProps) {
  const { data: phoneBook, error, isLoading, refetch } = useListedUser(subscriptionId);
  if (isLoading) return <Loader />;
  if (!phoneBook) return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;
  return <KnownListing subscriptionId={subscriptionId} onOutcome={onOutcome} phoneBook={phoneBook} />;
}

type KnownListingProps = ListingProps & { phoneBook: Awaited<ReturnType<typeof loadListedUser>> };

function KnownListing({ subscriptionId, onOutcome, phoneBook }: KnownListingProps) {
  const strings = useStrings();
  const { success, intro } = strings.PhoneBookScreen;
  const { user, visibility } = useKnownUser(subscriptionId, phoneBook.user, phoneBook.visibility);
  const { step, isSending, error, run } = useSaveVisibility(subscriptionId, visibility.accept, onOutcome);
  const { dateOfBirth, isLoading } = useDateOfBirth(user);
  const isWaiting = useDecisionWait(isLoading);
  if (isWaiting) return <Loader />;

  const person = { ...user, dateOfBirth };
  const reason = getChangeNotAllowedReason(phoneBook.subscription, person, phoneBook.visibility, strings);
  const canChangeAddress = !whyNotChangeAddress(phoneBook.subscription, strings);
  return (
    <Section fullHeight testID="phonebookScreen">
      {reason && <ChangeOrderProhibited {...reason} subscription={phoneBook.subscription} hideVarededu />}
      <SectionContent style={styles.content}>
        {step === 'done' && <InfoBox isOutcome type={InfoBoxType.Grey} {...success} testID="phoneBookSuccess" />}
        {error && <InfoBox isOutcome varededuMood={VarededuMood.Nervous} text={error} />}
        <Body>{intro}</Body>
        <PhoneBookForm
          key={visibility.value}
          visibility={visibility.value}
          isNotAllowed={Boolean(reason)}
          isPending={isSending || visibility.isPending}
          onSubmit={run}
        >
          {!reason && <ShownContact user={user} saved={visibility.value} />}
          {canChangeAddress && (!reason || subscriptionUserMustBeUpdated(user)) && (
            <AddressLink subscriptionId={subscriptionId} user={user} />
          )}
        </PhoneBookForm>
      </SectionContent>
    </Section>
  );
}

type ShownContactProps = { user: SubscriptionUser; saved: PhoneBookVisibility };

/** The name and address that directory services show now, or will show with the present choice if that is more. */
function ShownContact({ user, saved }: ShownContactProps) {
  const { contact_info } = useStrings().PhoneBookScreen;
  const chosen = useWatch<PhoneBookFields, 'phoneBookVisibility'>({ name: 'phoneBookVisibility' });
  const contact = getListedContact(user, saved, chosen);
  if (!contact) return null;
  return (
    <View>
      <Label>{contact_info}</Label>
      <Body testID="phoneBookAddress">{contact}</Body>
    </View>
  );
}

function AddressLink({ subscriptionId, user }: { subscriptionId: number; user: SubscriptionUser }) {
  const { add_address, change_address } = useStrings().PhoneBookScreen;
  return (
    <LinkButton
      label={subscriptionUserIsMissingAddress(user) ? add_address : change_address}
      onPress={() => openRoute('Subscription.ChangeUserAddress', { subscriptionId })}
    />
  );
}

function trackUpdatedPhoneBookVisibility(visibility: PhoneBookVisibility) {
  eventTracker.track(Event.ChangePhoneBookVisibility, { service_value: visibility });
  telemetry.trackPerformed({ feature: 'UpdatedService', featureCategory: FeatureCategory.Subscription });
}

type Accept = (visibility: PhoneBookVisibility) => void;

function useSaveVisibility(subscriptionId: number, accept: Accept, onOutcome: () => void) {
  return useChange((value: PhoneBookVisibility) => api.phoneBookVisibility(subscriptionId).PUT(value), {
    holds: true,
    onFailed: onOutcome,
    onDone(_answer, value) {
      onOutcome();
      trackUpdatedPhoneBookVisibility(value);
      accept(value);
    },
  });
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { paddingVertical: lg, gap: md } });
