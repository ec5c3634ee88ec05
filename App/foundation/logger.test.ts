import { getAppInstallId } from '@/platform/localStorage';
import { Logger, logBreadcrumb, resetLoggerUser, setLoggerUser } from './logger';
import { maskSecrets } from './maskSecrets';

const mockSent: { event: Record<string, unknown> }[] = [];
const sent = mockSent;

jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: { extra: { BUGSNAG_API_KEY: 'key', BUGSNAG_SEND_ERRORS: '1' } } },
}));

// The kit's client without its native parts. What it would send is kept here.
jest.mock('@bugsnag/expo', () => {
  const Client = require('@bugsnag/core/client');
  const watchErrors = require('@bugsnag/plugin-react-native-global-error-handler');
  const start = (settings: object) => {
    const client = new Client(settings, undefined, [watchErrors()]);
    client._setDelivery(() => ({
      sendEvent({ events }: { events: object[] }, onSent: () => void) {
        mockSent.push({ event: JSON.parse(JSON.stringify(events[0])) });
        onSent();
      },
    }));
    return client;
  };
  return { __esModule: true, default: { start } };
});

const logger = new Logger();

const requestError = (response?: object) =>
  Object.assign(new Error('Request failed'), { isRequestError: true, code: 'ERR_BAD_REQUEST', response });

beforeEach(() => {
  sent.length = 0;
});

it('reports a failed request with its details, secrets masked, and the caller’s own laid over them', () => {
  const data = { error: 'no', refresh_token: 'abc', order: [{ simPin: '1234', activationCode: 'LPA' }] };
  const error = Object.assign(requestError({ status: 400, statusText: 'Bad', data }), {
    stack: 'at send (app.js:1:2)',
  });
  logger.log(error, { responseStatusText: 'own' });
  expect(sent[0]?.event).toMatchObject({
    severity: 'warning',
    exceptions: [{ message: 'Request failed', stacktrace: [{ method: 'send', file: 'app.js' }] }],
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
  const answer = { status: 400, data: { refresh_token: 'abc' } };
  logger[level](answer);
  logger[level](new Error('Try again', { cause: answer }));
  expect(sent).toHaveLength(0);
  logger[level](new TypeError('broken'));
  expect(sent[0]?.event).toMatchObject({ severity: level, metaData: {}, exceptions: [{ errorClass: 'TypeError' }] });
});

it('reports uncaught errors before they end the app, but not failed requests, which have a report already', () => {
  const handle = ErrorUtils.getGlobalHandler();
  const reportsAtTheEnd: number[] = [];
  ErrorUtils.setGlobalHandler(() => reportsAtTheEnd.push(sent.length));
  jest.isolateModules(() => require('./logger'));
  ErrorUtils.getGlobalHandler()(new TypeError('broken'), true);
  ErrorUtils.getGlobalHandler()(requestError(), true);
  ErrorUtils.setGlobalHandler(handle);
  expect(reportsAtTheEnd).toEqual([1, 1]);
  expect(sent[0]?.event).toMatchObject({ severity: 'error', unhandled: true, exceptions: [{ message: 'broken' }] });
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
  ['accessToken', true],
  ['PIN', true],
  ['puk1', true],
  ['code', true],
  ['newPassword', true],
  ['ssn', true],
  ['otac', true],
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
