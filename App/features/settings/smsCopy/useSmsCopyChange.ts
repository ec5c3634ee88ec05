import { useState } from 'react';
import { Event, eventTracker } from '../../../foundation/analytics';
import { failureText } from '../../../foundation/failureText';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { useStrings } from '../../../localization';
import { api } from '../../../session/endpoints';
import type { Targets } from './smsCopy';

type Action = 'ordering' | 'updating' | 'cancelling';

const features: Record<Action, string> = {
  ordering: 'OrderedService',
  updating: 'UpdatedService',
  cancelling: 'CancelledService',
};

/** Sends one order at a time. Once the service is on its way on or off, only a new visit can change more. */
export function useSmsCopyChange(subscriptionId: number, serviceId: string, onOutcome: () => void) {
  const { conflict } = useStrings().SettingsDetail;
  const [step, setStep] = useState<{ running?: Action; done?: Action; error?: string }>({});

  const execRequest = async (action: Action, send: () => Promise<unknown>) => {
    setStep({ running: action });
    try {
      await send();
    } catch (error) {
      setStep({ error: failureText(error, conflict.order) });
      onOutcome();
      return;
    }
    setStep({ done: action });
    onOutcome();
    telemetry.trackPerformed({ feature: features[action], featureCategory: FeatureCategory.Subscription });
    eventTracker.track(Event.SmsCopyAction, { action });
  };

  return {
    ...step,
    isLocked: step.done === 'ordering' || step.done === 'cancelling',
    orderService: () => execRequest('ordering', () => api.toggleService(subscriptionId, serviceId).POST({})),
    updateService: (targets: Targets) =>
      execRequest('updating', () => api.toggleService(subscriptionId, serviceId).PUT(targets)),
    // Like an order, it takes an empty body.
    cancelService: () =>
      execRequest('cancelling', () => api.cancelService(subscriptionId, serviceId).withOptions({ data: {} }).DELETE()),
  };
}

export type SmsCopyChange = ReturnType<typeof useSmsCopyChange>;
