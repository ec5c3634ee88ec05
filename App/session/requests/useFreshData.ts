import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { logger } from '@/foundation/logger';
import { tellFailure } from '@/foundation/tellFailure';
import { useLoad } from './useLoad';

/**
 * Loads what a screen shows of a subscription, and again when the customer comes back to the screen or `revision`
 * changes: another screen may have changed the data. Until the new answer is there the old data stays, also if the load
 * fails; a snackbar then tells the customer.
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
    /** True until there is something to show, also while it is tried again after a failure. */
    isLoading: !answer && !hasFailed,
    refetch,
  };
}
