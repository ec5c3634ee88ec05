export type Haptic = 'impactLight' | 'impactMedium' | 'notificationSuccess' | 'notificationError';

/** In a browser the app never vibrates. */
export function giveHaptic(_haptic: Haptic): void {}
