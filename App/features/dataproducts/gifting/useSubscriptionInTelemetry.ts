import { useEffect } from 'react';
import { telemetry } from '@/foundation/telemetry';

/** Telemetry names the subscription that a screen is about until the screen goes, and then the one before again. */
export function useSubscriptionInTelemetry(id: number | undefined): void {
  useEffect(() => {
    if (!id) return;
    const { subscriptionId } = telemetry.userProperties;
    telemetry.setCurrentSubscriptionId(id);
    return () => {
      // Unless a logout or another choice has come between.
      if (telemetry.userProperties.subscriptionId === id) telemetry.setUserProperties({ subscriptionId });
    };
  }, [id]);
}
