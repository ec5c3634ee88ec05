import { buildValue } from './build';
import { platformName, systemName, systemVersion } from './device';

export type Severity = 'error' | 'warning' | 'info';
export type Metadata = Record<string, unknown>;

export interface CrashEvent {
  severity: Severity;
  /** Whether no code caught the error. */
  unhandled: boolean;
  addMetadata(tab: string, metadata: Metadata): void;
}

/** None of these ever fails. */
export interface CrashReporter {
  leaveBreadcrumb(message: string, metadata?: Metadata): void;
  /** Settles when the report is out or lost; only the end of the app waits for that. */
  notify(error: unknown, prepare?: (event: CrashEvent) => void): Promise<void>;
  setUser(id: string, email: string, name: string): void;
}

export interface CrashReporterSettings {
  apiKey: string;
  appVersion: string;
  releaseStage: string;
  address: string;
}

const silent: CrashReporter = { leaveBreadcrumb() {}, async notify() {}, setUser() {} };

const keptBreadcrumbs = 25;

/** Reads the stack lines of Chrome and Hermes ("at run (file:1:2)") and of Safari and Firefox ("run@file:1:2"). */
function stackFrames(stack: string) {
  return stack.split('\n').flatMap((line) => {
    const match = line.match(/^\s*(?:at )?(.*?)[\s@]*\(?(?:address at )?([^\s()@]+):(\d+):(\d+)\)?$/);
    if (!match) return [];
    const [, method, file, lineNumber, columnNumber] = match;
    return [
      { method: method || 'anonymous', file, lineNumber: Number(lineNumber), columnNumber: Number(columnNumber) },
    ];
  });
}

function describeError(error: unknown) {
  const { name, message, stack } = (typeof error === 'object' && error ? error : {}) as Partial<Error>;
  return {
    errorClass: name || 'Error',
    message: message ?? String(error),
    stacktrace: stackFrames(stack ?? ''),
    type: 'browserjs',
  };
}

/** Talks to the reporting service itself, which takes plain JSON: its own library is heavier than the rest of start-up. */
export function createCrashReporter({
  apiKey,
  appVersion,
  releaseStage,
  address,
}: CrashReporterSettings): CrashReporter {
  const breadcrumbs: { timestamp: string; name: string; type: 'manual'; metaData: Metadata }[] = [];
  let user = {};

  async function send(error: unknown, prepare?: (event: CrashEvent) => void): Promise<void> {
    const metaData: Record<string, Metadata> = {};
    const event: CrashEvent = {
      severity: 'warning',
      unhandled: false,
      addMetadata: (tab, metadata) => {
        metaData[tab] = { ...metaData[tab], ...metadata };
      },
    };
    prepare?.(event);
    const body = JSON.stringify({
      apiKey,
      payloadVersion: '4',
      notifier: { name: 'Tavik app', version: appVersion, url: 'https://www.tavik.example/' },
      events: [
        {
          exceptions: [describeError(error)],
          severity: event.severity,
          unhandled: event.unhandled,
          severityReason: { type: event.unhandled ? 'unhandledException' : 'userCallbackSetSeverity' },
          breadcrumbs,
          metaData,
          user,
          app: { version: appVersion, releaseStage, type: platformName },
          device: { osName: systemName, osVersion: systemVersion, time: new Date().toISOString() },
        },
      ],
    });
    await fetch(address, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        'Bugsnag-Api-Key': apiKey,
        'Bugsnag-Payload-Version': '4',
        'Bugsnag-Sent-At': new Date().toISOString(),
      },
      body,
    });
  }

  return {
    leaveBreadcrumb(name, metaData = {}) {
      breadcrumbs.push({ timestamp: new Date().toISOString(), name, type: 'manual', metaData });
      if (breadcrumbs.length > keptBreadcrumbs) breadcrumbs.shift();
    },
    notify: (error, prepare) => send(error, prepare).catch(() => {}),
    setUser(id, email, name) {
      user = { id, email, name };
    },
  };
}

/** Silent unless the build has a key and is told to send. */
export function startCrashReporter(): CrashReporter {
  const apiKey = buildValue('BUGSNAG_API_KEY');
  if (!apiKey || buildValue('BUGSNAG_SEND_ERRORS') !== '1') return silent;
  return createCrashReporter({
    apiKey,
    appVersion: buildValue('BUGSNAG_VERSION'),
    releaseStage: buildValue('BUGSNAG_RELEASE_STAGE'),
    address: 'https://notify.bugsnag.com/',
  });
}
