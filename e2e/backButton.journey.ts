import assert from 'node:assert/strict';
import path from 'node:path';
import { after, before, beforeEach, it } from 'node:test';
import { type BrowserContext, chromium, type Page } from 'playwright-core';
import { findBrowser } from '../scripts/browser.mjs';
import { type App, startApp } from './app';

const extension = path.resolve('e2e/extension');

let app: App;
let context: BrowserContext;
let page: Page;
before(async () => {
  app = await startApp();
  context = await chromium.launchPersistentContext('', {
    executablePath: findBrowser(),
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
    args: [`--load-extension=${extension}`, `--disable-extensions-except=${extension}`],
  });
  page = context.pages()[0] ?? assert.fail();
  app.operator.dials.turn({ customer: 'private' });
  await page.goto(app.origin);
  await page.getByTestId('loginButton').click();
  await page.getByTestId('feedScrollView').waitFor();
});
beforeEach(async () => {
  // A step back too far would leave the app for this page.
  await page.goto('about:blank');
  await page.goto(app.origin);
});
after(async () => {
  await context?.close();
  await app?.stop();
});

async function askBrowser(what: string): Promise<unknown> {
  const [worker = await context.waitForEvent('serviceworker')] = context.serviceWorkers();
  return worker.evaluate(`chrome.tabs.query({}).then(([tab]) => ${what})`);
}

const pressBack = () => askBrowser('chrome.tabs.goBack(tab.id)');

/**
 * Presses the browser's own Back button, which skips what a page has added to the history without a press. Whatever
 * Playwright asks a page counts as a press, so the page reports its steps by itself, on the console. Each Back causes
 * two: the app steps forward again, as it holds its screen or has more screens than the history has entries.
 */
async function pressBackTwice(): Promise<void> {
  await page.evaluate("addEventListener('popstate', () => console.log('a step'))");
  for (const _time of [1, 2]) {
    let steps = 0;
    const hasReturned = page.waitForEvent('console', (message) => message.text() === 'a step' && ++steps === 2);
    await pressBack();
    await hasReturned;
  }
  const title = await page.title();
  for (let look = 0; look < 600 && (await askBrowser('tab.title')) !== title; look++) await page.waitForTimeout(50);
  assert.equal(await askBrowser('tab.title'), title);
}

it('leads back through the tabs, however often they were changed', async () => {
  for (let round = 0; round < 16; round++) for (const tab of ['profile', 'feed']) await page.getByTestId(tab).click();
  await pressBackTwice();
  await page.getByTestId('feedScrollView').waitFor();
});

it('keeps asking before what was filled in is lost', async () => {
  await page.getByTestId('profile').click();
  await page.getByTestId('navigateToMyConsents').click();
  await page.getByTestId('sendSmsnews').click();
  await pressBackTwice();
  await page.getByTestId('discardChanges').click();
  await page.getByTestId('logOut').waitFor();
});

it('leads back by only one screen when the Back buttons of browser and page are both pressed on a busy page', async () => {
  await page.getByTestId('profile').click();
  await page.getByTestId('navigateToMyConsents').click();
  await page.route('**/busy', async (route) => {
    await pressBack();
    await route.fulfill();
  });
  await page
    .getByTestId('goBack')
    .last()
    .evaluate((button) => {
      const request = new XMLHttpRequest();
      request.open('GET', '/busy', false);
      request.send();
      button.dispatchEvent(new MouseEvent('click', { bubbles: true }));
    });
  await new Promise((resolve) => setTimeout(resolve, 500));
  await page.getByTestId('logOut').click({ trial: true });
});

it('holds the user until the outcome of an order is known, and lets the browser ask before it closes', async () => {
  await page.getByText('Change subscription', { exact: true }).click();
  await page.getByTestId('Tavik 15 GB').click();
  await page.getByTestId('orderSubButton').click();
  await page.getByTestId('agreementBox').click();
  let send = async () => {};
  await page.route('**/1001/change?*', (route) => {
    send = () => route.continue();
  });
  await Promise.all([page.waitForRequest(/1001\/change\?/), page.getByTestId('confirmButton').click()]);
  await pressBackTwice();
  const questions: string[] = [];
  page.on('dialog', (dialog) => {
    questions.push(dialog.type());
    return dialog.dismiss();
  });
  await Promise.all([page.waitForEvent('dialog'), page.close({ runBeforeUnload: true })]);
  await send();
  await page.getByText('Congratulations on your new subscription!').waitFor();
  await Promise.all([page.waitForEvent('close'), page.close({ runBeforeUnload: true })]);
  assert.deepEqual(questions, ['beforeunload']);
});
