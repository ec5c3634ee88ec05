import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { logger } from '../foundation/logger';

type Outcome<Value> = { id: number; value?: Value; hasFailed: boolean; error?: unknown };

/**
 * Loads what a screen shows of a subscription, and again whenever the user comes back to the screen: what other screens
 * change must not look unchanged. What is shown stays until the answer has come, and if it fails.
 */
export function useFreshData<Subject extends { id: number }, Value>(
  subject: Subject,
  load: (subject: Subject) => Promise<Value>,
) {
  const { id } = subject;
  const [outcome, setOutcome] = useState<Outcome<Value>>();
  useFocusEffect(
    useCallback(() => {
      let isAwaited = true;
      const settle = (next: Outcome<Value>) => {
        if (isAwaited) setOutcome((last) => (next.hasFailed && last?.id === id && !last.hasFailed ? last : next));
      };
      load(subject).then(
        (value) => settle({ id, value, hasFailed: false }),
        (error) => {
          logger.warning(error);
          settle({ id, hasFailed: true, error });
        },
      );
      return () => {
        isAwaited = false;
      };
    }, [id, load]),
  );
  const current = outcome?.id === id ? outcome : undefined;
  return {
    value: current?.value,
    hasFailed: Boolean(current?.hasFailed),
    error: current?.error,
    isLoading: !current,
  };
}
