/*
 * Runs the start-up step on different pairs of login state and stored tokens, then checks which of
 * them is left.
 */
import '../testServer';
import { NativeStorageClient } from '@/platform/localStorage';
import { dispatch, persistor, store } from '../store/store';
import { loginSuccess } from './login';
import { resumeSession } from './resume';

const tokens = { accessToken: 'access', refreshToken: 'refresh', expiresAt: Date.now() + 3_600_000, idToken: 'id' };
const isKept = async () => Boolean((await NativeStorageClient.getTokens()).refreshToken);

// Returning the promise makes Jest wait for it before each test.
beforeEach(() => persistor.restored);

it('forgets the tokens of an app that was removed while somebody was logged in', async () => {
  await NativeStorageClient.saveTokens(tokens);
  await resumeSession();
  expect(await isKept()).toBe(false);
});

it('leaves tokens alone that cannot be read yet', async () => {
  await NativeStorageClient.saveTokens(tokens);
  // Every read fails, so off Android the answer is undefined, not true, and the deletion is
  // skipped.
  const read = jest.spyOn(NativeStorageClient, 'getTokens').mockRejectedValue(new Error('closed'));
  await resumeSession();
  // The check below reads through the same method, so the mock has to go first.
  read.mockRestore();
  expect(await isKept()).toBe(true);
});

it('keeps a login with its tokens, and ends one without', async () => {
  const person = {
    isOtpLogin: false,
    shouldStartOnboardingWizard: false,
    numberOfOccurrencesOfPasswordInDataBreach: 0,
  };
  await dispatch(loginSuccess(person));
  await NativeStorageClient.saveTokens(tokens);
  await resumeSession();
  expect([store.getState().login.isLoggedIn, await isKept()]).toEqual([true, true]);
  // Still logged in but without a refresh token, the customer is now logged out by the next run.
  await NativeStorageClient.deleteTokens();
  await resumeSession();
  expect(store.getState().login.isLoggedIn).toBe(false);
});
