import { type CrashReporter, crashReportSettings, silentReporter } from './crashReports';
import { loadLater } from './firstScreen';

/** Reports from here on what no code catches, but for the errors that `isReported` knows. */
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
        // The page's address may hold a code to sign in with.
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
  // Scripts of other origins keep their errors to themselves.
  window.addEventListener('error', ({ error }) => error && reportUncaught(error));
  window.addEventListener('unhandledrejection', ({ reason }) => reportUncaught(reason));
  return reporter;
}
