import '../../../session/testServer';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Event, eventTracker } from '../../../foundation/analytics';
import { selfServiceApi } from '../../../session/endpointApi';
import { persistor, store } from '../../../session/store';
import { answerWith, createToken, requests } from '../../../session/testServer';
import { ApiTokens } from '../../../session/tokens';
import type { ProfileScreenProps } from '../screens';
import { ChangePasswordScreen } from './ChangePasswordScreen';

// What it keeps for later would hold up the end of the run.
afterAll(async () => {
  await Promise.all(store.dispatch(selfServiceApi.util.getRunningQueriesThunk()));
  store.dispatch(selfServiceApi.util.resetApiState());
  await new Promise(requestAnimationFrame);
});

const zeros = { x: 0, y: 0, width: 0, height: 0, top: 0, right: 0, bottom: 0, left: 0 };
const sent = () => requests.filter(({ method }) => method !== 'GET').map(({ method, url }) => `${method} ${url}`);
const check = 'POST /api/user/has-appeared-in-data-breach';
const change = 'PUT /api/user/changepassword';

it('takes a password that is easy to guess at the second press, and keeps none', async () => {
  await persistor.restored;
  await ApiTokens.set({ accessToken: createToken({}), refreshToken: 'r', expiresAt: Date.now() + 3_600_000 });
  const track = jest.spyOn(eventTracker, 'track').mockResolvedValue(undefined);
  const states: string[] = [];
  store.subscribe(() => states.push(JSON.stringify(store.getState())));
  let refusal: string | undefined = 'invalidCredentials';
  answerWith(({ url }) => {
    if (url.endsWith('breach')) return { body: { hasAppearedInDataBreach: false, numberOfOccurrences: 0 } };
    if (!url.endsWith('changepassword')) return { status: 404 };
    return refusal ? { status: 400, body: { changeUsernameAndPasswordResponse: refusal } } : {};
  });
  const onChange = jest.fn();
  const props = { navigation: {}, route: { params: { onChange } } } as unknown as ProfileScreenProps<'ChangePassword'>;
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={{ frame: zeros, insets: zeros }}>
        <ChangePasswordScreen {...props} />
      </SafeAreaProvider>
    </Provider>,
  );
  const press = () => fireEvent.press(screen.getByTestId('changePassword'));
  fireEvent.changeText(screen.getByTestId('oldPassword'), 'old secret');
  fireEvent.changeText(screen.getByTestId('newPassword'), 'my tavik secret');
  press();
  await screen.findByTestId('blacklistedPasswordWarning');
  expect(sent()).toEqual([check]);

  fireEvent.changeText(screen.getByTestId('newPassword'), 'our tavik secret');
  expect(screen.queryByTestId('blacklistedPasswordWarning')).toBeNull();
  press();
  await screen.findByTestId('blacklistedPasswordWarning');
  expect(sent()).toEqual([check, check]);

  press();
  await screen.findByTestId('oldPasswordErrorServerValidation');
  refusal = undefined;
  press();
  fireEvent.press(await screen.findByText('Continue'));
  expect(onChange).toHaveBeenCalledTimes(1);
  expect(sent()).toEqual([check, check, change, change]);
  expect(JSON.parse(requests.findLast(({ method }) => method === 'PUT')!.body)).toEqual({
    oldPassword: 'old secret',
    newPassword: 'our tavik secret',
    postponeNextPasswordCheck: false,
  });
  const events = track.mock.calls.map(([event]) => event);
  await waitFor(() => expect(events.slice(-2)).toEqual([Event.ChangePassword, Event.ChangeToBlacklistedPassword]));
  expect(states.length).toBeGreaterThan(0);
  expect(states.filter((state) => state.includes('secret'))).toEqual([]);
});
