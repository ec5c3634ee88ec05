import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { usePendingChange } from './hooks';
import { addPendingChange, getPendingChangeForKeyByItemId } from './state/pendingChanges';
import { storeRef } from './storeRef';

const stateKey = 'accepted';

/** The operator may take as long to show a change. */
const patienceSeconds = 300;

interface Acceptance<Value> {
  accepted: Value;
  /** What was shown before, and what was accepted in between: the operator may still show any of it. */
  outdated: readonly Value[];
}

const noteOf = <Value>(key: string) =>
  getPendingChangeForKeyByItemId(stateKey, key, storeRef().getState().pendingChanges)?.value as
    | Acceptance<Value>
    | undefined;

/**
 * What the customer has had accepted, until the operator shows it or must have; then, and as soon as the operator has
 * news of somebody else's, what the operator shows. For whatever begins from a record and sends it back. The value
 * holds what is sent and no more, and `shown` is undefined until the record is there.
 *
 *     const { value: targets, accept } = useAccepted(`smsCopy ${subscriptionId}`, getTargets(service));
 *     const change = useChange(send, { onDone: (_answer, sent) => accept(sent) });
 */
export function useAccepted<Value>(key: string, shown: Value) {
  const note = usePendingChange(stateKey, key)?.value as Acceptance<Value> | undefined;
  const [overtaken, setOvertaken] = useState<typeof note>();
  const isOutdated = shown !== undefined && note?.outdated.some((value) => isEqual(value, shown));
  if (note && shown !== undefined && !isOutdated && overtaken !== note) setOvertaken(note);

  const accept = (accepted: NonNullable<Value>) => {
    const last = noteOf<Value>(key);
    const outdated = [...(last ? [...last.outdated, last.accepted] : []), shown];
    const value: Acceptance<Value> = { accepted, outdated };
    const change = { id: key, timeOfLastOrder: Date.now(), interval: patienceSeconds, value };
    storeRef().dispatch(addPendingChange(stateKey, change));
  };
  return { value: note && isOutdated && overtaken !== note ? note.accepted : shown, accept };
}
