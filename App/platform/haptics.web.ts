export type Haptic = 'impactLight' | 'impactMedium' | 'notificationSuccess' | 'notificationError';

/** A page has nothing to knock with. */
export function giveHaptic(_haptic: Haptic): void {}
