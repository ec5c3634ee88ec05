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
import { leaveBy, leaveUnasked } from './pageExit.web';

export { revoke } from './oauthProtocol';

const codes = { cancelled: 'authentication_error', failed: 'authentication_failed' };
const loginCallback = '/login/callback';
const logoutCallback = '/logout/callback';

/** The whole page goes to the identity server, as pop-ups get blocked; this is kept for when it comes back. */
type Visit = ({ from: 'login' } & LoginVisit) | { from: 'logout'; triggerLogin: boolean };

const visitKey = 'identityServerVisit';

function takeVisit(): Visit | undefined {
  try {
    const text = window.sessionStorage.getItem(visitKey);
    window.sessionStorage.removeItem(visitKey);
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

/** Settles only when the user stops the browser on its way there. */
function leave(address: string, visit: Visit): Promise<void> {
  window.sessionStorage.setItem(visitKey, JSON.stringify(visit));
  leaveUnasked();
  return leaveBy(() => window.location.assign(address));
}

let loginAnswer: { visit: LoginVisit; answer: URLSearchParams } | undefined;
let pageReturn: PageReturn | undefined;

function arrive(): void {
  const { pathname, search } = window.location;
  const visit = takeVisit();
  if (visit?.from === 'login' && pathname === loginCallback) {
    loginAnswer = { visit, answer: new URLSearchParams(search) };
    pageReturn = { from: 'login', triggerLogin: false };
  }
  // Also when the user left the identity server's page by hand: the refresh token is revoked by then.
  if (visit?.from === 'logout') pageReturn = visit;
  // The code must not stay in the address, nor reach the navigation.
  if (pathname === loginCallback || pathname === logoutCallback) window.history.replaceState(null, '', '/');
}

arrive();

/** Answers once what the page had left for, so that start-up can finish it. */
export async function takePageReturn(): Promise<PageReturn | undefined> {
  const taken = pageReturn;
  pageReturn = undefined;
  return taken;
}

/** Leaves for the login page, or completes the login when the page has just come back from there. */
export async function authorize(request: AuthorizationRequest): Promise<AuthorizationResult> {
  const wayBack = window.location.origin + loginCallback;
  if (loginAnswer) {
    const { visit, answer } = loginAnswer;
    loginAnswer = undefined;
    return completeVisit(request, wayBack, visit, answer, codes);
  }
  const { address, ...visit } = await prepareVisit(request, wayBack);
  await leave(address, { from: 'login', ...visit });
  throw new AuthorizationError(codes.cancelled, 'The user left the login page');
}

/** Here the app has made room for the login page, which leads back to its start. */
export function onLateLogin(_listener: () => void): void {}

export async function endSession(request: EndSessionRequest): Promise<void> {
  const address = await endSessionAddress(request, window.location.origin + logoutCallback);
  await leave(address, { from: 'logout', triggerLogin: request.triggerLogin });
}
