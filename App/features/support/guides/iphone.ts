/** From a version such as "16.4". */
const getMajorVersion = (systemVersion: string): number => Number.parseInt(systemVersion, 10);

/** From a model such as "iPhone14,5"; an iPad has none. */
const getModelNumber = (modelId: string | null | undefined): number =>
  Number.parseInt((modelId ?? '').replace('iPhone', ''), 10);

const firstWithNewSettings = 7;
export const hasNewSettings = (modelId: string | null | undefined): boolean =>
  getModelNumber(modelId) >= firstWithNewSettings;

const firstWithVolte = 14;
export const needsUpgradeForVolte = (systemVersion: string): boolean => getMajorVersion(systemVersion) < firstWithVolte;
