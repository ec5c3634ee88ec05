import { useEffect, useState } from 'react';
import { formatPhoneNumber } from '@/foundation/formatting';
import { findSubscriptionById, findSubscriptionByMsisdn } from '@/foundation/subscriptions';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import { noteVerifiedUser } from '@/session/accepted/verifiedUser';
import { SUBSCRIPTION_ADD_RESET_INITIAL_STATE } from '@/session/requests/actionTypes';
import type { ApiRequestDispatcherAction } from '@/session/requests/dispatcher';
import { dispatch, store } from '@/session/store/store';
import { useChange } from '@/ui/changes/useChange';
import {
  addSubscriptionById,
  addSubscriptionByMsisdn,
  resetSubscription,
  sendNewCodeByMsisdn,
  sendNewCodeBySubscriptionId,
  verifyAddSubscriptionById,
  verifyAddSubscriptionByMsisdn,
} from './actions';

/** The phone that gets the codes. The server is told the subscription's id when that is known, else the number. */
export interface Phone {
  msisdn: string;
  subscriptionId?: number;
}

export const codeLength = 6;

/** What the two steps of the flow hand on. */
export type AddSubscriptionScreens = {
  'Subscription.Add':
    | { backLabel?: string; msisdn?: string; subscriptionId?: number; onboarding?: boolean }
    | undefined;
  'Subscription.AddVerify': Partial<Phone> & {
    onboarding?: boolean;
    shouldSendCode?: boolean;
    onSuccess?: () => unknown;
  };
};

async function run(request: ApiRequestDispatcherAction): Promise<void> {
  const [failure] = await dispatch(request);
  if (failure) throw failure;
}

export const sendCode = ({ msisdn, subscriptionId }: Phone): Promise<void> =>
  run(subscriptionId ? addSubscriptionById(subscriptionId) : addSubscriptionByMsisdn(msisdn));

/** Leaving and coming back before the answer brings no second code: equal requests under way are sent once. */
const sendNewCode = ({ msisdn, subscriptionId }: Phone): Promise<void> =>
  run(subscriptionId ? sendNewCodeBySubscriptionId(subscriptionId) : sendNewCodeByMsisdn(msisdn));

function verifyCode({ msisdn, subscriptionId }: Phone, code: string): Promise<void> {
  // Without this, the error of an earlier code would stay in the store, even when this one is accepted.
  dispatch({ type: SUBSCRIPTION_ADD_RESET_INITIAL_STATE });
  return run(
    subscriptionId ? verifyAddSubscriptionById(subscriptionId, code) : verifyAddSubscriptionByMsisdn(msisdn, code),
  );
}

/** Shows the customer as the phone's user at once. A subscription that is new to her isn't in her list yet. */
function noteUser({ msisdn, subscriptionId }: Phone): void {
  const { subscriptions } = store.getState().subscriptionList;
  const listed = findSubscriptionById(subscriptions, subscriptionId) ?? findSubscriptionByMsisdn(subscriptions, msisdn);
  if (listed) noteVerifiedUser(listed.id);
}

/** The code that the user types, and what can be done with it: one request at a time. */
export function useCode(phone: Phone, onVerified: (doneText: string) => unknown) {
  const [code, setCode] = useState('');
  const { AppIntroWizard, AddSubscription } = useStrings();
  const { successMessage } = AppIntroWizard.screens.claimIsUserConfirm;
  const doneText = successMessage(formatPhoneNumber(phone.msisdn));
  const { errors } = AddSubscription;
  const check = useChange((typed: string) => verifyCode(phone, typed), {
    onDone() {
      noteUser(phone);
      return onVerified(doneText);
    },
    unanswered: errors.unanswered,
    doneText,
  });
  const newCode = useChange(() => sendNewCode(phone), { unanswered: errors.unanswered_otp, isUntold: true });
  const isBusy = check.isSending || newCode.isSending;
  const isComplete = code.length === codeLength;
  return {
    code,
    setCode,
    isComplete,
    isBusy,
    isVerified: check.step === 'done',
    error: check.error ?? newCode.error,
    verify() {
      if (!isComplete || isBusy) return;
      newCode.reset();
      check.run(code);
      trackStep('ConfirmedVerificationCodeForAddingSubscription');
    },
    sendNew() {
      if (isBusy) return;
      setCode('');
      check.reset();
      newCode.run();
    },
  };
}

/** When the screen goes, clears what its step has left in the store. */
export const useCleanProgress = (isOnboarding = false) =>
  useEffect(
    () => () => {
      if (!isOnboarding) dispatch(resetSubscription());
    },
    [],
  );

export const trackStep = (feature: string): void =>
  telemetry.trackPerformed({ featureCategory: FeatureCategory.Subscription, feature });
