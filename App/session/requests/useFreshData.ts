import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { logger } from '@/foundation/logger';
import { tellFailure } from '@/foundation/tellFailure';
import { useLoad } from './useLoad';

/**
 * Loads what a screen shows of a subscription, and again whenever the user comes back to the screen or the revision
 * changes: what other screens change must not look unchanged. What is shown stays until the answer has come, and if that
 * fails, which is told.
 */
export function useFreshData<Subject extends { id: number }, Value>(
  subject: Subject,
  load: (subject: Subject) => Promise<Value>,
  revision?: unknown,
) {
  const { id } = subject;
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { loaded, busy, start } = useLoad(() => load(subject), { subject: id, isManual: !isFocused });
  const answer = loaded?.answer;
  const refetch = async (): Promise<void> => {
    try {
      await start();
    } catch (error) {
      logger.warning(error);
      if (answer && navigation.isFocused()) tellFailure(error);
    }
  };
  useEffect(() => {
    if (isFocused) refetch();
  }, [isFocused, id, revision]);
  const hasFailed = !!loaded && !answer && !busy;
  return {
    data: answer?.value,
    /** Why there is nothing to show. */
    error: hasFailed ? loaded.error : undefined,
    /** Until something can be shown, another try after a failure included. */
    isLoading: !answer && !hasFailed,
    refetch,
  };
}
