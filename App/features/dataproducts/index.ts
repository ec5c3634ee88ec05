export { getOvrinFlags, getOvrinUsageButtonLabel } from './ovrinState';
export { noteOvrinOrder, usePendingOvrinState } from './usePendingOvrinState';
