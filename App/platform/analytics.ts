import { startAnalytics } from './firebase';

/** What the app needs of an event-analytics service; its calls may throw as well as reject. */
export interface AnalyticsService {
  setCollectionEnabled(enabled: boolean): Promise<void>;
  setUserId(id: string): Promise<void>;
  setUserProperty(name: string, value: string | null): Promise<void>;
  logEvent(name: string, parameters?: Record<string, unknown>): Promise<void>;
}

async function nothing(): Promise<void> {}

/** Stands in wherever no analytics service is built into the app. */
const standIn: AnalyticsService = {
  setCollectionEnabled: nothing,
  setUserId: nothing,
  setUserProperty: nothing,
  logEvent: nothing,
};

function startService(): AnalyticsService {
  const kit = startAnalytics();
  if (!kit) return standIn;
  return {
    setCollectionEnabled: (enabled) => kit.setAnalyticsCollectionEnabled(enabled),
    setUserId: (id) => kit.setUserId(id),
    setUserProperty: (name, value) => kit.setUserProperty(name, value),
    logEvent: (name, parameters) => kit.logEvent(name, parameters),
  };
}

let service = startService();

export function provideAnalytics(provided: AnalyticsService): void {
  service = provided;
}

export const analytics = (): AnalyticsService => service;
