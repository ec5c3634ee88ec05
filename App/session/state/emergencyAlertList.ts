import { createReducer } from '@reduxjs/toolkit';
import { logger } from '@/foundation/logger';
import { operationalMessageUrl } from '../http/http';
import { OPERATIONAL_MESSAGES } from '../requests/actionTypes';
import { ApiRequestDispatcherAction, type RequestSuccess } from '../requests/dispatcher';
import type { OperationalAlert, OperationalMessages } from './notifications';

interface EmergencyAlertList {
  /** Absent after an answer without a list. */
  alerts?: OperationalAlert[] | null;
  alertsError?: boolean;
  isRequesting: boolean;
}

/** Outages and the like, told to everybody: no sign-in needed. */
export function getOperationalMessages(): ApiRequestDispatcherAction {
  logger.breadcrumb('get_operational_messages');
  return new ApiRequestDispatcherAction({
    actionType: OPERATIONAL_MESSAGES,
    options: { url: operationalMessageUrl, timeout: 5_000 },
    shouldLogError: () => false,
  });
}

const initialState: EmergencyAlertList = { alerts: [], isRequesting: false };

export const emergencyAlertList = createReducer(initialState, (builder) =>
  builder
    .addCase(OPERATIONAL_MESSAGES.requestType, () => ({ alerts: [], alertsError: false, isRequesting: true }))
    .addCase(OPERATIONAL_MESSAGES.successType, (_state, { payload }: RequestSuccess<OperationalMessages | null>) => ({
      alerts: payload?.AlertList,
      alertsError: false,
      isRequesting: false,
    }))
    .addCase(OPERATIONAL_MESSAGES.errorType, () => ({ alerts: [], alertsError: true, isRequesting: false })),
);
