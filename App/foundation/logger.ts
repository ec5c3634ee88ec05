import { type CrashReporter, type Metadata, type Severity, startCrashReporter } from '../platform/crashReporter';
import { getAppInstallId } from '../platform/localStorage';
import { onUncaughtError } from '../platform/uncaughtErrors';
import { maskSecrets } from './maskSecrets';
import { isRequestError, type RequestError } from './requestErrors';

const reporter: CrashReporter = startCrashReporter();

onUncaughtError(async (error) => {
  // A failed request has been reported where it failed.
  if (isRequestError(error)) return;
  await reporter.notify(error, (event) => {
    event.severity = 'error';
    event.unhandled = true;
  });
});

const logToConsole: boolean = false;

type Method<Args extends unknown[], Result> = TypedPropertyDescriptor<(...args: Args) => Result>;

/** Shows what the decorated method is given on the console, when that is switched on above. */
export function consoleLog<Args extends unknown[], Result>(
  _target: object,
  name: string | symbol,
  descriptor: Method<Args, Result>,
): Method<Args, Result> {
  const run = descriptor.value;
  if (!logToConsole || !run) return descriptor;
  return {
    ...descriptor,
    value(...args) {
      console.log(name, ...args);
      return run.apply(this, args);
    },
  };
}

function requestMetadata({ code, message, response }: RequestError): Metadata {
  return {
    requestCode: code,
    requestMessage: message,
    ...(response && {
      responseStatus: response.status,
      responseStatusText: response.statusText,
      responseData: JSON.stringify(maskSecrets(response.data) || 'No response data'),
    }),
  };
}

export class Logger {
  breadcrumb(message: string, metadata?: Metadata): void {
    reporter.leaveBreadcrumb(message, metadata);
  }

  /** The only way for a failed HTTP request into the reports; the levels below leave those out. */
  @consoleLog
  log(error: unknown, metadata?: Metadata, severity: Severity = 'warning'): void {
    const failedRequest = isRequestError(error);
    const details = failedRequest ? { ...requestMetadata(error), ...metadata } : metadata;
    const reported = failedRequest ? { name: error.name, message: error.message, stack: error.stack } : error;
    reporter.notify(reported, (event) => {
      if (details) event.addMetadata('Error metadata', details);
      event.severity = severity;
    });
  }

  error(error: unknown, metadata?: Metadata): void {
    if (!isRequestError(error)) this.log(error, metadata, 'error');
  }

  warning(error: unknown, metadata?: Metadata): void {
    if (!isRequestError(error)) this.log(error, metadata, 'warning');
  }

  info(error: unknown, metadata?: Metadata): void {
    if (!isRequestError(error)) this.log(error, metadata, 'info');
  }
}

export const logger = new Logger();

/** Decorates a method so that each call leaves a breadcrumb first. */
export function logBreadcrumb(message: string, metadata?: Metadata) {
  return <Args extends unknown[], Result>(
    _target: object,
    _name: string | symbol,
    descriptor: Method<Args, Result>,
  ): Method<Args, Result> => {
    const run = descriptor.value;
    if (!run) return descriptor;
    return {
      ...descriptor,
      value(...args) {
        logger.breadcrumb(message, metadata);
        return run.apply(this, args);
      },
    };
  };
}

export async function setUser(name: string, email: string): Promise<void> {
  reporter.setUser(await getAppInstallId(), email, name);
}

/** Reports name the installation, never the person. */
export const setLoggerUser = (): Promise<void> => setUser('', '');
export const resetLoggerUser = setLoggerUser;
