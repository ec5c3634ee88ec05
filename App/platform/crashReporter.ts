import { type CrashReporter, crashReportSettings, silentReporter } from './crashReports';
// Has to come before the kit, which watches the connection by the same library: without the settings in `network`, that
// sends a test request to an outside host each minute.
import './network';
import { loadOptional } from './optional';

/** From this call on, errors that no code catches are reported, unless `isReported` says that they have been. */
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
