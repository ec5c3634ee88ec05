import { randomUUID } from 'expo-crypto';
import { appVersion, deviceModel, systemName, systemVersion } from './device';

export type TelemetryProperties = Partial<Record<string, string | number | boolean>>;

interface TelemetryRecord {
  name: string;
  properties: TelemetryProperties;
}

/** None of these ever fails or is waited for. */
export interface TelemetryClient {
  setAuthenticatedUserContext(userId: string | null): void;
  clearAuthenticatedUserContext(): void;
  trackPageView(view: TelemetryRecord): void;
  trackEvent(event: TelemetryRecord): void;
  /** Sends at once what still waits for company. */
  flush(): void;
  /** The tags that every record carries. */
  context: Record<string, unknown>;
}

const address = 'https://dc.services.visualstudio.com/v2/track';
const batchMs = 2000;

/**
 * Talks to the service itself, which takes plain JSON: its own library is heavier than the rest of start-up. Without an
 * instrumentation key nothing is sent.
 */
export function createTelemetryClient(instrumentationKey: string): TelemetryClient {
  const context: Record<string, unknown> = {
    'ai.application.ver': appVersion,
    'ai.device.roleName': 'Self Service App',
    'ai.device.model': deviceModel,
    'ai.device.osVersion': `${systemName} ${systemVersion}`,
    'ai.session.id': randomUUID(),
  };
  const waiting: object[] = [];

  function add(kind: 'Event' | 'Pageview', { name, properties }: TelemetryRecord): void {
    if (!instrumentationKey) return;
    const given = Object.entries(properties).filter(([, value]) => value !== undefined);
    const texts = Object.fromEntries(given.map(([key, value]) => [key, String(value)]));
    waiting.push({
      name: `Microsoft.ApplicationInsights.${instrumentationKey.replaceAll('-', '')}.${kind}`,
      time: new Date().toISOString(),
      iKey: instrumentationKey,
      tags: { ...context },
      data: { baseType: `${kind}Data`, baseData: { ver: 2, name, properties: texts } },
    });
  }

  function flush(): void {
    if (!waiting.length) return;
    const body = JSON.stringify(waiting.splice(0));
    const headers = { 'Content-Type': 'application/json' };
    fetch(address, { method: 'POST', headers, body, keepalive: true }).catch(() => {});
  }

  return {
    setAuthenticatedUserContext(userId) {
      context['ai.user.authUserId'] = userId ?? undefined;
    },
    clearAuthenticatedUserContext() {
      delete context['ai.user.authUserId'];
    },
    trackPageView(view) {
      add('Pageview', view);
      setTimeout(flush, batchMs);
    },
    trackEvent: (event) => add('Event', event),
    flush,
    context,
  };
}
