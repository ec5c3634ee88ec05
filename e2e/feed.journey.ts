import assert from 'node:assert/strict';
import { after, before, beforeEach, describe, it } from 'node:test';
import type { BrowserContextOptions, Page, Request } from 'playwright-core';
import { remoteConfiguration } from '../operator/configuration';
import { type App, startApp } from './app';

const inNorwegian: BrowserContextOptions = { locale: 'nb-NO', colorScheme: 'dark' };

/** Everything on the feed has loaded, and stays so for some frames: a busy machine draws them more slowly. */
async function untilLoaded(page: Page): Promise<void> {
  await page.getByTestId('feedScrollView').waitFor();
  await page.waitForFunction(`new Promise((resolve) => {
    let frames = 0;
    const look = () => {
      if (document.querySelector('[data-testid=feedScrollView] [role=progressbar]')) frames = 0;
      if (++frames > 30) resolve(true);
      else requestAnimationFrame(look);
    };
    look();
  })`);
}

describe('the home feed', () => {
  let app: App;
  before(async () => {
    app = await startApp();
  });
  beforeEach(() => app.reset());
  after(async () => {
    await app?.stop();
  });

  /** Follows the requests for the customer's data: how often each path was asked for since the last look. */
  function countRequests(page: Page) {
    const api = app.operator.urls.API_BASE_URL;
    let counts: Record<string, number> = {};
    page.on('request', (request) => {
      if (request.method() !== 'GET' || !request.url().startsWith(api)) return;
      const path = request.url().slice(api.length).toLowerCase().replace(/\?.*/, '');
      counts[path] = (counts[path] ?? 0) + 1;
    });
    return () => {
      const since = counts;
      counts = {};
      return since;
    };
  }

  async function signIn(customer: string, options?: BrowserContextOptions) {
    app.operator.dials.turn({ customer });
    const page = await app.open(options);
    const takeCounts = countRequests(page);
    await page.getByTestId('loginButton').click();
    await untilLoaded(page);
    return { page, takeCounts };
  }

  const refresh = async (page: Page) => {
    await page.getByTestId('refreshButton').click();
    await untilLoaded(page);
  };

  it('opens after signing in on the page of the operator, and greets by the time of day', async () => {
    const page = await app.open(inNorwegian);
    await page.clock.setSystemTime(new Date('2027-02-28T10:00:00+01:00'));
    await page.getByTestId('loginButton').click();
    await page.getByRole('button', { name: 'Ingrid Solberg' }).click();
    await page.getByText('Hei Ingrid').waitFor();
    await page.getByText('1 dag igjen av perioden').waitFor();
    await page.getByText('45% data igjen').waitFor();
  });

  it('asks for everything once, at the start as at a refresh', async () => {
    const { page, takeCounts } = await signIn('private');
    const paths = [
      'v2/subscriptionlist',
      'settings',
      'user',
      'family',
      'appstate',
      'network/status',
      'vessa/userroles',
      'notifications/user',
      'voltestatus',
      'agreements/details',
      'customer/valueaddedservices',
      'subscriptions/1001/costs',
      'subscriptions/1001/commitmentperiod',
      'subscriptions/1001/zurezerada',
      'subscriptions/1001/esims',
      'v2/subscriptions/1001/ovrin',
      'v2/notifications/subscriptions/1001',
    ];
    const once = Object.fromEntries(paths.map((path) => [path, 1]));
    const pick = (counts: Record<string, number>) => Object.fromEntries(paths.map((path) => [path, counts[path]]));
    assert.deepEqual(pick(takeCounts()), once);
    await refresh(page);
    assert.deepEqual(pick(takeCounts()), once);
  });

  it('loads the subscriptions without waiting for the configuration', async () => {
    const page = await app.open();
    const login = page.getByTestId('loginButton');
    await login.waitFor();
    app.operator.dials.turn({ customer: 'private', paths: { 'POST api/config': { delay: 'on demand' } } });
    const isList = /v2\/subscriptionlist/i;
    const list = page.waitForResponse((answer) => isList.test(answer.url()) && answer.request().method() === 'GET');
    await login.click();
    await list;
    assert.equal(await page.getByTestId('feedScrollView').count(), 0);
    app.operator.dials.turn({ paths: {} });
    await page.getByTestId('subscriptionUsageCard').waitFor();
  });

  it('asks for nothing about a subscription that the customer has not put first', async () => {
    const subscriptions = [1004, 1001].map((subscriptionId, order) => ({ subscriptionId, order }));
    const settings = { body: { locale: 'en-US', subscriptions } };
    app.operator.dials.turn({ customer: 'private', paths: { 'api/settings': { ...settings, delay: 'on demand' } } });
    const page = await app.open();
    const takeCounts = countRequests(page);
    await page.getByTestId('loginButton').click();
    await page.getByTestId('feedScrollView').waitFor();
    app.operator.dials.turn({ paths: { 'api/settings': settings } });
    await untilLoaded(page);
    const asked = Object.keys(takeCounts());
    assert.ok(asked.includes('subscriptions/1004/costs'));
    assert.deepEqual(
      asked.filter((path) => path.includes('/1001')),
      [],
    );
  });

  it('shows the subscription that is chosen, also after a refresh', async () => {
    const { page } = await signIn('private', inNorwegian);
    await page.getByTestId('subscriptionPicker_1004').click();
    await untilLoaded(page);
    const number = page.getByTestId('subscriptionInfoCard').getByText('400 01 004');
    await number.waitFor();
    await refresh(page);
    await number.waitFor();
  });

  it('leads through a thousand subscriptions, of which it draws those in sight', async () => {
    const { page } = await signIn('thousand');
    const elements = await page.locator('*').count();
    assert.ok(elements < 2000, `${elements} elements`);

    await page.getByTestId('subscriptionPicker_10001').focus();
    for (let tab = 0; tab < 20; tab += 1) await page.keyboard.press('ArrowRight');
    const focused = page.locator('[data-testid^=subscriptionPicker_]:focus');
    const name = await focused.getAttribute('aria-label');
    await focused.press('Enter');
    await page
      .getByTestId('subscriptionInfoCard')
      .getByText(name ?? '')
      .first()
      .waitFor();
    await page.keyboard.press('Tab');
    await page.locator('[data-testid=navigateToSubscriptionUsage]:focus').waitFor();

    // The one that is chosen elsewhere comes into sight here.
    await page.goto(`${app.origin}/usage/widget/subscription`);
    await page.getByRole('button', { name: /400.10.144/ }).click();
    await page.getByTestId('detailedUsageButton').waitFor();
    await page.getByTestId('goBack').click();
    const { x = -1 } = (await page.getByTestId('subscriptionPicker_10144').boundingBox()) ?? {};
    assert.ok(x >= 0 && x < 390, `at ${x}`);
  });

  it('shows notices in full, puts them away, and lists what is new', async () => {
    const { page } = await signIn('statuses', inNorwegian);
    const sheet = page.getByRole('dialog');
    await page.getByText('Vedlikehold i Bodø natt til').click();
    await sheet.getByRole('button', { name: 'Lukk' }).first().waitFor();
    await page.goBack();
    await sheet.waitFor({ state: 'detached' });

    const question = page.getByText('Kan vi sende deg tilbud?');
    await question.click();
    await sheet.getByRole('button', { name: 'Minn meg på det senere' }).click();
    await question.first().waitFor({ state: 'detached' });

    await page.getByRole('button', { name: 'Varslingssenter' }).click();
    await page.getByText('Nye', { exact: true }).waitFor();
    app.operator.dials.turn({ paths: { messages: { body: { AlertList: [] } } } });
    await page.getByRole('button', { name: 'Oppdater' }).click();
    await page.getByText('Ingen nye varsler').waitFor();
  });

  it('turns to the companies that the customer manages, and back', async () => {
    const { page } = await signIn('business');
    await page.getByRole('tab', { name: 'Manage business' }).click();
    assert.equal(await page.getByTestId('refreshButton').count(), 0);
    await page.getByText('Bakken Eiendom AS').click();
    await page.getByText('Manage subscriptions for Bakken Eiendom AS').waitFor();
    await page.getByTestId('goBack').click();
    await page.getByRole('tab', { name: 'My plans' }).click();
    await page.getByTestId('subscriptionPicker').waitFor();
  });

  it('tells who can have better calls, and how', async () => {
    const configuration = { ...remoteConfiguration(app.operator.urls.IDSERVER_BASE_URL), enableVolteTip: true };
    app.operator.dials.turn({ paths: { 'api/config': { body: configuration } } });
    const { page } = await signIn('private');
    await page.getByText('How to get better coverage!').click();
    await page.getByText('You and Magnus can now get 4G Voice').waitFor();
    await page.getByText('Learn how').click();
    await page.getByTestId('VolteSetupGuide').getByText('Update your phone to latest version of iOS').waitFor();
  });

  it('says so when the subscriptions cannot be had, and comes back', async () => {
    const { page } = await signIn('private');
    app.operator.dials.turn({ paths: { 'api/v2/subscriptionlist': { status: 500 } } });
    await refresh(page);
    await page.getByText('Oops!').waitFor();
    assert.equal(await page.getByText('45% data left').count(), 0);
    app.operator.dials.turn({ paths: {} });
    await page.getByText('Click here to retry').click();
    await page.getByText('45% data left').waitFor();
    assert.equal(await page.getByText('Oops!').count(), 0);
  });

  it('keeps its data when everything but the list fails', async () => {
    const { page } = await signIn('private');
    app.operator.dials.turn({ paths: { 'api/v2/subscriptionlist': {}, 'api/*': { status: 500 } } });
    await refresh(page);
    await page.getByText('311,50 kr').waitFor();
    assert.equal(await page.getByText('Oops!', { exact: true }).count(), 0);
    const plans = page.getByTestId('errorCard').filter({ hasText: 'Device instalment plans' });
    await plans.getByText('An error occurred in our servers').waitFor();
    app.operator.dials.turn({ paths: {} });
    await plans.getByRole('button').click();
    await page.getByRole('button', { name: 'Nordlys X2 256 GB' }).click();
    await page.getByText(/^349\skr$/).waitFor();
  });

  it('comes back with the network that went away', async () => {
    const { page } = await signIn('private', inNorwegian);
    await page.context().setOffline(true);
    await refresh(page);
    await page.getByText('Oisann!').waitFor();
    await page.context().setOffline(false);
    await page.getByText('45% data igjen').waitFor();
  });

  it('shows what is left, and opens its pages, without waiting for slow answers about anything else', async () => {
    const hang = (...paths: string[]) =>
      app.operator.dials.turn({ paths: Object.fromEntries(paths.map((path) => [path, { delay: 60_000 }])) });
    const ovrin = 'api/v2/subscriptions/*/ovrin';
    hang('api/vessa/userroles', 'api/notifications/user', 'messages', ovrin);
    const page = await app.signIn('private');
    await page.getByText('45% data left').waitFor();
    hang(ovrin, 'api/personalizedTips', 'api/subscriptions/*/capabilities/*');
    await page.getByTestId('navigateToSubscriptionUsage').click();
    await page.getByTestId('usageDetailsScrollView').getByText('45%').first().waitFor();
    await page.getByTestId('goBack').last().click();
    await page.getByRole('button', { name: 'Change subscription' }).click();
    await page.getByTestId('Tavik 15 GB').waitFor();
  });

  it('renews what the other tabs show, too, when it is refreshed', async () => {
    const { page } = await signIn('private');
    await page.getByTestId('invoices').click();
    await page.getByTestId('totalCostsCard').waitFor();
    app.operator.dials.turn({ paths: { 'api/costs': { body: { totalCost: 4321, subscriptionCosts: [] } } } });
    await page.getByTestId('feed').click();
    await page.getByTestId('feedScrollView').getByTestId('refreshButton').click();
    await page.getByTestId('invoices').click();
    await page
      .getByTestId('totalCostsCard')
      .getByText(/4.321,00/)
      .waitFor();
  });

  it('goes on when the access token has run out, and ends at the welcome page when nothing renews it', async () => {
    const { page } = await signIn('private');
    app.operator.dials.turn({ paths: { 'api/*': { status: 401, times: 3 } } });
    await refresh(page);
    await page.getByText('45% data left').waitFor();
    app.operator.dials.turn({
      paths: { 'api/*': { status: 401 }, 'oauth2/connect/token': { status: 400, body: { error: 'invalid_grant' } } },
    });
    await page.getByTestId('refreshButton').click();
    await page.getByTestId('welcomeTitle').waitFor();
  });

  /** The seconds count from the real time, and not from the last return. */
  async function comeBackAfter(seconds: number, page: Page) {
    const turn = (state: string) =>
      page.evaluate(`Object.defineProperty(document, 'visibilityState', { value: '${state}', configurable: true });
        document.dispatchEvent(new Event('visibilitychange'))`);
    await turn('hidden');
    await page.clock.setSystemTime(Date.now() + seconds * 1000);
    await turn('visible');
  }

  it('loads again when the user comes back after a minute, and before that only the network pill', async () => {
    const { page, takeCounts } = await signIn('private');
    const leaveFor = async (seconds: number) => {
      takeCounts();
      await comeBackAfter(seconds, page);
      await untilLoaded(page);
      const counts = takeCounts();
      return ['v2/subscriptionlist', 'appstate', 'network/status'].map((path) => counts[path] ?? 0);
    };
    assert.deepEqual(await leaveFor(50), [0, 1, 1]);
    assert.deepEqual(await leaveFor(70), [1, 1, 1]);

    // The data of another screen are loaded again, too.
    const orders = () => page.waitForResponse(/\/logistics/);
    await page.getByText('Profile', { exact: true }).click();
    await Promise.all([orders(), page.getByText('My orders').click()]);
    await Promise.all([orders(), comeBackAfter(140, page)]);
  });

  /** Nothing on the page has changed for as many frames as a second has at best. */
  const untilStill = (page: Page) =>
    page.waitForFunction(`new Promise((resolve) => {
      let frames = 0;
      const changes = new MutationObserver(() => {
        frames = 0;
      });
      changes.observe(document.body, { subtree: true, childList: true, characterData: true });
      const look = () => (++frames > 60 ? resolve(true) : requestAnimationFrame(look));
      look();
    })`);

  const fails = { 'GET api/*': { status: 500 } };
  const isEmpty = { 'GET api/subscriptions/1001/details': { body: null }, 'GET api/config': { body: null } };
  for (const [path, answers, shown, choice] of [
    ['products/offerings/change?subscriptionId=1001', fails, 'Tavik 15 GB'],
    ['subscriptions/tavikjunior?subscriptionId=1003', fails, 'allowedNumber_0'],
    ['subscriptions/change-ownership/split?subscriptionId=1001', isEmpty, 'keepBinding', 'terminateBinding'],
  ] as const) {
    it(`changes nothing on ${path.replace(/\?.*/, '')} when the user comes back and nothing can be had`, async () => {
      const page = await app.signIn('private', { path: `/${path}` });
      await page.getByTestId(shown).waitFor();
      if (choice) await page.getByTestId(choice).click();
      await untilStill(page);
      await page.evaluate(`
        const look = () => document.body.innerText +
          [...document.querySelectorAll('[aria-busy=true], [aria-checked=true]')].map((one) => one.dataset.testid);
        const before = look();
        new MutationObserver(() => {
          if (look() !== before) window.change ??= look();
        }).observe(document.body, { subtree: true, childList: true, attributes: true, characterData: true });
      `);
      const asked: Request[] = [];
      page.on('request', (request) => asked.push(request));
      app.operator.dials.turn({ delay: 'on demand', paths: answers });
      await Promise.all([page.waitForRequest(/subscriptionlist$/i), comeBackAfter(100, page)]);
      await untilStill(page);
      app.operator.dials.turn({ delay: 0 });
      await Promise.all(asked.map((request) => request.response()));
      await untilStill(page);
      assert.equal(await page.evaluate('window.change'), undefined);
    });
  }

  for (const [place, prices, plan] of [
    ['topups', /topups$/i],
    ['voiceroamingpackage', /roamingpackages$/i],
    ['offerings/change', /change\/subscriptionofferings\/\w+$/i, 'Tavik 15 GB'],
  ] as const) {
    it(`has the new prices of ${plan ?? place} when the user comes back`, async () => {
      app.operator.dials.turn({ customer: 'private' });
      const page = await app.open({ path: `/products/${place}?subscriptionId=1001` });
      let rise = 0;
      await page.route(prices, async (route) => {
        const response = await route.fetch();
        const raise = (_: string, price: string) => `"includingVAT":${Number(price) + rise}`;
        await route.fulfill({ response, body: (await response.text()).replace(/"includingVAT":(\d+)/g, raise) });
      });
      const first = page.waitForResponse(prices);
      await page.getByTestId('loginButton').click();
      if (plan) await page.getByTestId(plan).click();
      await first;
      const newPrice = page.getByText(/7\s\d{3}\skr/).first();
      assert.equal(await newPrice.count(), 0);
      rise = 7000;
      await comeBackAfter(100, page);
      await newPrice.waitFor();
    });
  }
});
