import { FeatureCategory, SubOwnerChangeFeatureType, telemetry } from '../../../foundation/telemetry';
import {
  trackEsimActivationFeedbackDismissed,
  trackEsimActivationFeedbackRequested,
  trackEsimActivationFeedbackStarSubmitted,
  trackEsimActivationFeedbackSubmitted,
} from '../../sim';

type Feature = keyof typeof SubOwnerChangeFeatureType;
type Report = () => void;

const ownershipReport =
  (feature: Feature, ownershipStatus: string): Report =>
  () =>
    telemetry.trackFeature({
      featureType: feature,
      trackingProps: { featureCategory: FeatureCategory.ChangeOwnership, feature, ownershipStatus },
    });

/** Feedback under any other tag is reported nowhere. */
const reporter = (esim: Report, ownership: Feature) => {
  const reports = new Map<string | undefined, Report>([
    ['esimActivation', esim],
    ['changeOwnershipPreviousOwner', ownershipReport(ownership, 'PreviousOwner')],
    ['changeOwnershipNewOwner', ownershipReport(ownership, 'NewOwner')],
  ]);
  return (tag?: string): void => reports.get(tag)?.();
};

const { ChangeOwnershipFeedbackOpened, ChangeOwnershipFeedbackSubmitted } = SubOwnerChangeFeatureType;
const { ChangeOwnershipFeedbackStarSubmitted, ChangeOwnershipFeedbackDismissed } = SubOwnerChangeFeatureType;

export const trackFeedbackRequested = reporter(trackEsimActivationFeedbackRequested, ChangeOwnershipFeedbackOpened);
export const trackFeedbackSubmitted = reporter(trackEsimActivationFeedbackSubmitted, ChangeOwnershipFeedbackSubmitted);
export const trackFeedbackStarSubmitted = reporter(
  trackEsimActivationFeedbackStarSubmitted,
  ChangeOwnershipFeedbackStarSubmitted,
);
export const trackFeedbackDismissed = reporter(trackEsimActivationFeedbackDismissed, ChangeOwnershipFeedbackDismissed);
