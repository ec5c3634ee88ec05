import { useEffect } from 'react';
import { telemetry } from '@/foundation/telemetry';

/** While a screen is open, telemetry names the subscription that it is about, and afterwards the earlier one again. */
export function useSubscriptionInTelemetry(id: number | undefined): void {
  useEffect(() => {
    if (!id) return;
    const { subscriptionId } = telemetry.userProperties;
    telemetry.setCurrentSubscriptionId(id);
    return () => {
      // Not if a logout or another choice has changed it meanwhile.
      if (telemetry.userProperties.subscriptionId === id) telemetry.setUserProperties({ subscriptionId });
    };
  }, [id]);
}
