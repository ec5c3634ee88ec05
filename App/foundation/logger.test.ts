import { createCrashReporter } from '../platform/crashReporter';
import { getAppInstallId } from '../platform/localStorage';
import { Logger, logBreadcrumb, resetLoggerUser, setLoggerUser } from './logger';
import { maskSecrets } from './maskSecrets';

const sent: { url: string; event: Record<string, unknown> }[] = [];
globalThis.fetch = jest.fn(async (url: string, { body }: { body: string }) => {
  sent.push({ url, event: JSON.parse(body).events[0] });
}) as unknown as typeof fetch;

jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: { extra: { BUGSNAG_API_KEY: 'key', BUGSNAG_SEND_ERRORS: '1' } } },
}));

const logger = new Logger();

const requestError = (response?: object) =>
  Object.assign(new Error('Request failed'), { isRequestError: true, code: 'ERR_BAD_REQUEST', response });

beforeEach(() => {
  sent.length = 0;
});

it('reports a failed request with its details, secrets masked, and the caller’s own laid over them', () => {
  const data = { error: 'no', refresh_token: 'abc', order: [{ simPin: '1234', activationCode: 'LPA' }] };
  logger.log(requestError({ status: 400, statusText: 'Bad', data }), { responseStatusText: 'own' });
  expect(sent[0]?.event).toMatchObject({
    severity: 'warning',
    metaData: {
      'Error metadata': {
        requestCode: 'ERR_BAD_REQUEST',
        requestMessage: 'Request failed',
        responseStatus: 400,
        responseStatusText: 'own',
        responseData: '{"error":"no","refresh_token":"***","order":[{"simPin":"***","activationCode":"***"}]}',
      },
    },
  });
});

it('names an empty answer, and leaves the answer out where there was none', () => {
  logger.log(requestError({ status: 500, statusText: '', data: '' }));
  logger.log(requestError());
  const metadata = sent.map(({ event }) => (event.metaData as Record<string, object>)['Error metadata']);
  expect(metadata[0]).toMatchObject({ responseData: '"No response data"' });
  expect(Object.keys(metadata[1] ?? {})).toEqual(['requestCode', 'requestMessage']);
});

it.each(['error', 'warning', 'info'] as const)('%s leaves failed requests out', (level) => {
  logger[level](requestError());
  expect(sent).toHaveLength(0);
  logger[level](new TypeError('broken'));
  expect(sent[0]?.event).toMatchObject({ severity: level, metaData: {}, exceptions: [{ errorClass: 'TypeError' }] });
});

it('reports what no code catches before the app ends of it', async () => {
  const handle = ErrorUtils.getGlobalHandler();
  const reportsAtTheEnd = new Promise((resolve) => {
    ErrorUtils.setGlobalHandler(() => resolve(sent.length));
  });
  jest.isolateModules(() => require('./logger'));
  ErrorUtils.getGlobalHandler()(new TypeError('broken'), true);
  expect(await reportsAtTheEnd).toBe(1);
  expect(sent[0]?.event).toMatchObject({ severity: 'error', unhandled: true, exceptions: [{ message: 'broken' }] });
  ErrorUtils.setGlobalHandler(handle);
});

it('leaves a breadcrumb before a decorated method runs, and names the installation alone as user', async () => {
  class Actions {
    name = 'Kari';

    @logBreadcrumb('get_user', { from: 'test' })
    fail(reason: string): never {
      throw new Error(`${this.name}: ${reason}`);
    }
  }
  expect(() => new Actions().fail('gone')).toThrow('Kari: gone');
  await setLoggerUser();
  logger.error('text');
  await resetLoggerUser();
  logger.error('text');
  const user = { id: await getAppInstallId(), email: '', name: '' };
  for (const { event } of sent) {
    expect(event).toMatchObject({ user, breadcrumbs: [{ name: 'get_user', metaData: { from: 'test' } }] });
  }
  expect(sent).toHaveLength(2);
});

it.each([
  ['    at run (http://localhost/app.js:10:20)', 'run', 'http://localhost/app.js'],
  ['    at run (address at index.android.bundle:10:20)', 'run', 'index.android.bundle'],
  ['run@http://localhost/app.js:10:20', 'run', 'http://localhost/app.js'],
  ['    at http://localhost/app.js:10:20', 'anonymous', 'http://localhost/app.js'],
])('reads the stack line "%s"', (stack, method, file) => {
  const reporter = createCrashReporter({ apiKey: 'key', appVersion: '1', releaseStage: 'test', address: 'here' });
  reporter.notify({ name: 'Error', message: '', stack });
  expect(sent[0]).toMatchObject({
    url: 'here',
    event: { exceptions: [{ stacktrace: [{ method, file, lineNumber: 10, columnNumber: 20 }] }] },
  });
});

it.each([
  ['accessToken', true],
  ['PIN', true],
  ['puk1', true],
  ['code', true],
  ['newPassword', true],
  ['ssn', true],
  ['statusCode', false],
  ['postalCode', false],
  ['shipping', false],
  ['barcodes', false],
])('masks "%s": %s', (key, isMasked) => {
  expect(maskSecrets({ [key]: 'value' })).toEqual({ [key]: isMasked ? '***' : 'value' });
});

it.each([
  ['Nobody has 12099012345, or 120990 12345.', 'Nobody has ***, or ***.'],
  ['8947000000000130101', '8947000000000130101'],
])('lets no national identity number pass in "%s"', (message, masked) => {
  expect(maskSecrets({ errors: [{ message }] })).toEqual({ errors: [{ message: masked }] });
});
