import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { openRoute } from '@/foundation/navigation';
import { useGetCustomerQuery } from '@/session/queries/generated/customer';
import { useGetFamilyQuery } from '@/session/queries/generated/family';
import { useGetKycQuery } from '@/session/queries/generated/kyc';
import { addPendingChange } from '@/session/state/pendingChanges';
import { useChangeNote, useIsOtpLogin } from '@/session/store/hooks';
import { handleDelayedDeepLink } from '@/shell/links';
import type { Question } from '@/shell/questions';
import { getAppRoutes } from '@/shell/routes';
import { modalQueue } from '@/ui/sheet/presentation';

const kycKey = 'kyc';
/** The user has put the dialog about their identity off. */
const KYC_DISMISSED_ID = 'KYC_DISMISSED';

const dismissalLastsSeconds = 86_400;

/** The dialog about the customer's identity stays away for a day, or until the app starts anew. */
export const putKycOff = () =>
  addPendingChange(kycKey, {
    id: KYC_DISMISSED_ID,
    timeOfLastOrder: Date.now(),
    interval: dismissalLastsSeconds,
    isUnsaved: true,
  });

/** The question that the customer has to answer before anything else, if there is one. */
function useQuestion(): Question | undefined {
  const skip = useIsOtpLogin();
  const { data: family, isLoading } = useGetFamilyQuery(false, { skip });
  const { data: kyc } = useGetKycQuery(undefined, { skip });
  const isPutOff = useChangeNote(kycKey, KYC_DISMISSED_ID) !== undefined;
  const isIdentityDue = !!kyc?.isRequiredToUpdate && !isPutOff;
  // The dialog about the identity shows this record, and would close at once without it.
  const { data: customer } = useGetCustomerQuery(undefined, { skip: !isIdentityDue });
  // The family comes first, also when the answer about the identity is here before.
  if (isLoading) return undefined;
  if (family?.isOnboarded === false) return 'FamilyWizard';
  return isIdentityDue && customer?.name ? 'KycStack' : undefined;
}

/**
 * Opens what the customer has to go through, once the feed is in front and nothing lies over it. With a one-time code
 * there is nothing. Afterwards a link opens that has waited for her answer.
 */
export function useRunForcedFlows(isFeedLoaded: boolean): void {
  const question = useQuestion();
  const isCovered = modalQueue.useIsInUse();
  const isInFront = useIsFocused() && isFeedLoaded && !isCovered;
  const isDue = useRef(false);
  const hasAsked = useRef(false);

  // Opened once for each time that a question comes up, and not again when the customer leaves it unanswered.
  useEffect(() => {
    isDue.current = question !== undefined;
  }, [question]);
  useEffect(() => {
    if (!isInFront) return;
    // The customer hasn't asked for this: if the app lacks the screen, `openRoute` must not tell her so.
    if (question && isDue.current && question in getAppRoutes()) {
      isDue.current = false;
      hasAsked.current = true;
      openRoute(question, question === 'KycStack' ? { screen: 'KycDialogScreen' } : undefined);
    } else if (hasAsked.current) {
      hasAsked.current = false;
      handleDelayedDeepLink();
    }
  }, [question, isInFront]);
}
