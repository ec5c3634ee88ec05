import { Event, eventTracker } from '@/foundation/analytics';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import { useAccepted } from '@/session/accepted/useAccepted';
import { api } from '@/session/requests/endpoints';
import { useChange } from '@/ui/changes/useChange';
import type { ServiceViewModel } from '../services/serviceCategories';
import { noteState } from '../services/useKnownServices';
import { getTargets, type Targets } from './smsCopy';

type Action = 'ordering' | 'updating' | 'cancelling';

const features: Record<Action, string> = {
  ordering: 'OrderedService',
  updating: 'UpdatedService',
  cancelling: 'CancelledService',
};

/**
 * Orders, changes and cancels SMS copy. After an order or a cancellation, the buttons are locked until the page is
 * opened again.
 */
export function useSmsCopyChange(subscriptionId: number, service: ServiceViewModel, onOutcome: () => void) {
  // Each change sends all addresses. So the form begins with those accepted last, also while the operator shows older
  // ones.
  const { value: saved, accept } = useAccepted(`SMS copy ${subscriptionId} ${service.id}`, getTargets(service));
  const { SettingsDetail, Errors } = useStrings();
  const send = (action: Action, targets?: Targets): Promise<unknown> => {
    const endpoint = api.toggleService(subscriptionId, service.id);
    if (action === 'updating') return endpoint.PUT(targets);
    if (action === 'ordering') return endpoint.POST({});
    // Like an order, it takes an empty body.
    return api.cancelService(subscriptionId, service.id).withOptions({ data: {} }).DELETE();
  };
  const { step, args, error, isSending, run } = useChange(send, {
    conflict: SettingsDetail.conflict.order,
    unanswered: Errors.unanswered_once,
    holds: true,
    onFailed: onOutcome,
    onDone(_answer, action, targets) {
      if (targets) accept(targets);
      else noteState(subscriptionId, service, action === 'ordering');
      onOutcome();
      telemetry.trackPerformed({ feature: features[action], featureCategory: FeatureCategory.Subscription });
      eventTracker.track(Event.SmsCopyAction, { action });
    },
  });
  const action = args?.[0];
  const done = step === 'done' ? action : undefined;
  return {
    saved,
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
