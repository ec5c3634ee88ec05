import type { PhoneBookVisibility } from '@/foundation/vocabulary';
import { acceptInQuery } from '@/session/accepted/acceptInQuery';
import { useAccepted, useAllAccepted } from '@/session/accepted/useAccepted';
import { forgetVerifiedUser, keyOfNamedUser } from '@/session/accepted/verifiedUser';
import { enhancedApi, type SubscriptionUser } from '@/session/queries/generated/subscriptions';
import { useKeptRecord } from '@/ui/forms/useKeptRecord';
import { useKnownVisibility } from './useKnownVisibility';

const { getV2Subscriptionlist } = enhancedApi.endpoints;

/** As much of a user as can be changed here. */
const personOf = (user: SubscriptionUser | null): SubscriptionUser => ({
  name: user?.name ?? '',
  dateOfBirth: user?.dateOfBirth,
  address: user?.address,
});

/** The user of a subscription and how directory services list her, with changes that the operator doesn't show yet. */
export function useKnownUser(
  subscriptionId: number,
  loadedUser: SubscriptionUser | null,
  shownVisibility: PhoneBookVisibility,
) {
  const visibility = useKnownVisibility(subscriptionId, shownVisibility);
  const person = useAccepted(keyOfNamedUser(subscriptionId), personOf(useKeptRecord(loadedUser)));
  return {
    user: person.value,
    visibility,
    accept({ phoneBookVisibility, ...sent }: SubscriptionUser & { phoneBookVisibility?: PhoneBookVisibility }) {
      person.accept(personOf(sent));
      if (sent.name !== person.value.name) {
        acceptInQuery(getV2Subscriptionlist, undefined, [{ id: subscriptionId, username: sent.name }]);
        forgetVerifiedUser(subscriptionId);
      }
      if (phoneBookVisibility && phoneBookVisibility !== visibility.value) visibility.accept(phoneBookVisibility);
    },
  };
}

/** The same for the users of any number of subscriptions. */
export function useKnownUsers() {
  const withAccepted = useAllAccepted();
  return (subscriptionId: number, loadedUser: SubscriptionUser | null): SubscriptionUser =>
    withAccepted(keyOfNamedUser(subscriptionId), personOf(loadedUser));
}
