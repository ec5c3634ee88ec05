import type { PhoneBookVisibility } from '../../../foundation/vocabulary';
import { acceptInQuery } from '../../../session/acceptInQuery';
import { enhancedApi, type SubscriptionUser } from '../../../session/api/generated/subscriptions';
import { useAccepted } from '../../../session/useAccepted';
import { useKeptRecord } from '../../../ui/forms/useKeptRecord';
import { useKnownVisibility } from '../../settings';
import { type UserFields, userFieldsOf } from './userUpdate';

const { getV2Subscriptionlist } = enhancedApi.endpoints;

const personOf = ({ name, dateOfBirth, address }: UserFields) => ({ name, dateOfBirth, address });

/** Who uses a subscription, with what has been changed here and the operator doesn't show yet. */
export function useKnownUser(
  subscriptionId: number,
  loadedUser: SubscriptionUser | null,
  shownVisibility: PhoneBookVisibility,
) {
  const visibility = useKnownVisibility(subscriptionId, shownVisibility);
  const fields = userFieldsOf(useKeptRecord(loadedUser), visibility.value);
  const person = useAccepted(`user of subscription ${subscriptionId}`, personOf(fields));
  const known = { ...fields, ...person.value };
  return {
    fields: known,
    accept(sent: UserFields) {
      person.accept(personOf(sent));
      if (sent.name !== known.name) {
        acceptInQuery(getV2Subscriptionlist, undefined, [{ id: subscriptionId, username: sent.name }]);
      }
      if (sent.phoneBookVisibility !== visibility.value) visibility.accept(sent.phoneBookVisibility);
    },
  };
}
