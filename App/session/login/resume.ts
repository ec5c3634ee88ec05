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
 * Undefined while nobody can tell: an iPhone's storage is closed until the phone has been unlocked once. An Android's
 * storage that fails twice has lost its key, and the tokens with it.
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
 * Completes a login or logout that was cut short: in a browser by the visit to the identity server's page, on a phone
 * by the end of the app. Also logs out a customer whose tokens are gone, as on a phone restored from a backup. Runs at
 * start-up, once the saved state is back.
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
    // An iPhone keeps the tokens of an app that was deleted. Installed again, the app must not use them.
    await ApiTokens.delete();
  }
}
