import { NavigationContext } from '@react-navigation/native';
import { use, useState } from 'react';
import { failureText } from '@/foundation/failureText';
import { useLoad } from '@/session/requests/useLoad';

/**
 * Asks the operator something before a press leads on. The newest question counts, and its answer leads nowhere once
 * the user has gone to another screen.
 */
export function useCheck<Subject, Answer>(
  ask: (subject: Subject) => Promise<Answer>,
  onAnswer: (answer: Answer, subject: Subject) => unknown,
) {
  const navigation = use(NavigationContext);
  const [asked, setAsked] = useState<Subject>();
  const { loaded, busy, start } = useLoad(
    async ({ cancelToken }, subject: Subject) => {
      const answer = await ask(subject);
      if (!cancelToken.reason && navigation?.isFocused() !== false) await onAnswer(answer, subject);
    },
    { isManual: true },
  );
  return {
    /** What is being asked about. */
    asked: busy ? asked : undefined,
    error: !busy && loaded?.error ? failureText(loaded.error) : undefined,
    check(subject: Subject): void {
      setAsked(subject);
      start(subject);
    },
  };
}
