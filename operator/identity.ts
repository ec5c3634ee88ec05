import { createPublicKey, generateKeyPairSync, randomBytes, verify } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import Provider, { errors, type JWK } from 'oidc-provider';
import type { Accounts } from './accounts';
import { bankIdPage } from './bankIdPage';
import type { Dials } from './dials';
import { type Handler, pathOf, readText, sendPage } from './http';
import { inLanguage, languageOf } from './language';
import { createPayments } from './payments';
import { finishedPage, signInPage } from './signInPage';
import { createTokenStore } from './tokenStore';
import { createWebSite } from './webSite';

interface IdentitySettings {
  clientId: string;
  /** Scopes of the self-service API, besides those of sign-in itself. */
  scopes: string[];
  redirects: string[];
  logoutRedirects: string[];
  /** The beginnings of the addresses to which the payment page may lead back. */
  paymentRedirectsBegin: string[];
  webOrigins: string[];
}

export interface Identity {
  handle: Handler;
  /** The customer whose valid access token this is. */
  customerOf(accessToken: string): string | undefined;
}

const signInScopes = ['openid', 'profile', 'offline_access'];
const accessTokenSeconds = 3600;

function createSigningKey() {
  const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const jwk: JWK = {
    ...(privateKey.export({ format: 'jwk' }) as JWK),
    use: 'sig',
    alg: 'RS256',
    kid: randomBytes(8).toString('hex'),
  };
  return { jwk, publicKey: createPublicKey(publicKey.export({ format: 'pem', type: 'spki' })) };
}

/** The sign-in server of the operator, at `address` + "oauth2". */
export function createIdentity(
  address: string,
  settings: IdentitySettings,
  accounts: Accounts,
  dials: Dials,
): Identity {
  const issuer = `${address}oauth2`;
  const audience = `${address}selfservice`;
  const { jwk, publicKey } = createSigningKey();
  const findCustomer = (key: string) => accounts.customers.find((customer) => customer.key === key);

  const provider = new Provider(issuer, {
    adapter: createTokenStore(),
    jwks: { keys: [jwk] },
    cookies: { keys: [randomBytes(32).toString('hex')], short: { path: '/' } },
    clients: [
      {
        client_id: settings.clientId,
        token_endpoint_auth_method: 'none',
        grant_types: ['authorization_code', 'refresh_token'],
        response_types: ['code'],
        redirect_uris: settings.redirects.filter((redirect) => redirect.startsWith('http')),
        post_logout_redirect_uris: settings.logoutRedirects.filter((redirect) => redirect.startsWith('http')),
      },
    ],
    clientBasedCORS: (_context, origin) => settings.webOrigins.includes(origin),
    routes: {
      authorization: '/connect/authorize',
      token: '/connect/token',
      revocation: '/connect/revocation',
      end_session: '/connect/endsession',
      userinfo: '/connect/userinfo',
      jwks: '/.well-known/jwks',
    },
    scopes: signInScopes,
    claims: {
      openid: ['sub', 'subscription_id', 'numberOfOccurrencesOfPasswordInDataBreach'],
      profile: ['name'],
    },
    conformIdTokenClaims: false,
    extraParams: ['darkMode', 'language'],
    responseTypes: ['code'],
    pkce: { required: () => true, methods: ['S256'] },
    ttl: {
      AccessToken: accessTokenSeconds,
      AuthorizationCode: 60,
      Grant: 14 * 86400,
      IdToken: accessTokenSeconds,
      Interaction: 3600,
      RefreshToken: 14 * 86400,
      Session: 86400,
    },
    issueRefreshToken: async () => true,
    rotateRefreshToken: () => true,
    expiresWithSession: async () => false,
    features: {
      devInteractions: { enabled: false },
      revocation: { enabled: true },
      rpInitiatedLogout: {
        enabled: true,
        // The customer has chosen to log out in the app, so this page doesn't ask her again: it sends its form by
        // itself.
        logoutSource: (context, form) => {
          context.body = `<!doctype html><title>Tavik</title>${form}<script>
            const form = document.forms[0];
            form.insertAdjacentHTML('beforeend', '<input type="hidden" name="logout" value="yes">');
            form.submit();
          </script>`;
        },
      },
      resourceIndicators: {
        enabled: true,
        defaultResource: () => audience,
        useGrantedResource: () => true,
        getResourceServerInfo: () => ({
          audience,
          scope: settings.scopes.join(' '),
          accessTokenFormat: 'jwt',
          accessTokenTTL: accessTokenSeconds,
          jwt: { sign: { alg: 'RS256' } },
        }),
      },
    },
    interactions: { url: (_context, interaction) => `/sign-in/${interaction.uid}` },
    findAccount: (_context, key) => {
      const customer = findCustomer(key);
      return (
        customer && { accountId: key, claims: () => ({ sub: key, name: customer.user.fullName, ...customer.claims }) }
      );
    },
    // The operator's own app needs no consent to the operator's own data.
    loadExistingGrant: async (context) => {
      const { client, session } = context.oidc;
      if (!client || !session?.accountId) return undefined;
      const grant = new provider.Grant({ clientId: client.clientId, accountId: session.accountId });
      grant.addOIDCScope(signInScopes.join(' '));
      grant.addResourceScope(audience, settings.scopes.join(' '));
      await grant.save();
      return grant;
    },
    renderError: (context, out) => {
      context.type = 'text/plain';
      context.body = `${out.error}: ${out.error_description ?? ''}`;
    },
  });

  // The app's own scheme can't be registered with the client, which takes web addresses only.
  const appAddresses = {
    redirectUriAllowed: settings.redirects,
    postLogoutRedirectUriAllowed: settings.logoutRedirects,
  };
  for (const [check, allowed] of Object.entries(appAddresses)) {
    Object.assign(provider.Client.prototype, { [check]: (redirect: string) => allowed.includes(redirect) });
  }

  const answerProvider = provider.callback();
  const takePayment = createPayments(
    accounts,
    () => dials.now(),
    (address) => settings.paymentRedirectsBegin.some((beginning) => address.startsWith(beginning)),
  );

  const showWebSite = createWebSite(accounts);

  async function signIn(request: IncomingMessage, response: ServerResponse) {
    const visit = await provider.interactionDetails(request, response).catch((error) => {
      if (error instanceof errors.SessionNotFound) return undefined;
      throw error;
    });
    // The browser's back button leads here after a login, and so does a page from before the operator's last start.
    if (!visit) return sendPage(response, finishedPage(languageOf(request.headers['accept-language'])));
    const { params } = visit;
    const finish = (customer: string) =>
      provider.interactionFinished(request, response, { login: { accountId: customer } });
    if (dials.settings.customer) return finish(dials.settings.customer);

    if (request.method === 'POST') {
      const form = new URLSearchParams(await readText(request));
      const customer = findCustomer(form.get('customer') ?? '');
      if (customer) return finish(customer.key);
      if (form.has('cancel')) {
        const refusal = { error: 'access_denied', error_description: 'The customer left the sign-in page.' };
        return provider.interactionFinished(request, response, refusal);
      }
    }
    const language = languageOf(String(params.language ?? ''));
    const choices = accounts.customers.map(({ key, user, shows }) => ({
      key,
      name: user.fullName,
      shows: String(inLanguage(shows, language)),
    }));
    return sendPage(response, signInPage(choices, language, params.darkMode === 'true'));
  }

  return {
    handle: async (request, response) => {
      const { pathname } = pathOf(request);
      if (pathname.startsWith('/sign-in/')) return signIn(request, response);
      if (pathname === '/bankid') {
        const visit = {
          token: randomBytes(16).toString('hex'),
          appOrigins: settings.webOrigins,
          language: languageOf(pathOf(request).searchParams.get('language')),
          isAndroid: /Android/.test(request.headers['user-agent'] ?? ''),
        };
        return sendPage(response, bankIdPage(visit));
      }
      if (pathname.startsWith('/payment/')) return takePayment(request, response);
      if (pathname.startsWith('/site/')) return showWebSite(request, response);
      if (!pathname.startsWith('/oauth2/')) {
        response.writeHead(404).end();
        return;
      }
      // The provider compares the two addresses and finds out that its own ones begin with /oauth2.
      const mounted = Object.assign(request, { originalUrl: request.url, url: request.url?.slice('/oauth2'.length) });
      await answerProvider(mounted, response);
    },
    customerOf: (accessToken) => {
      const [header, payload, signature] = accessToken.split('.');
      if (!header || !payload || !signature) return undefined;
      const signed = Buffer.from(`${header}.${payload}`);
      if (!verify('RSA-SHA256', signed, publicKey, Buffer.from(signature, 'base64url'))) return undefined;
      const claims = JSON.parse(Buffer.from(payload, 'base64url').toString('utf8'));
      return claims.aud === audience && claims.exp * 1000 > Date.now() ? findCustomer(claims.sub)?.key : undefined;
    },
  };
}
