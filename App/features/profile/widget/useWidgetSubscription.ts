import { useEffect, useState } from 'react';
import { logger } from '../../../foundation/logger';
import { getSubscriptionId, setSubscriptionId } from '../../../platform/widget';

/** The phone keeps the only copy of the choice. */
export function useWidgetSubscription() {
  const [selectedId, setSelectedId] = useState<number>();
  /** The subscription that is being handed over. */
  const [pendingId, setPendingId] = useState<number>();

  useEffect(() => {
    getSubscriptionId().then(
      (stored) => {
        // The user may have been quicker.
        if (stored) setSelectedId((chosen) => chosen ?? stored);
      },
      (error) => logger.info(error),
    );
  }, []);

  const select = async (id: number) => {
    setSelectedId(id);
    setPendingId(id);
    try {
      await setSubscriptionId(id);
    } catch (error) {
      logger.info(error);
    }
    setPendingId((pending) => (pending === id ? undefined : pending));
  };
  return { selectedId, isBusy: pendingId !== undefined, select };
}
