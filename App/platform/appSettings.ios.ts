import { Linking, Platform } from 'react-native';

export const supportsAppLocaleSettings: boolean = Number.parseInt(String(Platform.Version), 10) >= 13;
export const hasPushSettings: boolean = false;

/** Language and notifications share the app's page of the phone's settings. */
export const openAppLocaleSettings = (): Promise<void> => Linking.openSettings();
export const openAppPushSettings = openAppLocaleSettings;
