import '@/session/testServer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Event, eventTracker } from '@/foundation/analytics';
import { navigationRef } from '@/foundation/navigation';
import { localizedStrings } from '@/localization';
import { logOutSuccess } from '@/session/login/login';
import { persistor, store } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn } from '@/session/testServer';
import { doubleTapMs } from '@/ui/changes/useChange';
import { renderInNavigator } from '@/ui/testScreen';
import type { ProfileScreenProps } from '../screens';
import { ChangePasswordScreen } from './ChangePasswordScreen';

const sent = () =>
  requests.flatMap(({ method, url }) => (method !== 'GET' && /^\/api/.test(url) ? [`${method} ${url}`] : []));
const lastChange = () => JSON.parse(requests.findLast(({ method }) => method === 'PUT')!.body);
const check = 'POST /api/user/has-appeared-in-data-breach';
const change = 'PUT /api/user/changepassword';
const safe = { hasAppearedInDataBreach: false, numberOfOccurrences: 0 };

/** Lets time pass before each press, as for a customer who reads what has come up: none counts as a double tap. */
let waited = 0;
const press = () => {
  waited += doubleTapMs;
  fireEvent.press(screen.getByTestId('changePassword'));
};
const type = (password: string) => fireEvent.changeText(screen.getByTestId('newPassword'), password);

type Person = { user?: () => Answer; customer?: () => Answer | Promise<Answer> };
type Answers = Person & { check: () => Answer; change: () => Answer };

async function openScreen(answers: Answers, onChange?: () => void) {
  await persistor.restored;
  await signIn();
  jest.spyOn(performance, 'now').mockImplementation(() => Date.now() + waited);
  answerWith(({ url }) => {
    if (url.endsWith('breach')) return answers.check();
    if (url.endsWith('changepassword')) return answers.change();
    if (url.endsWith('user')) return answers.user?.() ?? { body: { fullName: 'Kari Nordmann' } };
    return answers.customer?.() ?? { status: 404 };
  });
  const props = { navigation: {}, route: { params: { onChange } } } as unknown as ProfileScreenProps<'ChangePassword'>;
  renderInNavigator(<ChangePasswordScreen {...props} />);
  fireEvent.changeText(screen.getByTestId('oldPassword'), 'old secret');
}

it('takes a password that is easy to guess at the second press, and stores no password', async () => {
  const track = jest.spyOn(eventTracker, 'track').mockResolvedValue(undefined);
  const states: string[] = [];
  store.subscribe(() => states.push(JSON.stringify(store.getState())));
  let refusal: string | undefined = 'invalidCredentials';
  const onChange = jest.fn();
  await openScreen(
    {
      check: () => ({ body: safe }),
      change: () => (refusal ? { status: 400, body: { changeUsernameAndPasswordResponse: refusal } } : {}),
    },
    onChange,
  );
  type('my tavik secret');
  press();
  await screen.findByTestId('blacklistedPasswordWarning');
  expect(sent()).toEqual([check]);

  type('our tavik secret');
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
  act(() => navigationRef.goBack());
  expect(onChange).toHaveBeenCalledTimes(2);
  expect(sent()).toEqual([check, check, change, change]);
  expect(lastChange()).toEqual({
    oldPassword: 'old secret',
    newPassword: 'our tavik secret',
    postponeNextPasswordCheck: false,
  });
  const events = track.mock.calls.map(([event]) => event);
  await waitFor(() => expect(events.slice(-2)).toEqual([Event.ChangePassword, Event.ChangeToBlacklistedPassword]));
  expect(states.length).toBeGreaterThan(0);
  expect(states.filter((state) => state.includes('secret'))).toEqual([]);
});

it('checks the next password anew, and takes none for safe without an answer', async () => {
  let answer: unknown = { hasAppearedInDataBreach: true, numberOfOccurrences: 3 };
  let status = 500;
  await openScreen({ check: () => ({ body: answer }), change: () => ({ status }) });
  type('leaked secret');
  press();
  fireEvent.press(await screen.findByTestId('useBreachedPassword'));
  await waitFor(() => expect(screen.getByTestId('changePassword')).toBeEnabled());

  type('another secret');
  answer = null;
  press();
  await screen.findByText(localizedStrings.Errors.general_error);
  expect(sent()).toEqual([check, check]);
  answer = safe;
  press();
  await screen.findByText(localizedStrings.ChangeEmail.unknown_error);
  status = 200;
  press();
  await screen.findByTestId('successfulPasswordChangeBox');
  expect(lastChange()).toMatchObject({ newPassword: 'another secret', postponeNextPasswordCheck: false });
});

const comesLate = () =>
  new Promise<Answer>((resolve) => setTimeout(resolve, 200, { body: { customerPhoneNumber: '40001001' } }));

it.each<[string, Person, string[]]>([
  ['warns of the own phone number, though it comes late', { customer: comesLate }, [check]],
  ['warns of any phone number while the own one can not be had', { customer: () => ({ status: 500 }) }, [check]],
  ['changes the password of somebody who is no customer', {}, [check, change]],
  ['changes the password of somebody whose name can not be had', { user: () => ({ status: 500 }) }, [check, change]],
])('%s', async (_, person, expected) => {
  await store.dispatch(logOutSuccess({ triggerLogin: false }));
  await openScreen({ check: () => ({ body: safe }), change: () => ({}), ...person });
  type('my 40001001');
  press();
  await screen.findByTestId(/blacklistedPasswordWarning|successfulPasswordChangeBox/);
  expect(sent()).toEqual(expected);
  screen.unmount();
});
