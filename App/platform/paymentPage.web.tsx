import { useEffect, useEffectEvent } from 'react';
import type { PaymentPageProps } from './paymentPageProps';

/** What links back into the app begin with. */
export const appAddress: string = window.location.origin;

/**
 * Pages that take payments refuse to be framed, so this one takes the place of the app. It leads back by a link; who
 * goes back in the browser may find the app as it was left.
 */
export function PaymentPage({ address, onReturn }: PaymentPageProps) {
  const returnToApp = useEffectEvent(onReturn);
  useEffect(() => {
    const look = ({ persisted }: PageTransitionEvent) => {
      if (persisted) returnToApp();
    };
    window.addEventListener('pageshow', look);
    window.location.assign(address);
    return () => window.removeEventListener('pageshow', look);
  }, [address]);
  return null;
}
