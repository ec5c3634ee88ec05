import { useEffect, useEffectEvent } from 'react';
import { heldLink } from './incomingLinks';
import type { PaymentPageProps } from './paymentPageProps';

/** What links back into the app begin with. */
export const appAddress: string = window.location.origin;

/**
 * Pages that take payments refuse to be framed, so this one takes the place of the app. It leads back by a link. Who
 * goes back in the browser may find the app as it was left; one that starts anew opens the link kept for it.
 */
export function PaymentPage({ address, cameFrom, children, onReturn }: PaymentPageProps) {
  const returnToApp = useEffectEvent(onReturn);
  useEffect(() => {
    const look = ({ persisted }: PageTransitionEvent) => {
      if (!persisted) return;
      heldLink.set(undefined);
      returnToApp();
    };
    window.addEventListener('pageshow', look);
    heldLink.set(cameFrom);
    window.location.assign(address);
    return () => {
      window.removeEventListener('pageshow', look);
      // The step back has also ended the loading of the page.
      heldLink.set(undefined);
    };
  }, [address, cameFrom]);
  return children;
}
