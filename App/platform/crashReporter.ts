import { type CrashReporter, crashReportSettings, silentReporter } from './crashReports';
// Before the kit, which watches the connection as well: by default that asks an outside host each minute.
import './network';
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
