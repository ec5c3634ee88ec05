import { useEffect } from 'react';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { SUBSCRIPTION_ADD_RESET_INITIAL_STATE } from '../../../session/actionTypes';
import type { ApiRequestDispatcherAction } from '../../../session/dispatcher';
import type { SubscriptionAdd } from '../../../session/state/subscriptionAdd';
import { dispatch, store } from '../../../session/store';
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
  'Subscription.AddVerify': Phone & { onboarding?: boolean; shouldSendCode?: boolean; onSuccess?: () => unknown };
};

const progress = (): SubscriptionAdd => store.getState().subscriptionAdd;

/** One request at a time: whatever is asked for meanwhile does not happen. Answers whether it went well. */
async function run(makeRequest: () => ApiRequestDispatcherAction, isDone: (now: SubscriptionAdd) => boolean) {
  if (progress().isRequesting) return false;
  await dispatch(makeRequest());
  return isDone(progress());
}

export const sendCode = ({ msisdn, subscriptionId }: Phone): Promise<boolean> =>
  run(
    () => (subscriptionId ? addSubscriptionById(subscriptionId) : addSubscriptionByMsisdn(msisdn)),
    ({ isAdded }) => isAdded,
  );

export const sendNewCode = ({ msisdn, subscriptionId }: Phone): Promise<boolean> =>
  run(
    () => (subscriptionId ? sendNewCodeBySubscriptionId(subscriptionId) : sendNewCodeByMsisdn(msisdn)),
    ({ isSentNewCode }) => isSentNewCode,
  );

export const verifyCode = ({ msisdn, subscriptionId }: Phone, code: string): Promise<boolean> =>
  run(
    () =>
      subscriptionId ? verifyAddSubscriptionById(subscriptionId, code) : verifyAddSubscriptionByMsisdn(msisdn, code),
    ({ isVerified }) => isVerified,
  );

/** Begins and ends a step without what another one has left in the store. */
export function useCleanProgress(isOnboarding = false): void {
  useEffect(() => {
    // The answer to an earlier visit may have come after the user had left.
    dispatch({ type: SUBSCRIPTION_ADD_RESET_INITIAL_STATE });
    return () => {
      if (!isOnboarding) dispatch(resetSubscription());
    };
  }, []);
}

interface OpenScreen {
  route: { key: string };
  navigation: { getState(): { routes: readonly { key: string }[] } };
}

/** Whether the user has not gone back while an answer was on its way. */
export const isStillOpen = ({ route, navigation }: OpenScreen): boolean =>
  navigation.getState().routes.some(({ key }) => key === route.key);

export const trackStep = (feature: string): void =>
  telemetry.trackPerformed({ featureCategory: FeatureCategory.Subscription, feature });
