import type { Analytics } from '@react-native-firebase/analytics';
import type { Messaging } from '@react-native-firebase/messaging';
import { TurboModuleRegistry } from 'react-native';
import { loadOptional } from './optional';

/** Whether the build has Firebase and its configuration file for this phone. */
function isConfigured(): boolean {
  if (!TurboModuleRegistry.get('NativeRNFBTurboApp')) return false;
  const { getApps } = require('@react-native-firebase/app') as typeof import('@react-native-firebase/app');
  return getApps().length > 0;
}

export const startAnalytics = (): Analytics | undefined =>
  loadOptional(() => {
    if (!isConfigured()) return undefined;
    const kit = require('@react-native-firebase/analytics') as typeof import('@react-native-firebase/analytics');
    return kit.getAnalytics();
  });

export const startMessaging = (): Messaging | undefined =>
  loadOptional(() => {
    if (!isConfigured()) return undefined;
    const kit = require('@react-native-firebase/messaging') as typeof import('@react-native-firebase/messaging');
    return kit.getMessaging();
  });
