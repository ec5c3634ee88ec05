import { buildValue } from './build';

export type Severity = 'error' | 'warning' | 'info';
export type Metadata = Record<string, unknown>;

export interface CrashEvent {
  severity: Severity;
  /** Whether no code caught the error. */
  unhandled: boolean;
  addMetadata(tab: string, metadata: Metadata): void;
}

/** None of these ever throws. */
export interface CrashReporter {
  leaveBreadcrumb(message: string, metadata?: Metadata): void;
  notify(error: unknown, prepare: (event: CrashEvent) => void): void;
  setUser(id: string, email: string, name: string): void;
}

export const silentReporter: CrashReporter = { leaveBreadcrumb() {}, notify() {}, setUser() {} };

/** Nothing unless the build has a key and is told to send. */
export function crashReportSettings() {
  const apiKey = buildValue('BUGSNAG_API_KEY');
  if (!apiKey || buildValue('BUGSNAG_SEND_ERRORS') !== '1') return undefined;
  return {
    apiKey,
    appVersion: buildValue('BUGSNAG_VERSION'),
    releaseStage: buildValue('BUGSNAG_RELEASE_STAGE'),
    // Only what the app itself tells. The kit's own breadcrumbs would send along every address and every line of the
    // console.
    enabledBreadcrumbTypes: ['manual' as const],
    autoTrackSessions: false,
    logger: null,
  };
}
