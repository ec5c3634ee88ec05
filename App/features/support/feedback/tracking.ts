import {
  trackEsimActivationFeedbackDismissed,
  trackEsimActivationFeedbackRequested,
  trackEsimActivationFeedbackStarSubmitted,
  trackEsimActivationFeedbackSubmitted,
} from '@/features/sim';
import { FeatureCategory, SubOwnerChangeFeatureType, telemetry } from '@/foundation/telemetry';

type Report = () => void;
type OwnershipReport = (ownershipStatus: string) => void;

const ownershipReport =
  (feature: keyof typeof SubOwnerChangeFeatureType): OwnershipReport =>
  (ownershipStatus) =>
    telemetry.trackFeature({
      featureType: feature,
      trackingProps: { featureCategory: FeatureCategory.ChangeOwnership, feature, ownershipStatus },
    });

const features = SubOwnerChangeFeatureType;
export const trackChangeOwnershipFeedbackOpened = ownershipReport(features.ChangeOwnershipFeedbackOpened);
export const trackChangeOwnershipFeedbackDismissed = ownershipReport(features.ChangeOwnershipFeedbackDismissed);
export const trackChangeOwnershipFeedbackStarSubmitted = ownershipReport(features.ChangeOwnershipFeedbackStarSubmitted);
export const trackChangeOwnershipFeedbackSubmitted = ownershipReport(features.ChangeOwnershipFeedbackSubmitted);

/** Feedback under any other tag is reported nowhere. */
const reporter = (esim: Report, ownership: OwnershipReport) => {
  const reports = new Map<string | undefined, Report>([
    ['esimActivation', esim],
    ['changeOwnershipPreviousOwner', () => ownership('PreviousOwner')],
    ['changeOwnershipNewOwner', () => ownership('NewOwner')],
  ]);
  return (tag?: string): void => reports.get(tag)?.();
};

export const trackFeedbackRequested = reporter(
  trackEsimActivationFeedbackRequested,
  trackChangeOwnershipFeedbackOpened,
);
export const trackFeedbackSubmitted = reporter(
  trackEsimActivationFeedbackSubmitted,
  trackChangeOwnershipFeedbackSubmitted,
);
export const trackFeedbackStarSubmitted = reporter(
  trackEsimActivationFeedbackStarSubmitted,
  trackChangeOwnershipFeedbackStarSubmitted,
);
export const trackFeedbackDismissed = reporter(
  trackEsimActivationFeedbackDismissed,
  trackChangeOwnershipFeedbackDismissed,
);
