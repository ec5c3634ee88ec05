import type { Middleware } from '@reduxjs/toolkit';
import { failureText } from '@/foundation/failureText';
import { isNotFound } from '@/foundation/requestErrors';
import { CustomerRetrievalStatus } from '@/foundation/vocabulary';
import { CUSTOMER, SUBSCRIPTIONS_LIST, USERSETTINGS } from '../requests/actionTypes';
import type { ApiRequestActionType } from '../requests/dispatcher';

interface Follower {
  actionType: ApiRequestActionType;
  describeFailure?: (error: unknown) => string;
}

const followers: Record<string, Follower> = {
  getV2Subscriptionlist: { actionType: SUBSCRIPTIONS_LIST },
  getSettings: { actionType: USERSETTINGS },
  getCustomer: {
    actionType: CUSTOMER,
    describeFailure: (error) =>
      isNotFound(error) ? CustomerRetrievalStatus.noCustomer : CustomerRetrievalStatus.error,
  },
};

/** What the kit tells of a query under way. */
interface QueryAction {
  payload?: unknown;
  meta?: {
    requestStatus?: 'pending' | 'fulfilled' | 'rejected';
    arg?: { endpointName?: string };
    /** It was not sent, as its answer was there or on its way. */
    condition?: boolean;
    aborted?: boolean;
  };
}

/** Lets the store's own parts keep what the generated queries bring, so that nobody has to ask for it again. */
export const queryFollowers: Middleware = () => (next) => (action) => {
  const { meta, payload } = action as QueryAction;
  const follower = followers[meta?.arg?.endpointName ?? ''];
  if (!follower || meta?.condition || meta?.aborted) return next(action);
  const { actionType, describeFailure = failureText } = follower;
  const fail = (failure: object) => next({ type: actionType.errorType, error: describeFailure(failure) });

  if (meta?.requestStatus === 'pending') next({ type: actionType.requestType });
  if (meta?.requestStatus === 'rejected') fail(payload ?? {});
  if (meta?.requestStatus === 'fulfilled') {
    try {
      next({ type: actionType.successType, payload });
    } catch {
      // An answer that can't be read is none.
      fail({});
    }
  }
  return next(action);
};
