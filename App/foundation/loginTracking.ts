import { useEffect, useRef } from 'react';
import { Event, eventTracker } from './analytics';
import { FeatureCategory, LoginFeatureType, telemetry } from './telemetry';

type LoginFeature = keyof typeof LoginFeatureType;

function tracker(feature: LoginFeature, event?: Event): () => void {
  return () => {
    if (event) eventTracker.track(event);
    telemetry.trackFeature({
      featureType: feature,
      trackingProps: { featureCategory: FeatureCategory.Login, feature },
    });
  };
}

export const trackContinueToLogin = tracker(LoginFeatureType.ContinueToLogin, Event.LoginStart);
export const trackGoToSupport = tracker(LoginFeatureType.GoToSupport);
export const trackOTPUserShownFullLoginPrompt = tracker(LoginFeatureType.OTPShownFullLoginPrompt);
export const trackOTPFullLoginPromptAction = tracker(
  LoginFeatureType.OTPFullLoginPromptAction,
  Event.ReLoginStartFromOTP,
);

/** Tracks the prompt once for as long as the screen stays mounted. */
export function useTrackOTPUserShownFullLoginPrompt(isShown: boolean): void {
  const hasTracked = useRef(false);
  useEffect(() => {
    if (!isShown || hasTracked.current) return;
    hasTracked.current = true;
    trackOTPUserShownFullLoginPrompt();
  }, [isShown]);
}

// No screen uses the ones below.

export const trackCreateANewUser = tracker(LoginFeatureType.CreateNewUser);

export const trackRegisterWithVipps = tracker(LoginFeatureType.RegisterWithVipps, Event.LoginStart);

export const trackRegisterWithBankId = tracker(LoginFeatureType.RegisterWithBankId, Event.LoginStart);

export const trackDontHaveBankIdOrVippsLogin = tracker(LoginFeatureType.DontHaveBankIdOrVippsLogin, Event.LoginStart);
