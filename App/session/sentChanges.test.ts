import './testServer';
import { markAsUnanswered } from '../foundation/requestErrors';
import { addSnackbarListener } from '../foundation/snackbar';
import { logOutSuccess } from './login';
import { sendNoted, tellLostAnswers } from './sentChanges';
import { store } from './store';

/** What is still known once this has been sent, and what a start then tells. */
async function startAfter(send: () => Promise<unknown>) {
  const told: unknown[] = [];
  const stop = addSnackbarListener((message) => told.push(message?.message));
  const outcome = sendNoted('Look first', send).catch(() => {});
  const ending = new Promise((resolve) => setTimeout(resolve, 10));
  await Promise.race([outcome, ending]);
  tellLostAnswers();
  tellLostAnswers();
  stop();
  const { sent = [] } = store.getState().pendingChanges;
  store.dispatch(logOutSuccess({ triggerLogin: false }));
  return { told, known: sent.length };
}

it.each<[string, () => Promise<unknown>, object]>([
  ['an answer', async () => 'saved', { told: [], known: 0 }],
  ['a refusal', async () => Promise.reject(new Error('409')), { told: [], known: 0 }],
  ['a lost answer, of which was told', async () => Promise.reject(markAsUnanswered({})), { told: [], known: 1 }],
  ['no answer yet', () => new Promise(() => {}), { told: ['Look first'], known: 1 }],
])('tells at the next start of a change that had %s', async (_what, send, expected) => {
  expect(await startAfter(send)).toEqual(expected);
});
