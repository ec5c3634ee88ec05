import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface AppGroupStorage extends TurboModule {
  setSubscriptionId(subscriptionId: number): Promise<void>;
  getSubscriptionId(): Promise<number>;
}

const storage = () => TurboModuleRegistry.get<AppGroupStorage>('AppGroupStorage');

/** Only builds with the native module have the home-screen widget. */
export const hasWidget = (): boolean => Boolean(storage());

/** The subscription that the home-screen widget shows; 0 for none, null where there is no widget. */
export async function getSubscriptionId(): Promise<number | null> {
  return (await storage()?.getSubscriptionId()) ?? null;
}

export async function setSubscriptionId(subscriptionId: number): Promise<void> {
  await storage()?.setSubscriptionId(subscriptionId);
}

export function resetWidgetData(): void {
  setSubscriptionId(0).catch(() => {});
}
