import { areNamesSame } from '@/foundation/formatting';
import { enhancedApi } from '../queries/generated/subscriptions';
import { useGetUserQuery, enhancedApi as userApi } from '../queries/generated/user';
import { useIsOtpLogin } from '../store/hooks';
import { storeRef } from '../storeRef';
import { acceptInQuery } from './acceptInQuery';
import { forgetAccepted, noteAccepted, useAccepted } from './useAccepted';

const { getV2Subscriptionlist } = enhancedApi.endpoints;

const keyOfVerifiedUser = (subscriptionId: number) => `verified user of subscription ${subscriptionId}`;

/** The id for `useAccepted` of the person whom an owner has entered as the user. */
export const keyOfNamedUser = (subscriptionId: number) => `user of subscription ${subscriptionId}`;

const awaitOwnName = (subscriptionId: number): void => noteAccepted(keyOfVerifiedUser(subscriptionId), false, true);

/** The customer has typed the code sent to a phone and becomes its user, in place of one whom the owner had entered. */
export function noteVerifiedUser(subscriptionId: number): void {
  forgetAccepted(keyOfNamedUser(subscriptionId));
  const username = userApi.endpoints.getUser.select()(storeRef().getState() as never).data?.fullName;
  if (username) acceptInQuery(getV2Subscriptionlist, undefined, [{ id: subscriptionId, username }]);
  awaitOwnName(subscriptionId);
}

/** Called when the owner enters somebody else as the user. */
export const forgetVerifiedUser = (subscriptionId: number): void => forgetAccepted(keyOfVerifiedUser(subscriptionId));

/**
 * The operator takes the customer's new name over to all phones that she uses, but later. Until then no form may send
 * the old name back: it would pass for another person's.
 */
export function noteNewName(): void {
  for (const { id, isSubscriptionUser } of storeRef().getState().subscriptionList.subscriptions) {
    if (isSubscriptionUser) awaitOwnName(id);
  }
}

/** Whether the operator has yet to show the customer as the user of this phone, or to show her new name there. */
export function useAwaitsVerifiedUser(subscriptionId: number, shown: { name: string } | null): boolean {
  const fullName = useGetUserQuery(undefined, { skip: useIsOtpLogin() }).data?.fullName;
  // While the customer's name is still being loaded, it would equal that of a user without a name.
  const isShown = fullName !== undefined && areNamesSame(shown?.name, fullName);
  return useAccepted(keyOfVerifiedUser(subscriptionId), isShown).isPending;
}
