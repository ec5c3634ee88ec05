/** Browsers keep their settings to themselves. */
export const supportsAppLocaleSettings: boolean = false;
export const hasPushSettings: boolean = false;

export async function openAppLocaleSettings(): Promise<void> {}
export async function openAppPushSettings(): Promise<void> {}
