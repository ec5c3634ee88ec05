import { Event, eventTracker } from '../../../foundation/analytics';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { useStrings } from '../../../localization';
import { api } from '../../../session/endpoints';
import { useChange } from '../../../ui/useChange';
import type { Targets } from './smsCopy';

type Action = 'ordering' | 'updating' | 'cancelling';

const features: Record<Action, string> = {
  ordering: 'OrderedService',
  updating: 'UpdatedService',
  cancelling: 'CancelledService',
};

/** Once the service is on its way on or off, only a new visit can change more. */
export function useSmsCopyChange(subscriptionId: number, serviceId: string, onOutcome: () => void) {
  const { conflict } = useStrings().SettingsDetail;
  const send = (action: Action, targets?: Targets): Promise<unknown> => {
    const service = api.toggleService(subscriptionId, serviceId);
    if (action === 'updating') return service.PUT(targets);
    if (action === 'ordering') return service.POST({});
    // Like an order, it takes an empty body.
    return api.cancelService(subscriptionId, serviceId).withOptions({ data: {} }).DELETE();
  };
  const { step, args, error, isSending, run } = useChange(send, {
    conflict: conflict.order,
    onFailed: onOutcome,
    onDone(_answer, action) {
      onOutcome();
      telemetry.trackPerformed({ feature: features[action], featureCategory: FeatureCategory.Subscription });
      eventTracker.track(Event.SmsCopyAction, { action });
    },
  });
  const action = args?.[0];
  const done = step === 'done' ? action : undefined;
  return {
    running: isSending ? action : undefined,
    done,
    error,
    isLocked: done === 'ordering' || done === 'cancelling',
    orderService: () => run('ordering'),
    updateService: (targets: Targets) => run('updating', targets),
    cancelService: () => run('cancelling'),
  };
}

export type SmsCopyChange = ReturnType<typeof useSmsCopyChange>;
