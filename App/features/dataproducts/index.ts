export {
  getOvrinFlags,
  getOvrinUsageButtonLabel,
  getPendingChangeStateForOvrin,
  PENDING_CHANGE_KEY,
  shouldCleanUpPendingChangeForOvrin,
} from './ovrinState';
