export { getOvrinFlags, getOvrinUsageButtonLabel } from './ovrinState';
export { forgetOvrinOrder, noteOvrinOrder, usePendingOvrinState } from './usePendingOvrinState';
