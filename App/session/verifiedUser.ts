import { areNamesSame } from '../foundation/formatting';
import { useGetUserQuery } from './api/generated/user';
import { storeRef } from './storeRef';
import { forgetAccepted, noteAccepted, useAccepted } from './useAccepted';

const keyOf = (subscriptionId: number) => `verified user of subscription ${subscriptionId}`;

/** Whoever has typed the code from a phone becomes its user. */
export const noteVerifiedUser = (subscriptionId: number): void => {
  forgetAccepted(`user of subscription ${subscriptionId}`);
  noteAccepted(keyOf(subscriptionId), false, true);
};

/** For an owner who has named somebody else since. */
export const forgetVerifiedUser = (subscriptionId: number): void => forgetAccepted(keyOf(subscriptionId));

/** All phones of a person go over to a new name. Sent back, the old one would pass for somebody else's. */
export function noteNewName(): void {
  for (const { id, isSubscriptionUser } of storeRef().getState().subscriptionList.subscriptions) {
    if (isSubscriptionUser) noteVerifiedUser(id);
  }
}

/** Whether that has just been accepted, and the operator still shows the former user. */
export function useAwaitsVerifiedUser(subscriptionId: number, shown: { name: string } | null): boolean {
  const fullName = useGetUserQuery().data?.fullName;
  // Before it is there it would pass for that of a user without a name.
  const isShown = fullName !== undefined && areNamesSame(shown?.name, fullName);
  return useAccepted(keyOf(subscriptionId), isShown).isPending;
}
