import { EsimEvent, eventTracker } from '@/foundation/analytics';
import { type EsimFeatureType, FeatureCategory, type SubscriptionRoleValue, telemetry } from '@/foundation/telemetry';
import { deviceModel, getDeviceId, getManufacturer } from '@/platform/device';
import type { TelemetryProperties } from '@/platform/telemetry';
import type { EsimActivationError } from '@/session/state/eSimActivation';
import type { ExistingSimType } from '@/session/state/internalFlags';
import { getErrorCodes } from './activation/activationError';

type Feature = keyof typeof EsimFeatureType;

/** Anything may go in here but an activation code: whoever has one can take the eSIM. */
function report(feature: Feature, details?: TelemetryProperties): void {
  telemetry.trackFeature({
    featureType: feature,
    trackingProps: { featureCategory: FeatureCategory.Esim, feature, ...details },
  });
}

async function reportWithDevice(feature: Feature, details?: TelemetryProperties): Promise<void> {
  const read = (value: Promise<string>) => value.catch(() => undefined);
  const [manufacturer, deviceId] = await Promise.all([read(getManufacturer()), read(getDeviceId())]);
  report(feature, { manufacturer, model: deviceModel, deviceId, ...details });
}

const reporter = (feature: Feature, event?: EsimEvent) => (): void => {
  if (event) eventTracker.track(event);
  report(feature);
};

const deviceReporter = (feature: Feature, event?: EsimEvent) => (): void => {
  if (event) eventTracker.track(event);
  reportWithDevice(feature);
};

export const trackEsimFeatureType = (feature: Feature): void => report(feature);

export const trackPhoneSupportsEsim = deviceReporter('PhoneSupportsEsim', EsimEvent.PhoneSupportsEsim);
export const trackPhoneHasEsimHardwareCapabilityButNotOn = deviceReporter(
  'PhoneHasEsimHardwareCapabilityButNotOn',
  EsimEvent.PhoneHasEsimHardwareCapabilityButNotOn,
);
export const trackPhoneDoesNotSupportEsim = deviceReporter(
  'PhoneDoesNotSupportEsim',
  EsimEvent.PhoneDoesNotSupportEsim,
);
export const trackWifiNotConnected = reporter('WifiNotConnected');

export const trackSubscriptionSupportsEsim = reporter('SubscriptionSupportsEsim', EsimEvent.SubscriptionHasEsimSupport);
export function trackSubscriptionDoesNotSupportEsim(eligibility: string): void {
  eventTracker.track(EsimEvent.SubscriptionHasNoEsimSupport);
  report('SubscriptionDoesNotSupportEsim', { eligibility });
}

export function trackEsimReplacementOrdered(toOthers: boolean, subscriptionRole: SubscriptionRoleValue): void {
  eventTracker.track(EsimEvent.EsimReplacementOrdered);
  reportWithDevice('EsimReplacementOrdered', { toOthers, subscriptionRole });
}
export const trackEsimReplacementRateLimited = reporter(
  'EsimReplacementRateLimited',
  EsimEvent.EsimReplacementRateLimited,
);
export const trackThisPhoneSelected = (subscriptionRole: SubscriptionRoleValue): void => {
  reportWithDevice('EsimReplacementForThisPhoneSelected', { subscriptionRole });
};
export const trackOtherPhoneSelected = (subscriptionRole: SubscriptionRoleValue): void => {
  reportWithDevice('EsimReplacementForOtherPhoneSelected', { subscriptionRole });
};

export const trackStartEsimActivation = deviceReporter('EsimActivationStarted', EsimEvent.EsimActivationStarted);
export const trackEsimActivationFinished = deviceReporter('EsimActivationFinished', EsimEvent.EsimActivationFinished);
export const trackEsimLocked = deviceReporter('EsimLocked', EsimEvent.EsimLocked);
export const trackSelectedEsimNotFound = reporter('EsimNotFound', EsimEvent.EsimNotFound);
export function trackEsimActivationFailed(error: EsimActivationError): void {
  eventTracker.track(EsimEvent.EsimActivationFailed);
  reportWithDevice('EsimActivationFailed', { activationError: error.reason, ...getErrorCodes(error) });
}
export const trackEsimQrCodeShared = reporter('EsimQrCodeShared');

export const trackEsimActivationFeedbackRequested = deviceReporter('EsimActivationFeedbackRequested');
export const trackEsimActivationFeedbackStarSubmitted = deviceReporter('EsimActivationFeedbackStarSubmitted');
export const trackEsimActivationFeedbackSubmitted = deviceReporter('EsimActivationFeedbackSubmitted');
export const trackEsimActivationFeedbackDismissed = deviceReporter('EsimActivationFeedbackDismissed');

export const trackEsimSelected = deviceReporter('EsimSelected');
export const trackPhysicalSimSelected = deviceReporter('PhysicalSimSelected');
export const trackOpenedEsimWizard = reporter('OpenedEsimWizard');

export const trackEsimSubscriptionWithNewNumberOrderCardVisited = reporter(
  'EsimSubscriptionWithNewNumberOrderCardVisited',
);
export const trackEsimSubscriptionWithPortingOrderCardVisited = reporter('EsimSubscriptionWithPortingOrderCardVisited');
export const trackEsimSubscriptionPortingCardVisited = reporter('EsimSubscriptionPortingCardVisited');
export const trackEsimSubscriptionAssigningCardVisited = reporter('EsimSubscriptionAssigningCardVisited');
export const trackSingleEsimActivationCardVisited = reporter('EsimSingleActivationCardVisited');
export const trackMultipleEsimActivationCardVisited = reporter('EsimMultipleActivationCardVisited');
export const trackEsimActivatedCardVisited = reporter('EsimActivatedCardVisited', EsimEvent.EsimActivatedCardVisited);

type CallTest = { existingSimType: ExistingSimType; subscriptionType: 'new' | 'existing' };
export const trackCallTestSucceeded = (details: CallTest): void => report('CallTestCardSuccess', details);
export const trackCallTestFailed = (details: CallTest): void => report('CallTestCardFailed', details);
