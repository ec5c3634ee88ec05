import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { logger } from '../foundation/logger';

type Outcome<Value> = { id: number; value?: Value; hasFailed: boolean; error?: unknown };

/**
 * Loads what a screen shows of a subscription, and again whenever the user comes back to the screen or the revision
 * changes: what other screens change must not look unchanged. What is shown stays until the answer has come, and if it
 * fails.
 */
export function useFreshData<Subject extends { id: number }, Value>(
  subject: Subject,
  load: (subject: Subject) => Promise<Value>,
  revision?: unknown,
) {
  const { id } = subject;
  const isFocused = useIsFocused();
  const [outcome, setOutcome] = useState<Outcome<Value>>();
  const start = useEffectEvent(() => load(subject));
  useEffect(() => {
    if (!isFocused) return;
    let isAwaited = true;
    const settle = (next: Outcome<Value>) => {
      if (isAwaited) setOutcome((last) => (next.hasFailed && last?.id === id && !last.hasFailed ? last : next));
    };
    start().then(
      (value) => settle({ id, value, hasFailed: false }),
      (error) => {
        logger.warning(error);
        settle({ id, hasFailed: true, error });
      },
    );
    return () => {
      isAwaited = false;
    };
  }, [isFocused, id, revision]);
  const current = outcome?.id === id ? outcome : undefined;
  return {
    value: current?.value,
    hasFailed: Boolean(current?.hasFailed),
    error: current?.error,
    isLoading: !current,
  };
}
