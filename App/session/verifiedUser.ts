import { areNamesSame } from '../foundation/formatting';
import { useGetUserQuery } from './api/generated/user';
import { noteAccepted, useAccepted } from './useAccepted';

const keyOf = (subscriptionId: number) => `verified user of subscription ${subscriptionId}`;

/** Whoever has typed the code from a phone becomes its user. */
export const noteVerifiedUser = (subscriptionId: number): void => noteAccepted(keyOf(subscriptionId), false, true);

/** Whether that has just been accepted, and the operator still shows the former user. */
export function useAwaitsVerifiedUser(subscriptionId: number, shown: { name: string } | null): boolean {
  const fullName = useGetUserQuery().data?.fullName;
  return useAccepted(keyOf(subscriptionId), areNamesSame(shown?.name, fullName)).isPending;
}
