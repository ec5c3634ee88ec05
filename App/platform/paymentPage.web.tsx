import { useEffect, useEffectEvent } from 'react';
import { heldLink } from './incomingLinks';
import { leaveUnasked } from './pageExit.web';
import type { PaymentPageProps } from './paymentPageProps';

/** What links back into the app begin with. */
export const appAddress: string = window.location.origin;

/**
 * A payment page refuses to be framed, so the browser leaves the app for it. It leads back by a link. A customer who
 * presses Back instead finds the app as it was left, or started anew: then the link `cameFrom` leads to where she was.
 */
export function PaymentPage({ address, cameFrom, children, onReturn }: PaymentPageProps) {
  const returnToApp = useEffectEvent(onReturn);
  useEffect(() => {
    const returnAsLeft = ({ persisted }: PageTransitionEvent) => {
      // If the link is gone, the app has been started again meanwhile and has used it. This older page then loads anew.
      if (!persisted || !heldLink.get()) return;
      heldLink.set(undefined);
      returnToApp();
    };
    // Only once the page is really left: the customer may stop the browser before.
    const keepWayBack = () => heldLink.set(cameFrom);
    window.addEventListener('pageshow', returnAsLeft);
    window.addEventListener('pagehide', keepWayBack);
    leaveUnasked();
    window.location.assign(address);
    return () => {
      window.removeEventListener('pageshow', returnAsLeft);
      window.removeEventListener('pagehide', keepWayBack);
    };
  }, [address, cameFrom]);
  return children;
}
