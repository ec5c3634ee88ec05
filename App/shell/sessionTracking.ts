import { useEffect, useRef } from 'react';
import { setUserProperty, trackSubscriptionStatistics, UserPropertiesBag } from '@/foundation/analytics';
import { logger } from '@/foundation/logger';
import {
  getSubscriptionRole,
  trackAutoSelectedSubscription,
  trackSelectedSubscriptionChanged,
} from '@/foundation/screenTracking';
import { findSubscriptionById } from '@/foundation/subscriptions';
import { telemetry } from '@/foundation/telemetry';
import { getUserId } from '@/session/login/tokens';
import type { SubscriptionList } from '@/session/state/subscriptionList';
import { setUserPropertiesForAnalytics } from '@/session/store/analyticsUser';
import { useIsScreenReaderEnabled } from '@/ui/base/appearance';

export interface Session {
  isLoggedIn: boolean;
  isOtpLogin: boolean;
  subscriptionList: SubscriptionList;
}

export const selectedRole = ({ subscriptions, currentSubscriptionId }: SubscriptionList) =>
  getSubscriptionRole(findSubscriptionById(subscriptions, currentSubscriptionId));

/** Tells the services who uses the app and which subscription is looked at, as the session goes on. */
function trackSession(before: Session, { isLoggedIn, isOtpLogin, subscriptionList }: Session): void {
  const ignore = (error: unknown) => logger.info(error);
  if (isLoggedIn) {
    telemetry.setUserId(getUserId).catch(ignore);
    setUserPropertiesForAnalytics(isOtpLogin).catch(ignore);
  }
  const { subscriptions, currentSubscriptionId } = subscriptionList;
  const hasLoaded = before.subscriptionList.isLoading && !subscriptionList.isLoading && !subscriptionList.error;
  if (isLoggedIn === before.isLoggedIn && hasLoaded) trackSubscriptionStatistics(subscriptions).catch(ignore);

  const previousId = before.subscriptionList.currentSubscriptionId;
  if (!currentSubscriptionId || currentSubscriptionId === previousId) return;
  const track = previousId ? trackSelectedSubscriptionChanged : trackAutoSelectedSubscription;
  track({ subscriptionRole: selectedRole(subscriptionList) });
}

export function useSessionTracking(session: Session): void {
  const latest = useRef(session);
  useEffect(() => {
    const before = latest.current;
    latest.current = session;
    trackSession(before, session);
  });
}

export function useScreenReaderTracking(): void {
  const isOn = useIsScreenReaderEnabled();
  useEffect(() => {
    setUserProperty(UserPropertiesBag.UsesScreenReader, isOn ? 'yes' : 'no').catch((error) => logger.info(error));
  }, [isOn]);
}
