import { startMessaging } from './firebase';
import { wasLaunchHandled } from './restart';

export interface PushMessage {
  data?: Record<string, unknown>;
  notification?: { title?: string; body?: string };
}

export type PushPermission = 'authorized' | 'provisional' | 'denied';

type Follow<T> = (listener: (value: T) => void) => () => void;

/** What the app needs of a push-messaging service. Each `on...` answers with a function that ends it. */
export interface PushService {
  getPermission(): Promise<PushPermission>;
  requestPermission(): Promise<PushPermission>;
  getToken(): Promise<string>;
  deleteToken(): Promise<void>;
  onTokenRefresh: Follow<string>;
  /** The customer has opened a notification while the app was in the background. */
  onNotificationOpened: Follow<PushMessage>;
  /** A message arrived while the app was in front. */
  onMessage: Follow<PushMessage>;
  /** The notification by which the customer has started the app. */
  getInitialNotification(): Promise<PushMessage | null>;
}

const nothingToFollow = () => () => {};
const testListeners = new Set<(message: PushMessage) => void>();

/** Stands in wherever no push service is built into the app, browsers included. */
const standIn: PushService = {
  getPermission: async () => 'denied',
  requestPermission: async () => 'denied',
  getToken: () => Promise.reject(new Error('This app has no push service')),
  async deleteToken() {},
  onTokenRefresh: nothingToFollow,
  onNotificationOpened: nothingToFollow,
  onMessage(listener) {
    testListeners.add(listener);
    return () => {
      testListeners.delete(listener);
    };
  },
  getInitialNotification: async () => null,
};

/** The kit's numbers for a permission that was given. Any other number means that it was not. */
const permissions: Record<number, PushPermission> = { 1: 'authorized', 2: 'provisional' };

function startService(): PushService {
  const kit = startMessaging();
  if (!kit) return standIn;
  return {
    getPermission: async () => permissions[await kit.hasPermission()] ?? 'denied',
    requestPermission: async () => permissions[await kit.requestPermission()] ?? 'denied',
    getToken: () => kit.getToken(),
    deleteToken: () => kit.deleteToken(),
    onTokenRefresh: (listener) => kit.onTokenRefresh(listener),
    onNotificationOpened: (listener) => kit.onNotificationOpenedApp(listener),
    onMessage: (listener) => kit.onMessage(listener),
    getInitialNotification: async () => ((await wasLaunchHandled()) ? null : kit.getInitialNotification()),
  };
}

let service = startService();

export function providePush(provided: PushService): void {
  service = provided;
}

export const push = (): PushService => service;

export const hasPushService = (): boolean => service !== standIn;

/** A message may start the app in the background, where it has nothing to do. The kit wants to be told so. */
export function ignoreBackgroundMessages(): void {
  startMessaging()?.setBackgroundMessageHandler(async () => {});
}

/** For the developer menu: acts as if a message had arrived, in builds that can't receive any. */
export function sendTestPush(message: PushMessage): void {
  for (const listener of [...testListeners]) listener(message);
}
