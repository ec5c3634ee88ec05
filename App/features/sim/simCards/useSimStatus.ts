import type { ServiceStatus } from '../../../foundation/vocabulary';
import { useAccepted } from '../../../session/useAccepted';

/** Of a twin or data SIM, which is on its way out as soon as it has been cancelled. The next one has another ICC. */
export const useSimStatus = <Shown extends ServiceStatus | undefined>(icc: string, shown: Shown) =>
  useAccepted(`SIM status ${icc}`, shown);
