import type { ForbiddenType } from '@/foundation/requestErrors';
import '@/session/testServer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { navigationRef } from '@/foundation/navigation';
import { localizedStrings } from '@/localization';
import { setForbiddenNetworkError } from '@/session/login/forbiddenNetworkError';
import { loginSuccess } from '@/session/login/login';
import { enhancedApi as subscriptionsApi } from '@/session/queries/generated/subscriptions';
import { dispatch, store } from '@/session/store/store';
import { ForbiddenAccess } from './ForbiddenAccess';

const { message, switch_user_button, close_button } = localizedStrings.ForbiddenNetworkAccess;
const Stack = createNativeStackNavigator();
const Page = () => <Text>Page</Text>;
const refuse = (kind: ForbiddenType) => act(() => dispatch(setForbiddenNetworkError(kind)));

async function logInWithCode({ isBelow16 }: { isBelow16: boolean }) {
  const { upsertQueryData } = subscriptionsApi.util;
  const outcome = { shouldStartOnboardingWizard: false, numberOfOccurrencesOfPasswordInDataBreach: 0 };
  await act(async () => {
    await dispatch(loginSuccess({ ...outcome, isOtpLogin: true }));
    await dispatch(upsertQueryData('getV2Subscriptionlist', undefined, [{ id: 1 }] as never));
    await dispatch(upsertQueryData('getSubscriptionsBySubscriptionIdUserBelowAge16', 1, isBelow16));
  });
}

beforeEach(() => {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <ForbiddenAccess />
        <Stack.Navigator>
          <Stack.Screen name="First" component={Page} />
          <Stack.Screen name="Refused" component={Page} />
          <Stack.Screen name="KycStack" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => navigationRef.navigate('Refused'));
});

it.each([
  ['invalidUser', message.invalidUser, switch_user_button],
  ['notAllowedForSubscriptionLogins', message.otpError, localizedStrings.OTP.go_to_login],
  ['otherError', message.otherError, switch_user_button],
] as const)('tells about %s, and leaves the refused screen once the dialog has gone', async (kind, text, button) => {
  await logInWithCode({ isBelow16: false });
  jest.useFakeTimers();
  refuse(kind);
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(await screen.findByText(button)).toBeOnTheScreen();
  fireEvent.press(screen.getByText(close_button));
  expect(screen.queryByText(text)).toBeNull();
  expect(navigationRef.getCurrentRoute()?.name).toBe('Refused');
  act(() => jest.advanceTimersByTime(1000));
  expect(navigationRef.getCurrentRoute()?.name).toBe('First');
  jest.useRealTimers();
});

it('sends no child to a login that it does not have', async () => {
  await logInWithCode({ isBelow16: true });
  refuse('notAllowedForSubscriptionLogins');
  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual([close_button]);
  fireEvent.press(screen.getByText(close_button));
});

it('leaves open what the customer has to answer', () => {
  jest.useFakeTimers();
  refuse('otherError');
  act(() => navigationRef.navigate('KycStack'));
  fireEvent.press(screen.getByText(close_button));
  act(() => jest.advanceTimersByTime(1000));
  expect(navigationRef.getCurrentRoute()?.name).toBe('KycStack');
  jest.useRealTimers();
});

it('logs out for another user, who logs in at once', async () => {
  refuse('otherError');
  fireEvent.press(screen.getByText(switch_user_button));
  expect(screen.queryByText(message.otherError)).toBeNull();
  await waitFor(() => expect(store.getState().login.triggerLogin).toBe(true));
});
