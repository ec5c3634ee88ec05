import type { ServiceStatus } from '../../../foundation/vocabulary';
import { useAccepted } from '../../../session/useAccepted';

/** Of a twin or data SIM, which is on its way out as soon as it has been cancelled. */
export const useSimStatus = <Shown extends ServiceStatus | undefined>(
  subscriptionId: number,
  serviceId: string | null | undefined,
  shown: Shown,
) => useAccepted(`SIM status ${subscriptionId} ${serviceId}`, shown);
