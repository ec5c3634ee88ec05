import { useDecisionWait } from '@/foundation/useDecisionWait';
import { useStrings } from '@/localization';
import type { PostFamilyCheckNewStateApiResponse } from '@/session/api/generated/family';
import { api } from '@/session/requests/endpoints';
import { usePromise } from '@/session/requests/requestHooks';
import { useIsOtpLogin } from '@/session/store/hooks';

type FamilyChange = { customerNumber?: string } & (
  | { fromSubscriptionId: number; toOfferingId: string }
  /** For subscriptions that get another owner. */
  | { terminatingSubscriptionIds: number[] }
);

/** Finds out whether the customer's subscriptions no longer make a family after a change. Not everybody is told. */
export function useFamilyCheck(change: FamilyChange | undefined) {
  const { changeEndsFamily, terminationEndsFamily } = useStrings().Family.stateChange;
  const isTold = !useIsOtpLogin() && change !== undefined;
  const { state, busy } = usePromise(
    () =>
      isTold
        ? api.getFamilyChangeState().withTimeout(10_000).POST<PostFamilyCheckNewStateApiResponse>(change)
        : undefined,
    [isTold, JSON.stringify(change)],
  );
  const isPlanChange = change && 'toOfferingId' in change;
  return {
    /** For the button that makes the change. */
    isAwaited: useDecisionWait(isTold && busy),
    warning:
      state?.familyChangeState === 'stopsBeingAFamily'
        ? isPlanChange
          ? changeEndsFamily
          : terminationEndsFamily
        : undefined,
  };
}
