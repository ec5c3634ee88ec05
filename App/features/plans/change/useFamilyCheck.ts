import { useDecisionWait } from '@/foundation/useDecisionWait';
import { useStrings } from '@/localization';
import type { PostFamilyCheckNewStateApiResponse } from '@/session/queries/generated/family';
import { api } from '@/session/requests/endpoints';
import { usePromise } from '@/session/requests/requestHooks';
import { useIsOtpLogin } from '@/session/store/hooks';

type FamilyChange = { customerNumber?: string } & (
  | { fromSubscriptionId: number; toOfferingId: string }
  /** For subscriptions that get another owner. */
  | { terminatingSubscriptionIds: number[] }
);

/**
 * Asks the operator whether the customer's subscriptions would no longer make a family after a change. Without a
 * `change`, or after a login with a one-time code, nothing is asked.
 */
export function useFamilyCheck(change: FamilyChange | undefined) {
  const { changeEndsFamily, terminationEndsFamily } = useStrings().Family.stateChange;
  const isAsked = !useIsOtpLogin() && change !== undefined;
  const { state, busy } = usePromise(
    () =>
      isAsked
        ? api.getFamilyChangeState().withTimeout(10_000).POST<PostFamilyCheckNewStateApiResponse>(change)
        : undefined,
    [isAsked, JSON.stringify(change)],
  );
  const isPlanChange = change && 'toOfferingId' in change;
  return {
    /** Whether the button that makes the change has to wait for the answer. */
    isAwaited: useDecisionWait(isAsked && busy),
    warning:
      state?.familyChangeState === 'stopsBeingAFamily'
        ? isPlanChange
          ? changeEndsFamily
          : terminationEndsFamily
        : undefined,
  };
}
