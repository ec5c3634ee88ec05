import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from 'expo-haptics';

const effects = {
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
};
export type Haptic = keyof typeof effects;

/** Makes the phone vibrate for a moment. Does nothing on one that can't. */
export function giveHaptic(haptic: Haptic): void {
  effects[haptic]().catch(() => {});
}
