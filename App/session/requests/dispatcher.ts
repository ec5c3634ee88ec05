import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { randomUUID } from 'expo-crypto';
import { failureText } from '@/foundation/failureText';
import { watchSession } from '../currentSession';
import type { ApiRequestSpec } from '../http/http';
import { apiRequest } from './request';

/** The three actions around one request, named after a common base. */
export class ApiRequestActionType {
  readonly requestType: string;
  readonly successType: string;
  readonly errorType: string;

  constructor(readonly type: string) {
    this.requestType = `${type}_REQUEST`;
    this.successType = `${type}_SUCCESS`;
    this.errorType = `${type}_ERROR`;
  }
}

export interface DispatcherRequest extends ApiRequestSpec {
  actionType: ApiRequestActionType;
  /** Makes the payload of the success action from the answer's body. */
  transformPayload?(body: unknown): unknown;
  /** Makes the text of the error action. */
  transformError?: (error: unknown) => string;
  /** Copied into each of the three actions, over their own fields. */
  customValues?: Record<string, unknown>;
}

export interface RequestSuccess<Payload> {
  type: string;
  payload: Payload;
}

export interface RequestFailure {
  type: string;
  /** What to tell the user. */
  error: string;
}

/** New at each start, so that no reducer and no stored state can know it. */
export const apiRequestTypeUuid: string = randomUUID();

/** Dispatched to run one request, or several together, and fold their progress into the store. */
export class ApiRequestDispatcherAction {
  readonly type = apiRequestTypeUuid;

  constructor(readonly request: DispatcherRequest | DispatcherRequest[]) {}
}

/** Sends the request and makes the action that tells of its success. */
export async function apiRequestActionCreator(request: DispatcherRequest): Promise<UnknownAction> {
  const { actionType, transformPayload, transformError, customValues } = request;
  try {
    const body = await apiRequest<unknown>(request, { actionType: actionType.type });
    return { type: actionType.successType, payload: transformPayload ? transformPayload(body) : body, ...customValues };
  } catch (error) {
    if (!transformError) throw error;
    // Identical requests share one error object: changing its text would change it for the others.
    const userFriendlyMessage = transformError(error);
    throw Object.assign(new Error(userFriendlyMessage, { cause: error }), { userFriendlyMessage });
  }
}

/** Returns the failure, if there is one, to the caller of `dispatch`. The store only gets its text. */
async function run(request: DispatcherRequest, next: (action: unknown) => unknown): Promise<unknown> {
  const { actionType, customValues } = request;
  const isSameSession = watchSession();
  next({ loading: true, type: actionType.requestType, ...customValues });
  try {
    const success = await apiRequestActionCreator(request);
    if (isSameSession()) next(success);
  } catch (error) {
    if (isSameSession()) next({ type: actionType.errorType, error: failureText(error), ...customValues });
    return error;
  }
}

type RunRequests = (action: ApiRequestDispatcherAction) => Promise<unknown[]>;

/** Its actions go on to the reducers. Middleware in front of this one doesn't see them. */
export const requestDispatcher: Middleware<RunRequests> = () => (next) => (action) => {
  if (!(action instanceof ApiRequestDispatcherAction)) return next(action);
  const requests = Array.isArray(action.request) ? action.request : [action.request];
  return Promise.all(requests.map((request) => run(request, next)));
};
