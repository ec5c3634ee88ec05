import { useEffect, useRef } from 'react';
import { setUserProperty, trackSubscriptionStatistics, UserPropertiesBag } from '../foundation/analytics';
import { logger } from '../foundation/logger';
import {
  getSubscriptionRole,
  trackAutoSelectedSubscription,
  trackSelectedSubscriptionChanged,
} from '../foundation/screenTracking';
import { findSubscriptionById } from '../foundation/subscriptions';
import { telemetry } from '../foundation/telemetry';
import { setUserPropertiesForAnalytics } from '../session/analyticsUser';
import type { SubscriptionList } from '../session/state/subscriptionList';
import { getUserId } from '../session/tokens';
import { useIsScreenReaderEnabled } from '../ui/base/appearance';

export interface Session {
  isLoggedIn: boolean;
  isOtpLogin: boolean;
  subscriptionList: SubscriptionList;
}

export const selectedRole = ({ subscriptions, currentSubscriptionId }: SubscriptionList) =>
  getSubscriptionRole(findSubscriptionById(subscriptions, currentSubscriptionId));

/** Tells the services who uses the app and which subscription is looked at, as the session goes on. */
async function trackSession(before: Session, current: () => Session): Promise<void> {
  if (current().isLoggedIn) {
    telemetry.setUserId(getUserId).catch((error) => logger.info(error));
    await setUserPropertiesForAnalytics(current().isOtpLogin);
  }
  const { isLoggedIn, subscriptionList } = current();
  const { subscriptions, currentSubscriptionId } = subscriptionList;
  const hasLoaded = before.subscriptionList.isLoading && !subscriptionList.isLoading;
  if (isLoggedIn === before.isLoggedIn && hasLoaded && subscriptions) await trackSubscriptionStatistics(subscriptions);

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
    trackSession(before, () => latest.current).catch((error) => logger.info(error));
  });
}

export function useScreenReaderTracking(): void {
  const isOn = useIsScreenReaderEnabled();
  useEffect(() => {
    setUserProperty(UserPropertiesBag.UsesScreenReader, isOn ? 'yes' : 'no').catch((error) => logger.info(error));
  }, [isOn]);
}
