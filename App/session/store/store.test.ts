import '../testServer';
import { openAuthSessionAsync } from 'expo-web-browser';
import { NativeModules } from 'react-native';
import { addSnackbarListener, SnackbarStatus, showSnackbar } from '@/foundation/snackbar';
import { localizedStrings } from '@/localization';
import { analytics, provideAnalytics } from '@/platform/analytics';
import { type ChatService, provideChat } from '@/platform/chat';
import { JsonStorage } from '@/platform/localStorage';
import { setForbiddenNetworkError } from '../login/forbiddenNetworkError';
import { initLogin, initLogout, loginFailureText } from '../login/login';
import { ApiTokens } from '../login/tokens';
import { enhancedApi } from '../queries/generated/customer';
import { enhancedApi as subscriptionsApi } from '../queries/generated/subscriptions';
import { SUBSCRIPTIONS_LIST } from '../requests/actionTypes';
import { ApiRequestDispatcherAction } from '../requests/dispatcher';
import { addGiftingContacts } from '../state/userSettings';
import { type Answer, address, answerWith, createToken, type ReceivedRequest, requests, until } from '../testServer';
import { dispatch, persistor, store } from './store';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));

const visitLoginPage = jest.mocked(openAuthSessionAsync);

let person = '';
let claims: object = {};

/** The operator's servers, which know one person at a time. */
function operator({ url }: ReceivedRequest): Answer | Promise<Answer> {
  if (url.includes('.well-known')) {
    const endpoints = ['authorization', 'token', 'revocation', 'end_session'];
    return { body: Object.fromEntries(endpoints.map((name) => [`${name}_endpoint`, `${address}id/${name}`])) };
  }
  if (url === '/id/token') {
    const access_token = createToken({ sub: person });
    return {
      body: { access_token, refresh_token: `refresh ${person}`, id_token: createToken(claims), expires_in: 3600 },
    };
  }
  if (url === '/config/api/config') return { body: { mustUpgrade: false } };
  if (url === '/api/v2/subscriptionlist') return { body: [{ id: 1, msisdn: person }] };
  if (url === '/api/customer') return { body: { email: person } };
  return {};
}

async function logIn(name: string, idToken: object = {}): Promise<void> {
  person = name;
  claims = idToken;
  await dispatch(initLogin({ isDarkMode: false, language: 'nb-NO' }));
  await until(() => store.getState().login.isLoggedIn);
}

async function logOut(triggerLogin = false): Promise<void> {
  await dispatch(initLogout({ revokeTokens: true, triggerLogin }));
  await until(() => !store.getState().login.isLoggedIn);
}

function createGate() {
  let open = () => {};
  const opened = new Promise<void>((resolve) => {
    open = resolve;
  });
  return { open, opened };
}

const customer = enhancedApi.endpoints.getCustomer;
const list = subscriptionsApi.endpoints.getV2Subscriptionlist;

beforeAll(() => persistor.restored);

beforeEach(() => {
  answerWith(operator);
  visitLoginPage.mockImplementation(async (loginPage) => {
    const state = new URL(loginPage).searchParams.get('state');
    return { type: 'success', url: `no.tavik.app://login/callback?code=1&state=${state}` };
  });
});

afterEach(async () => {
  answerWith(operator);
  if (store.getState().login.isLoggedIn) await logOut();
});

describe('a login', () => {
  it('is shown once the configuration of the new person is there', async () => {
    let wasLoggedIn: boolean | undefined;
    answerWith((request) => {
      if (request.url.startsWith('/config/')) wasLoggedIn = store.getState().login.isLoggedIn;
      return operator(request);
    });
    await logIn('Kari', { subscription_id: 7, numberOfOccurrencesOfPasswordInDataBreach: '3' });
    const configRequest = requests.find(({ url }) => url.startsWith('/config/'));
    expect(JSON.parse(configRequest?.body ?? '')).toMatchObject({ userId: 'Kari' });
    expect(wasLoggedIn).toBe(false);
    expect(store.getState().login).toMatchObject({
      isLoggingIn: false,
      isOtpLogin: true,
      isOnboarding: false,
      hasBreachedPasswordAfterLogin: true,
      numberOfOccurrencesOfPasswordInDataBreach: 3,
    });
  });

  it('that the user leaves shows no error, one that fails does', async () => {
    visitLoginPage.mockResolvedValueOnce({ type: 'cancel' } as never);
    await dispatch(initLogin({ isDarkMode: false, language: 'nb-NO' }));
    expect(store.getState().login).toMatchObject({ isLoggingIn: false, loginError: null });
    answerWith(() => ({ status: 503 }));
    await dispatch(initLogin({ isDarkMode: false, language: 'nb-NO' }));
    expect(store.getState().login).toMatchObject({ isLoggingIn: false, loginError: expect.stringMatching(/server/) });
  });
});

it.each([
  ['authentication_failed', undefined, 'general_error'],
  ['authentication_error', 'general_error', undefined],
  ['service_configuration_fetch_error', 'network_error', 'network_error'],
  ['browser_not_found', 'browser_missing', 'browser_missing'],
  [undefined, 'general_error', 'general_error'],
] as const)('a login that fails with %s shows %s on iPhones and %s elsewhere', (code, onIphones, elsewhere) => {
  const texts = localizedStrings.LoginDialog;
  expect(loginFailureText(code, true)).toBe(onIphones && texts[onIphones]);
  expect(loginFailureText(code, false)).toBe(elsewhere && texts[elsewhere]);
});

it('keeps nothing of a login whose id token cannot be read', async () => {
  answerWith((request) =>
    request.url === '/id/token'
      ? { body: { access_token: createToken({}), refresh_token: 'r', id_token: 'garbled', expires_in: 3600 } }
      : operator(request),
  );
  await dispatch(initLogin({ isDarkMode: false, language: 'nb-NO' }));
  expect(store.getState().login).toMatchObject({ isLoggedIn: false, loginError: expect.any(String) });
  expect(await ApiTokens.hasTokens()).toBe(false);
});

describe('a logout', () => {
  it('takes its steps in order, whatever fails among them', async () => {
    const trace: string[] = [];
    const note = (step: string) => trace.push(`${step}: ${ApiTokens.accessToken ? 'tokens' : 'no tokens'}`);
    const silent = analytics();
    await logIn('Kari');
    provideAnalytics({
      ...silent,
      logEvent: async (name) => {
        note(name);
        throw new Error('blocked');
      },
      setUserProperty: () => {
        throw new Error('blocked');
      },
    });
    provideChat({
      resetUser: () => {
        note('chat');
        throw new Error('no chat');
      },
    } as Partial<ChatService> as ChatService);
    Object.assign(NativeModules.Networking, { clearCookies: () => note('cookies') });
    answerWith((request) => {
      if (request.url.startsWith('/config/')) note(`configuration for ${JSON.parse(request.body).userId}`);
      return operator(request);
    });
    // Also when another logout has not deleted the tokens yet.
    await dispatch({ type: 'login/logOutSuccess', payload: { triggerLogin: true } });
    provideAnalytics(silent);
    // Nobody waits for the last one.
    await until(() => trace.length > 3);
    expect(trace).toEqual([
      'logout: tokens',
      'chat: tokens',
      'cookies: no tokens',
      'configuration for null: no tokens',
    ]);
    expect(store.getState().login).toMatchObject({ isLoggedIn: false, triggerLogin: true });
  });

  it('that cannot revoke the tokens says so and leaves the user logged in', async () => {
    await logIn('Kari');
    answerWith(() => ({ status: 503 }));
    const snackbar = jest.fn();
    const stopListening = addSnackbarListener(snackbar);
    const press = () => dispatch(initLogout({ revokeTokens: true, triggerLogin: false }));
    await Promise.all([press(), press()]);
    const message = localizedStrings.Logout.generalError;
    expect(snackbar.mock.calls).toEqual([[expect.objectContaining({ message, status: SnackbarStatus.Error })]]);
    expect(store.getState().login).toMatchObject({ isLoggedIn: true, isLoggingOut: false });
    answerWith(operator);
    await press();
    stopListening();
    expect(snackbar).toHaveBeenLastCalledWith(null);
  });

  it('shows the next person nothing of the first, late answers included', async () => {
    const late = createGate();
    await logIn('Kari');
    dispatch(addGiftingContacts([{ msisdn: '90000000', name: 'Ola' }]));
    dispatch(setForbiddenNetworkError('otherError'));
    await dispatch(customer.initiate());
    await dispatch(list.initiate());
    expect(store.getState().subscriptionList.subscriptions).toMatchObject([{ msisdn: 'Kari' }]);

    answerWith(async (request) => {
      const answer = await operator(request);
      await late.opened;
      return answer;
    });
    const lateList = dispatch(list.initiate(undefined, { forceRefetch: true }));
    const lateCustomer = dispatch(customer.initiate(undefined, { forceRefetch: true }));
    await until(() => requests.length === 2);
    const snackbar = jest.fn();
    const stopListening = addSnackbarListener(snackbar);
    // The last request of the logout, while Kari's page still stands.
    answerWith((request) => {
      showSnackbar('Kari');
      return operator(request);
    });
    await logOut();
    stopListening();
    expect(snackbar).toHaveBeenLastCalledWith(null);
    const { login, selfServiceApi, userSettings, forbiddenNetworkError } = store.getState();
    expect(login.isLoggedIn).toBe(false);
    expect(selfServiceApi.queries).toEqual({});
    expect(userSettings.giftingContacts).toEqual([]);
    expect(forbiddenNetworkError.forbiddenType).toBeNull();

    await logIn('Ola');
    expect(await dispatch(customer.initiate()).unwrap()).toMatchObject({ email: 'Ola' });
    late.open();
    await Promise.all([lateList, lateCustomer]);
    expect(store.getState().subscriptionList).toMatchObject({ subscriptions: [], isLoading: false });
    expect(JSON.stringify(await JsonStorage.get('persist:root'))).not.toContain('90000000');
    expect(JSON.stringify(store.getState())).not.toContain('Kari');
  });
});

describe('a dispatched request', () => {
  const actionType = SUBSCRIPTIONS_LIST;
  const options = { url: 'v2/subscriptionList' };

  beforeEach(() => logIn('Kari'));

  it('settles once its outcome is in the store, and never fails', async () => {
    answerWith(() => ({ status: 500 }));
    await dispatch(new ApiRequestDispatcherAction({ actionType, options, transformError: () => 'no list' }));
    expect(store.getState().subscriptionList).toMatchObject({ isLoading: false, error: 'no list' });
  });

  it('that a reducer cannot fold counts as failed', async () => {
    answerWith(() => ({ body: { title: 'no list' } }));
    await dispatch(new ApiRequestDispatcherAction({ actionType, options }));
    expect(store.getState().subscriptionList).toMatchObject({ isLoading: false, error: expect.any(String) });
  });

  it('runs together with the others of its list', async () => {
    const both = createGate();
    answerWith(async (request) => {
      if (requests.length === 2) both.open();
      await both.opened;
      return operator(request);
    });
    const requestOf = (url: string) => ({ actionType, options: { url } });
    await dispatch(new ApiRequestDispatcherAction([requestOf('v2/subscriptionList'), requestOf('other')]));
    expect(requests).toHaveLength(2);
  });
});
