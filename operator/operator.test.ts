/*
 * Tests a running operator from outside, over HTTP, as the app and a browser would use it. One
 * process serves the whole run; a test signs in as one of the made-up customers, calls the API
 * with the tokens it got, and turns dials to force failures or move the clock. Since the process
 * is shared, the dials are reset after each test. Two kinds of test stand apart: one works on a
 * Dials object in this process, and those about wrong settings launch operators that are meant to
 * end at once.
 */
import { createHash, randomBytes } from 'node:crypto';
import { setTimeout } from 'node:timers/promises';
import { Dials } from './dials';
import { type LaunchedOperator, launchOperator } from './launch';

/**
 * Nothing needs to listen here, as the browser below stops at the redirect to it. It must be an
 * origin that the operator accepts without further settings.
 */
const appPage = 'http://localhost:8081';
const callback = `${appPage}/login/callback`;
let operator: LaunchedOperator;

beforeAll(async () => {
  // Starting a process and loading its modules can outlast the usual time limit of a hook, hence
  // the 30 seconds.
  operator = await launchOperator();
}, 30_000);
// A dial left turned, such as the customer or the clock, would reach into the next test.
afterEach(() => operator.reset());
afterAll(async () => {
  // Code 0 shows that the interrupt went through the operator's own stop. A process killed by the
  // signal itself would give null.
  expect(await operator.stop()).toBe(0);
});

interface Tokens {
  access_token: string;
  refresh_token: string;
  id_token: string;
  expires_in: number;
}

/**
 * Decodes the middle part of the token and does not check the signature, so it serves for looking
 * only.
 */
const claimsOf = (token: string) => JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString());

const askTokens = (fields: Record<string, string>) =>
  fetch(`${operator.urls.IDSERVER_BASE_URL}oauth2/connect/token`, {
    method: 'POST',
    body: new URLSearchParams({ client_id: 'SelfServiceApp', ...fields }),
  });

/** A browser's part in the sign-in: follows redirects within the identity server and keeps its cookies. */
function openBrowser() {
  // Belongs to one browser, so every call of openBrowser begins without a session.
  const cookies = new Map<string, string>();
  return async function visit(address: string, form?: Record<string, string>): Promise<Response> {
    // Two cookies become "a=1; b=2".
    const cookie = [...cookies].map((pair) => pair.join('=')).join('; ');
    const body = form && new URLSearchParams(form);
    // Redirects are taken by hand, because fetch keeps no cookies between the steps and would also
    // run on to the app's page, where nobody answers.
    const answer = await fetch(address, {
      method: form ? 'POST' : 'GET',
      body,
      headers: { cookie },
      redirect: 'manual',
    });
    for (const line of answer.headers.getSetCookie()) {
      // "sid=abc; Path=/" gives the name "sid" and the value "abc"; the attributes are ignored. A
      // later cookie of the same name replaces the earlier one.
      const [, name = '', value = ''] = line.match(/^([^=]+)=([^;]*)/) ?? [];
      cookies.set(name, value);
    }
    const next = answer.headers.get('location');
    // A location may be relative, so it is resolved against the address that was just asked.
    const target = next && new URL(next, address).href;
    // The next step is a GET without the form. A redirect that leaves the identity server is
    // returned unfollowed, so that a test can read the code and the state from its location
    // header.
    return target?.startsWith(operator.urls.IDSERVER_BASE_URL) ? visit(target) : answer;
  };
}

function authorizeAddress(verifier: string, more: Record<string, string> = {}) {
  // The server gets only the hash of the verifier here and sees the verifier itself when the code
  // is exchanged. Fields in `more` come last and so replace those above them, as the tests of the
  // redirect address need.
  const query = new URLSearchParams({
    client_id: 'SelfServiceApp',
    redirect_uri: callback,
    response_type: 'code',
    scope: 'openid profile offline_access selfservice',
    state: 'here-and-back',
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
    code_challenge_method: 'S256',
    prompt: 'login',
    darkMode: 'false',
    language: 'en-US',
    ...more,
  });
  return `${operator.urls.IDSERVER_BASE_URL}oauth2/connect/authorize?${query}`;
}

async function signIn(customer: string): Promise<Tokens> {
  // With a customer turned on, the authorize address leads straight to the callback with a code,
  // and no form has to be sent. The dial stays on until the reset after the test.
  await operator.turn({ customer });
  // 32 bytes become 43 characters, the shortest verifier that PKCE allows.
  const verifier = randomBytes(32).toString('base64url');
  const answer = await openBrowser()(authorizeAddress(verifier));
  const code = new URL(answer.headers.get('location') ?? '').searchParams.get('code') ?? '';
  const tokens = await askTokens({
    grant_type: 'authorization_code',
    code,
    redirect_uri: callback,
    code_verifier: verifier,
  });
  return tokens.json();
}

/**
 * The path is appended to a base that ends in a slash, so it must not begin with one. Headers
 * given by a test come last and win over the usual ones.
 */
const call = (path: string, { access_token }: Tokens, method = 'GET', body?: unknown, headers = {}) =>
  fetch(operator.urls.API_BASE_URL + path, {
    method,
    headers: {
      Authorization: `Bearer ${access_token}`,
      'Content-Type': 'application/json',
      'Accept-Language': 'en-US',
      ...headers,
    },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
/**
 * Does not look at the status, so a refusal shows up only as an unexpected body.
 */
const read = async (path: string, tokens: Tokens) => (await call(path, tokens)).json();

describe('signing in', () => {
  test('goes from the page of customers back to the app, and the code needs its verifier', async () => {
    const discovery = await fetch(`${operator.urls.IDSERVER_BASE_URL}oauth2/.well-known/openid-configuration`);
    expect(await discovery.json()).toMatchObject({
      issuer: `${operator.urls.IDSERVER_BASE_URL}oauth2`,
      token_endpoint: `${operator.urls.IDSERVER_BASE_URL}oauth2/connect/token`,
      revocation_endpoint: expect.any(String),
      end_session_endpoint: expect.any(String),
    });

    const verifier = randomBytes(32).toString('base64url');
    const visit = openBrowser();
    const address = authorizeAddress(verifier, { language: 'nb-NO', darkMode: 'true' });
    const page = await visit(address);
    const html = await page.text();
    // The order counts: dark colours, then the Norwegian heading, then a customer's name.
    expect(html).toMatch(/color-scheme:dark[\s\S]*Logg inn[\s\S]*Ingrid Solberg/);

    // The browser has followed redirects, so `page.url` is the sign-in page itself and not the
    // authorize address. The form goes there.
    const back = new URL((await visit(page.url, { customer: 'breached' })).headers.get('location') ?? '');
    expect(back.href).toContain(`${callback}?`);
    expect(back.searchParams.get('state')).toBe('here-and-back');
    // A sign-in page is used up once a customer was chosen, and coming back to it starts nothing.
    expect(await (await visit(page.url)).text()).toContain('This sign-in is over.');

    // Signed in already, but prompt=login asks again.
    expect(await (await visit(address)).text()).toContain('Ingrid Solberg');

    const code = {
      grant_type: 'authorization_code',
      code: back.searchParams.get('code') ?? '',
      redirect_uri: callback,
    };
    // This verifier has a valid length and is merely the wrong one. The exchange after it succeeds
    // with the same code, so a failed try must not use the code up.
    expect((await askTokens({ ...code, code_verifier: 'x'.repeat(43) })).status).toBe(400);
    const tokens: Tokens = await (await askTokens({ ...code, code_verifier: verifier })).json();
    expect(claimsOf(tokens.access_token)).toMatchObject({ sub: 'breached', exp: expect.any(Number) });
    expect(claimsOf(tokens.id_token)).toMatchObject({ sub: 'breached', numberOfOccurrencesOfPasswordInDataBreach: 3 });
    expect(tokens.expires_in).toBeGreaterThan(600);
  });

  test.each([
    ['the app on a phone', 'no.tavik.app://login/callback', 200],
    ['a foreign page', 'http://localhost:8082/login/callback', 400],
    ['another path of our own page', `${appPage}/elsewhere`, 400],
    ['a foreign app', 'tavikk://login/callback', 400],
  ])('may return to %s: %s', async (_who, redirect, status) => {
    // Status 200 is the sign-in page. A return address that isn't known gets 400 from the server
    // itself, without a redirect to it.
    expect((await openBrowser()(authorizeAddress('v'.repeat(43), { redirect_uri: redirect }))).status).toBe(status);
  });

  test('a refresh token works once, and not after it was revoked', async () => {
    const refresh = (refresh_token: string) => askTokens({ grant_type: 'refresh_token', refresh_token });
    const refused = async (answer: Response) => {
      expect(answer.status).toBe(400);
      expect(await answer.json()).toMatchObject({ error: 'invalid_grant' });
    };
    const first = await signIn('private');
    // The refresh hands out a new pair of tokens. The new access token works, while the refresh
    // token that was spent is refused just like one that never existed.
    const second: Tokens = await (await refresh(first.refresh_token)).json();
    expect(claimsOf(second.id_token).sub).toBe('private');
    expect((await call('user', second)).status).toBe(200);
    await refused(await refresh(first.refresh_token));
    await refused(await refresh('unheard-of'));

    // Needs a sign-in of its own, so that its refresh token is unspent and the refusal can only
    // come from the revocation.
    const other = await signIn('private');
    const revocation = await fetch(`${operator.urls.IDSERVER_BASE_URL}oauth2/connect/revocation`, {
      method: 'POST',
      body: new URLSearchParams({ client_id: 'SelfServiceApp', token: other.refresh_token }),
    });
    expect(revocation.status).toBe(200);
    await refused(await refresh(other.refresh_token));
  });
});

describe('the self-service API', () => {
  test('wants a token of its own making', async () => {
    const tokens = await signIn('private');
    expect((await call('v2/subscriptionlist', tokens)).status).toBe(200);
    const [header, , signature] = tokens.access_token.split('.');
    // Another customer's name goes between the old header and the old signature, so the signature
    // no longer fits. The id token in the list below comes from the same server, yet doesn't pass
    // as an access token.
    const forged = Buffer.from(JSON.stringify({ ...claimsOf(tokens.access_token), sub: 'data' })).toString('base64url');
    for (const access_token of ['', 'nonsense', tokens.id_token, `${header}.${forged}.${signature}`]) {
      expect((await call('v2/subscriptionlist', { ...tokens, access_token })).status).toBe(401);
    }
  });

  test('reads paths in any letter case', async () => {
    const tokens = await signIn('private');
    expect(await read('V2/SubscriptionList', tokens)).toEqual(await read('v2/subscriptionlist', tokens));
  });

  // "ID" stands for the id of a subscription and is replaced once in each path.
  const perSubscription = [
    'settings/subscriptions/ID',
    'v2/notifications/subscriptions/ID?localeIdentifier=nb-NO',
    'subscriptions/ID/costs',
    'subscriptions/ID/commitmentperiod',
    'subscriptions/ID/zurezerada',
    'subscriptions/ID/esims',
    'v2/subscriptions/ID/ovrin',
    'subscriptions/ID/user/below-age-16',
  ];
  const perCustomer = [
    'v2/subscriptionlist',
    'settings',
    'user',
    'customer',
    'vessa/userroles',
    'notifications/user?localeIdentifier=en-US',
    'family?excludeDataUsage=false',
    'kyc',
    'appstate',
    'config',
    'network/status',
    'customer/valueaddedservices',
    'agreements/details',
    'voltestatus',
  ];
  // The number is how many subscriptions the customer has. It also sets how many paths are asked:
  // "data" with 9 makes 14 + 9 × 8 = 86, and each child's subscription adds two more.
  test.each([
    ['private', 6],
    ['data', 9],
    ['statuses', 10],
    ['owner', 3],
    ['newcomer', 0],
    ['business', 1],
    ['agreement', 1],
    ['onetimecode', 1],
    ['onetimecode-junior', 1],
    ['breached', 1],
    ['family', 2],
    ['kyc', 1],
    ['esim', 3],
    ['unregistered', 4],
  ])('answers all that the feed of "%s" asks for as the contract says', async (customer, count) => {
    const tokens = await signIn(customer);
    const list: { id: number; subscriptionType: string }[] = await read('v2/subscriptionlist', tokens);
    expect(list).toHaveLength(count);
    const juniors = list.filter(({ subscriptionType }) => subscriptionType === 'nubo');
    const paths = [
      ...perCustomer,
      ...list.flatMap(({ id }) => perSubscription.map((path) => path.replace('ID', String(id)))),
      ...juniors.flatMap(({ id }) => [`subscriptions/${id}/freevoice`, `settings/subscriptions/${id}/voicewhitelist`]),
    ];
    // Collected rather than thrown at once, so that a failing run names every path that is wrong.
    const problems: string[] = [];
    for (const path of paths) {
      const answer = await call(path, tokens);
      // These may answer 404 when the customer has no such thing. The pattern for "customer" is
      // anchored, so "customer/valueaddedservices" still has to answer 200.
      const mayLack = /zurezerada|ovrin|^customer$/.test(path);
      if (answer.status !== 200 && !(mayLack && answer.status === 404)) {
        problems.push(`${path}: ${answer.status} ${await answer.text()}`);
      }
    }
    expect(problems).toEqual([]);
  });

  test('has a customer with a thousand subscriptions and a busy month', async () => {
    const tokens = await signIn('thousand');
    expect(await read('v2/subscriptionlist', tokens)).toHaveLength(1000);
    const { domestic } = await read('subscriptions/10001/usage/details', tokens);
    expect(domestic.voice.length).toBeGreaterThan(1000);
  });

  test('answers what it knows nothing of without a failure', async () => {
    const tokens = await signIn('onetimecode');
    expect(await read('vessa/customers/1/deliveryaddresses', tokens)).toEqual([]);
    const { domestic } = await read('subscriptions/1601/usage/details/anonymized', tokens);
    expect(domestic.voice[0].destination).toBe('********');
    // A path without data is a 404, not a failure of the server.
    expect((await call('subscriptions/1601/usage/last/month', tokens)).status).toBe(404);
  });

  test('adds a subscription by number and code', async () => {
    const tokens = await signIn('newcomer');
    // Gives the status together with the verdict, as a refusal has to name its reason too.
    const confirm = async (verificationCode: string) => {
      const answer = await call('subscriptions/verify/41234567', tokens, 'POST', {
        msisdn: '41234567',
        verificationCode,
      });
      return [answer.status, (await answer.json()).validationStatus];
    };
    const unknown = await call('subscriptions/add/99999999', tokens, 'POST');
    expect([unknown.status, await unknown.json()]).toEqual([400, { addSubscriptionResponse: 'msisdnNotFound' }]);

    await call('subscriptions/add/41234567', tokens, 'POST');
    expect(await confirm('111111')).toEqual([400, 'invalid']);
    // Moves past the life of the code, but not past that of the access token, which still works in
    // the calls below.
    await operator.turn({ clockAhead: 3600 });
    expect(await confirm('123456')).toEqual([400, 'expired']);
    // The clock is still ahead, so the same digits count again only because the number was added
    // anew.
    await call('subscriptions/add/41234567', tokens, 'POST');
    expect(await confirm('123456')).toEqual([200, 'valid']);
    expect(await read('v2/subscriptionlist', tokens)).toMatchObject([{ msisdn: '41234567' }]);
  });

  test('shows its pages in the language of the app', async () => {
    const tokens = await signIn('private');
    const headers = { Authorization: `Bearer ${tokens.access_token}`, 'Accept-Language': 'nb-NO' };
    const address = await (await fetch(`${operator.urls.API_BASE_URL}bankid/starturi`, { headers })).json();
    // The page is fetched without the app's headers, so its language has to come from the request
    // that asked for its address.
    expect(await (await fetch(address)).text()).toContain('Identifiser deg');
  });

  test('carries out an order once, however often it comes under the same id', async () => {
    const tokens = await signIn('private');
    const order = async (id: string, access_token = tokens.access_token) => {
      const headers = { 'X-Correlation-Id': id };
      return (await call('subscriptions/1001/ovrin', { ...tokens, access_token }, 'POST', undefined, headers)).status;
    };
    // Only the first try meets this failure, as the dial is used up after one answer.
    await operator.turn({ paths: { 'POST api/subscriptions/1001/ovrin': { status: 503, times: 1 } } });
    expect([await order('first'), await order('first', 'outdated')]).toEqual([503, 401]);
    // Neither the 503 nor the 401 above was kept as the answer for this id, or these two would get
    // it as well. Sent together, they share one run; carried out twice, the second would be a 409.
    expect(await Promise.all([order('first'), order('first')])).toEqual([200, 200]);
    // The known id gets its earlier answer again. A new id is a new order, and that one is refused
    // because the first is already placed.
    expect([await order('first'), await order('second')]).toEqual([200, 409]);
  });

  test('accepts an order at once and shows it some time later', async () => {
    const tokens = await signIn('esim');
    const order = await call('subscriptions/1303/slavesimservices', tokens, 'POST', {
      slaveSimServices: [{ simServiceType: 'extraDataSim', isEsim: true }],
    });
    expect(order.status).toBe(200);
    expect(await read('subscriptions/1303/esims', tokens)).toEqual([]);
    // Moving the clock stands in for waiting until the order is delivered.
    await operator.turn({ clockAhead: 45 });
    expect(await read('subscriptions/1303/esims', tokens)).toMatchObject([{ simServiceType: 'extraDataSim' }]);
  });
});

test.each([
  'API_BASE_URL',
  'IDSERVER_BASE_URL',
  'EXTCONFIG_BASE_URL',
  'OPERATIONAL_MESSAGE_URL',
  'SANITY_API_HOST',
] as const)('%s lets the app in a browser send its headers', async (key) => {
  const answer = await fetch(operator.urls[key], { method: 'OPTIONS' });
  expect(answer.status).toBe(204);
  expect(answer.headers.get('access-control-allow-origin')).toBe('*');
  // The pattern also fixes the order in which the headers are listed.
  expect(answer.headers.get('access-control-allow-headers')).toMatch(/Authorization.*X-Correlation-Id.*X-Nbid-Token/);
});

test('the CMS follows references and fills in parameters', async () => {
  const query = '*[_type == "wizard" && name == $name][0] { steps[] -> { image, title } }';
  const address = `${operator.urls.SANITY_API_HOST}/v2021-05-25/data/query/development`;
  const ask = async (params: Record<string, string>) =>
    (await fetch(`${address}?${new URLSearchParams(params)}`)).json();

  // Parameters are written as JSON, so the inner quotes belong to the value.
  const { result } = await ask({ query, $name: '"tavikFamilie"' });
  expect(result.steps[0].title).toEqual({ en: 'A family of numbers', no: 'En familie av numre' });
  // The reference has four parts between dashes, with a fixed word first. The other three make up
  // the file name of the image.
  const [, id, size, type] = result.steps[0].image.lightMode.asset._ref.split('-');
  const image = await fetch(`${operator.urls.SANITY_API_HOST}/images/tavik/development/${id}-${size}.${type}`);
  expect(image.headers.get('content-type')).toBe('image/svg+xml');

  // A query that finds nothing answers null; only one that can't be read answers with an error.
  expect((await ask({ query, $name: '"nobody"' })).result).toBeNull();
  expect((await ask({ query: '*[' })).error.description).toEqual(expect.any(String));
});

test('the configuration is there for everybody, and a token that strays there is refused', async () => {
  const ask = (userId: string | null, headers = {}) =>
    fetch(`${operator.urls.EXTCONFIG_BASE_URL}api/config`, {
      method: 'POST',
      headers,
      body: JSON.stringify({ userId }),
    });
  expect(await (await ask(null)).json()).toMatchObject({ showPasswordWarningOnLogin: true, enableB2BAdminMode: true });
  expect((await ask(null, { Authorization: 'Bearer private-thing' })).status).toBe(400);
  // The operator's log comes through its output, and may be later than the answer.
  const complaint = '/api/config carried an access token';
  // Looks every 10 ms and gives up after 1000 tries, about ten seconds. The expectation after it
  // then fails with the output in view.
  for (let tries = 0; tries < 1000 && !operator.output().includes(complaint); tries++) await setTimeout(10);
  expect(operator.output()).toContain(complaint);
  // The complaint names the path, and must never repeat the token.
  expect(operator.output()).not.toContain('private-thing');
});

describe('the dials', () => {
  test('change the answers of a path, as often as asked', async () => {
    const tokens = await signIn('private');
    // A key may name a method or leave it out, ignores letter case, and takes "*" for one part of
    // the path. `body: null` really answers null and isn't read as "no body set".
    await operator.turn({
      paths: {
        'GET api/V2/subscriptionlist': { status: 503, times: 1 },
        'api/subscriptions/*/costs': { body: [] },
        'api/customer': { body: null },
        'api/settings': { page: true },
        messages: { drop: true },
      },
    });
    expect((await call('v2/subscriptionlist', tokens)).status).toBe(503);
    expect((await call('v2/subscriptionlist', tokens)).status).toBe(200);
    expect(await read('subscriptions/1001/costs', tokens)).toEqual([]);
    expect(await read('customer', tokens)).toBeNull();
    expect(await (await call('settings', tokens)).text()).toContain('<!doctype html>');
    // A dropped connection gives no status at all, so fetch itself fails.
    await expect(fetch(operator.urls.OPERATIONAL_MESSAGE_URL)).rejects.toThrow();
    await operator.reset();
    expect(await (await fetch(operator.urls.OPERATIONAL_MESSAGE_URL)).json()).toEqual({
      AlertList: [expect.any(Object)],
    });
  });

  test('hold an answer until they are turned, and drop it with a reset', async () => {
    const dials = new Dials({ keys: () => [], reset: () => {} });
    const turned = dials.hold('on demand');
    // An answer still held after 50 ms loses the race.
    expect(await Promise.race([turned, setTimeout(50, 'held')])).toBe('held');
    // Turning lets go of what is held, even when the new delay is "on demand" again.
    dials.turn({ delay: 'on demand' });
    expect(await turned).toBe(true);
    const reset = dials.hold();
    dials.reset();
    // False tells a dropped answer from one that was let go.
    expect(await reset).toBe(false);
  });

  test.each([
    [{ customer: 'nobody' }, 'one of private'],
    [{ paths: { user: { statsu: 500 } } }, 'no dial'],
    [{ clock: 5 }, 'no dial'],
    [{ deliverAfter: 'soon' }, 'on demand'],
  ])('refuse %j', async (settings, reason) => {
    // The launcher throws the text of the refusal, which is how the reason gets into the error.
    // Misspelt names are caught inside a path's settings as well.
    await expect(operator.turn(settings as object)).rejects.toThrow(reason);
  });

  test('are out of reach for foreign pages', async () => {
    const address = new URL('/dials', operator.urls.API_BASE_URL);
    // Without these headers in the answer, a browser doesn't let a foreign page send JSON here.
    // The POST below carries a string, which fetch labels as plain text; a page could send that
    // without asking first, so it must be refused by its type.
    expect((await fetch(address, { method: 'OPTIONS' })).headers.get('access-control-allow-headers')).toBeNull();
    expect((await fetch(address, { method: 'POST', body: '{"delay":9}' })).status).toBe(415);
  });
});

test.each([
  [{ API_BASE_URL: 'localhost:4101' }, 'API_BASE_URL must'],
  [{ API_BASE_URL: 'http://localhost:4101/api' }, 'API_BASE_URL must end in a slash'],
  [{ WEB_PORT: 'eight' }, 'WEB_PORT must be a port number'],
])('does not start with %j', async (environment, sentence) => {
  // The end of the pattern allows one line after the exit code, so a stack trace would fail the
  // test.
  await expect(launchOperator(environment)).rejects.toThrow(new RegExp(`code 1: ${sentence}[^\n]*\n$`));
});

test('names a port that is in use', async () => {
  // Borrows the port of the shared operator, which is surely taken. The CMS is the last service to
  // start, so the four before it are already running when this one fails.
  const { port } = new URL(operator.urls.API_BASE_URL);
  await expect(launchOperator({ SANITY_API_HOST: `http://localhost:${port}` })).rejects.toThrow(
    new RegExp(`code 1: Port ${port} is in use[^\n]*SANITY_API_HOST[^\n]*\n$`),
  );
});
