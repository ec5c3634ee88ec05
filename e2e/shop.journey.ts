import assert from 'node:assert/strict';
import { after, before, beforeEach, describe, it } from 'node:test';
import type { BrowserContextOptions, Page } from 'playwright-core';
import { type App, answerBankId, startApp } from './app';

describe('the shop', () => {
  let app: App;
  before(async () => {
    app = await startApp();
  });
  beforeEach(() => app.reset());
  after(async () => {
    await app?.stop();
    assert.deepEqual(app.faults, []);
  });

  async function signIn(customer: string, options?: BrowserContextOptions): Promise<Page> {
    const page = await app.signIn(customer, options);
    await page.getByTestId('shop').waitFor();
    return page;
  }
  const openOrders = async (page: Page) => {
    await page.getByTestId('profile').click();
    await page.getByTestId('navigateToMyOrders').click();
  };
  const pickers = (page: Page) => page.locator('select');

  it('leads to a plan whose number moves here at a Norwegian time, also for somebody far away', async () => {
    const page = await signIn('private', { timezoneId: 'Asia/Tokyo' });
    const goOn = () => page.getByTestId('nextButton').last().click();
    await page.getByTestId('shop').click();
    await page.getByText('Tavik 15 GB').click();
    await page.getByTestId('orderSubButton').click();
    await page.getByTestId('myselfRadioButton').click();
    await goOn();
    await page.getByText('Which SIM type would you like?').waitFor();
    await goOn();
    await page.getByTestId('portingNumber').fill('98765432');
    await goOn();
    await page.getByRole('button', { name: /^Date / }).click();
    await pickers(page).first().selectOption({ index: 3 });
    await pickers(page).last().selectOption('11:00');
    const day = await pickers(page).first().inputValue();
    await page.getByTestId('closePortingTime').click();
    await pickers(page).first().waitFor({ state: 'detached' });
    await goOn();
    await page.getByTestId('ownerInformationScrollView').waitFor();
    await goOn();
    await page.getByTestId('invoiceEmail').waitFor();
    await goOn();
    await page.getByTestId('agreementBox').click();
    await page.getByTestId('confirmButton').click();
    const [request] = await Promise.all([
      page.waitForRequest((one) => one.method() === 'POST' && one.url().endsWith('v4/subscriptions')),
      answerBankId(page),
    ]);
    assert.deepEqual(request.postDataJSON().changePortingTimeRequest, { portingDate: day, portingTime: '11:00' });
    await page.getByTestId('closeButton').click();
    await page.getByRole('button', { name: 'Change time' }).click();
    await page.getByText('We are preparing your subscription').waitFor();
    assert.ok(await page.getByTestId('changePortingTime').isDisabled());

    app.operator.dials.turn({ clockAhead: 25 });
    await page.reload();
    await openOrders(page);
    await page.getByText('98765432').waitFor();
    await page.getByRole('button', { name: 'Change activation date' }).click();
    await page.getByText(/, 11:00$/).waitFor();
    assert.deepEqual(
      [await pickers(page).first().inputValue(), await pickers(page).last().inputValue()],
      [day, '11:00'],
    );
    assert.ok(await page.getByTestId('changePortingTime').isDisabled());
  });

  it('comes back after a failure, and shows products', async () => {
    const page = await signIn('private', { locale: 'nb-NO', colorScheme: 'dark' });
    app.operator.dials.turn({ paths: { '*/data/query/*': { status: 500 } } });
    await page.getByTestId('shop').click();
    const retry = page.getByRole('button', { name: 'Prøv igjen' });
    await page.getByText('Oops, en feil skjedde').waitFor();
    app.operator.dials.turn({ paths: { '*/data/query/*': { drop: true } } });
    await retry.click();
    await page.getByText('Kan du sjekke om du har nett?').waitFor();
    app.operator.dials.turn({ paths: {} });
    await retry.click();
    app.operator.dials.turn({ paths: { '*/data/query/*': { status: 500, times: 1 } } });
    await page.getByRole('button', { name: /^Nordlys X2/ }).click();
    await retry.click();
    await page.getByText('Et kamera som ser i mørket').last().waitFor();
    await page.getByTestId('goBack').click();
    await page.getByTestId('shopScrollView').waitFor();
  });

  it('tells why a number was not moved to another day, and the new day at once when it was', async () => {
    const page = await signIn('statuses');
    app.operator.dials.turn({ paths: { 'GET api/logistics': { status: 500 } } });
    await openOrders(page);
    const retry = page.getByRole('button', { name: 'Try again' });
    await retry.waitFor();
    app.operator.dials.turn({ paths: {} });
    await retry.click();
    const change = page.getByRole('button', { name: 'Change activation date' });
    const send = async () => {
      await change.click();
      await pickers(page).first().selectOption({ index: 6 });
      await page.getByTestId('changePortingTime').click();
    };
    app.operator.dials.turn({ paths: { 'POST api/*/porting/change': { body: 'temporaryNotPossible' } } });
    await send();
    await page.getByText('You cannot change time of transfer at this time').waitFor();
    assert.equal(await page.getByTestId('changePortingTime').count(), 0);
    await page.getByTestId('closePortingTime').click();

    app.operator.dials.turn({ paths: { 'POST api/*/porting/change': { drop: true } } });
    const oldDay = await page
      .getByText(/^\d+\w\w \w+ \d{4}$/)
      .last()
      .textContent();
    await send();
    await page.getByText(/^We got no answer/).waitFor();
    app.operator.dials.turn({ paths: {}, deliverAfter: 'on demand' });
    // What has been chosen stands.
    await page.getByTestId('changePortingTime').click();
    await page.getByText('Changes have been sent').waitFor();
    await page.getByTestId('closePortingTime').click();
    await page.getByText(String(oldDay)).waitFor({ state: 'detached' });
    await page.reload();
    await openOrders(page);
    await change.waitFor();
    assert.equal(await page.getByText(String(oldDay)).count(), 0);
    app.operator.dials.turn({ deliverAfter: null });
    await change.click();
    await page.getByText('Please try again after 30 minutes').waitFor();
  });
});
