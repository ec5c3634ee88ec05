import { Children, type ReactNode } from 'react';
import { useStrings } from '@/localization';
import { ErrorBoundary } from '@/shell/ErrorBoundary';
import { ErrorCard } from '@/ui/boxes/cards';

/** Cards one below the other. One that can't be drawn is replaced by a button to try again; the others stay. */
export function Cards({ children }: { children: ReactNode }) {
  const { general_error } = useStrings().Errors;
  return Children.map(children, (card) => (
    <ErrorBoundary renderError={(tryAgain) => <ErrorCard message={general_error} refetch={tryAgain} />}>
      {card}
    </ErrorBoundary>
  ));
}
