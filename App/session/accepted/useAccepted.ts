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
 * The current value of a record that the customer can change. For up to five minutes after a change the operator may
 * answer with the old value: this gives the accepted one, so that no form sends the old one back.
 *
 * `shown` is what the operator answers, undefined while that isn't known. Give it only the fields that are sent, as
 * JSON can hold them: a change in any other field would make the old value pass for a new one.
 *
 *     const { value: targets, accept } = useAccepted(`smsCopy ${subscriptionId}`, getTargets(service));
 *     const change = useChange(send, { onDone: (_answer, sent) => accept(sent) });
 *
 * Where all screens have the record from a generated query, `acceptInQuery` does this for all of them.
 */
export function useAccepted<Value>(id: string, shown: Value, options?: AcceptOptions) {
  const value = useAllAccepted()(id, shown);
  return {
    value,
    /** Whether the operator still shows an old value. The screen can say so, or take no other change until then. */
    isPending: !isEqual(value, shown),
    accept: (accepted: NonNullable<Value>) => noteAccepted(id, shown, accepted, options),
  };
}

/** The same for many records: returns a function that gives the value of each. */
export function useAllAccepted() {
  const changes = useAppSelector(({ pendingChanges }) => getPendingChangesByKey(acceptancesKey, pendingChanges));
  const now = useNow(changes && Math.min(...changes.map(endOfPendingChange)));

  return <Value>(id: string, shown: Value): Value => {
    const change = getPendingChangeByItemId(id, changes);
    const acceptance = change?.value as Acceptance<Value> | undefined;
    if (!acceptance || shouldCleanUpPendingChangeByTimestamp(change, now)) return shown;
    // Where the old value wasn't known, any value that the operator answers may be that one.
    const isUnknown = shown === undefined || isOutdated<unknown>(acceptance, undefined);
    return isUnknown || isOutdated(acceptance, shown) ? acceptance.accepted : shown;
  };
}
