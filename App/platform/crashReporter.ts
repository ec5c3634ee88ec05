import { type CrashReporter, crashReportSettings, silentReporter } from './crashReports';
import { loadOptional } from './optional';

/** Reports from here on what no code catches, but for the errors that `isReported` knows. */
export function startCrashReporter(isReported: (error: unknown) => boolean): CrashReporter {
  const settings = crashReportSettings();
  if (!settings) return silentReporter;
  const reporter = loadOptional(() => {
    const { default: kit } = require('@bugsnag/expo') as typeof import('@bugsnag/expo');
    return kit.start({
      ...settings,
      onError: ({ unhandled, originalError }) => !(unhandled && isReported(originalError)),
    });
  });
  return reporter ?? silentReporter;
}
