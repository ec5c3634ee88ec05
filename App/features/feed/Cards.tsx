import { Children, type ReactNode } from 'react';
import { useStrings } from '@/localization';
import { ErrorBoundary } from '@/shell/ErrorBoundary';
import { ErrorCard } from '@/ui/boxes/cards';

/** Cards one below the other. In place of one that can't be drawn stands a way to try again; the others go on. */
export function Cards({ children }: { children: ReactNode }) {
  const { general_error } = useStrings().Errors;
  return Children.map(children, (card) => (
    <ErrorBoundary renderError={(tryAgain) => <ErrorCard message={general_error} refetch={tryAgain} />}>
      {card}
    </ErrorBoundary>
  ));
}
