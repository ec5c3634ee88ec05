import type { TelemetryProperties } from '@/platform/telemetry';
import { screenTracker } from './analytics';
import type { SubscriptionListItem } from './records';
import { SelectedSubscriptionFeatureType, SubscriptionRoleValue, telemetry } from './telemetry';

/** The route that only holds the tab bar is no screen of its own. */
const tabsRoute = 'Tabs';

export async function trackScreen(name: string, properties?: TelemetryProperties): Promise<void> {
  if (name === tabsRoute) return;
  await screenTracker.track(name);
  telemetry.trackPageView(name, properties);
}

export function getSubscriptionRole(
  subscription: Pick<SubscriptionListItem, 'isSubscriptionOwner' | 'isSubscriptionUser'> | null | undefined,
): SubscriptionRoleValue {
  if (subscription?.isSubscriptionOwner && subscription.isSubscriptionUser) return SubscriptionRoleValue.OwnerAndUser;
  if (subscription?.isSubscriptionOwner) return SubscriptionRoleValue.Owner;
  if (subscription?.isSubscriptionUser) return SubscriptionRoleValue.User;
  return SubscriptionRoleValue.None;
}

function selectionTracker(feature: keyof typeof SelectedSubscriptionFeatureType) {
  return (properties?: TelemetryProperties): void =>
    telemetry.trackFeature({
      featureType: feature,
      trackingProps: { featureCategory: feature, feature, ...properties },
    });
}

export const trackSelectedSubscriptionChanged = selectionTracker(SelectedSubscriptionFeatureType.ChangedSubscription);
export const trackAutoSelectedSubscription = selectionTracker(SelectedSubscriptionFeatureType.AutoSelectedSubscription);
