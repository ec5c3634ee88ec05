import { Event, eventTracker } from '../../../foundation/analytics';
import { FeatureCategory, telemetry } from '../../../foundation/telemetry';
import { api, apiUrls } from '../../../session/endpoints';
import { useGetRequest } from '../../../session/requestHooks';
import { useChange } from '../../../ui/useChange';
import type { SettingsScreens } from '../screens';

type KnownServices = SettingsScreens['SubscriptionCostControlSettings']['initialData'];

function trackToggle(isOn: boolean) {
  eventTracker.track(Event.ToggleCostControl);
  telemetry.trackPerformed({
    feature: isOn ? 'ActivatedClbs' : 'CancelledClbs',
    featureCategory: FeatureCategory.Subscription,
  });
}

/** The bundle as the server knows it, and how to turn it on and off. */
export function useCostControl(subscriptionId: number, initialData: KnownServices) {
  const [{ data: services, isLoading }, load] = useGetRequest<KnownServices>(
    apiUrls.subscriptionServices(subscriptionId),
    { initialData, autoFetch: !initialData },
  );
  const reload = () => load();
  const endpoint = api.clbs(subscriptionId);
  const toggle = async (isOn: boolean) => {
    await (isOn ? endpoint.POST() : endpoint.DELETE());
    trackToggle(isOn);
    await reload();
  };
  return { clbsInfo: services?.clbsInfo, isLoading, reload, change: useChange(toggle) };
}
