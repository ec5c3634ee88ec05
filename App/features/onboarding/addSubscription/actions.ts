import { Event, eventTracker } from '@/foundation/analytics';
import { logger } from '@/foundation/logger';
import {
  SUBSCRIPTION_ADD,
  SUBSCRIPTION_ADD_RESET_INITIAL_STATE,
  SUBSCRIPTION_VERIFY_ADD,
  SUBSCRIPTION_VERIFY_SEND_NEW_CODE,
} from '@/session/requests/actionTypes';
import { ApiRequestDispatcherAction, type DispatcherRequest } from '@/session/requests/dispatcher';
import type { EndpointBase } from '@/session/requests/endpointBuilder';
import { api } from '@/session/requests/endpoints';
import { getAddError, getResendError, getVerifyError } from './errors';

function leaveTrace(breadcrumb: string, event?: Event): void {
  logger.breadcrumb(breadcrumb);
  if (event) eventTracker.track(event);
}

type Outcome = Pick<DispatcherRequest, 'actionType' | 'transformError'>;

const post = (endpoint: EndpointBase, outcome: Outcome, body?: object) =>
  new ApiRequestDispatcherAction({ ...endpoint.withTimeout().asRequest('POST', body), ...outcome });

const added: Outcome = { actionType: SUBSCRIPTION_ADD, transformError: getAddError };
const verified: Outcome = { actionType: SUBSCRIPTION_VERIFY_ADD, transformError: getVerifyError };
const resent: Outcome = { actionType: SUBSCRIPTION_VERIFY_SEND_NEW_CODE, transformError: getResendError };

export function addSubscriptionByMsisdn(msisdn: string): ApiRequestDispatcherAction {
  leaveTrace('add_subscription_by_msisdn', Event.SubscriptionAdd);
  return post(api.addSubscriptionByMsisdn(msisdn), added);
}

export function addSubscriptionById(subscriptionId: number): ApiRequestDispatcherAction {
  leaveTrace('add_subscription_by_subscriptionId');
  return post(api.addSubscriptionById(subscriptionId), added);
}

export function verifyAddSubscriptionByMsisdn(msisdn: string, verificationCode: string): ApiRequestDispatcherAction {
  leaveTrace('verify_add_subscription_by_msisdn', Event.SubscriptionVerifyAdd);
  return post(api.verifySubscriptionByMsisdn(msisdn), verified, { msisdn, verificationCode });
}

export function verifyAddSubscriptionById(
  subscriptionId: number,
  verificationCode: string,
): ApiRequestDispatcherAction {
  leaveTrace('verify_add_subscription_by_subscriptionId');
  return post(api.verifySubscriptionById(subscriptionId), verified, { subscriptionId, verificationCode });
}

export function sendNewCodeByMsisdn(msisdn: string): ApiRequestDispatcherAction {
  leaveTrace('verify_send_new_code_by_msidn', Event.SubscriptionVerifySendNewCode);
  return post(api.addSubscriptionByMsisdn(msisdn), resent);
}

export function sendNewCodeBySubscriptionId(subscriptionId: number): ApiRequestDispatcherAction {
  leaveTrace('verify_send_new_code_by_subscriptionId', Event.SubscriptionVerifySendNewCode);
  return post(api.addSubscriptionById(subscriptionId), resent);
}

export function resetSubscription() {
  leaveTrace('reset_subscription', Event.SubscriptionReset);
  return { type: SUBSCRIPTION_ADD_RESET_INITIAL_STATE };
}
