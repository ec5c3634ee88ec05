import assert from 'node:assert/strict';
import { beforeEach, mock } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { journey, logIn } from './journey';

type Method = (...args: never[]) => unknown;

/** What the kits told their native halves: the method and what it was given, callbacks aside. */
let told: unknown[][] = [];
/** Requests that went out, with their texts. */
let sent: { method?: string; url: string; body: string }[] = [];
/** Customer care answers the whole day. */
const always = { openingTime: '00:00', closingTime: '23:59' };

beforeEach(() => {
  told = [];
  sent = [];
  mock.restoreAll();
  const send = globalThis.fetch;
  mock.method(globalThis, 'fetch', async (url: string, options: RequestInit) => {
    sent.push({ method: options.method, url, body: String(options.body ?? '') });
    if (/bugsnag\.com|visualstudio\.com/.test(url)) return new Response('');
    const response = await send(url, options);
    if (!url.includes('openingHoursChat')) return response;
    const { result } = await response.json();
    const openingHoursChat = { weekdays: always, saturday: always, sunday: always };
    return Response.json({ result: { ...result, openingHoursChat } });
  });
});

async function until(isSo: () => boolean): Promise<void> {
  for (let turn = 0; turn < 200 && !isSo(); turn++) await sleep(50);
  assert.ok(isSo(), `${isSo}\n${JSON.stringify(told)}\n${JSON.stringify(sent.slice(-5))}`);
}

/** A native half whose calls are noted. */
const noted = (methods: Record<string, Method>) =>
  Object.fromEntries(
    Object.entries(methods).map(([name, run]) => [
      name,
      (...args: never[]) => {
        told.push([name, ...JSON.parse(JSON.stringify(args.filter((arg) => typeof arg !== 'function')))]);
        return run(...args);
      },
    ]),
  );
const listening = { addListener() {}, removeListeners() {} };

const esimReady = (subscriptionId: string, title?: string) => ({
  data: { type: 'EsimReady', subscriptionId },
  notification: { title, body: '' },
});

const firebase = {
  NativeRNFBTurboApp: {
    ...listening,
    getConstants: () => ({ NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }] }),
    eventsNotifyReady() {},
    eventsAddListener() {},
    eventsRemoveListener() {},
  },
  NativeRNFBTurboMessaging: {
    getConstants: () => ({}),
    signalBackgroundMessageHandlerSet() {},
    hasPermission: async () => 1,
    getToken: async () => 'token 1',
    deleteToken: async () => {},
    getInitialNotification: async () => esimReady('1002'),
  },
  NativeRNFBTurboAnalytics: noted({
    setAnalyticsCollectionEnabled: async () => {},
    setUserId: async () => {},
    setUserProperty: async () => {},
    logEvent: async () => {},
  }),
};

journey(
  'opens the subscription that a push message is about, tells the operator of new tokens, and reports which screens are seen',
  async (phone) => {
    const tokens = () =>
      sent.filter(({ url }) => url.endsWith('/push/token')).map(({ body }) => JSON.parse(body).firebaseToken);
    // Before the login there are no messages for anybody, so the operator isn't told of this token.
    phone.emit('rnfb_messaging_token_refresh', { token: 'token 0' });
    await logIn(phone);
    // The notice that started the app was about Magnus' subscription.
    await phone.see('400 01 002');
    await until(() => tokens().length === 1);

    phone.emit('rnfb_messaging_message_received', esimReady('1001', 'Your eSIM is ready'));
    await phone.press('Your eSIM is ready');
    await phone.see('400 01 001');
    phone.emit('rnfb_messaging_notification_opened', esimReady('1003'));
    await phone.see('400 01 003');
    phone.emit('rnfb_messaging_token_refresh', { token: 'token 2' });
    await until(() => tokens().length === 2);
    assert.deepEqual(tokens(), ['token 1', 'token 2']);

    assert.deepEqual(told[0], ['setAnalyticsCollectionEnabled', true]);
    await until(() => JSON.stringify(told).includes('["logEvent","screen_view",{"screen_name":"Feed"}]'));
    phone.setAppState('background');
    await until(() => sent.some(({ url, body }) => url.includes('visualstudio') && body.includes('"name":"Feed"')));
  },
  {
    modules: firebase,
    values: { ANALYTICS_TRACK: '1', APPLICATION_INSIGHTS_INSTRUMENT_KEY: '01234567-89ab-cdef-0123-456789abcdef' },
  },
);

const openChat = ['Chat med oss', 'Chat with us'] as const;
let chatUser: { restoreId?: string } = {};
const chat = {
  RNFreshchatSdk: {
    ...listening,
    ACTION_USER_RESTORE_ID_GENERATED: 'restoreId',
    FilterType: {},
    NotificationPriority: {},
    NotificationImportance: {},
    registerForRestoreIdUpdates() {},
    getUser: (done: (user: object) => void) => done(chatUser),
    ...noted({
      init() {},
      identifyUser() {},
      setUser() {},
      setUserProperties() {},
      resetUser() {},
      showConversationsWithOptions() {},
    }),
  },
};

journey(
  'opens the chat with what is known of the customer, and restores her earlier conversation',
  async (phone) => {
    chatUser = {};
    await logIn(phone);
    await phone.press('Support');
    await phone.press(openChat, 'button');
    await until(() => told.some(([name]) => name === 'showConversationsWithOptions'));
    const [, user] = told.find(([name]) => name === 'setUser') ?? [];
    const person = { firstName: 'Ingrid', lastName: 'Solberg', email: 'ingrid.solberg@example.no', phone: '40001001' };
    assert.deepEqual(user, { ...person, phoneCountryCode: '' });
    assert.deepEqual(told.at(-1)?.[1], {
      tags: ['private'],
      filteredViewTitle: phone.isIos ? 'Channels' : 'Kanaler',
    });
    chatUser = { restoreId: 'kept' };
    phone.emit('restoreId');
    await until(() => sent.some(({ method, url }) => method === 'PUT' && url.endsWith('?restoreId=kept')));
    await phone.press(openChat, 'button');
    await until(() => told.some(([name, , restoreId]) => name === 'identifyUser' && restoreId === 'kept'));
  },
  { modules: chat, values: { FRESHCHAT_APP_ID: 'id', FRESHCHAT_APP_KEY: 'key', FRESHCHAT_DOMAIN: 'domain' } },
);

let isOnline = false;

journey(
  'a crash without a connection is reported at the next start',
  async (phone) => {
    await phone.see(['Velkommen', 'Welcome']);
    phone.emit('url', null);
    await until(() => phone.files.size === 1);
    phone.faults.splice(0);
    isOnline = true;
    phone.start();
    await until(() => sent.some(({ url }) => url.includes('bugsnag')));
    const [report] = JSON.parse(sent.find(({ url }) => url.includes('bugsnag'))?.body ?? '').events;
    assert.equal(report.unhandled, true);
    assert.equal(report.device.osName, phone.isIos ? 'ios' : 'android');
    await until(() => phone.files.size === 0);
    // By itself, the kit would ask a server of Google's whether there is a connection.
    assert.ok(!sent.some(({ url }) => url.includes('google')));
    isOnline = false;
  },
  {
    modules: {
      RNCNetInfo: {
        ...listening,
        configure() {},
        getCurrentState: async () => ({ type: 'wifi', isConnected: isOnline, details: {} }),
      },
    },
    values: { BUGSNAG_API_KEY: '0123456789abcdef0123456789abcdef', BUGSNAG_SEND_ERRORS: '1' },
  },
);
