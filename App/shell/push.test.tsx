import '@/session/testServer';
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { logger } from '@/foundation/logger';
import { addSnackbarListener, type SnackbarMessage } from '@/foundation/snackbar';
import { type PushMessage, type PushPermission, type PushService, providePush } from '@/platform/push';
import { loginSuccess, logOutSuccess } from '@/session/login/login';
import { ApiTokens } from '@/session/login/tokens';
import { setCurrentSubscriptionId } from '@/session/state/subscriptionList';
import { setPushToken } from '@/session/state/userSettings';
import { dispatch, store } from '@/session/store/store';
import { answerWith, createToken, requests } from '@/session/testServer';
import { deletePushToken, handlePushNotificationAction, withPushNotificationHandler } from './push';

/** A push service whose answers the tests choose. */
const listeners = { refresh: new Set(), opened: new Set(), message: new Set<(message: PushMessage) => void>() };
const follow = (set: Set<unknown>) => (listener: unknown) => {
  set.add(listener);
  return () => set.delete(listener);
};
const phone = {
  permission: 'authorized' as PushPermission,
  getPermission: jest.fn(async (): Promise<PushPermission> => phone.permission),
  getToken: jest.fn(async () => 'device 1'),
  deleteToken: jest.fn(async () => {}),
  getInitialNotification: jest.fn(async (): Promise<PushMessage | null> => null),
};
providePush({
  ...phone,
  requestPermission: async () => phone.permission,
  onTokenRefresh: follow(listeners.refresh),
  onNotificationOpened: follow(listeners.opened),
  onMessage: follow(listeners.message as Set<unknown>),
} as PushService);

/** The listeners come last, so that everything else has been done when they are there. */
const untilStarted = () => waitFor(() => expect(countListeners()).toBe(3));
const countListeners = () => Object.values(listeners).reduce((sum, { size }) => sum + size, 0);
const pushRequests = () => requests.filter(({ url }) => url.includes('/push/token'));
const Handled = withPushNotificationHandler(() => null);

async function logIn({ isOtpLogin = false } = {}): Promise<void> {
  const outcome = { isOtpLogin, shouldStartOnboardingWizard: false, numberOfOccurrencesOfPasswordInDataBreach: 0 };
  await ApiTokens.set({
    accessToken: createToken({ sub: 'kari' }),
    refreshToken: 'refresh1',
    idToken: 'id',
    expiresAt: Date.now() + 3_600_000,
  });
  await act(async () => dispatch(loginSuccess(outcome)));
}

const logOut = () => act(async () => dispatch(logOutSuccess({ triggerLogin: false })));

beforeEach(() => {
  phone.permission = 'authorized';
  phone.getPermission.mockClear();
  phone.getToken.mockClear();
  answerWith(() => ({ body: {} }));
  render(
    <Provider store={store}>
      <Handled />
    </Provider>,
  );
});
afterEach(logOut);

it('registers the phone after a launch notice that failed, and listens until the logout', async () => {
  phone.getInitialNotification.mockRejectedValueOnce(new Error('No service'));
  await logIn();
  await untilStarted();
  expect(pushRequests()).toMatchObject([
    { method: 'POST', body: JSON.stringify({ firebaseToken: 'device 1', refreshToken: 'refresh1' }) },
  ]);
  expect(store.getState().userSettings.pushToken).toBe('device 1');
  await logOut();
  expect(countListeners()).toBe(0);
});

it('acts on the launch notice once in a run', async () => {
  phone.getInitialNotification.mockResolvedValue({ data: { type: 'EsimReady', subscriptionId: '5' } });
  const selected = () => store.getState().subscriptionList.currentSubscriptionId;
  await logIn();
  await untilStarted();
  expect(selected()).toBe(5);
  await logOut();
  await logIn();
  await untilStarted();
  expect(selected()).toBeNull();
});

it('leaves nothing behind when the logout overtakes the registration', async () => {
  let answer = (_token: string) => {};
  phone.getToken.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await logIn();
  await waitFor(() => expect(phone.getToken).toHaveBeenCalled());
  await logOut();
  await logIn({ isOtpLogin: true });
  const readTokens = jest.spyOn(ApiTokens, 'get');
  answer('device 1');
  await waitFor(() => expect(readTokens).toHaveBeenCalled());
  await act(async () => void (await readTokens.mock.results[0]?.value));
  expect(countListeners()).toBe(0);
  expect(store.getState().userSettings.pushToken).toBeNull();
  expect(pushRequests()).toEqual([]);
});

it('fetches a token only when the one before is deleted', async () => {
  let finish = () => {};
  phone.deleteToken.mockReturnValueOnce(
    new Promise((resolve) => {
      finish = resolve;
    }),
  );
  deletePushToken();
  await logIn();
  await waitFor(() => expect(phone.getPermission).toHaveBeenCalled());
  await act(async () => {});
  expect(phone.getToken).not.toHaveBeenCalled();
  finish();
  await untilStarted();
  expect(phone.getToken).toHaveBeenCalledTimes(1);
});

it('registers without waiting for a deletion that hangs, and again when that has taken the new token along', async () => {
  let finish = () => {};
  phone.deleteToken.mockReturnValueOnce(
    new Promise((resolve) => {
      finish = resolve;
    }),
  );
  deletePushToken();
  await logIn();
  await untilStarted();
  expect(pushRequests()).toHaveLength(1);
  phone.getToken.mockResolvedValueOnce('device 2');
  finish();
  await waitFor(() => expect(store.getState().userSettings.pushToken).toBe('device 2'));
  expect(pushRequests()).toHaveLength(2);
});

it.each([
  ['takes the registration back', 200, null],
  ['tries again later when that fails', 500, 'device 1'],
])('without permission %s', async (_what, status, kept) => {
  phone.permission = 'denied';
  answerWith(({ url }) => (url.includes('/push/token') ? { status } : { body: {} }));
  dispatch(setPushToken('device 1'));
  await logIn();
  await untilStarted();
  expect(pushRequests()).toMatchObject([
    { method: 'DELETE', url: '/api/notifications/push/token?refreshToken=refresh1' },
  ]);
  expect(store.getState().userSettings.pushToken).toBe(kept);
});

it('leaves a login by one-time code alone', async () => {
  await logIn({ isOtpLogin: true });
  expect(phone.getPermission).not.toHaveBeenCalled();
});

it.each([
  [{ type: 'EsimReady', subscriptionId: '12' }, 12],
  [{ type: 'EsimReady', subscriptionId: '0' }, 3],
  [{ type: 'EsimReady', subscriptionId: '12x' }, 3],
  [{ type: 'EsimReady' }, 3],
  [{ type: 'Other', subscriptionId: '12' }, 3],
])('%j selects subscription %s', (data, selected) => {
  dispatch(setCurrentSubscriptionId(3));
  handlePushNotificationAction({ data });
  expect(store.getState().subscriptionList.currentSubscriptionId).toBe(selected);
});

it('shows a message until it is tapped, also while the phone is still being registered, and reports no text', async () => {
  const breadcrumb = jest.spyOn(logger, 'breadcrumb');
  const shown: (SnackbarMessage | null)[] = [];
  addSnackbarListener((message) => shown.push(message));
  phone.getToken.mockReturnValueOnce(new Promise(() => {}));
  await logIn();
  for (const listener of listeners.message) {
    listener({ data: { type: 'EsimReady', subscriptionId: '9' }, notification: { title: 'To Kari' } });
  }
  expect(shown).toMatchObject([{ title: 'To Kari', message: '', status: 'information' }]);
  expect(breadcrumb).toHaveBeenLastCalledWith('foreground_notification_received', expect.anything());
  expect(JSON.stringify(breadcrumb.mock.calls)).not.toContain('Kari');
  shown[0]?.action?.();
  expect(store.getState().subscriptionList.currentSubscriptionId).toBe(9);
});
