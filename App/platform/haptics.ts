import { ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync } from 'expo-haptics';

const effects = {
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
};
export type Haptic = keyof typeof effects;

/** A short knock that the hand feels; a phone that can't give it stays still. */
export function giveHaptic(haptic: Haptic): void {
  effects[haptic]().catch(() => {});
}
