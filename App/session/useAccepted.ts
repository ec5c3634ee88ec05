import { useState } from 'react';
import { usePendingChange } from './hooks';
import { type Acceptance, acceptancesKey, isOutdated, noteAccepted } from './state/acceptances';

export { noteAccepted };

/**
 * What the customer has had accepted, until the operator shows it or must have; then, and as soon as the operator has
 * news of somebody else's, what the operator shows. For whatever begins from a record and sends it back. The value
 * holds what is sent and no more, and `shown` is undefined until the record is there.
 *
 *     const { value: targets, accept } = useAccepted(`smsCopy ${subscriptionId}`, getTargets(service));
 *     const change = useChange(send, { onDone: (_answer, sent) => accept(sent) });
 *
 * Where all screens have the record from a generated query, `acceptInQuery` does it for all of them.
 */
export function useAccepted<Value>(id: string, shown: Value) {
  const acceptance = usePendingChange(acceptancesKey, id)?.value as Acceptance<Value> | undefined;
  const [overtaken, setOvertaken] = useState<typeof acceptance>();
  const isAwaited = shown !== undefined && acceptance !== undefined && isOutdated(acceptance, shown);
  if (acceptance && shown !== undefined && !isAwaited && overtaken !== acceptance) setOvertaken(acceptance);

  return {
    value: isAwaited && overtaken !== acceptance ? acceptance.accepted : shown,
    accept: (accepted: NonNullable<Value>) => noteAccepted(id, shown, accepted),
  };
}
