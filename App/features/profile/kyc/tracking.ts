import { FeatureCategory, KycFeatureType, telemetry } from '@/foundation/telemetry';

const track = (feature: keyof typeof KycFeatureType) => () =>
  telemetry.trackFeature({ featureType: feature, trackingProps: { featureCategory: FeatureCategory.Kyc, feature } });

export const trackKycDismissed = track(KycFeatureType.KycDismissed);
export const trackKycUpdated = track(KycFeatureType.KycUpdated);
export const trackKycConfirmed = track(KycFeatureType.KycConfirmed);
export const trackKycFailed = track(KycFeatureType.KycFailed);
