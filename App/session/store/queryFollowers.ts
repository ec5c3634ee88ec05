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

/** An action of RTK Query about a query. */
interface QueryAction {
  payload?: unknown;
  meta?: {
    requestStatus?: 'pending' | 'fulfilled' | 'rejected';
    arg?: { endpointName?: string };
    /** The query was not sent, as its answer was there or on its way. */
    condition?: boolean;
    aborted?: boolean;
  };
}

/** Copies the answers of these generated queries into the parts of the store that hold the same records. */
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
      // The reducers can't read this answer: that is a failure, too.
      fail({});
    }
  }
  return next(action);
};
