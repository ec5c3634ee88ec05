import { SubscriptionServiceFeatureType, telemetry } from '@/foundation/telemetry';

type Feature = keyof typeof SubscriptionServiceFeatureType;

const track = (feature: Feature, more: { isOwner?: boolean; description?: string } = {}) =>
  telemetry.trackFeature({ featureType: feature, trackingProps: { featureCategory: feature, feature, ...more } });

const contentTracker = (feature: Feature) => (isOwner: boolean, description: string) => {
  if (description) track(feature, { isOwner, description });
};

export const trackShowActivationContent = contentTracker(SubscriptionServiceFeatureType.ShowActivationInformation);
export const trackShowManageServiceContent = contentTracker(
  SubscriptionServiceFeatureType.ShowManageServiceInformation,
);
export const trackShowSubscriptionSelectedMissingSupportForService = () =>
  track(SubscriptionServiceFeatureType.ShowSubscriptionMissingServiceSupport);
