import assert from 'node:assert/strict';
import { after, before, describe, it } from 'node:test';
import { type App, startApp } from './app';

describe('a company', () => {
  let app: App;
  before(async () => {
    app = await startApp();
  });
  after(async () => {
    await app?.stop();
  });

  it('is chosen among those of an agreement and managed in its portal', async () => {
    app.operator.dials.turn({ customer: 'agreement' });
    const page = await app.open();
    const path = 'GET api/vessa/customers/60100/customers';
    app.operator.dials.turn({ paths: { [path]: { status: 500, times: 1 } } });
    await page.getByTestId('loginButton').click();
    await page.getByRole('tab', { name: 'Manage business' }).click();
    const companies = page.getByTestId('childCompanies');
    await companies.getByRole('button', { name: 'Try again' }).click();
    await companies.getByRole('button', { name: 'Fjeld Eiendom AS' }).click();

    // This heading names the screen: the title in the bar above only tells where Back leads.
    const subject = 'Manage subscriptions for Fjeld Eiendom AS';
    await page.locator('[aria-level="1"]', { hasText: subject }).waitFor();
    await page.waitForFunction(`document.title === '${subject} · Tavik'`);
    const portal = 'https://www.tavik.example/**';
    await page.context().route(portal, (route) => route.fulfill({ body: 'The portal' }));
    // Browsers let a page open a tab only for some five seconds after a press. This answer comes later.
    app.operator.dials.turn({ paths: { 'api/*otac*': { delay: 5500 } } });
    const opened = page.context().waitForEvent('page');
    await page.getByRole('link', { name: 'Check invoices' }).click();
    const browser = await opened;
    await browser.waitForURL(portal);
    const { pathname, searchParams } = new URL(browser.url());
    assert.equal(pathname, '/innlogging-engangskode');
    assert.equal(searchParams.get('customerId'), '60102');
    assert.equal(searchParams.get('page'), 'faktura');
    assert.ok(searchParams.get('otac'));
    // The way back from there asks for no login.
    await browser.goto(app.origin);
    await browser.getByTestId('feed').waitFor();
    assert.deepEqual(app.faults, []);
  });
});
