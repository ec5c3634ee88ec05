import { useState } from 'react';
import { Event, eventTracker } from '../../../foundation/analytics';
import { failureText } from '../../../foundation/failureText';
import { openRoute } from '../../../foundation/navigation';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { ServiceStatus } from '../../../foundation/vocabulary';
import { useStrings } from '../../../localization';
import { isAskForCustomerHappinessToggleOn, shouldAskForCustomerHappiness } from '../../../session/customerHappiness';
import { api } from '../../../session/endpoints';
import { useAppSelector } from '../../../session/store';
import type { ServiceViewModel } from '../services/serviceCategories';
import type { Attributes } from './attributes';

type Kind = 'toggle' | 'update';
type Step = { running?: Kind; done?: { kind: Kind; service: ServiceViewModel }; error?: string };

const isCancel = ({ status }: ServiceViewModel) => status === ServiceStatus.active;

function trackChange(kind: Kind, service: ServiceViewModel) {
  if (kind === 'toggle') eventTracker.track(Event.ToggleBarrierSetting, { service_name: service.name });
  const feature = kind === 'update' ? 'UpdatedService' : isCancel(service) ? 'CancelledService' : 'OrderedService';
  telemetry.trackPerformed({ feature, featureCategory: FeatureCategory.Subscription });
}

/** Sends what the user orders. After a success or a failure only a new visit can change more. */
export function useServiceChange(subscriptionId: number) {
  const { conflict } = useStrings().SettingsDetail;
  const lastAsked = useAppSelector(({ userSettings }) => userSettings.lastCustomerHappinessTimestamp);
  const [step, setStep] = useState<Step>({});

  const goToCustomerHappinessModal = async () => {
    const asks = shouldAskForCustomerHappiness(lastAsked) && (await isAskForCustomerHappinessToggleOn());
    if (asks) openRoute('CustomerSatisfactionModal');
  };
  const change = async (kind: Kind, service: ServiceViewModel, send: () => Promise<unknown>) => {
    setStep({ running: kind });
    try {
      await send();
    } catch (error) {
      setStep({ error: failureText(error, kind === 'update' ? conflict.update : conflict.order) });
      return;
    }
    setStep({ done: { kind, service } });
    trackChange(kind, service);
    goToCustomerHappinessModal().catch(() => {});
  };

  return {
    ...step,
    toggleService(service: ServiceViewModel, attributes: Attributes) {
      const endpoint = isCancel(service) ? api.cancelService : api.toggleService;
      return change('toggle', service, () => endpoint(subscriptionId, service.id).POST(attributes));
    },
    updateService: (service: ServiceViewModel, attributes: Attributes) =>
      change('update', service, () => api.toggleService(subscriptionId, service.id).PUT(attributes)),
  };
}

export type ServiceChange = ReturnType<typeof useServiceChange>;
