import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { logger } from '@/foundation/logger';
import { popToFeed } from '@/foundation/navigation';
import { SnackbarStatus, showSnackbar } from '@/foundation/snackbar';
import { FeatureCategory, PushNotificationFeatureType, telemetry } from '@/foundation/telemetry';
import { wait } from '@/foundation/timers';
import { androidPermissions, requestPermission } from '@/platform/permissions';
import { type PushMessage, type PushPermission, push } from '@/platform/push';
import { hasOtpLogin } from '@/session/login/login';
import { ApiTokens } from '@/session/login/tokens';
import { enhancedApi } from '@/session/queries/generated/notifications';
import { setCurrentSubscriptionId } from '@/session/state/subscriptionList';
import { setPushToken } from '@/session/state/userSettings';
import { dispatch, store, useAppSelector } from '@/session/store/store';
import { isAndroid, platformVersion } from '@/ui/base/tokens';
import { readNumber } from './linkTarget';
import { reasonToHoldBack } from './questions';

const isGranted = (permission: PushPermission) => permission === 'authorized' || permission === 'provisional';

export const hasPushPermission = async (): Promise<boolean> => isGranted(await push().getPermission());

/** Since its API level 33 Android asks the customer. Before, it allows notifications without a question. */
export async function requestPushPermission(): Promise<boolean> {
  if (!isAndroid) return isGranted(await push().requestPermission());
  if (Number(platformVersion) < 33) return true;
  return (await requestPermission(androidPermissions.postNotifications)) === 'granted';
}

function selectSubscription(subscriptionId: number): void {
  dispatch(setCurrentSubscriptionId(subscriptionId));
  telemetry.setCurrentSubscriptionId(subscriptionId);
  const feature = PushNotificationFeatureType.PushNotificationCurrentSubscriptionIdChange;
  telemetry.trackFeature({
    featureType: feature,
    trackingProps: { featureCategory: FeatureCategory.Misc, feature },
  });
}

export function handlePushNotificationAction({ data }: PushMessage): void {
  if (data?.type !== 'EsimReady') return;
  const subscriptionId = readNumber(String(data.subscriptionId));
  if (subscriptionId) selectSubscription(subscriptionId);
  // If the customer has a question to answer first, that leads to the feed anyway.
  if (!reasonToHoldBack()) popToFeed();
}

let isLaunchHandled = false;

/** Acts on the notification that started the app, but only once in a run: it has nothing to do with a later login. */
export async function handleInitialNotification(): Promise<void> {
  if (isLaunchHandled) return;
  const message = await push().getInitialNotification();
  if (isLaunchHandled) return;
  isLaunchHandled = true;
  if (message) handlePushNotificationAction(message);
}

let deletion: Promise<void> = Promise.resolve();

/** Ends all notifications to this phone, as nobody is logged in on it. Never fails. */
export function deletePushToken(): Promise<void> {
  deletion = (async () => push().deleteToken())().catch((error) => logger.error(error));
  return deletion;
}

type IsCurrent = () => boolean;

async function register(pushToken: string, isCurrent: IsCurrent): Promise<void> {
  const { refreshToken } = await ApiTokens.get();
  if (!isCurrent()) return;
  dispatch(setPushToken(pushToken));
  await dispatch(
    enhancedApi.endpoints.postNotificationsPushToken.initiate(
      { firebaseToken: pushToken, refreshToken },
      { track: false },
    ),
  );
}

async function withdraw(isCurrent: IsCurrent): Promise<void> {
  const { refreshToken } = await ApiTokens.get();
  if (!isCurrent()) return;
  await dispatch(enhancedApi.endpoints.deleteNotificationsPushToken.initiate(refreshToken, { track: false })).unwrap();
  if (isCurrent()) dispatch(setPushToken(null));
}

/**
 * Registers the phone for this customer. If the deletion from before the login is still under way after three seconds,
 * it will take the new token with it: then the phone is registered once more afterwards.
 */
async function registerPhone(isCurrent: IsCurrent): Promise<void> {
  const underWay = deletion;
  const isLate = await Promise.race([underWay.then(() => false), wait(3)]);
  await register(await push().getToken(), isCurrent);
  if (isLate) {
    underWay.then(() => (isCurrent() ? registerPhone(isCurrent) : undefined)).catch((error) => logger.error(error));
  }
}

/** Tells the operator where to send this customer's notifications, or that she no longer wants any. */
async function handlePushToken(isCurrent: IsCurrent): Promise<void> {
  if (await hasPushPermission()) {
    await registerPhone(isCurrent);
  } else if (store.getState().userSettings.pushToken) {
    await withdraw(isCurrent);
  }
}

/** For reports: without the text of the message, which is the customer's own. */
const withoutText = ({ data }: PushMessage) => ({ notification: { data } });

function showMessage(message: PushMessage): void {
  logger.breadcrumb('foreground_notification_received', withoutText(message));
  const { title, body = '' } = message.notification ?? {};
  showSnackbar(body, SnackbarStatus.Information, title, 10_000, () => handlePushNotificationAction(message));
}

/** Answers with a function that ends it. */
function startPushHandling(): () => void {
  // Before anything else: a message that comes while the phone is being registered would be lost.
  const stops = [
    push().onNotificationOpened((message) => {
      logger.breadcrumb('notification_opened', withoutText(message));
      handlePushNotificationAction(message);
    }),
    push().onMessage(showMessage),
  ];
  let isRunning = true;
  const isCurrent = () => isRunning;

  async function guard(step: () => unknown): Promise<void> {
    try {
      await step();
    } catch (error) {
      if (isRunning) logger.error(error);
    }
  }

  async function start(): Promise<void> {
    await guard(handleInitialNotification);
    if (isRunning) await guard(() => handlePushToken(isCurrent));
    if (!isRunning) return;
    stops.push(
      push().onTokenRefresh((pushToken) => {
        logger.breadcrumb('push_token_refresh');
        guard(() => register(pushToken, isCurrent));
      }),
    );
  }

  guard(start);
  return () => {
    isRunning = false;
    for (const stop of stops) stop();
  };
}

/** Handles push messages while a customer is logged in, unless by a one-time code. */
export function withPushNotificationHandler<Props extends object>(Component: ComponentType<Props>) {
  return function WithPushNotificationHandler(props: Props) {
    const isLoggedIn = useAppSelector(({ login }) => login.isLoggedIn);
    const isOtpLogin = useAppSelector(({ login }) => hasOtpLogin(login));
    const start = useEffectEvent(() => (isOtpLogin ? undefined : startPushHandling()));
    useEffect(() => (isLoggedIn ? start() : undefined), [isLoggedIn]);
    return <Component {...props} />;
  };
}
