import type { ComponentPage } from '@/cms/documents';
import { EsimActivationState, MOCK_ACTIVATION_STATE } from '@/platform/esimMocks';
import { IS_PRODUCTION_ENVIRONMENT } from '@/session/http/http';
import { ActivationErrorReason, type ESimActivation } from '@/session/state/eSimActivation';
import type { EsimInfo } from '@/session/state/eSimOrders';
import { isActivatingOtherEsim, isEsimActivated, isEsimActivating, isEsimInErrorState } from '../esimOrders';

export interface ActivationFacts {
  icc: string;
  page: ComponentPage | null;
  isPageLoading: boolean;
  isCheckingSupport: boolean;
  isSupported: boolean;
  /** Whether the page waits for the list. False while that is renewed in the background. */
  isAskingForOrders: boolean;
  hasOrdersFailed: boolean;
  /** The order as the server lists it. */
  order: EsimInfo | undefined;
  activation: ESimActivation;
  /** The user has started the activation on this screen. */
  hasStarted: boolean;
  hasWifi: boolean | undefined;
}

/** The first that applies counts. */
export function getEsimActivationState(facts: ActivationFacts): EsimActivationState {
  const { icc, order, activation } = facts;
  // While the phone installs the eSIM it changes networks, and afterwards the order leaves the list. So neither a
  // failed request nor a missing order says anything about the outcome.
  const isUnderWay = isEsimActivating(activation, { icc }) || isEsimActivated(activation, { icc });

  if (facts.isPageLoading || facts.isCheckingSupport) return EsimActivationState.Loading;
  if (!order && facts.isAskingForOrders && !isUnderWay) return EsimActivationState.Loading;
  if (!facts.page) return EsimActivationState.SanityError;
  if (!facts.isSupported) return EsimActivationState.EsimNotSupported;
  if (facts.hasOrdersFailed && !isUnderWay) return EsimActivationState.EsimError;
  if (facts.hasStarted && activation.error) return EsimActivationState.ActivationFailed;
  if (MOCK_ACTIVATION_STATE !== null && !IS_PRODUCTION_ENVIRONMENT) return MOCK_ACTIVATION_STATE;
  if (isEsimActivating(activation, { icc })) return EsimActivationState.Activating;
  if (isEsimActivated(activation, { icc })) return EsimActivationState.Activated;
  if (order && isActivatingOtherEsim(activation, order)) return EsimActivationState.ActivatingOtherEsim;
  if (isEsimInErrorState(order)) return EsimActivationState.EsimLocked;
  if (!order) return EsimActivationState.EsimNotFound;
  return facts.hasWifi ? EsimActivationState.BeforeActivation : EsimActivationState.NoWifi;
}

export function getActivationFailedBodyId(reason: ActivationErrorReason | undefined): string {
  if (reason === ActivationErrorReason.NotEnoughStorage) return 'errorNotEnoughStorageBody';
  if (reason === ActivationErrorReason.RetryLimitReached) return 'errorRetryLimitReachedBody';
  return 'errorActivationFailedBody';
}
