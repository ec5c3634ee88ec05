import { useState } from 'react';
import { Event, eventTracker } from '../../../foundation/analytics';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { useStrings } from '../../../localization';
import { api, apiUrls } from '../../../session/endpoints';
import { useGetRequest } from '../../../session/requestHooks';
import { useAccepted } from '../../../session/useAccepted';
import { useChange } from '../../../ui/useChange';
import type { SettingsScreens } from '../screens';
import { noteState, useKnownServices } from '../services/useKnownServices';

type KnownServices = SettingsScreens['SubscriptionCostControlSettings']['initialData'];

function trackToggle(isOn: boolean) {
  eventTracker.track(Event.ToggleCostControl);
  telemetry.trackPerformed({
    feature: isOn ? 'ActivatedClbs' : 'CancelledClbs',
    featureCategory: FeatureCategory.Subscription,
  });
}

/** Whether the bundle is on, or has been ordered to be. */
export const useCostControlState = (subscriptionId: number, isActive: boolean | undefined) =>
  useAccepted(`cost control ${subscriptionId}`, isActive);

/** The bundle as the server knows it, and how to turn it on and off. */
export function useCostControl(subscriptionId: number, initialData: KnownServices) {
  // What is known already doesn't tell whether a change without an answer was made.
  const [autoFetch, setAutoFetch] = useState(!initialData);
  const [{ data: services, isLoading }, load] = useGetRequest<KnownServices>(
    apiUrls.subscriptionServices(subscriptionId),
    { initialData, autoFetch },
  );
  const refetch = () => load();
  const clbsInfo = services?.clbsInfo;
  const { value: isActive = false, accept } = useCostControlState(subscriptionId, clbsInfo?.isActive);
  const know = useKnownServices(subscriptionId);
  const endpoint = api.clbs(subscriptionId);
  const { unanswered_once: unanswered } = useStrings().Errors;
  const toggle = async (isOn: boolean) => {
    await (isOn ? endpoint.POST() : endpoint.DELETE());
    accept(isOn);
    for (const service of clbsInfo?.services ?? []) noteState(subscriptionId, service, isOn);
    trackToggle(isOn);
    refetch();
    setAutoFetch(true);
  };
  return {
    clbsInfo: clbsInfo && { ...clbsInfo, isActive, services: clbsInfo.services?.map(know) },
    isLoading,
    refetch,
    change: useChange(toggle, { unanswered, onFailed: () => setAutoFetch(true) }),
  };
}
