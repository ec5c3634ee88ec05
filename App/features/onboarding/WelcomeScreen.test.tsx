/*
 * Tests the welcome page with the real store, a fake browser and a server that answers the login's
 * first questions. The count of calls to `openAuthSessionAsync` shows how many logins got as far
 * as opening their page.
 */
import '@/session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openAuthSessionAsync } from 'expo-web-browser';
import { initLogin, logOutSuccess } from '@/session/login/login';
import { dispatch, persistor, store } from '@/session/store/store';
import { address, answerWith } from '@/session/testServer';
import { renderScreen } from '@/ui/testScreen';
import { WelcomeScreen } from './WelcomeScreen';

jest.mock('expo-web-browser', () => ({ openAuthSessionAsync: jest.fn() }));
const visitLoginPage = jest.mocked(openAuthSessionAsync);

const showWelcome = () => renderScreen(<WelcomeScreen />);
const loginButton = () => screen.getByRole('button', { name: 'Go to login' });

beforeAll(() => persistor.restored);
beforeEach(() => {
  // Clears the calls and answers of the test before, then lets the browser act as if the user
  // turned back, unless a test says otherwise.
  visitLoginPage.mockReset().mockResolvedValue({ type: 'cancel' } as never);
  // The login asks for the endpoints first. All other requests are told that the app need not be
  // upgraded.
  answerWith(({ url }) =>
    url.includes('.well-known')
      ? { body: { authorization_endpoint: `${address}id/authorization`, token_endpoint: `${address}id/token` } }
      : { body: { mustUpgrade: false } },
  );
});

it('tells why a login failed until the next one ends otherwise, and nothing when the user turned back', async () => {
  showWelcome();
  expect(visitLoginPage).not.toHaveBeenCalled();
  // Holds for one call only: the first press fails for want of a browser, the second falls back to
  // 'cancel', which must clear the message and add none.
  visitLoginPage.mockRejectedValueOnce({ code: 'ERR_WEB_BROWSER_NO_MATCHING' });
  fireEvent.press(loginButton());
  await screen.findByText('You must first install a browser on your phone to be able to log in.');

  fireEvent.press(loginButton());
  await waitFor(() => expect(screen.queryByText(/install a browser/)).not.toBeOnTheScreen());
  expect(visitLoginPage).toHaveBeenCalledTimes(2);
  expect(loginButton()).toBeEnabled();
});

it('begins the login by itself after a logout that asked for it, and no second one beside it', async () => {
  const { unmount } = showWelcome();
  await act(async () => {
    await dispatch(logOutSuccess({ triggerLogin: true }));
  });
  // Mounting anew forgets what the component itself remembered about having started, and the press
  // tries once more. Neither may lead to another login beside the running one.
  unmount();
  showWelcome();
  fireEvent.press(loginButton());
  await waitFor(() => expect(store.getState().login.triggerLogin).toBe(false));
  // A second login beside the first would have opened its page before this later one does.
  await act(async () => void (await dispatch(initLogin({ isDarkMode: false, language: 'nb-NO' }))));
  // One page from the automatic login and one from the login dispatched just above. A third call
  // would mean that two had run side by side.
  expect(visitLoginPage).toHaveBeenCalledTimes(2);
  expect(loginButton()).toBeEnabled();
});
