import { CryptoDigestAlgorithm, CryptoEncoding, digestStringAsync, getRandomValues } from 'expo-crypto';

/**
 * What to ask the identity server for. Its pages lead back to "login/callback" and "logout/callback", under the app's
 * own scheme or web address.
 */
export interface AuthorizationRequest {
  issuer: string;
  clientId: string;
  scopes: string[];
  /** Sent along with the request for the login page. */
  parameters: Record<string, string>;
  /** Sent along when the code is exchanged for the tokens. */
  headers: Record<string, string>;
}

export interface AuthorizationResult {
  accessToken: string;
  refreshToken: string;
  idToken: string;
  /** Empty when the server did not tell. */
  accessTokenExpirationDate: string;
  tokenType: string;
}

export interface RevocationRequest {
  issuer: string;
  clientId: string;
  refreshToken: string;
}

export interface EndSessionRequest {
  issuer: string;
  idToken: string;
  /** Whether a new login follows at once. */
  triggerLogin: boolean;
}

/** Tells an app that the identity server's page has started what the customer had gone there for. */
export interface PageReturn {
  from: 'login' | 'logout';
  triggerLogin: boolean;
}

export class AuthorizationError extends Error {
  override name = 'AuthorizationError';

  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

export function encodeForm(fields: Record<string, string>): string {
  return Object.entries(fields)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');
}

interface ServerEndpoints {
  authorization_endpoint: string;
  token_endpoint: string;
  revocation_endpoint: string;
  end_session_endpoint: string;
}

async function fetchWithin15Seconds(url: string, request?: RequestInit): Promise<Response> {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), 15_000);
  try {
    // `keepalive`, as some browsers would otherwise end a logout's request as soon as they begin to leave the page.
    return await fetch(url, { ...request, keepalive: true, signal: controller.signal });
  } finally {
    clearTimeout(timer);
  }
}

async function discover(issuer: string): Promise<ServerEndpoints> {
  try {
    const response = await fetchWithin15Seconds(`${issuer}/.well-known/openid-configuration`);
    const endpoints = await response.json();
    if (endpoints.token_endpoint) return endpoints;
  } catch {}
  throw new AuthorizationError('service_configuration_fetch_error', 'The identity server could not be reached');
}

const postForm = (url: string, fields: Record<string, string>, headers?: Record<string, string>) =>
  fetchWithin15Seconds(url, {
    method: 'POST',
    headers: { ...headers, 'Content-Type': 'application/x-www-form-urlencoded' },
    body: encodeForm(fields),
  });

const urlSafe = (base64: string) => base64.replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
const randomText = () => urlSafe(btoa(String.fromCharCode(...getRandomValues(new Uint8Array(32)))));

/** What must be remembered while the user is at the login page. */
export interface LoginVisit {
  state: string;
  verifier: string;
  tokenEndpoint: string;
}

export async function prepareVisit(
  { issuer, clientId, scopes, parameters }: AuthorizationRequest,
  redirectUrl: string,
): Promise<LoginVisit & { address: string }> {
  const { authorization_endpoint, token_endpoint } = await discover(issuer);
  const state = randomText();
  const verifier = randomText();
  const digest = await digestStringAsync(CryptoDigestAlgorithm.SHA256, verifier, { encoding: CryptoEncoding.BASE64 });
  const query = encodeForm({
    response_type: 'code',
    client_id: clientId,
    redirect_uri: redirectUrl,
    scope: scopes.join(' '),
    state,
    code_challenge: urlSafe(digest),
    code_challenge_method: 'S256',
    ...parameters,
  });
  return { state, verifier, tokenEndpoint: token_endpoint, address: `${authorization_endpoint}?${query}` };
}

/** Reads the address that the login page came back with, and fetches the tokens for the code in it. */
export async function completeVisit(
  { clientId, headers }: AuthorizationRequest,
  redirectUrl: string,
  { state, verifier, tokenEndpoint }: LoginVisit,
  answer: URLSearchParams,
  codes: { cancelled: string; failed: string },
): Promise<AuthorizationResult> {
  if (answer.get('state') !== state) {
    throw new AuthorizationError(codes.failed, 'The login page answered another request');
  }
  const refusal = answer.get('error');
  const code = answer.get('code');
  if (!code) {
    throw new AuthorizationError(
      refusal === 'access_denied' ? codes.cancelled : codes.failed,
      refusal ?? 'No code came back',
    );
  }
  const response = await postForm(
    tokenEndpoint,
    { grant_type: 'authorization_code', code, redirect_uri: redirectUrl, client_id: clientId, code_verifier: verifier },
    headers,
  );
  if (!response.ok) throw new AuthorizationError(codes.failed, `The code was answered with ${response.status}`);
  const tokens = await response.json();
  const lifetime = Number(tokens.expires_in);
  return {
    accessToken: tokens.access_token,
    refreshToken: tokens.refresh_token,
    idToken: tokens.id_token,
    accessTokenExpirationDate: lifetime > 0 ? new Date(Date.now() + lifetime * 1000).toISOString() : '',
    tokenType: tokens.token_type,
  };
}

export async function revoke({ issuer, clientId, refreshToken }: RevocationRequest): Promise<void> {
  const { revocation_endpoint } = await discover(issuer);
  const response = await postForm(revocation_endpoint, {
    token: refreshToken,
    token_type_hint: 'refresh_token',
    client_id: clientId,
  });
  if (!response.ok)
    throw new AuthorizationError('revocation_failed', `Revocation was answered with ${response.status}`);
}

export async function endSessionAddress({ issuer, idToken }: EndSessionRequest, redirectUrl: string): Promise<string> {
  const { end_session_endpoint } = await discover(issuer);
  return `${end_session_endpoint}?${encodeForm({ id_token_hint: idToken, post_logout_redirect_uri: redirectUrl })}`;
}
