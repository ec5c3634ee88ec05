import { type CrashReporter, crashReportSettings, silentReporter } from './crashReports';
// Has to come before the kit, which watches the connection, too: until `network` has set it up, that sends a test
// request to an outside host each minute.
import './network';
import { loadOptional } from './optional';

/** From this call on, errors that no code catches are reported, except those that `isReported` knows from elsewhere. */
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
