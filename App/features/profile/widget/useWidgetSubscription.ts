import { useEffect, useState } from 'react';
import { logger } from '@/foundation/logger';
import { getSubscriptionId, setSubscriptionId } from '@/platform/widget';
import { useChange } from '@/ui/changes/useChange';

/** The phone keeps the only copy of the choice. */
export function useWidgetSubscription() {
  const [selectedId, setSelectedId] = useState<number>();
  const { isSending, run } = useChange(setSubscriptionId, {
    inTurn: true,
    isUntold: true,
    onFailed: (error) => logger.info(error),
  });

  useEffect(() => {
    getSubscriptionId().then(
      (stored) => {
        // The customer may have chosen another one before this was read.
        if (stored) setSelectedId((chosen) => chosen ?? stored);
      },
      (error) => logger.info(error),
    );
  }, []);

  const select = (id: number) => {
    setSelectedId(id);
    run(id);
  };
  return { selectedId, isBusy: isSending, select };
}
