import { applicationId } from 'expo-application';
import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Platform } from 'react-native';

/** Whether the phone keeps a language for each app. */
export const supportsAppLocaleSettings: boolean = Number(Platform.Version) >= 33;
/** Whether notifications have a page of their own in the phone's settings. */
export const hasPushSettings: boolean = true;

export async function openAppLocaleSettings(): Promise<void> {
  await startActivityAsync(ActivityAction.APP_LOCALE_SETTINGS, { data: `package:${applicationId}` });
}

export async function openAppPushSettings(): Promise<void> {
  const extra = { 'android.provider.extra.APP_PACKAGE': applicationId };
  await startActivityAsync(ActivityAction.APP_NOTIFICATION_SETTINGS, { extra });
}
