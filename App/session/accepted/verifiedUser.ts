import { areNamesSame } from '@/foundation/formatting';
import { enhancedApi } from '../api/generated/subscriptions';
import { useGetUserQuery, enhancedApi as userApi } from '../api/generated/user';
import { useIsOtpLogin } from '../store/hooks';
import { storeRef } from '../storeRef';
import { acceptInQuery } from './acceptInQuery';
import { forgetAccepted, noteAccepted, useAccepted } from './useAccepted';

const { getV2Subscriptionlist } = enhancedApi.endpoints;

const keyOf = (subscriptionId: number) => `verified user of subscription ${subscriptionId}`;

/** Of whoever has been named as the user. */
export const keyOfNamedUser = (subscriptionId: number) => `user of subscription ${subscriptionId}`;

const awaitOwnName = (subscriptionId: number): void => noteAccepted(keyOf(subscriptionId), false, true);

/** Whoever has typed the code from a phone becomes its user, in the place of anybody who has been named before. */
export function noteVerifiedUser(subscriptionId: number): void {
  forgetAccepted(keyOfNamedUser(subscriptionId));
  const username = userApi.endpoints.getUser.select()(storeRef().getState() as never).data?.fullName;
  if (username) acceptInQuery(getV2Subscriptionlist, undefined, [{ id: subscriptionId, username }]);
  awaitOwnName(subscriptionId);
}

/** For an owner who has named somebody else since. */
export const forgetVerifiedUser = (subscriptionId: number): void => forgetAccepted(keyOf(subscriptionId));

/** All phones of a person go over to a new name. Sent back, the old one would pass for somebody else's. */
export function noteNewName(): void {
  for (const { id, isSubscriptionUser } of storeRef().getState().subscriptionList.subscriptions) {
    if (isSubscriptionUser) awaitOwnName(id);
  }
}

/** Whether that has just been accepted, and the operator still shows the former user. */
export function useAwaitsVerifiedUser(subscriptionId: number, shown: { name: string } | null): boolean {
  const fullName = useGetUserQuery(undefined, { skip: useIsOtpLogin() }).data?.fullName;
  // Before it is there it would pass for that of a user without a name.
  const isShown = fullName !== undefined && areNamesSame(shown?.name, fullName);
  return useAccepted(keyOf(subscriptionId), isShown).isPending;
}
