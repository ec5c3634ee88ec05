import isEqual from 'fast-deep-equal';
import { Event, eventTracker } from '@/foundation/analytics';
import { failureOf } from '@/foundation/failureOf';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { ServiceStatus } from '@/foundation/vocabulary';
import { useStrings } from '@/localization';
import { api } from '@/session/requests/endpoints';
import { askForCustomerHappiness } from '@/shell/customerHappiness';
import { useChange } from '@/ui/changes/useChange';
import { forgetCostControl } from '../costControl/useCostControl';
import type { ServiceViewModel } from '../services/serviceCategories';
import { noteState, noteValues } from '../services/useKnownServices';
import type { Attributes } from './attributes';

type Kind = 'toggle' | 'update';

const isCancel = ({ status }: ServiceViewModel) => status === ServiceStatus.active;

function trackChange(kind: Kind, service: ServiceViewModel) {
  if (kind === 'toggle') eventTracker.track(Event.ToggleBarrierSetting, { service_name: service.name });
  const feature = kind === 'update' ? 'UpdatedService' : isCancel(service) ? 'CancelledService' : 'OrderedService';
  telemetry.trackPerformed({ feature, featureCategory: FeatureCategory.Subscription });
}

/**
 * Sends what the customer orders of a group or of a single service. After a success the page takes no other change
 * until it is opened again.
 */
export function useServiceChange(subscriptionId: number, group: readonly ServiceViewModel[]) {
  const { SettingsDetail, Errors } = useStrings();
  const { conflict } = SettingsDetail;
  const send = (kind: Kind, service: ServiceViewModel, attributes: Attributes) => {
    if (kind === 'update') return api.toggleService(subscriptionId, service.id).PUT(attributes);
    const endpoint = isCancel(service) ? api.cancelService : api.toggleService;
    return endpoint(subscriptionId, service.id).POST(attributes);
  };
  const change = useChange(send, {
    holds: true,
    unanswered: Errors.unanswered_once,
    describeFailure: (error, kind) =>
      failureOf(error, { conflict: kind === 'update' ? conflict.update : conflict.order }).text,
    onDone(_answer, kind, service, attributes) {
      const isOff = kind === 'toggle' && isCancel(service);
      if (kind === 'toggle') {
        // Turning on one service of a group turns the others off.
        for (const member of group) noteState(subscriptionId, member, member.id === service.id && !isOff);
        if (group.some(({ isInCostLimitingBarringServices }) => isInCostLimitingBarringServices)) {
          forgetCostControl(subscriptionId);
        }
      }
      if (!isOff) noteValues(subscriptionId, service, attributes);
      trackChange(kind, service);
      askForCustomerHappiness();
    },
  });
  const [kind, service] = change.args ?? [];
  return {
    running: change.isSending ? kind : undefined,
    done: change.step === 'done' && kind && service ? { kind, service } : undefined,
    /**
     * The failure to tell at this service, if it is the one that was to be changed. None once it has changed after all:
     * then only the answer got lost.
     */
    errorOf: (shown: ServiceViewModel) => (isEqual(shown, service) ? change.error : undefined),
    toggleService: (toggled: ServiceViewModel, attributes: Attributes) => change.run('toggle', toggled, attributes),
    updateService: (updated: ServiceViewModel, attributes: Attributes) => change.run('update', updated, attributes),
  };
}

export type ServiceChange = ReturnType<typeof useServiceChange>;
