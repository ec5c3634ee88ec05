import { useAccepted } from '@/session/accepted/useAccepted';

/** Whether SMS to the subscription's number also reach its twin SIM, or are ordered to. */
export const useSmsForwarding = (subscriptionId: number, serviceId?: string | null, shown?: boolean) =>
  useAccepted(`SMS forwarding ${subscriptionId} ${serviceId}`, shown);
