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

/**
 * The browser leaves the app for the identity server's page, as it might block a pop-up. This is stored until it comes
 * back.
 */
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

/** Settles only if the customer stops the browser before it has left. */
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
  // The logout counts as done even if the customer comes back by the Back button: the tokens were revoked before the
  // browser left.
  if (visit?.from === 'logout') pageReturn = visit;
  // The code to log in with must not stay in the address, nor be taken for a link.
  if (pathname === loginCallback || pathname === logoutCallback) window.history.replaceState(null, '', '/');
}

arrive();

/**
 * Tells for what the browser had left the app, if it has just come back from the identity server, so that the start can
 * finish that. Only the first call is told.
 */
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

/** Never happens in a browser: it leaves the app for the login page, and a new start of the app completes the login. */
export function onLateLogin(_listener: () => void): void {}

export async function endSession(request: EndSessionRequest): Promise<void> {
  const address = await endSessionAddress(request, window.location.origin + logoutCallback);
  await leave(address, { from: 'logout', triggerLogin: request.triggerLogin });
}
