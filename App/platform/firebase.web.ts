import type { Analytics } from '@react-native-firebase/analytics';
import type { Messaging } from '@react-native-firebase/messaging';

export const startAnalytics = (): Analytics | undefined => undefined;
export const startMessaging = (): Messaging | undefined => undefined;
