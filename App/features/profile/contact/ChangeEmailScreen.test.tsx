import '@/session/testServer';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { localizedStrings } from '@/localization';
import { setBankIdToken } from '@/session/login/bankId';
import { logOutSuccess } from '@/session/login/login';
import { enhancedApi } from '@/session/queries/generated/user';
import { persistor, store } from '@/session/store/store';
import { type Answer, answerWith, requests, signIn } from '@/session/testServer';
import { letDoubleTapPass } from '@/ui/changes/doubleTap.fixture';
import { renderInNavigator } from '@/ui/testScreen';
import type { ProfileScreenProps } from '../screens';
import { ChangeEmailScreen } from './ChangeEmailScreen';

const login = '/api/user/changeemail';
const contact = '/api/customer/change-email';
const sent = () => requests.flatMap(({ method, url }) => (method === 'POST' && /^\/api/.test(url) ? [url] : []));

const loginEmail = () => enhancedApi.endpoints.getUser.select()(store.getState()).data?.email;

async function changeEmail() {
  fireEvent.changeText(await screen.findByTestId('changeEmail'), 'new@x.no');
  fireEvent.changeText(screen.getByTestId('password'), 'secret');
  fireEvent.press(screen.getByTestId('confirmButton'));
}

beforeEach(async () => {
  await persistor.restored;
  await store.dispatch(logOutSuccess({ triggerLogin: false }));
  await signIn();
  store.dispatch(setBankIdToken({ bankIDAccessToken: 'proof', expiresIn: Date.now() + 3_600_000 }));
});

const open = () =>
  renderInNavigator(<ChangeEmailScreen {...({ navigation: {} } as ProfileScreenProps<'ChangeEmail'>)} />);

it('finishes a change made by half, though the operator still shows the old e-mail', async () => {
  let status = 500;
  answerWith(({ method, url }) => {
    if (method === 'GET') return { body: { email: 'old@x.no' } };
    return url.endsWith('customer/change-email') ? { status } : {};
  });
  open();
  await changeEmail();
  await screen.findByText(localizedStrings.ChangeEmail.unknown_error);
  status = 200;
  fireEvent.press(screen.getByTestId('confirmButton'));
  await screen.findByTestId('changeEmailSuccessWindow');
  expect(sent()).toEqual([login, contact, contact]);
  screen.unmount();
});

it('counts a change whose answer was lost as made once the operator shows it', async () => {
  let email = 'old@x.no';
  answerWith(({ method }) => {
    if (method === 'GET') return { body: { email } };
    email = 'new@x.no';
    return { status: 504 };
  });
  open();
  await changeEmail();
  await screen.findByText(localizedStrings.ChangeEmail.unanswered);
  await waitFor(() => expect(loginEmail()).toBe(email));
  letDoubleTapPass();
  fireEvent.press(screen.getByTestId('confirmButton'));
  await screen.findByTestId('changeEmailSuccessWindow');
  expect(sent()).toEqual([login]);
  screen.unmount();
});

it.each<[string, Answer, string[]]>([
  ['a customer', { body: { email: 'old@x.no' } }, [login, contact]],
  ['somebody else', { status: 404 }, [login]],
])('changes nothing for %s before it knows whether she is a customer', async (_, answer, expected) => {
  let answerLate = (_customer: Answer) => {};
  let customer: Answer | Promise<Answer> = { status: 500 };
  answerWith(({ method, url }) => {
    if (method === 'POST') return {};
    return url.endsWith('customer') ? customer : { body: { email: 'old@x.no' } };
  });
  open();
  const retry = await screen.findByText(localizedStrings.Commons.try_again);
  customer = new Promise((resolve) => {
    answerLate = resolve;
  });
  fireEvent.press(retry);
  await waitFor(() => expect(requests.filter(({ url }) => url.endsWith('customer'))).toHaveLength(2));
  expect(screen.queryByTestId('confirmButton')).toBeNull();
  answerLate(answer);
  await changeEmail();
  await screen.findByTestId('changeEmailSuccessWindow');
  expect(sent()).toEqual(expected);
  screen.unmount();
});
