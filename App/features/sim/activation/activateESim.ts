import type { Dispatch } from '@reduxjs/toolkit';
import { logger } from '@/foundation/logger';
import { NativeEsimWrapper } from '@/platform/esim';
import { ACTIVATE_ESIM, ACTIVATE_ESIM_FAILED, ACTIVATE_ESIM_SUCCESS } from '@/session/requests/actionTypes';
import type { RootState } from '@/session/store/store';
import { getErrorCodes, toActivationError } from './activationError';

/**
 * Downloads the eSIM to this phone, also if the customer leaves the screen. Never fails: the outcome is in
 * `eSimActivation` of the store.
 */
export function activateESim(activationCode: string, iccid: string) {
  logger.breadcrumb('activate_esim');
  return async (dispatch: Dispatch, getState: () => RootState): Promise<void> => {
    if (getState().eSimActivation.isActivating) return;
    dispatch({ type: ACTIVATE_ESIM, payload: { iccid } });
    try {
      await NativeEsimWrapper.downloadEsimProfile(activationCode);
      dispatch({ type: ACTIVATE_ESIM_SUCCESS, payload: { iccid } });
    } catch (failure) {
      const error = toActivationError(failure);
      // The phone's own message may quote the activation code.
      logger.error(new Error('An eSIM could not be downloaded'), { reason: error.reason, ...getErrorCodes(error) });
      dispatch({ type: ACTIVATE_ESIM_FAILED, payload: { iccid, error } });
    }
  };
}
