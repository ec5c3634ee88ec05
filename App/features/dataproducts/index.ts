export { getOvrinFlags, getOvrinUsageButtonLabel, isWorking } from './ovrinState';
export { forgetOvrinOrder, noteOvrinOrder, usePendingOvrinState } from './usePendingOvrinState';
