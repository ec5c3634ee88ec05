import { FeatureCategory, telemetry } from '@/foundation/telemetry';

const report = (feature: string) =>
  telemetry.trackPerformed({ featureCategory: FeatureCategory.Subscription, feature });

export const trackPortingTimeChange = (): void => report('DidSetANewPortingTimeForSubscription');
export const trackPortingTimeChangeNotAllowed = (): void => report('TriedToSetANewPortingTimeForSubscription');
