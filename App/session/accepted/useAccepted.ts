import isEqual from 'fast-deep-equal';
import { useNow } from '@/foundation/useNow';
import {
  type Acceptance,
  type AcceptOptions,
  acceptancesKey,
  endShown,
  forgetAccepted,
  isOutdated,
  noteAccepted,
} from '../state/acceptances';
import {
  endOfPendingChange,
  getPendingChangeByItemId,
  getPendingChangesByKey,
  shouldCleanUpPendingChangeByTimestamp,
} from '../state/pendingChanges';
import { useAppSelector } from '../store/store';

export { endShown, forgetAccepted, noteAccepted };

/**
 * What the customer has had accepted, in the place of all that it makes outdated, until the operator must show it. Any
 * other value is what the operator says. For whatever begins from a record and sends it back. The value holds what is
 * sent and no more, as JSON can keep it, and `shown` is undefined as long as it isn't known.
 *
 *     const { value: targets, accept } = useAccepted(`smsCopy ${subscriptionId}`, getTargets(service));
 *     const change = useChange(send, { onDone: (_answer, sent) => accept(sent) });
 *
 * Where all screens have the record from a generated query, `acceptInQuery` does it for all of them.
 */
export function useAccepted<Value>(id: string, shown: Value, options?: AcceptOptions) {
  const value = useAllAccepted()(id, shown);
  return {
    value,
    /** For a screen that says so, or that takes no other change until then. */
    isPending: !isEqual(value, shown),
    accept: (accepted: NonNullable<Value>) => noteAccepted(id, shown, accepted, options),
  };
}

/** The same for any number of records. */
export function useAllAccepted() {
  const changes = useAppSelector(({ pendingChanges }) => getPendingChangesByKey(acceptancesKey, pendingChanges));
  const now = useNow(changes && Math.min(...changes.map(endOfPendingChange)));

  return <Value>(id: string, shown: Value): Value => {
    const change = getPendingChangeByItemId(id, changes);
    const acceptance = change?.value as Acceptance<Value> | undefined;
    if (!acceptance || shouldCleanUpPendingChangeByTimestamp(change, now)) return shown;
    // What wasn't known before the change may be anything.
    const isUnknown = shown === undefined || isOutdated<unknown>(acceptance, undefined);
    return isUnknown || isOutdated(acceptance, shown) ? acceptance.accepted : shown;
  };
}
