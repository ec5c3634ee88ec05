import { ServiceStatus } from '@/foundation/vocabulary';
import { noteAccepted, useAccepted, useAllAccepted } from '@/session/accepted/useAccepted';

const keyOf = (icc: string) => `SIM status ${icc}`;

/**
 * Notes that a twin or data SIM has been cancelled: it shows as ending at once. A later SIM has another ICC, so the
 * note doesn't apply to it.
 */
export const noteCancelled = (icc: string): void =>
  noteAccepted<ServiceStatus>(keyOf(icc), ServiceStatus.active, ServiceStatus.terminating);

export const useSimStatus = <Shown extends ServiceStatus | undefined>(icc: string, shown: Shown) =>
  useAccepted(keyOf(icc), shown);

/** For eSIMs, which the operator lists without the status of their SIM. */
export function useIsCancelled() {
  const withAccepted = useAllAccepted();
  return (icc: string) => withAccepted<ServiceStatus | undefined>(keyOf(icc), undefined) === ServiceStatus.terminating;
}
