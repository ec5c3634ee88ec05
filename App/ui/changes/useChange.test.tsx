import '@/session/testServer';
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigationRef as navigation } from '@/foundation/navigation';
import { markAsUnanswered } from '@/foundation/requestErrors';
import { addSnackbarListener, type SnackbarMessage } from '@/foundation/snackbar';
import { localizedStrings } from '@/localization';
import { endSession } from '@/session/currentSession';
import '@/session/store/store';
import { letDoubleTapPass } from './doubleTap.fixture';
import { type ChangeOptions, toldAs, useChange } from './useChange';

const Stack = createNativeStackNavigator();
type Options = ChangeOptions<[string], string>;

type Sent = { value: string; accept: (answer: string) => void; refuse: (error: unknown) => void };

function Form({ sent, options }: { sent: Sent[]; options: Options }) {
  const send = (value: string) => new Promise<string>((accept, refuse) => void sent.push({ value, accept, refuse }));
  const { step, done, error, run } = useChange(send, options);
  return (
    <>
      <Text>{[step, done, error].filter(Boolean).join(': ')}</Text>
      {['a', 'b'].map((value) => (
        <Text key={value} onPress={() => run(value)}>
          {`Send ${value}`}
        </Text>
      ))}
    </>
  );
}

/** A form on a screen of its own, and what it has sent. */
async function openForm(options: Options = {}) {
  const sent: Sent[] = [];
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Home">{() => <Text>At home</Text>}</Stack.Screen>
        <Stack.Screen name="Form">{() => <Form sent={sent} options={options} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigation.navigate('Form'));
  return { sent, values: () => sent.map(({ value }) => value).join('') };
}
const press = (...values: string[]) =>
  act(async () => {
    for (const value of values) fireEvent.press(screen.getByText(`Send ${value}`));
  });
const leave = () => act(async () => navigation.goBack());
const place = () => navigation.getCurrentRoute()?.name;

const told: (SnackbarMessage | null)[] = [];
let stopListening = () => {};
beforeEach(() => {
  told.length = 0;
  stopListening = addSnackbarListener((message) => void told.push(message));
});
afterEach(() => stopListening());

it('sends once however often it is pressed, and again after a failure', async () => {
  const { sent, values } = await openForm();
  await press('a', 'a');
  await press('b');
  expect(values()).toBe('a');
  await act(async () => sent[0]?.refuse({ userFriendlyMessage: 'Too much' }));
  expect(screen.getByText('failed: Too much')).toBeTruthy();

  await press('b');
  await act(async () => sent[1]?.accept('saved'));
  await press('b');
  expect(values()).toBe('ab');
  expect(screen.getByText('done: saved')).toBeTruthy();
  expect(told).toEqual([]);
});

it('sends what is chosen quickly in its turn', async () => {
  const { sent, values } = await openForm({ inTurn: true });
  await press('a', 'b', 'a');
  expect(values()).toBe('a');
  await act(async () => sent[0]?.refuse(new Error('Connection reset')));
  expect(values()).toBe('ab');
  await act(async () => sent[1]?.accept(''));
  expect(values()).toBe('aba');
});

it('holds the user until it knows the outcome, which may then lead on at once', async () => {
  const { sent } = await openForm({ holds: true, onDone: () => navigation.goBack() });
  await press('a');
  await leave();
  expect(place()).toBe('Form');
  await act(async () => sent[0]?.accept('saved'));
  expect(place()).toBe('Home');
});

it.each<[string, (form: Sent) => void, string]>([
  ['a success', ({ accept }) => accept('saved'), 'All saved'],
  ['a failure', ({ refuse }) => refuse({ userFriendlyMessage: 'Too much' }), 'Too much'],
])('opens a link that came meanwhile after %s, and tells of that', async (_outcome, end, text) => {
  const { sent } = await openForm({ holds: true, doneText: 'All saved' });
  await press('a');
  await act(async () => navigation.dispatch(CommonActions.navigate('Home', undefined, { pop: true })));
  expect(place()).toBe('Form');
  await act(async () => sent[0] && end(sent[0]));
  expect(place()).toBe('Home');
  expect(told.map((message) => message?.message)).toEqual([text]);
});

it.each([
  ['a cancelled BankID is no failure', { reason: 'cancelled' }, 'idle', []],
  [
    'a failure of BankID keeps its own words',
    { reason: 'error', userFriendlyMessage: 'Too young' },
    'failed: Too young',
    ['Too young'],
  ],
])('knows that %s', async (_what, failure, shown, texts) => {
  const { sent } = await openForm({ tellsAll: true, describeFailure: () => 'Not saved' });
  await press('a');
  await act(async () => sent[0]?.refuse(failure));
  screen.getByText(shown);
  expect(told.map((message) => message?.message)).toEqual(texts);
});

const { unanswered_change } = localizedStrings.Errors;
const lost = markAsUnanswered({ status: 504, data: { title: 'Gateway', detail: 'Upstream timeout' } });
const ofOneStep = (cause: unknown) => toldAs('No number', Promise.reject(cause)).catch((error) => error);

it.each<[string, unknown, Options, string]>([
  ['a lost answer', lost, {}, unanswered_change],
  ['a lost answer that the screen knows more of', lost, { unanswered: 'See there' }, 'See there'],
  ['a lost answer to one request of several', ofOneStep(lost), {}, unanswered_change],
  ['a refusal', { status: 500 }, { unanswered: 'See there' }, 'Not saved'],
])('tells of %s, and whoever has left as well', async (_what, failure, options, text) => {
  const { sent } = await openForm({ describeFailure: () => 'Not saved', ...options });
  const fail = async (index: number) => act(async () => sent[index]?.refuse(await failure));
  await press('a');
  await fail(0);
  screen.getByText(`failed: ${text}`);
  expect(told).toEqual([]);

  letDoubleTapPass();
  await press('a');
  await leave();
  await fail(1);
  expect(told).toMatchObject([{ message: text, title: undefined }]);
});

it('ends with the session: the next person is told nothing, and nothing is sent in that name', async () => {
  const onDone = jest.fn();
  const { sent, values } = await openForm({ inTurn: true, doneText: 'All saved', onDone });
  await press('a', 'b');
  await leave();
  endSession();
  await act(async () => sent[0]?.accept('saved'));
  expect({ values: values(), told, calls: onDone.mock.calls }).toEqual({ values: 'a', told: [], calls: [] });
});

it("puts no title of the server's over the words of the screen", async () => {
  const { sent } = await openForm({ tellsAll: true, describeFailure: () => 'Not saved' });
  await press('a');
  await act(async () => sent[0]?.refuse({ status: 400, data: { title: 'Bad Request', detail: 'No such street' } }));
  expect(told).toMatchObject([{ message: 'Not saved', title: undefined }]);
});

it.each<[string, Options, 'accept' | 'refuse', string[]]>([
  ['a failure', {}, 'refuse', [localizedStrings.Errors.general_error]],
  ['a success that has words', { doneText: 'All saved' }, 'accept', ['All saved']],
  ['no other success', {}, 'accept', []],
])('tells whoever has left of %s', async (_what, options, outcome, texts) => {
  const onDone = jest.fn();
  const { sent } = await openForm({ ...options, onDone });
  await press('a');
  await leave();
  await act(async () => sent[0]?.[outcome]('saved'));
  expect(told.map((message) => message?.message)).toEqual(texts);
  expect(onDone.mock.calls).toEqual(outcome === 'accept' ? [['saved', 'a']] : []);
});
