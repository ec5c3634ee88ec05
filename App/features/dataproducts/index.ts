export { getOvrinFlags, getOvrinUsageButtonLabel, PENDING_CHANGE_KEY } from './ovrinState';
export { useHasOvrinOrder, usePendingOvrinState } from './usePendingOvrinState';
