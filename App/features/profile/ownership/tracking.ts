import { FeatureCategory, SubOwnerChangeFeatureType, telemetry } from '@/foundation/telemetry';
import type { TelemetryProperties } from '@/platform/telemetry';
import type { TransferType } from './transfer';

const events = SubOwnerChangeFeatureType;
type Feature = keyof typeof events;

const report = (feature: Feature, details?: TelemetryProperties): void =>
  telemetry.trackFeature({
    featureType: feature,
    trackingProps: { featureCategory: FeatureCategory.ChangeOwnership, feature, ...details },
  });

const reportFailure = (feature: Feature, errorText: string, responseCode?: string, details?: TelemetryProperties) =>
  report(feature, { description: responseCode || errorText, ...details });

/** What the new owner has chosen. */
export type Commitment = { commitmentType?: string; terminateBindings: boolean | null };

const commitmentDetails = ({ commitmentType, terminateBindings }: Commitment): TelemetryProperties => ({
  commitmentType,
  terminateBindings: terminateBindings ?? undefined,
});

export const trackOwnerRequestedChangeOwnership = () => report(events.OwnerRequestedChangeOwnership);
export const trackOwnerApprovedChangeOwnership = () => report(events.OwnerApprovedChangeOwnership);

export const trackNewOwnerRequestedChangeOwnership = (commitment: Commitment) =>
  report(events.NewOwnerRequestedChangeOwnership, commitmentDetails(commitment));
export const trackNewOwnerApprovedChangeOwnership = (commitment: Commitment) =>
  report(events.NewOwnerApprovedChangeOwnership, commitmentDetails(commitment));

export const trackDeclinedChangeOwnership = (isOwner: boolean) =>
  report(isOwner ? events.OwnerDeclinedChangeOwnership : events.NewOwnerDeclinedChangeOwnership);

export const trackOwnerRequestChangeOwnershipFailed = (errorText: string, responseCode?: string) =>
  reportFailure(events.OwnerRequestChangeOwnershipFailed, errorText, responseCode);
export const trackOwnerApproveChangeOwnershipFailed = (errorText: string, responseCode?: string) =>
  reportFailure(events.OwnerApproveChangeOwnershipFailed, errorText, responseCode);

export const trackNewOwnerChangeOwnershipOrderFailed = (
  transferType: TransferType,
  errorText: string,
  responseCode: string | undefined,
  commitment: Commitment,
) =>
  reportFailure(
    transferType === 'split'
      ? events.NewOwnerRequestChangeOwnershipFailed
      : events.NewOwnerApproveChangeOwnershipFailed,
    errorText,
    responseCode,
    commitmentDetails(commitment),
  );

export const trackDeclineChangeOwnershipFailed = (isOwner: boolean, errorText: string, responseCode?: string) =>
  reportFailure(
    isOwner ? events.OwnerDeclineChangeOwnershipFailed : events.NewOwnerDeclineChangeOwnershipFailed,
    errorText,
    responseCode,
  );
