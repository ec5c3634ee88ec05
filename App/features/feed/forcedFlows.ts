import { useEffect } from 'react';
import { navigationRef, openRoute } from '../../foundation/navigation';
import { useGetFamilyQuery } from '../../session/api/generated/family';
import { useGetKycQuery } from '../../session/api/generated/kyc';
import { useIsOtpLogin } from '../../session/hooks';
import {
  addPendingChange,
  deletePendingChange,
  getPendingChangeForKeyByItemId,
  type IPendingChangeState,
  shouldCleanUpPendingChangeByTimestamp,
} from '../../session/state/pendingChanges';
import { useAppDispatch, useAppSelector } from '../../session/store';
import { getAppRoutes } from '../../shell/routes';

const kycKey = 'kyc';
/** The user has put the dialog about their identity off. */
export const KYC_DISMISSED_ID = 'KYC_DISMISSED';

const dismissalLastsSeconds = 86_400;

/** The dialog about the customer's identity stays away for a day. */
export const putKycOff = () =>
  addPendingChange(kycKey, { id: KYC_DISMISSED_ID, timeOfLastOrder: Date.now(), interval: dismissalLastsSeconds });

interface ForcedFlowInput {
  family: { isOnboarded: boolean } | null | undefined;
  kyc: { isRequiredToUpdate: boolean } | null | undefined;
  pendingChanges: IPendingChangeState;
  now: number;
}

/** What the user must see to before anything else, and whether a dismissal of it has run out. */
export function chooseForcedFlow({ family, kyc, pendingChanges, now }: ForcedFlowInput) {
  if (family?.isOnboarded === false) return { flow: 'FamilyWizard' as const };
  const dismissal = getPendingChangeForKeyByItemId(kycKey, KYC_DISMISSED_ID, pendingChanges);
  return {
    flow: kyc?.isRequiredToUpdate && !dismissal ? ('KycStack' as const) : undefined,
    hasDismissalExpired: shouldCleanUpPendingChangeByTimestamp(dismissal, now),
  };
}

const isOpen = (flow: string) => navigationRef.getRootState()?.routes.some(({ name }) => name === flow);

/** Opens what the customer has to go through; for those who logged in with a one-time code there is nothing. */
export function useRunForcedFlows(): void {
  const dispatch = useAppDispatch();
  const skip = useIsOtpLogin();
  const { data: family, isLoading } = useGetFamilyQuery(false, { skip });
  const { data: kyc } = useGetKycQuery(undefined, { skip });
  const pendingChanges = useAppSelector((state) => state.pendingChanges);

  useEffect(() => {
    // Known first, the identity would otherwise have its turn before the family.
    if (isLoading) return;
    const { flow, hasDismissalExpired } = chooseForcedFlow({ family, kyc, pendingChanges, now: Date.now() });
    if (hasDismissalExpired) dispatch(deletePendingChange(kycKey, KYC_DISMISSED_ID));
    // Nobody has asked for these, so one that this app doesn't have is passed over in silence.
    if (flow && flow in getAppRoutes() && !isOpen(flow)) {
      openRoute(flow, flow === 'KycStack' ? { screen: 'KycDialogScreen' } : undefined);
    }
  }, [family, isLoading, kyc, pendingChanges, dispatch]);
}
