import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { logger } from '../foundation/logger';
import { useLoad } from './useLoad';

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
  const { loaded, busy, start } = useLoad(() => load(subject), { subject: id, isManual: !isFocused });
  const retry = async (): Promise<void> => {
    await start().catch((error) => logger.warning(error));
  };
  useEffect(() => {
    if (isFocused) retry();
  }, [isFocused, id, revision]);
  const hasFailed = !!loaded && !loaded.answer && !busy;
  return {
    value: loaded?.answer?.value,
    hasFailed,
    error: hasFailed ? loaded.error : undefined,
    /** Until something can be shown, another try after a failure included. */
    isLoading: !loaded?.answer && !hasFailed,
    retry,
  };
}
