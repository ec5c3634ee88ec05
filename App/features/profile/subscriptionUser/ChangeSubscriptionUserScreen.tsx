/*
 * Loads a subscription's user with what a change depends on, lets the owner edit the details, and
 * opens the confirmation with the request and its warnings. `UserOfSubscription` does the waiting
 * and refusing, `KnownUser` fills the form, and `useConfirm` makes a request of what was entered.
 * `accept` runs the other way: the confirmation gets it as `onOrderSuccess`, and it gives the sent
 * user back to `useKnownUser`, from which the form is filled. The order itself isn't sent from
 * here.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { ChangeOrderProhibited } from '@/features/ordering';
import { loadListedUser, useKnownUser, useKnownUsers } from '@/features/settings';
import { openRoute } from '@/foundation/navigation';
import type { Address } from '@/foundation/records';
import { isTavikJuniorSubscription } from '@/foundation/subscriptions';
import { subscriptionUserMustBeUpdated } from '@/foundation/subscriptionUser';
import { useBriefWait } from '@/foundation/useBriefWait';
import { InfoBoxType } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { useAwaitsVerifiedUser } from '@/session/accepted/verifiedUser';
import { useGetCustomerQuery } from '@/session/queries/generated/customer';
import { useGetV2SubscriptionlistQuery } from '@/session/queries/generated/subscriptions';
import { api } from '@/session/requests/endpoints';
import { useFreshData } from '@/session/requests/useFreshData';
import { paddingAndMargin } from '@/ui/base/tokens';
import { InfoBox, SectionEndpointErrorWithInfoBox, SectionInfoBox } from '@/ui/boxes/InfoBox';
import { Loader } from '@/ui/controls/Loader';
import { useKeptQuery } from '@/ui/forms/useKeptRecord';
import { Section, SectionContent } from '@/ui/rows/sections';
import { SubscriptionScaffold } from '@/ui/screen/SubscriptionScaffold';
import { ChangeSubscriptionUserForm } from './ChangeSubscriptionUserForm';
import { whyNotChangeUser } from './canChange';
import type { SubscriptionUserScreenProps } from './screens';
import {
  hasCollisionWithExistingUser,
  requestDataOf,
  type SubscriptionUserFormData,
  type UserFields,
  userFieldsOf,
  userWillBeReset,
} from './userUpdate';

type ScreenProps = SubscriptionUserScreenProps<'ChangeUser'>;

/** Lets an owner say who uses the subscription. */
export function ChangeSubscriptionUserScreen({ navigation, route }: ScreenProps) {
  const { subscriptionId } = route.params;
  const { title } = useStrings().ChangeSubscriptionUser;
  // Another `subscriptionId` changes the `key` and mounts the content anew, so neither entered
  // fields nor a locked form carry over to it.
  return (
    <SubscriptionScaffold
      navigation={navigation}
      title={title}
      subscriptionId={subscriptionId}
      testID="changeSubscriptionUser"
      render={() => <UserOfSubscription key={subscriptionId} navigation={navigation} route={route} />}
    />
  );
}

/**
 * Both are asked for at the same time, and a failure of either fails the whole. The form isn't
 * shown without `hasConnection`, which is needed to tell whether the user will be reset.
 */
async function load(subject: { id: number }) {
  const [listed, hasConnection] = await Promise.all([
    loadListedUser(subject),
    api.subscriptionHasSelfServiceUserConnection(subject.id).GET<boolean>(),
  ]);
  return { ...listed, hasConnection };
}

/**
 * Derived from `load`, so a field added there reaches `KnownUser` and `useConfirm` without being
 * declared again.
 */
type Known = Awaited<ReturnType<typeof load>>;

function UserOfSubscription({ navigation, route }: ScreenProps) {
  const strings = useStrings();
  const { data: known, error, isLoading, refetch } = useFreshData({ id: route.params.subscriptionId }, load);
  // Needed just for the offer to use the owner's address. That is why a missing customer leads to
  // no error below: `legalAddress` is undefined then, and the form leaves out the checkbox.
  const { data: customer, isLoading: isCustomerLoading } = useKeptQuery(
    useGetCustomerQuery(undefined, { refetchOnMountOrArgChange: true }),
  );
  const isCustomerAwaited = useBriefWait(isCustomerLoading);
  if (isLoading || isCustomerAwaited) return <Loader />;
  if (!known) return <SectionEndpointErrorWithInfoBox error={error} onRetry={refetch} />;

  // Comes after the loading, because the rule is judged by the loaded subscription and not by the
  // route's id.
  const refusal = whyNotChangeUser(known.subscription, strings);
  if (refusal) return <ChangeOrderProhibited {...refusal} subscription={known.subscription} />;
  return <KnownUser known={known} legalAddress={customer?.legalAddress} navigation={navigation} route={route} />;
}

type KnownUserProps = ScreenProps & { known: Known; legalAddress?: Address | null };

function KnownUser({ known, legalAddress, navigation, route }: KnownUserProps) {
  const texts = useStrings().ChangeSubscriptionUser;
  const { subscription } = known;
  const { user, visibility, accept } = useKnownUser(subscription.id, known.user, known.visibility);
  // Used twice: as the form's initial values, and as `before` when the form is submitted. Both
  // have to describe the same user, or the confirmation would be told of a change from values that
  // were never shown.
  const fields = userFieldsOf(user, visibility.value);
  const { isChecking, confirm } = useConfirm({ navigation, route }, accept);
  const isAwaited = useAwaitsVerifiedUser(subscription.id, known.user);
  // This return has to stay below the hooks. React needs them called in the same order on each
  // render, and the wait can end while the component is mounted.
  if (isAwaited) return <SectionInfoBox text={texts.being_registered} />;
  return (
    <Section fullHeight>
      <SectionContent style={styles.content}>
        {subscriptionUserMustBeUpdated(user) && (
          <InfoBox type={InfoBoxType.Grey} text={texts.subscription_user_must_be_updated} />
        )}
        <ChangeSubscriptionUserForm
          initialValues={fields}
          subscription={subscription}
          legalAddress={legalAddress}
          isChecking={isChecking}
          onSubmit={(changed) => confirm(known, fields, changed)}
        />
      </SectionContent>
    </Section>
  );
}

/** Goes on to the sheet that sends the change, with all that it has to warn of. */
function useConfirm({ navigation, route }: ScreenProps, accept: (sent: SubscriptionUserFormData) => void) {
  const { data: subscriptions = [] } = useGetV2SubscriptionlistQuery();
  const knownUserOf = useKnownUsers();
  // Locks the form from the submit until the check is done, so what is on the screen stays what is
  // being checked.
  const [isChecking, setIsChecking] = useState(false);
  const confirm = async ({ subscription, hasConnection }: Known, before: UserFields, changed: UserFields) => {
    Keyboard.dismiss();
    // The values before and after go through the same function, so the confirmation gets two
    // records of the same shape. Only the new one is also given `before`; the initial one has
    // nothing earlier to be seen against.
    const requestData = requestDataOf(changed, subscription, before);
    const initial = requestDataOf(before, subscription);
    const { name, dateOfBirth } = requestData;
    setIsChecking(true);
    // For other plans `&&` stops at the first part: nothing is asked and the value is false. For a
    // junior plan the other subscriptions are gone through, leaving out this one by its id. With
    // 1003 and 1007 in the list, changing 1003 waits for the user of 1007.
    const hasInvalidSubscriptionDuplicates =
      isTavikJuniorSubscription(subscription.subscriptionType) &&
      (await hasCollisionWithExistingUser(subscriptions, subscription.id, name, dateOfBirth, knownUserOf));
    setIsChecking(false);
    // The check may have waited for the server, and the owner may have left meanwhile. Without
    // this the confirmation would open on top of whatever is shown by then.
    if (!navigation.isFocused()) return;
    // `accept` gets `requestData`, the very record the confirmation was given, and not what the
    // form holds when the order succeeds.
    openRoute('Subscription.ChangeUserConfirm', {
      subscription,
      requestData,
      initialSubscriptionUserFormData: initial,
      userWillBeReset: userWillBeReset(initial, hasConnection, name, dateOfBirth),
      hasInvalidSubscriptionDuplicates,
      onOrderSuccess: () => accept(requestData),
      onGoBackSuccess: (change) => {
        // Whoever opened the screen may have passed `onSuccess`. It's told of the change before
        // the screen goes back.
        route.params.onSuccess?.(change);
        navigation.goBack();
      },
    });
  };
  return { isChecking, confirm };
}

const { md, lg } = paddingAndMargin;

const styles = StyleSheet.create({ content: { paddingVertical: lg, gap: md } });
