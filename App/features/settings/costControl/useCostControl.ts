import { useState } from 'react';
import { Event, eventTracker } from '../../../foundation/analytics';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { useStrings } from '../../../localization';
import { api, apiUrls } from '../../../session/endpoints';
import { useGetRequest } from '../../../session/requestHooks';
import type { SettingsScreens } from '../screens';

type KnownServices = SettingsScreens['SubscriptionCostControlSettings']['initialData'];

/** The bundle as the server knows it, and how to turn it on and off. */
export function useCostControl(subscriptionId: number, initialData: KnownServices) {
  const { request_error } = useStrings().Errors;
  const [{ data: services, isError }, reload] = useGetRequest<KnownServices>(
    apiUrls.subscriptionServices(subscriptionId),
    { initialData, autoFetch: !initialData },
  );
  const [step, setStep] = useState<{ isToggling: boolean; toggleError?: string }>({ isToggling: false });

  /** Tells whether the operator has taken the order. */
  const handleToggleAll = async (isOn: boolean): Promise<boolean> => {
    setStep({ isToggling: true });
    const endpoint = api.clbs(subscriptionId);
    try {
      await (isOn ? endpoint.POST() : endpoint.DELETE());
    } catch (error) {
      setStep({ isToggling: false, toggleError: (error as Partial<Error>).message || request_error });
      return false;
    }
    eventTracker.track(Event.ToggleCostControl);
    telemetry.trackPerformed({
      feature: isOn ? 'ActivatedClbs' : 'CancelledClbs',
      featureCategory: FeatureCategory.Subscription,
    });
    await reload();
    setStep({ isToggling: false });
    return true;
  };
  return { ...step, services, isError, handleToggleAll };
}
