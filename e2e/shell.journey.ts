import assert from 'node:assert/strict';
import { after, before, beforeEach, it } from 'node:test';
import type { Page, Response } from 'playwright-core';
import { type App, startApp } from './app';

let app: App;
before(async () => {
  app = await startApp();
});
beforeEach(() => app.reset());
after(async () => {
  await app?.stop();
});

async function signIn(customer = 'private'): Promise<Page> {
  const page = await app.signIn(customer);
  await page.getByTestId('feedScrollView').waitFor();
  return page;
}

const place = (page: Page) => page.evaluate('history.state?.stepsBack ?? 0');

it("leads back and forth with the browser's buttons as with those of the screens", async () => {
  const page = await signIn();
  const feed = page.getByTestId('feedScrollView');
  const centre = page.getByText('New notifications');
  await page.getByText('Notification Center').click();
  await centre.waitFor();

  await page.goBack();
  await feed.waitFor();
  await page.goForward();
  await centre.waitFor();
  await page.getByTestId('goBack').click();
  await feed.waitFor();
  await page.waitForFunction('!history.state?.stepsBack');

  await page.getByText('Notification Center').click();
  await centre.waitFor();
  assert.equal(await place(page), 1);
  // After a reload the app starts over, and so does the way back.
  await page.reload();
  await feed.waitFor();
  await page.waitForFunction('!history.state?.stepsBack');
});

it('closes with a step back only what lies on top, and does not open it again with a step forward', async () => {
  const page = await signIn();
  await page.getByTestId('navigateToSubscriptionUsage').click();
  const openMonth = page.getByRole('button', { description: /gigabytes/ }).first();
  const month = page.getByRole('dialog', { name: 'Data usage' });
  for (const close of [() => page.goBack(), () => page.keyboard.press('Escape')]) {
    await openMonth.click();
    await month.waitFor();
    await close();
    await month.waitFor({ state: 'detached' });
    await page.waitForFunction('history.state.stepsBack === 1');
  }
  await page.goForward();
  assert.equal(await month.count(), 0);
  await page.goBack();
  await page.getByTestId('feedScrollView').waitFor();
  await page.waitForFunction('!history.state?.stepsBack');
});

it('tells above an open order that the operator refuses it, and does so each time', async () => {
  const page = await signIn();
  app.operator.dials.turn({ paths: { 'POST api/subscriptions/1001/topups/*': { status: 403 } } });
  await page.getByTestId('navigateToSubscriptionUsage').click();
  await page.getByText('Top-ups in Norway and the EU').click();
  for (const _time of ['first', 'second']) {
    await page.getByRole('button', { name: 'Select' }).first().click();
    await page.getByTestId('confirmButton').click();
    await page.getByTestId('closeAlertDialogButton').click();
    await page.getByTestId('orderConfirm').waitFor({ state: 'detached' });
  }
});

it('leads back after a reload, however many steps lay behind it', async () => {
  const page = await signIn();
  // More steps than a browser's history holds.
  for (let round = 0; round < 30; round++) for (const tab of ['profile', 'feed']) await page.getByTestId(tab).click();
  await page.reload();
  await page.getByText('Notification Center').click();
  await page.waitForFunction('history.state.stepsBack === 1');
  await page.goBack();
  await page.getByTestId('feedScrollView').waitFor();
});

it('names each tab by its only heading of the first level', async () => {
  const page = await signIn();
  const first = page.locator('h1:not([aria-level]), [aria-level="1"]').filter({ visible: true });
  for (const tab of ['Home', 'Shop', 'Support', 'Invoices']) {
    await page.getByRole('tab', { name: tab, exact: true }).click();
    await first.filter({ hasText: tab }).waitFor();
    assert.deepEqual(await first.allTextContents(), [tab]);
  }
});

it('never loses the focus of the keyboard', async () => {
  const page = await signIn();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).first().press('Enter');
  const expectFocus = (text: string) => page.locator(':focus', { hasText: text }).waitFor();
  await press('Notification Center');
  await page.getByTestId('goBack').focus();
  await page.keyboard.down('Enter');
  await expectFocus('Notification Center');
  // Held down, the key presses nothing of what it has uncovered.
  await page.keyboard.down('Enter');
  await page.keyboard.up('Enter');

  await press('Show usage');
  await press('Top-ups in Norway and the EU');
  await press('Select');
  await press('Confirm');
  // The button is gone, and what took its place is read out.
  await expectFocus('Success!');
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).last().press('Enter');
  await expectFocus('Hi, do you like our app?');
  await page.keyboard.press('Escape');
  await expectFocus('Select');
});

it('opens a link above the first screen of its tab, after a login as well', async () => {
  app.operator.dials.turn({ customer: 'private' });
  const path = '/settings/contact-phone-number';
  const page = await app.open({ path });
  const expectProfileBeneath = async () => {
    await page.getByText('Save changes').waitFor();
    await page.getByTestId('goBack').click();
    await page.getByTestId('navigateToChangeContactNumber').waitFor();
    // Nor can the keyboard get to what another tab shows.
    assert.equal(await page.getByTestId('feedScrollView').isVisible(), false);
  };
  await page.getByTestId('loginButton').click();
  await expectProfileBeneath();
  await page.goto(app.origin + path);
  await expectProfileBeneath();
});

it('keeps the login of a tab when the app is opened in another', async () => {
  const page = await signIn();
  const other = await page.context().newPage();
  await other.goto(app.origin);
  await other.getByTestId('loginButton').waitFor();
  await page.reload();
  await page.getByTestId('feedScrollView').waitFor();
});

const runOut = 'sessionStorage.tokens = JSON.stringify({ ...JSON.parse(sessionStorage.tokens), expiresAt: 1 })';
const areRenewed = 'JSON.parse(sessionStorage.tokens).expiresAt > 1';

/** Opens a copy of the tab, which begins with all that the first one has in its `sessionStorage`. */
async function duplicate(page: Page): Promise<Page> {
  const opened = page.context().waitForEvent('page');
  await page.evaluate('void open(location.href)');
  const copy = await opened;
  await copy.getByTestId('feedScrollView').waitFor();
  return copy;
}

it('keeps a tab and its copy logged in when their tokens run out, also while one shows another site', async () => {
  const page = await signIn();
  const copy = await duplicate(page);
  const tabs = [page, copy];
  const isRenewal = (response: Response) => response.url().endsWith('/connect/token');
  const answers: number[] = [];
  page.context().on('response', (response) => isRenewal(response) && answers.push(response.status()));
  // First in both at once, then in one after the other.
  for (const group of [tabs, tabs.slice(1), tabs.slice(0, 1)]) {
    for (const tab of tabs) await tab.evaluate(runOut);
    const renewed = page.context().waitForEvent('response', isRenewal);
    await Promise.all(group.map((tab) => tab.reload()));
    await renewed;
    for (const tab of group) await tab.getByTestId('navigateToSubscriptionUsage').waitFor();
  }
  for (const tab of tabs) await tab.evaluate(runOut);
  await copy.goto('about:blank');
  await page.reload();
  await page.waitForFunction(areRenewed);
  await copy.goto(app.origin);
  await copy.waitForFunction(areRenewed);
  for (const tab of tabs) await tab.getByTestId('feedScrollView').waitFor();
  assert.deepEqual(answers, [200, 200, 200, 200]);
});

it('logs out a copy alone when the tab with the newest tokens stays away', async () => {
  const page = await signIn();
  const copy = await duplicate(page);
  await copy.evaluate(runOut);
  await copy.goto('about:blank');
  await page.evaluate(runOut);
  await page.reload();
  await page.waitForFunction(areRenewed);
  await page.evaluate(runOut);
  await page.goto('about:blank');

  await copy.clock.install();
  await copy.goto(app.origin);
  await copy.getByTestId('feedScrollView').waitFor();
  await copy.clock.fastForward(15_000);
  await copy.getByText('You have been logged out because your login has expired.').waitFor();

  await page.goto(app.origin);
  await page.waitForFunction(areRenewed);
});

async function logOut(page: Page): Promise<void> {
  await page.getByTestId('profile').click();
  await page.getByTestId('logOut').click();
}

it('logs out the copies of a tab along with it, also one that comes back from another site after the next person has left', async () => {
  const page = await signIn();
  const copy = await duplicate(page);
  const away = await duplicate(page);
  await away.goto('about:blank');
  await logOut(page);
  await copy.getByTestId('loginButton').waitFor();

  app.operator.dials.turn({ customer: 'owner' });
  await page.getByTestId('loginButton').click();
  await logOut(page);
  await page.getByTestId('loginButton').waitFor();
  await away.goto(app.origin);
  await away.getByTestId('loginButton').waitFor();
});

it('logs out the copies of a tab whose tokens can no longer be renewed', async () => {
  const page = await signIn();
  const copy = await duplicate(page);
  await page.route('**/connect/token', (route) => route.abort());
  await page.evaluate(runOut);
  await page.reload();
  await logOut(page);
  await copy.getByTestId('loginButton').waitFor();
});

// A browser that Playwright steers keeps no page for the Back button. These are the events that a kept page would get.
const tell = (event: 'pagehide' | 'pageshow') => (page: Page) =>
  page.evaluate(`void dispatchEvent(new PageTransitionEvent('${event}', { persisted: true }))`);
const openAnotherSite = (page: Page) => page.goto(`${app.origin.replace('localhost', '127.0.0.1')}/metadata.json`);
for (const [how, leave, comeBack] of [
  ['has to load the page again', openAnotherSite, (page: Page) => page.goBack()],
  ['has kept the page', tell('pagehide'), tell('pageshow')],
] as const) {
  it(`completes a logout that was left for another site, when the browser ${how}`, async () => {
    const page = await signIn();
    const copy = await duplicate(page);
    // Some browsers break off this request when they leave the page.
    await page.route('**/connect/revocation', (route) => route.abort());
    const failed = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/connect/revocation'));
    await Promise.all([failed, logOut(page)]);
    await leave(page);
    await copy.getByTestId('loginButton').waitFor();
    await comeBack(page);
    await page.getByTestId('loginButton').waitFor();
  });
}

it('says so when a login has run out for good', async () => {
  const page = await signIn();
  await page.evaluate(runOut.replace('expiresAt', "refreshToken: 'used', expiresAt"));
  await page.reload();
  await page.getByText('You have been logged out because your login has expired.').waitFor();
});

it('starts anew when Back brings back a page whose tab has started the app again since, or holds another login', async () => {
  const page = await signIn();
  for (const since of [
    `sessionStorage.newestStart = 'a later one'`,
    `sessionStorage.tokens = JSON.stringify({ ...JSON.parse(sessionStorage.tokens), login: 'of the next person' })`,
  ]) {
    const loaded = page.waitForEvent('load');
    const opacity = await page.evaluate(`
      dispatchEvent(new PageTransitionEvent('pagehide', { persisted: true }));
      ${since};
      dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
      document.documentElement.style.opacity;
    `);
    assert.equal(opacity, '0');
    await loaded;
    await page.getByTestId('feedScrollView').waitFor();
  }
});

it('takes a press again after the browser was stopped on its way to the identity server', async () => {
  const page = await signIn();
  const browser = await page.context().newCDPSession(page);
  const stopOnTheWay = async (press: () => Promise<void>) => {
    const left = page.waitForRequest((request) => request.isNavigationRequest());
    await page.route(`${app.operator.urls.IDSERVER_BASE_URL}**`, (route) =>
      route.request().isNavigationRequest() ? undefined : route.continue(),
    );
    await press();
    await left;
    await browser.send('Page.stopLoading');
    await page.unrouteAll();
  };
  await stopOnTheWay(() => logOut(page));
  const login = page.getByTestId('loginButton');
  await stopOnTheWay(() => login.click({ noWaitAfter: true }));
  await login.click();
  await page.getByTestId('feedScrollView').waitFor();
});

it('leaves nothing of the person to whoever opens the next tab', async () => {
  const page = await signIn();
  await page.waitForFunction('sessionStorage.registerWizardOwner');
  const kept = await page.evaluate('Object.keys(localStorage).sort()');
  assert.deepEqual(kept, ['appInstallId', 'external:config:cache', 'trackerUserId']);
  await logOut(page);
  await page.getByTestId('loginButton').waitFor();
  await page.waitForFunction('!sessionStorage.registerWizardOwner');
  await page.waitForFunction("document.title === 'Welcome · Tavik'");
});

it('loads the page anew for a screen that a new release has taken the code of, unless the user stays for what was typed', async () => {
  const page = await signIn();
  await page.getByTestId('profile').click();
  await page.getByTestId('navigateToChangeContactNumber').click();
  await page.getByRole('textbox').first().fill('40001009');
  await page.getByTestId('feed').click();
  // As after a release: the old file is gone, and a page that is loaded anew names others.
  await page.route('**/DetailedUsageScreen-*.js', (route) => route.fulfill({ status: 404 }));
  page.on('load', () => page.unrouteAll());
  const open = async () => {
    await page.getByTestId('navigateToSubscriptionUsage').click();
    await page.getByText('Detailed data usage').click();
  };
  await open();
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  const answer = (accept: boolean) => page.once('dialog', (dialog) => (accept ? dialog.accept() : dialog.dismiss()));
  answer(false);
  await tryAgain.click();
  await tryAgain.click({ trial: true });
  answer(true);
  await tryAgain.click();
  await open();
  await page.getByTestId('detailedUsageScrollView').waitFor();
});

it('opens in a browser, which is always up to date, while phones are called to update', async () => {
  const page = await signIn();
  await page.route('**/api/config', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { ...(await response.json()), mustUpgrade: true } });
  });
  await page.reload();
  await page.waitForFunction(`localStorage['external:config:cache'].includes('"mustUpgrade":true')`);
  await page.getByTestId('feedScrollView').waitFor();
  await page.reload();
  await page.getByTestId('feedScrollView').waitFor();
});

it('draws the welcome page before any time zone, which a slow processor takes long to set up', async () => {
  const page = await app.open();
  // The clock stands still, as the app may need a time zone when a minute ends.
  await page.clock.setFixedTime(Date.now());
  await page.addInitScript('Intl.DateTimeFormat = function () { window.hasTimeZone = true; }');
  await page.reload();
  await page.getByTestId('loginButton').waitFor();
  assert.equal(await page.evaluate('window.hasTimeZone'), undefined);
});

it('starts with every service out of reach', async () => {
  const page = await app.open();
  await page.getByTestId('loginButton').waitFor();
  const context = page.context();
  await context.route(
    (url) => url.origin !== app.origin,
    (route) => route.abort(),
  );
  await page.reload();
  await page.getByTestId('loginButton').click();
  await page.getByText('We were unable to contact our server.').waitFor();
});

const everyTab = ['feed', 'invoices', 'profile', 'customerService', 'shop'];
for (const [customer, hidden] of [
  ['private', []],
  ['onetimecode', ['shop']],
  ['onetimecode-junior', ['invoices', 'shop']],
] as const) {
  it(`hides ${hidden.join(' and ') || 'no tab'} from the customer "${customer}"`, async () => {
    const page = await signIn(customer);
    for (const tab of everyTab) {
      await page
        .getByTestId(tab)
        .waitFor({ state: (hidden as readonly string[]).includes(tab) ? 'detached' : 'visible' });
    }
  });
}
