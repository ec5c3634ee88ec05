import { openAuthSessionAsync } from 'expo-web-browser';
import { Platform } from 'react-native';
import { buildValue } from './build';
import { getLaunchLink, onIncomingLink } from './incomingLinks';
import {
  AuthorizationError,
  type AuthorizationRequest,
  type AuthorizationResult,
  completeVisit,
  type EndSessionRequest,
  endSessionAddress,
  type LoginVisit,
  type PageReturn,
  prepareVisit,
} from './oauthProtocol';
import { secrets } from './secureStorage';

export { revoke } from './oauthProtocol';

const isIos = Platform.OS === 'ios';
const codes = isIos
  ? { cancelled: 'authentication_failed', failed: 'authentication_error' }
  : { cancelled: 'authentication_error', failed: 'authentication_failed' };

const redirectUrl = (path: string) => `${buildValue('AUTH_REDIRECT_SCHEME')}://${path}`;

const pageOptions = {
  // The login page must neither see the cookies of the phone's own browser nor leave any there.
  preferEphemeralSession: true,
  // Otherwise Android opens the page as a task of its own, and leaves it open after the login.
  createTask: false,
};

async function visit(address: string, wayBack: string): Promise<URLSearchParams> {
  const result = await openAuthSessionAsync(address, wayBack, pageOptions).catch((error) => {
    const isBrowserMissing = /NO_MATCHING|PREFERRED_PACKAGE/.test(String(error?.code));
    throw new AuthorizationError(isBrowserMissing ? 'browser_not_found' : codes.failed, String(error?.message));
  });
  if (result.type !== 'success') throw new AuthorizationError(codes.cancelled, 'The user left the page');
  return new URL(result.url).searchParams;
}

/** The last login that was taken for cancelled, but may still be completed; see `onLateLogin`. */
let leftLogin: LoginVisit | undefined;
let lateAnswer: { login: LoginVisit; answer: URLSearchParams } | undefined;

/**
 * If the link is the login page's answer to this login, keeps it for `authorize`, which then completes the login
 * without opening the page again.
 */
function takeAnswer(link: string, login: LoginVisit | undefined): boolean {
  if (!login || !link.startsWith(redirectUrl('login/callback'))) return false;
  const answer = new URL(link).searchParams;
  if (answer.get('state') !== login.state) return false;
  lateAnswer = { login, answer };
  return true;
}

/**
 * As soon as an Android shows the app again, the login counts as cancelled, though its page may still be open behind
 * the app or in a browser. Calls the listener when the customer has logged in there after all.
 */
export function onLateLogin(listener: () => void): void {
  onIncomingLink((link) => {
    if (!takeAnswer(link, leftLogin)) return;
    leftLogin = undefined;
    listener();
  });
}

const visitKey = 'loginVisit';

/**
 * Stores the login while its page is open: Android may end the app meanwhile, and start it again with the page's
 * answer. (An iPhone closes the page together with the app.) Answers with a function that removes it. Nobody waits for
 * the storage, which may hang or fail.
 */
function keepVisit(login: LoginVisit): () => void {
  if (isIos) return () => {};
  const stored = secrets.write(visitKey, JSON.stringify(login)).catch(() => {});
  return () => void stored.then(() => secrets.remove(visitKey)).catch(() => {});
}

/**
 * Tells whether the login page has started the app again after Android had ended it. `authorize` then completes that
 * login.
 */
export async function takePageReturn(): Promise<PageReturn | undefined> {
  const link = await getLaunchLink();
  if (isIos || !link?.startsWith(redirectUrl('login/callback'))) return undefined;
  const login = JSON.parse((await secrets.read(visitKey)) ?? 'null');
  if (!takeAnswer(link, login)) return undefined;
  secrets.remove(visitKey).catch(() => {});
  return { from: 'login', triggerLogin: false };
}

export async function authorize(request: AuthorizationRequest): Promise<AuthorizationResult> {
  const wayBack = redirectUrl('login/callback');
  const late = lateAnswer;
  lateAnswer = undefined;
  leftLogin = undefined;
  if (late) return completeVisit(request, wayBack, late.login, late.answer, codes);
  const { address, ...login } = await prepareVisit(request, wayBack);
  const forgetVisit = keepVisit(login);
  const answer = await visit(address, wayBack)
    .catch((error) => {
      leftLogin = login;
      throw error;
    })
    .finally(forgetVisit);
  return completeVisit(request, wayBack, login, answer, codes);
}

/** Nothing to do on iPhones, where the login page leaves no session behind. */
export async function endSession(request: EndSessionRequest): Promise<void> {
  if (isIos) return;
  const wayBack = redirectUrl('logout/callback');
  await visit(await endSessionAddress(request, wayBack), wayBack);
}
