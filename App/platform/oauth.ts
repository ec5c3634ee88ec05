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
  // The login page must neither see nor leave behind what the phone's own browser holds.
  preferEphemeralSession: true,
  // Beside the app, instead of on top of it, Android would keep the page open after the way back.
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

/** The last login that counts as cancelled. */
let leftLogin: LoginVisit | undefined;
let lateAnswer: { login: LoginVisit; answer: URLSearchParams } | undefined;

/** Keeps what the login page says with this link for `authorize`, which then completes that login. */
function takeAnswer(link: string, login: LoginVisit | undefined): boolean {
  if (!login || !link.startsWith(redirectUrl('login/callback'))) return false;
  const answer = new URL(link).searchParams;
  if (answer.get('state') !== login.state) return false;
  lateAnswer = { login, answer };
  return true;
}

/**
 * On Android the app's coming to the front counts as a cancel, but the page may be open still: made small, or in a
 * browser that shows it by itself. Tells when it has led back after all.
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
 * Keeps the login over the app's end, as an Android's page stays open then; an iPhone closes it, too. Answers with the end
 * of that. Nobody waits for a storage that may hang or fail.
 */
function keepVisit(login: LoginVisit): () => void {
  if (isIos) return () => {};
  const kept = secrets.write(visitKey, JSON.stringify(login)).catch(() => {});
  return () => void kept.then(() => secrets.remove(visitKey)).catch(() => {});
}

/** The login page may have started the app anew. */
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

/** On iPhones the login page leaves no session behind. */
export async function endSession(request: EndSessionRequest): Promise<void> {
  if (isIos) return;
  const wayBack = redirectUrl('logout/callback');
  await visit(await endSessionAddress(request, wayBack), wayBack);
}
