import { type CrashReporter, crashReportSettings, silentReporter } from './crashReports';
import { loadLater } from './firstScreen';

/** From this call on, errors that no code catches are reported, unless `isReported` says that they have been. */
export function startCrashReporter(isReported: (error: unknown) => boolean): CrashReporter {
  const settings = crashReportSettings();
  if (!settings) return silentReporter;
  const withKit = loadLater(async () => {
    const { default: kit } = await import('@bugsnag/browser');
    return kit.start({
      ...settings,
      autoDetectErrors: false,
      collectUserIp: false,
      generateAnonymousId: false,
      trackInlineScripts: false,
      onError(event) {
        // Leaves out the page's address, which may hold a code to log in with.
        event.request = {};
      },
    });
  });
  const reporter: CrashReporter = {
    leaveBreadcrumb: (...details) => withKit((kit) => kit.leaveBreadcrumb(...details)),
    notify: (error, prepare) => withKit((kit) => kit.notify(error as Error, prepare)),
    setUser: (...details) => withKit((kit) => kit.setUser(...details)),
  };

  function reportUncaught(error: unknown): void {
    if (isReported(error)) return;
    reporter.notify(error, (event) => {
      event.severity = 'error';
      event.unhandled = true;
    });
  }
  // For a script of another origin the browser gives no `error`, and so nothing to report.
  window.addEventListener('error', ({ error }) => error && reportUncaught(error));
  window.addEventListener('unhandledrejection', ({ reason }) => reportUncaught(reason));
  return reporter;
}
