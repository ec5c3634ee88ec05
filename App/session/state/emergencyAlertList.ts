import { createReducer } from '@reduxjs/toolkit';
import { OPERATIONAL_MESSAGES } from '../actionTypes';
import type { RequestSuccess } from '../dispatcher';
import type { OperationalAlert, OperationalMessages } from './notifications';

interface EmergencyAlertList {
  /** Absent after an answer without a list. */
  alerts?: OperationalAlert[] | null;
  alertsError?: boolean;
  isRequesting: boolean;
}

const initialState: EmergencyAlertList = { alerts: [], isRequesting: false };

export const emergencyAlertList = createReducer(initialState, (builder) =>
  builder
    .addCase(OPERATIONAL_MESSAGES.requestType, () => ({ alerts: [], alertsError: false, isRequesting: true }))
    .addCase(OPERATIONAL_MESSAGES.successType, (_state, { payload }: RequestSuccess<OperationalMessages>) => ({
      alerts: payload.AlertList,
      alertsError: false,
      isRequesting: false,
    }))
    .addCase(OPERATIONAL_MESSAGES.errorType, () => ({ alerts: [], alertsError: true, isRequesting: false })),
);
