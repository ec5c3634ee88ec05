import '../../../session/testServer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Event, eventTracker } from '../../../foundation/analytics';
import { persistor, store } from '../../../session/store';
import { answerWith, requests, signIn } from '../../../session/testServer';
import { renderScreen } from '../../../ui/testScreen';
import type { ProfileScreenProps } from '../screens';
import { ChangePasswordScreen } from './ChangePasswordScreen';

const sent = () => requests.filter(({ method }) => method !== 'GET').map(({ method, url }) => `${method} ${url}`);
const check = 'POST /api/user/has-appeared-in-data-breach';
const change = 'PUT /api/user/changepassword';

it('takes a password that is easy to guess at the second press, and keeps none', async () => {
  await persistor.restored;
  await signIn();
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
  renderScreen(<ChangePasswordScreen {...props} />);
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
