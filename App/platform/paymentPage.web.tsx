import { useEffect, useEffectEvent } from 'react';
import { heldLink } from './incomingLinks';
import { leaveUnasked } from './pageExit.web';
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
      // Without the link a later page has opened it, and this one is loaded anew.
      if (!persisted || !heldLink.get()) return;
      heldLink.set(undefined);
      returnToApp();
    };
    // Not before: the loading of the page may be stopped.
    const leave = () => heldLink.set(cameFrom);
    window.addEventListener('pageshow', look);
    window.addEventListener('pagehide', leave);
    leaveUnasked();
    window.location.assign(address);
    return () => {
      window.removeEventListener('pageshow', look);
      window.removeEventListener('pagehide', leave);
    };
  }, [address, cameFrom]);
  return children;
}
