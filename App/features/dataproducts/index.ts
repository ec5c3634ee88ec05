export { getOvrinFlags, getOvrinUsageButtonLabel, PENDING_CHANGE_KEY } from './ovrinState';
export { usePendingOvrinState } from './usePendingOvrinState';
