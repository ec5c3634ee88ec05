import { hurry, wait } from '@/foundation/timers';
import { getMappedLanguage } from '@/localization';
import { NativeStorageClient } from '@/platform/localStorage';
import { endLoginOnExitWhile } from '@/platform/nativeStorage';
import { onLateLogin, takePageReturn } from '@/platform/oauth';
import { isAndroid } from '@/ui/base/tokens';
import { storeRef } from '../storeRef';
import { initLogin, initLogout } from './login';
import { ApiTokens } from './tokens';

/**
 * Nobody knows when an iPhone's storage can't be read, which is closed until the first unlock. An Android's that fails
 * twice has lost its key, and the tokens with it.
 */
async function areTokensGone(isSecondTry = false): Promise<boolean | undefined> {
  try {
    return !(await NativeStorageClient.getTokens()).refreshToken;
  } catch {
    if (!isAndroid) return undefined;
    if (isSecondTry) return true;
    await wait(1);
    return areTokensGone(true);
  }
}

/**
 * Finishes the login or logout for which a browser had left the page, and the one that the app's end has cut short.
 * Also ends a saved login whose tokens are gone, as on a phone restored from a backup. Run at start-up, once the saved
 * state is back.
 */
export async function resumeSession(): Promise<void> {
  const { dispatch, getState } = storeRef();
  const { isLoggedIn, isLoggingOut } = getState().login;
  const completeLogin = () => dispatch(initLogin({ isDarkMode: false, language: getMappedLanguage() }));
  onLateLogin(completeLogin);
  endLoginOnExitWhile(() => getState().login.isLoggingOut);
  const pageReturn = await hurry(takePageReturn());
  if (pageReturn?.from === 'login') {
    completeLogin();
  } else if (pageReturn || isLoggingOut || (isLoggedIn && (await areTokensGone()))) {
    await dispatch(initLogout({ revokeTokens: false, triggerLogin: Boolean(pageReturn?.triggerLogin) }));
  } else if (!isLoggedIn && (await areTokensGone()) !== undefined) {
    // An iPhone keeps the tokens of an app that was removed.
    await ApiTokens.delete();
  }
}
