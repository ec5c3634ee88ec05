/** Only iPhones have the home-screen widget. */
export const hasWidget = (): boolean => false;

export async function getSubscriptionId(): Promise<number | null> {
  return null;
}

export async function setSubscriptionId(_subscriptionId: number): Promise<void> {}

export function resetWidgetData(): void {}
