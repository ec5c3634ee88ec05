import '../testServer';
import { AppState } from 'react-native';
import { markAsUnanswered } from '@/foundation/requestErrors';
import { addSnackbarListener } from '@/foundation/snackbar';
import { localizedStrings } from '@/localization';
import { logOutSuccess } from '../login/login';
import { store } from '../store/store';
import { sendNoted, tellLostAnswers } from './sentChanges';

// In browsers, a page that is left has its requests fail before it goes.
jest.mock('@/platform/pageExit', () => jest.requireActual('@/platform/pageExit.web'));
jest.useFakeTimers();
afterEach(() => {
  AppState.currentState = 'active';
});

/** What is still known so many seconds after this has been sent, and what a start then tells. */
async function startAfter(seconds: number, send: () => Promise<unknown>) {
  const told: unknown[] = [];
  const stop = addSnackbarListener((message) => told.push(message?.message));
  sendNoted('Look first', send).catch(() => {});
  await jest.advanceTimersByTimeAsync(seconds * 1000);
  tellLostAnswers();
  tellLostAnswers();
  stop();
  const { sent = [] } = store.getState().pendingChanges;
  store.dispatch(logOutSuccess({ triggerLogin: false }));
  return { told, known: sent.length };
}

const { Errors } = localizedStrings;
const refuse = async () => Promise.reject(new Error('409'));
const loseAnswer = async () => Promise.reject(markAsUnanswered({}));
const inBackground = (send: () => Promise<never>) => () => {
  AppState.currentState = 'background';
  return send();
};
const refuseBeforeReturn = () => {
  setTimeout(() => jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('active'), 1000);
  return inBackground(refuse)();
};

it.each<[string, number, () => Promise<unknown>, object]>([
  ['an answer', 0, async () => 'saved', { told: [], known: 0 }],
  ['a refusal', 0, refuse, { told: [], known: 0 }],
  ['a refusal that nobody has read', 5, inBackground(refuse), { told: [Errors.refused_meanwhile], known: 1 }],
  ['a refusal that was read later', 5, refuseBeforeReturn, { told: [], known: 0 }],
  ['a lost answer, of which was told', 5, loseAnswer, { told: [], known: 1 }],
  ['a lost answer, of which nobody has read', 5, inBackground(loseAnswer), { told: ['Look first'], known: 1 }],
  ['a lost answer as the page was left', 0, loseAnswer, { told: ['Look first'], known: 1 }],
  ['no answer yet', 5, () => new Promise(() => {}), { told: ['Look first'], known: 1 }],
  ['no answer for hours', 10_000, () => new Promise(() => {}), { told: ['Look first'], known: 0 }],
])('tells at the next start of a change that had %s', async (_what, seconds, send, expected) => {
  expect(await startAfter(seconds, send)).toEqual(expected);
});
