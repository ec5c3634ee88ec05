import assert from 'node:assert/strict';
import { after, before, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { type App, expectHeld, startApp } from './app';

describe('a change of plan', () => {
  let app: App;
  before(async () => {
    app = await startApp();
  });
  after(async () => {
    await app?.stop();
  });

  async function openPlans(customer = 'private'): Promise<Page> {
    await app.reset();
    const page = await app.signIn(customer);
    await page.getByText('Change subscription', { exact: true }).click();
    return page;
  }

  it('is ordered with the annual agreement that the user has chosen, and leads back to the feed', async () => {
    const page = await openPlans('esim');
    await page.getByTestId('Tavik 15 GB').click();
    await page.getByRole('radio', { name: 'With Ravizared' }).click();
    await page.getByTestId('orderSubButton').click();
    await page.getByText('-50 kr per month').waitFor();
    await page.getByTestId('agreementBox').click();
    // The sheet has to fit the window again when the phone is turned.
    await page.setViewportSize({ width: 844, height: 390 });
    const isHeld = { 'POST api/subscriptions/1301/change': { delay: 'on demand' } } as const;
    app.operator.dials.turn({ paths: isHeld, deliverAfter: 'on demand' });
    const [order] = await Promise.all([
      page.waitForRequest((request) => request.method() === 'POST' && request.url().includes('/change?')),
      page.getByTestId('confirmButton').click(),
    ]);
    // Back leads nowhere while the order is sent. Afterwards it leads out of the whole order.
    await expectHeld(page);
    app.operator.dials.turn({ paths: {} });
    assert.match(order.url(), /subscriptions\/1301\/change\?offeringId=8102-ARS$/);
    await page.getByText('Congratulations on your new subscription!').waitFor();
    app.operator.dials.turn({ deliverAfter: 0 });
    await page.goBack();
    await page.getByTestId('orderSubButton').waitFor({ state: 'detached' });
    await page.goForward();
    await page.getByTestId('feedScrollView').waitFor();
    await page.getByText('Tavik 15 GB', { exact: true }).waitFor();
  });

  it('that the operator refuses is told in its words, and the plan with its tier can be ordered again', async () => {
    const page = await openPlans();
    await page.getByTestId('Tavik Max').click();
    await page.getByTestId('orderSubButton').click();
    await page.getByTestId('tier_8162').click();
    await page.getByText('709 kr/month').waitFor();
    await page.getByTestId('changeSubTier').click();
    await page.getByTestId('agreementBox').waitFor();
    await page.goBack();
    await page.getByTestId('agreementBox').waitFor({ state: 'detached' });
    await page.goBack();
    await page.getByTestId('orderSubButton').waitFor();
    await page.goForward();
    // What was chosen there comes back with the page.
    await page.getByTestId('changeSubTier').click();
    await page.getByTestId('agreementBox').click();

    const refusal = { status: 409, body: { detail: 'Another change is under way.' }, times: 1 };
    app.operator.dials.turn({ paths: { 'POST api/subscriptions/1001/change': refusal } });
    await page.getByTestId('confirmButton').click();
    await page.getByText('Another change is under way.').waitFor();
    await page.getByTestId('confirmButton').click();
    await page.getByText('Congratulations on your new subscription!').waitFor();
    assert.deepEqual(app.faults, []);
  });

  it('that the operator refuses for good leads back to where the user came from', async () => {
    const page = await openPlans();
    await page.getByTestId('Tavik 15 GB').click();
    await page.getByTestId('orderSubButton').click();
    await page.getByTestId('agreementBox').click();
    const extendedDetails = {
      title: { en: 'Not for you' },
      buttonLabel: { en: 'Leave' },
      navigationOption: 'backToStart',
    };
    const refusal = { status: 400, body: { extendedDetails } };
    app.operator.dials.turn({ paths: { 'POST api/subscriptions/1001/change': refusal } });
    await page.getByTestId('confirmButton').click();
    await page.getByText('Leave', { exact: true }).click();
    await page.getByTestId('orderSubButton').waitFor({ state: 'detached' });
    await page.getByTestId('feedScrollView').waitFor();
  });
});
