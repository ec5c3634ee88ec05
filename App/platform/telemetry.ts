import { randomUUID } from 'expo-crypto';
import { AppState } from 'react-native';
import { appVersion, deviceModel, systemName, systemVersion } from './device';
import { loadLater } from './firstScreen';

export type TelemetryProperties = Partial<Record<string, string | number | boolean>>;

interface TelemetryRecord {
  name: string;
  properties: TelemetryProperties;
}

/** None of these ever throws or has to be waited for. */
export interface TelemetryClient {
  setAuthenticatedUserContext(userId: string | null): void;
  clearAuthenticatedUserContext(): void;
  trackPageView(view: TelemetryRecord): void;
  trackEvent(event: TelemetryRecord): void;
  /** Sends at once what would otherwise go with the next batch. */
  flush(): void;
  /** The tags that every record carries. */
  context: Record<string, unknown>;
}

async function loadKit(instrumentationKey: string) {
  const { ApplicationInsights } = await import('@microsoft/applicationinsights-web-basic');
  // Browsers send beacons even while the page closes. Phones have none and take ordinary requests.
  const kit = new ApplicationInsights({ instrumentationKey, isBeaconApiDisabled: false });
  AppState.addEventListener('change', (state) => state !== 'active' && kit.flush());
  return kit;
}

/** Without an instrumentation key nothing is loaded or sent. */
export function createTelemetryClient(instrumentationKey: string): TelemetryClient {
  const context: Record<string, unknown> = {
    'ai.application.ver': appVersion,
    'ai.device.roleName': 'Self Service App',
    'ai.device.model': deviceModel,
    'ai.device.osVersion': `${systemName} ${systemVersion}`,
    'ai.session.id': randomUUID(),
  };
  const withKit = instrumentationKey ? loadLater(() => loadKit(instrumentationKey)) : () => {};

  function add(kind: 'Event' | 'Pageview', { name, properties }: TelemetryRecord): void {
    const given = Object.entries(properties).filter(([, value]) => value !== undefined);
    const record = {
      name,
      baseType: `${kind}Data`,
      baseData: {
        name,
        properties: Object.fromEntries(given.map(([key, value]) => [key, String(value)])),
        startTime: new Date(),
      },
      tags: [{ ...context }],
    };
    withKit((kit) => kit.track(record));
  }

  return {
    setAuthenticatedUserContext(userId) {
      context['ai.user.authUserId'] = userId ?? undefined;
    },
    clearAuthenticatedUserContext() {
      delete context['ai.user.authUserId'];
    },
    trackPageView: (view) => add('Pageview', view),
    trackEvent: (event) => add('Event', event),
    flush: () => withKit((kit) => kit.flush()),
    context,
  };
}
