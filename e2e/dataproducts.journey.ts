import assert from 'node:assert/strict';
import { after, before, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import type { DialSettings } from '../operator/dials';
import { type App, startApp } from './app';

describe('data and calls beside the plan', () => {
  let app: App;
  before(async () => {
    app = await startApp();
  });
  after(async () => {
    await app?.stop();
  });

  async function open(product: string, subscriptionId = 1001, dials: Partial<DialSettings> = {}): Promise<Page> {
    await app.reset();
    app.operator.dials.turn({ customer: 'private', ...dials });
    const page = await app.open({ path: `/products/${product}?subscriptionId=${subscriptionId}` });
    await page.getByTestId('loginButton').click();
    return page;
  }

  it('Ovrin is turned on once its terms are accepted, and can be turned off again', async () => {
    const page = await open('ovrin');
    await page.getByTestId('activateOvrin').click();
    await page.getByTestId('confirmButton').click();
    await page.getByTestId('agreementBox').click();
    await page.getByTestId('confirmButton').click();
    await page.getByText('Ovrin is on its way!').waitFor();
    const close = page.getByTestId('closeButton');
    await close.click();
    await close.waitFor({ state: 'detached' });
    await page.getByText('This service is currently being activated.').waitFor();
    await page.goBack();
    await page.getByTestId('ovrinUsageButton').getByText('Activating').waitFor();

    app.operator.dials.turn({ clockAhead: 60 });
    await page.reload();
    await page.getByTestId('ovrinUsageButton').click();
    await page.getByText('Deactivate Ovrin').click();
    await page.getByText('You are now deactivating').waitFor();
    await page.getByRole('button', { name: 'Go back' }).waitFor();
    await page.getByTestId('confirmButton').click();
    await page.getByText('Ovrin will soon be off').waitFor();
  });

  for (const deliverAfter of [null, 'on demand'] as const)
    it(`a package of calls can not be ordered while another one is on its way, ${deliverAfter ? 'before' : 'when'} the operator shows that`, async () => {
      const page = await open('voiceroamingpackage');
      app.operator.dials.turn({ deliverAfter });
      await page.getByTestId('VOICE150').click();
      await page.getByTestId('confirmButton').click();
      await page.getByTestId('closeButton').click();
      await page.getByText('Calls and texts abroad cannot be changed while Medium is activating.').waitFor();
      assert.equal(await page.getByTestId('VOICE50').isEnabled(), false);
    });

  it('a package of calls that was cancelled is said to end before the operator shows it', async () => {
    const page = await open('voiceroamingpackage', 1207, { customer: 'data', deliverAfter: 'on demand' });
    await page.getByTestId('VOICE150').getByText('Cancel').click();
    await page.getByRole('button', { name: 'Go back' }).waitFor();
    await page.getByTestId('confirmButton').click();
    await page.getByTestId('closeButton').click();
    const ending = page.getByText('Calls and texts abroad is being deactivated');
    await ending.waitFor();
    await page.goto(`${app.origin}/products/voiceroamingpackage?subscriptionId=1207`);
    await ending.waitFor();
  });

  it('an order that was left open for an hour leads back to the price of today', async () => {
    const page = await open('voiceroamingpackage');
    await page.getByText(/^129\skr/).waitFor();
    await page.clock.install();
    await page.getByTestId('VOICE150').click();
    await page.getByTestId('confirmButton').waitFor();
    const monthlyFee = { includingVAT: 139, excludingVAT: 111.2, vatPercentage: 25 };
    const body = [{ id: 'VOICE150', name: 'Medium', status: 'inactive', canOrderOrCancel: 'allowed', monthlyFee }];
    app.operator.dials.turn({ paths: { 'GET api/subscriptions/1001/roamingpackages': { body } } });
    await page.clock.fastForward('01:00:01');
    await page.getByTestId('orderConfirm').waitFor({ state: 'detached' });
    await page.getByText(/^139\skr/).waitFor();
  });

  it('data for a journey costs its price once', async () => {
    const page = await open('dataroamingpackages');
    await page.getByTestId('9101').click();
    await page.getByText('The package lasts 30 days').waitFor();
    assert.equal(await page.getByText('per month').count(), 0);
    await page.getByTestId('confirmButton').click();
    await page.getByText('Have a good trip!').waitFor();
  });

  it('a company can pay for extra data at once', async () => {
    const page = await open('topups', 2001, { customer: 'business' });
    await page.getByTestId('TOPUP5').click();
    const [payment] = await Promise.all([
      page.context().waitForEvent('page'),
      page.getByTestId('confirmUpfrontPaymentButton').click(),
    ]);
    await payment.getByRole('button', { name: 'Pay 149 kr' }).click();
    await payment.getByText('Paid.').waitFor();
  });

  it('what was bought shows on the feed once it has been delivered', async () => {
    const page = await open('topups', 1001, { deliverAfter: 'on demand' });
    await page.getByTestId('TOPUP1').click();
    await page.getByTestId('confirmButton').click();
    await page.getByTestId('closeButton').click();
    await page.getByText('Not now!').click();
    app.operator.dials.turn({ deliverAfter: 0 });
    await page.getByText('There is 6.4 GB data').waitFor();
    await page.getByTestId('goBack').click();
    await page.getByText('6.4 GB remaining').waitFor();
  });

  it('what could not be loaded is not said to be missing, and takes nothing else away', async () => {
    const page = await open('topups', 1001, { paths: { 'GET api/subscriptions/1001/topups': { status: 500 } } });
    await page.getByText('An error occurred in our servers').waitFor();
    await page.getByText('Your current subscription is').waitFor();
    app.operator.dials.turn({ paths: {} });
    await page.getByRole('button', { name: 'Try again' }).click();
    await page.getByTestId('TOPUP1').waitFor();
    assert.deepEqual(app.faults, []);
  });

  it('a frozen subscription tells its owner to reopen it, and not to call anybody', async () => {
    for (const product of ['offerings/change', 'topups', 'ovrin', 'voiceroamingpackage', 'dataroamingpackages']) {
      const page = await open(product, 1101, { customer: 'statuses' });
      // The feed, hidden behind the page, has the same text.
      const shown = page.getByText(/until you reopen the subscription|contact customer/i).filter({ visible: true });
      assert.match((await shown.textContent()) ?? '', /until you reopen/);
    }
  });

  it('a subscription that can not have Ovrin is told so', async () => {
    const page = await open('ovrin', 1001, { paths: { 'GET api/v2/subscriptions/1001/ovrin': { status: 404 } } });
    await page.getByText("this subscription can't be combined with Ovrin").waitFor();
  });
});
