export type TelemetryProperties = Partial<Record<string, string | number | boolean>>;

export interface TelemetryItem {
  tags?: Record<string, unknown>;
}

/** What the app needs of a telemetry client. */
export interface TelemetryClient {
  addTelemetryInitializer(initialize: (item: TelemetryItem) => void): void;
  setAuthenticatedUserContext(userId: string | null, accountId: undefined, storeInCookie: boolean): void;
  clearAuthenticatedUserContext(): void;
  trackPageView(view: { name: string; properties: TelemetryProperties }): void;
  trackEvent(event: { name: string; properties: TelemetryProperties }): void;
  flush(): void;
  context: unknown;
}

export type TelemetryClientMaker = (instrumentationKey: string) => TelemetryClient;

function nothing(): void {}

/** Stands in without an instrumentation key, and wherever no telemetry service is built into the app. */
const silentClient: TelemetryClient = {
  addTelemetryInitializer: nothing,
  setAuthenticatedUserContext: nothing,
  clearAuthenticatedUserContext: nothing,
  trackPageView: nothing,
  trackEvent: nothing,
  flush: nothing,
  context: undefined,
};

let makeClient: TelemetryClientMaker = () => silentClient;

/** The maker answers with a client that is loaded and knows the device it runs on. */
export function provideTelemetry(maker: TelemetryClientMaker): void {
  makeClient = maker;
}

export function createTelemetryClient(instrumentationKey: string): TelemetryClient {
  return instrumentationKey ? makeClient(instrumentationKey) : silentClient;
}
