import { Event, eventTracker } from '@/foundation/analytics';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';
import { useStrings } from '@/localization';
import { forgetAccepted, useAccepted } from '@/session/accepted/useAccepted';
import { api } from '@/session/requests/endpoints';
import { useChange } from '@/ui/changes/useChange';
import { useKeptRecord } from '@/ui/forms/useKeptRecord';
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

const keyOf = (subscriptionId: number) => `cost control ${subscriptionId}`;

/** Whether the bundle is on, or has been ordered to be. */
export const useCostControlState = (subscriptionId: number, isActive: boolean | undefined) =>
  useAccepted(keyOf(subscriptionId), isActive);

/**
 * Drops what was ordered for the whole bundle. Called when one of its barrings changes, as that may end the bundle or
 * complete it.
 */
export const forgetCostControl = (subscriptionId: number): void => forgetAccepted(keyOf(subscriptionId));

/** The bundle of barrings as it was ordered last, and how to turn it on and off. */
export function useCostControl(subscriptionId: number, initialData: KnownServices) {
  const { state, busy, refresh } = api
    .subscriptionServices(subscriptionId)
    .useGet<KnownServices>([], { initialState: initialData });
  const clbsInfo = useKeptRecord(state?.clbsInfo, subscriptionId);
  const { value: isActive = false, accept } = useCostControlState(subscriptionId, clbsInfo?.isActive);
  const know = useKnownServices(subscriptionId);
  const endpoint = api.clbs(subscriptionId);
  const { unanswered_once: unanswered } = useStrings().Errors;
  const toggle = async (isOn: boolean) => {
    await (isOn ? endpoint.POST() : endpoint.DELETE());
    accept(isOn);
    for (const service of clbsInfo?.services ?? []) noteState(subscriptionId, service, isOn);
    trackToggle(isOn);
    refresh();
  };
  return {
    clbsInfo: clbsInfo && { ...clbsInfo, isActive, services: clbsInfo.services?.map(know) },
    isLoading: busy,
    refetch: refresh,
    change: useChange(toggle, { unanswered }),
  };
}
