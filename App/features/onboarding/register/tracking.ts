/*
 * Reports the steps of onboarding to two places: to the event tracker, and to telemetry as a
 * performed feature of the onboarding category. The `onWizard` functions go through `track`, which
 * reports to one after the other; `trackOnboardingScreen` and its hook start both without waiting.
 */
import { useEffect } from 'react';
import { Event, type EventParameters, eventTracker } from '@/foundation/analytics';
import { FeatureCategory, telemetry } from '@/foundation/telemetry';

const trackPerformed = (feature: string): void =>
  telemetry.trackPerformed({ feature, featureCategory: FeatureCategory.Onboarding });

/**
 * Telemetry comes second: if the event tracker rejects, the feature isn't reported as performed,
 * and the promise that the caller gets rejects too.
 */
async function track(event: Event, feature: string, parameters?: EventParameters): Promise<void> {
  await eventTracker.track(event, parameters);
  trackPerformed(feature);
}

// Nothing that the user does waits for any of these.

export const onWizardStarted = (has_choice: boolean) => track(Event.WizardStarted, 'onWizardStarted', { has_choice });
export const onWizardSubscriptionListing = ({ numberOfSubs }: { numberOfSubs: number }) =>
  track(Event.WizardSubscriptionListing, 'onWizardSubscriptionListing', { number_of_subscriptions: numberOfSubs });
export const onWizardChooseWhatsMissing = () => track(Event.WizardChooseWhatsMissing, 'onWizardChooseWhatsMissing');
export const onWizardClaimIsUser = () => track(Event.WizardClaimIsUser, 'onWizardClaimIsUser');
export const onWizardClaimIsUserConfirm = () => track(Event.WizardClaimIsUserConfirm, 'onWizardClaimIsUserConfirm');
export const onWizardClaimSubmit = () => track(Event.ClaimIsUserSubmitted, 'onWizardClaimSubmit');
export const onWizardRegisterSubscriptionMissing = () =>
  track(Event.WizardRegisterSubscriptionMissing, 'onWizardRegisterSubscriptionMissing');
export const onWizardRegisterSubMissingSubmit = () =>
  track(Event.WizardRegisterSubMissingSubmit, 'onWizardRegisterSubMissingSubmit');
export const onWizardSetAsUserFromFixSubRights = () =>
  track(Event.WizardSetAsUserFromFixSubRights, 'onWizardSetAsUserFromFixSubRights');

/**
 * Without a `feature`, the event's own value serves as its name in telemetry.
 */
export function trackOnboardingScreen(event: Event, feature: string = event): void {
  eventTracker.track(event);
  trackPerformed(feature);
}

/**
 * Reports when the screen mounts, and again if `event` or `feature` changes; a plain redraw
 * reports nothing.
 */
export function useTrackOnboardingScreen(event: Event, feature?: string): void {
  useEffect(() => trackOnboardingScreen(event, feature), [event, feature]);
}

// No screen uses the ones below.

export const onWizardChangeUser = () => track(Event.WizardChangeUser, 'onWizardChangeUser');
