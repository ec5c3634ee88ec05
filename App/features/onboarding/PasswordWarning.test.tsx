/*
 * Plays through the warning against the test server and the real store: opening the explanation, a
 * failed attempt to keep the password, then one that succeeds. The warning lives in the store, so
 * `isWarned` tells whether the user has been let through.
 */
import '@/session/testServer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Event, eventTracker } from '@/foundation/analytics';
import { loginSuccess } from '@/session/login/login';
import { persistor, store } from '@/session/store/store';
import { answerWith, requests, signIn } from '@/session/testServer';
import { renderInNavigator } from '@/ui/testScreen';
import { PasswordWarning } from './PasswordWarning';

const postponed = () =>
  requests.filter(({ method, url }) => `${method} ${url}` === 'PUT /api/user/postpone-next-password-check');
const isWarned = () => store.getState().login.hasBreachedPasswordAfterLogin;

it('lets the user keep the password once the operator knows, however slow the analytics are', async () => {
  // This promise never settles. If keeping the password waited for the tracking, the request would
  // never be sent and the test would time out.
  const track = jest.spyOn(eventTracker, 'track').mockReturnValue(new Promise(() => {}));
  await persistor.restored;
  await signIn();
  await store.dispatch(
    loginSuccess({
      isOtpLogin: false,
      shouldStartOnboardingWizard: false,
      numberOfOccurrencesOfPasswordInDataBreach: 3,
    }),
  );
  renderInNavigator(<PasswordWarning />);
  track.mockClear();
  const explanation = screen.getByLabelText('How do we know?');
  // Three presses open, close and open the row again, yet only one event may come of it.
  fireEvent.press(explanation);
  fireEvent.press(explanation);
  fireEvent.press(explanation);
  expect(track.mock.calls).toEqual([[Event.ExpandedDataBreachInfoWhenLoggingIn]]);

  const keep = screen.getByTestId('ignorePasswordWarning');
  answerWith(() => ({ status: 500 }));
  fireEvent.press(keep);
  await waitFor(() => expect(postponed()).toHaveLength(1));
  await screen.findByText(/Something went wrong|error/i);
  await waitFor(() => expect(keep).toBeEnabled());
  answerWith(() => ({}));
  // The failed request must leave the warning standing; only the answer to the next press lifts
  // it.
  expect(isWarned()).toBe(true);
  fireEvent.press(keep);
  await waitFor(() => expect(isWarned()).toBe(false));
  expect(postponed()).toMatchObject([{ body: '' }]);
});
