import { useAccepted } from '@/session/accepted/useAccepted';
import type { Billshock } from '@/session/queries/generated/subscriptions';
import type { LimitType } from './limits';

/** One limit, with a change that the operator doesn't show yet. */
export const useLimit = (subscriptionId: number, type: LimitType, billshock: Billshock | null | undefined) =>
  useAccepted(`${type} ${subscriptionId}`, billshock?.[type]);

/** The limits as the customer has set them last. */
export function useKnownLimits<Limits extends Billshock | null | undefined>(subscriptionId: number, billshock: Limits) {
  const { value: permanentLimit = 0 } = useLimit(subscriptionId, 'permanentLimit', billshock);
  const { value: temporaryLimit = 0 } = useLimit(subscriptionId, 'temporaryLimit', billshock);
  if (!billshock) return billshock;
  const isTemporaryLimitActive = billshock.isTemporaryLimitActive || temporaryLimit !== billshock.temporaryLimit;
  return { ...billshock, permanentLimit, temporaryLimit, isTemporaryLimitActive };
}

/**
 * Whether the customer has set a limit above 0 in the last five minutes. What the operator says of barred data may
 * still be about the old limit then.
 */
export function useHasNewLimit(subscriptionId: number): boolean {
  const { value: permanentLimit = 0 } = useLimit(subscriptionId, 'permanentLimit', undefined);
  const { value: temporaryLimit = 0 } = useLimit(subscriptionId, 'temporaryLimit', undefined);
  return permanentLimit > 0 || temporaryLimit > 0;
}
