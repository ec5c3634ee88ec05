import '@/session/testServer';
import { act, waitFor } from '@testing-library/react-native';
import { Event, eventTracker } from '@/foundation/analytics';
import { localizedStrings } from '@/localization';
import { isTokenValid } from '@/session/login/bankId';
import { forgetChanges, renewAll } from '@/session/requests/changes';
import { persistor, store } from '@/session/store/store';
import { answerWith, requests, signIn } from '@/session/testServer';
import { renderScreen } from '@/ui/testScreen';
import { BankIDScreen } from './BankIDScreen';

interface PhoneWebViewProps {
  source: { uri: string };
  onRenderProcessGone: () => void;
  onMessage: (event: { nativeEvent: { data: string; url: string } }) => void;
  onError: () => void;
}
const mockWebView = jest.fn((_props: PhoneWebViewProps) => null);
jest.mock('react-native-webview', () => ({ WebView: (props: PhoneWebViewProps) => mockWebView(props) }));

const page = 'https://id.example/bankid?step=2';

beforeAll(async () => {
  await persistor.restored;
  await signIn();
});

/** Everything the screen does, in order. */
async function identify(happen: (view: PhoneWebViewProps) => void = () => {}) {
  const steps: unknown[] = [];
  const note = (name: string) => (value?: unknown) => void steps.push(value === undefined ? name : [name, value]);
  jest.spyOn(eventTracker, 'track').mockImplementation(async (event) => note(event)());
  const params = {
    onBankIDSucceeded: () => note(isTokenValid(store.getState().bankIdToken) ? 'told, token kept' : 'told')(),
    onUserWithSameSsnAlreadyExists: note('already a user'),
    onBankIdPersonNotSameAsSelfServicePerson: note('somebody else'),
    onGenericError: note('failed'),
    onGoBack: note('gone'),
  };
  let visits = 0;
  answerWith(() => ({ body: `https://id.example/bankid?visit=${++visits}` }));
  mockWebView.mockClear();
  renderScreen(<BankIDScreen navigation={{ goBack: note('back') }} route={{ params }} />);
  await waitFor(() => expect(mockWebView).toHaveBeenCalled());
  act(() => happen(mockWebView.mock.lastCall![0]));
  return steps;
}

const post =
  (message: object, url = page) =>
  (view: PhoneWebViewProps) =>
    view.onMessage({ nativeEvent: { data: JSON.stringify(message), url } });
const success = { accessToken: 'token', expiresIn: 3600 };
const { BankIdError, BankIdSuccess } = Event;
const { genericError, notSameUserError } = localizedStrings.BankId;
const { network_error } = localizedStrings.Errors;

it.each([
  ['a success', post(success), [BankIdSuccess, 'told, token kept', 'back', 'gone']],
  ['a cancel', post({ error: 'UserCancelled' }), ['back', 'gone']],
  [
    'somebody else',
    post({ error: 'BankIdPersonNotSameAsSelfServicePerson' }),
    [['somebody else', notSameUserError], 'back', 'gone'],
  ],
  [
    'a known number',
    post({ error: 'UserWithSameSsnAlreadyExists', errorinfo: 'k***' }),
    [['already a user', 'k***'], 'back', 'gone'],
  ],
  [
    'a known number without details',
    post({ error: 'UserWithSameSsnAlreadyExists' }),
    [['already a user', ''], 'back', 'gone'],
  ],
  ['another error', post({ error: 'TechnicalError' }), [['failed', genericError], 'back', 'gone', BankIdError]],
  ['a page that does not load', (view) => view.onError(), [BankIdError, ['failed', network_error], 'back', 'gone']],
  ['a success from a foreign page', post(success, 'https://ads.example/'), []],
] as [string, (view: PhoneWebViewProps) => void, unknown[]][])('after %s', async (_name, happen, steps) => {
  expect(await identify(happen)).toEqual(steps);
});

it('has one outcome', async () => {
  const steps = await identify((view) => {
    post({ error: 'UserCancelled' })(view);
    post(success)(view);
  });
  expect(steps).toEqual(['back', 'gone']);
});

it('begins anew, at a new address, when the phone has ended the page, but not for ever', async () => {
  const steps = await identify();
  for (const visit of [1, 2, 3, 4]) {
    await waitFor(() =>
      expect(mockWebView.mock.lastCall![0].source.uri).toBe(`https://id.example/bankid?visit=${visit}`),
    );
    expect(steps).toEqual([]);
    act(() => mockWebView.mock.lastCall![0].onRenderProcessGone());
  }
  expect(steps).toEqual([BankIdError, ['failed', network_error], 'back', 'gone']);
});

it('goes on while everything that the app shows is asked for again', async () => {
  await identify();
  renewAll();
  await act(() => new Promise((resolve) => setTimeout(resolve, 200)));
  forgetChanges();
  expect(requests).toHaveLength(1);
});
