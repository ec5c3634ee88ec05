import assert from 'node:assert/strict';
import { after, before, beforeEach, describe, it } from 'node:test';
import { type App, startApp } from './app';

describe('usage and costs', () => {
  let app: App;
  before(async () => {
    app = await startApp();
  });
  beforeEach(() => app.reset());
  after(async () => {
    await app?.stop();
  });

  it('leads from the feed to the data of each month', async () => {
    const page = await app.signIn('private');
    await page.getByTestId('navigateToSubscriptionUsage').click();
    const months = page.getByRole('button', { description: /gigabytes/ });
    await months.first().waitFor();
    assert.equal(await months.count(), 6);

    await months.nth(4).click();
    const chart = page.getByRole('dialog', { name: 'Data usage' });
    await chart.getByLabel('7.1 gigabytes').waitFor();
    await chart.getByRole('button', { name: 'Next month' }).click();
    await chart.getByRole('button', { name: 'Next month', disabled: true }).waitFor();
    await chart.getByRole('group', { name: 'Data used on tavik+: 4.3 gigabytes' }).waitFor();
    await chart.getByRole('button', { name: 'Previous month' }).dblclick();
    await chart.getByRole('group', { name: 'Data used in the EU: 5.0 gigabytes' }).waitFor();
    await page.keyboard.press('Escape');
    await chart.waitFor({ state: 'detached' });

    await page.getByTestId('detailedUsageButton').click();
    await page.getByText('Data in the EU').first().waitFor();
    assert.deepEqual(app.faults, []);
  });

  it('counts down to what is left of a package, to the tenth', async () => {
    const page = await app.signIn('data');
    await page.getByTestId('subscriptionPicker_1207').click();
    await page.getByText('3.5 GB data left').waitFor();
  });

  it('shows the quota when all around it fails, and says so when the quota does', async () => {
    const page = await app.signIn('private');
    await page.getByTestId('subscriptionUsageCard').waitFor();
    const failing = [
      'subscriptions/1001/usage/datausage',
      'v2/subscriptions/1001/ovrin',
      'subscriptions/1001/payasyougo',
    ];
    app.operator.dials.turn({ paths: Object.fromEntries(failing.map((path) => [`api/${path}`, { status: 500 }])) });
    await page.getByTestId('navigateToSubscriptionUsage').click();
    await page.getByTestId('detailedUsageButton').waitFor();
    assert.equal(await page.getByText('Data usage measured in GB').count(), 0);
    app.operator.dials.turn({ paths: {} });
    await page.getByRole('button', { name: 'Try again' }).click();
    await page.getByText('Data usage measured in GB').waitFor();

    await page.goBack();
    app.operator.dials.turn({ paths: { 'api/v2/subscriptions/1001/dataquota': { body: null, times: 1 } } });
    await page.getByTestId('navigateToSubscriptionUsage').click();
    await page.getByRole('button', { name: 'Try again' }).click();
    await page.getByTestId('detailedUsageButton').waitFor();
  });

  it('lets somebody end paying for use abroad where the plan would no longer offer it', async () => {
    const page = await app.signIn('private');
    await page.getByTestId('subscriptionUsageCard').waitFor();
    const path = 'GET api/subscriptions/1001/payasyougo';
    const status = { productName: 'Abroad', canBeActivated: true, canOrderOrCancel: 'allowed' };
    app.operator.dials.turn({ paths: { [path]: { body: { ...status, isActive: false } } } });
    await page.getByTestId('navigateToSubscriptionUsage').click();
    await page.getByText('Data usage measured in GB').waitFor();
    assert.equal(await page.getByTestId('payAsYouGoButton').count(), 0);
    await page.getByTestId('goBack').last().click();
    app.operator.dials.turn({ paths: { [path]: { body: { ...status, isActive: true } } } });
    await page.getByTestId('refreshButton').click();
    await page.getByTestId('navigateToSubscriptionUsage').click();
    await page.getByTestId('payAsYouGoButton').click();
    await page.getByText('Turn off').waitFor();
  });

  it('asks whose data to show when a link names nobody', async () => {
    const page = await app.signIn('private');
    await page.getByTestId('feedScrollView').waitFor();
    await page.goto(`${app.origin}/usage/widget/subscription`);
    await page.getByRole('button', { name: /400.01.002/ }).click();
    await page.getByTestId('detailedUsageButton').waitFor();
  });

  it('shows what each month has cost, and loads a month again that failed', async () => {
    const page = await app.signIn('private');
    await page.getByTestId('subscriptionCostCard').getByRole('button').last().click();
    await page.getByRole('button', { name: /special numbers\. 6,00/ }).click();
    await page.getByText('1 hour 2 minutes 5 seconds').waitFor();
    await page.getByText('299,00 kr').waitFor();

    await page.getByTestId('month-2').press(' ');
    await page.getByText('Cannot show historical data for this category').first().waitFor();
    await page.locator('[data-testid=month-2]:focus').waitFor();

    app.operator.dials.turn({ paths: { 'api/subscriptions/1001/usage/*': { status: 500, times: 2 } } });
    await page.getByTestId('month-3').click();
    await page.getByText('An error occurred in our servers').waitFor();
    await page.getByTestId('month-4').waitFor();
    await page.getByRole('button', { name: 'Try again' }).click();
    await page.getByText('120,40 kr').waitFor();
    assert.equal(await page.getByText('Cannot show historical data for this category').count(), 2);
  });

  it('draws only what is in sight of a month with thousands of charges', async () => {
    const page = await app.signIn('thousand');
    await page.getByTestId('subscriptionCostCard').getByRole('button').last().click();
    await page.getByTestId('month-3').click();
    const call = page.getByRole('button', { name: /directory enquiries/ }).first();
    await call.click();
    const details = page.getByTestId('totalCostThisMonth');
    await details.waitFor();

    const view = page.getByTestId('subscriptionCostsScrollView');
    const scrollTo = (top: number) => view.evaluate((element, y) => element.scrollTo(0, y), top);
    for (let top = 0; top <= 9000; top += 1000) {
      await scrollTo(top);
      await page.waitForTimeout(50);
    }
    assert.ok((await page.locator('*').count()) < 4000);
    await scrollTo(0);
    await details.waitFor();

    const use = { callTime: '2027-01-01T10:00:00Z', amount: 1024 ** 2, tariffDescription: 'Data', usagePrice: null };
    const body = { domestic: { data: Array(3000).fill(use) } };
    app.operator.dials.turn({ paths: { 'api/subscriptions/*/usage/details': { body } } });
    await page.goBack();
    await page.getByTestId('navigateToSubscriptionUsage').click();
    await page.getByTestId('detailedUsageButton').click();
    await page.getByTestId('detailedUsageScrollView').getByText('Data', { exact: true }).first().waitFor();
    assert.ok((await page.locator('*').count()) < 4000);
  });
});
