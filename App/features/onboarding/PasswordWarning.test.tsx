import '../../session/testServer';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Event, eventTracker } from '../../foundation/analytics';
import { loginSuccess } from '../../session/login';
import { persistor, store } from '../../session/store';
import { answerWith, createToken, requests } from '../../session/testServer';
import { ApiTokens } from '../../session/tokens';
import { PasswordWarning } from './PasswordWarning';

const zeros = { x: 0, y: 0, width: 0, height: 0, top: 0, right: 0, bottom: 0, left: 0 };
const postponed = () =>
  requests.filter(({ method, url }) => `${method} ${url}` === 'PUT /api/user/postpone-next-password-check');
const isWarned = () => store.getState().login.hasBreachedPasswordAfterLogin;

it('lets the user keep the password once the operator knows, however slow the analytics are', async () => {
  const track = jest.spyOn(eventTracker, 'track').mockReturnValue(new Promise(() => {}));
  await persistor.restored;
  await ApiTokens.set({ accessToken: createToken({}), refreshToken: 'r', expiresAt: Date.now() + 3_600_000 });
  store.dispatch(
    loginSuccess({
      isOtpLogin: false,
      shouldStartOnboardingWizard: false,
      numberOfOccurrencesOfPasswordInDataBreach: 3,
    }),
  );
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={{ frame: zeros, insets: zeros }}>
        <PasswordWarning />
      </SafeAreaProvider>
    </Provider>,
  );
  track.mockClear();
  const explanation = screen.getByLabelText('How do we know?');
  fireEvent.press(explanation);
  fireEvent.press(explanation);
  fireEvent.press(explanation);
  expect(track.mock.calls).toEqual([[Event.ExpandedDataBreachInfoWhenLoggingIn]]);

  const keep = screen.getByTestId('ignorePasswordWarning');
  answerWith(() => ({ status: 500 }));
  fireEvent.press(keep);
  await waitFor(() => expect(postponed()).toHaveLength(1));
  await waitFor(() => expect(keep).toBeEnabled());
  answerWith(() => ({}));
  expect(isWarned()).toBe(true);
  fireEvent.press(keep);
  await waitFor(() => expect(isWarned()).toBe(false));
  expect(postponed()).toMatchObject([{ body: '' }]);
});
