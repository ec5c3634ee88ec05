import { startCrashReporter } from '@/platform/crashReporter';
import type { Metadata, Severity } from '@/platform/crashReports';
import { getAppInstallId } from '@/platform/localStorage';
import { maskSecrets } from './maskSecrets';
import { isRequestError, type RequestError } from './requestErrors';

/**
 * Whether the error is a failed request, or was caused by one. These are reported where they fail, with their secrets
 * masked. A second report would hold the operator's whole answer, unmasked.
 */
function isReported(error: unknown): boolean {
  if (typeof error !== 'object' || error === null) return false;
  return isRequestError(error) || (error instanceof Error ? isReported(error.cause) : 'status' in error);
}

const reporter = startCrashReporter(isReported);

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

/** The error of a failed request holds all that was sent, tokens included. This is one for the report, without that. */
const withoutRequest = ({ name, message, stack }: RequestError) => Object.assign(new Error(message), { name, stack });

export class Logger {
  breadcrumb(message: string, metadata?: Metadata): void {
    reporter.leaveBreadcrumb(message, metadata);
  }

  /** The only way for a failed HTTP request into the reports; the levels below leave those out. */
  @consoleLog
  log(error: unknown, metadata?: Metadata, severity: Severity = 'warning'): void {
    const failedRequest = isRequestError(error);
    const details = failedRequest ? { ...requestMetadata(error), ...metadata } : metadata;
    reporter.notify(failedRequest ? withoutRequest(error) : error, (event) => {
      if (details) event.addMetadata('Error metadata', details);
      event.severity = severity;
    });
  }

  error(error: unknown, metadata?: Metadata): void {
    if (!isReported(error)) this.log(error, metadata, 'error');
  }

  warning(error: unknown, metadata?: Metadata): void {
    if (!isReported(error)) this.log(error, metadata, 'warning');
  }

  info(error: unknown, metadata?: Metadata): void {
    if (!isReported(error)) this.log(error, metadata, 'info');
  }
}

export const logger = new Logger();

export async function setUser(name: string, email: string): Promise<void> {
  reporter.setUser(await getAppInstallId(), email, name);
}

/** Reports name the installation, never the person. */
export const setLoggerUser = (): Promise<void> => setUser('', '');
export const resetLoggerUser = setLoggerUser;

// No screen uses the ones below.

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
