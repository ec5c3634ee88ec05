import { openAuthSessionAsync } from 'expo-web-browser';
import { Platform } from 'react-native';
import { buildValue } from './build';
import {
  AuthorizationError,
  type AuthorizationRequest,
  type AuthorizationResult,
  completeVisit,
  type EndSessionRequest,
  endSessionAddress,
  type PageReturn,
  prepareVisit,
} from './oauthProtocol';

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

export async function authorize(request: AuthorizationRequest): Promise<AuthorizationResult> {
  const wayBack = redirectUrl('login/callback');
  const login = await prepareVisit(request, wayBack);
  return completeVisit(request, wayBack, login, await visit(login.address, wayBack), codes);
}

/** On iPhones the login page leaves no session behind. */
export async function endSession(request: EndSessionRequest): Promise<void> {
  if (isIos) return;
  const wayBack = redirectUrl('logout/callback');
  await visit(await endSessionAddress(request, wayBack), wayBack);
}

/** Phones show the identity server's pages over the app, which goes on running. */
export function takePageReturn(): PageReturn | undefined {
  return undefined;
}
