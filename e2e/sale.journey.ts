import assert from 'node:assert/strict';
import { after, before, beforeEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { type App, answerBankId, expectHeld, startApp, stepInVain } from './app';

describe('a new subscription', () => {
  let app: App;
  before(async () => {
    app = await startApp();
  });
  beforeEach(() => app.reset());
  after(async () => {
    await app?.stop();
  });

  async function openPlans(buyer: 'buyToMyselfButton' | 'buyToAnotherButton'): Promise<Page> {
    const page = await app.signIn('private', { path: '/products/offerings' });
    await page.getByTestId(buyer).click();
    return page;
  }
  const goOn = (page: Page) => page.getByTestId('nextButton').last().click();

  it('for an old relative is ordered after a word about 2G, and waits on the feed until it is listed', async () => {
    const page = await openPlans('buyToAnotherButton');
    await page.getByTestId('Tavik 10 GB').click();
    await page.getByRole('radio', { name: 'With Ravizared' }).click();
    await page.getByTestId('orderSubButton').click();
    await page.getByTestId('changeFirstname').fill('Odd');
    await page.getByTestId('changeLastname').fill('Berg');
    await page.getByTestId('changeBirthdate').pressSequentially('24121940');
    await goOn(page);
    await page.getByRole('radio', { name: 'eSIM (embedded SIM card)' }).click();
    assert.ok(await page.getByTestId('nextButton').last().isEnabled());
    await page.getByRole('radio', { name: 'Normal SIM card' }).click();
    await goOn(page);
    await page.getByText('Does the phone work without 2G?').waitFor();
    await goOn(page);
    await page.getByText('Fresh start, new number please!').click();
    await goOn(page);
    await page.getByTestId('address.streetAddress').fill('Havnegata 3');
    await goOn(page);
    await page.getByTestId('invoiceEmail').fill('');
    // Leaving the empty field shows its error, which moves the radio button away while it is pressed.
    await page.getByTestId('usePaperRadio').click({ delay: 100 });
    await goOn(page);
    await page.getByText('-50 kr per month').waitFor();
    await page.getByTestId('agreementBox').click();
    await page.getByTestId('confirmButton').click();
    app.operator.dials.turn({ paths: { 'POST api/v4/subscriptions': { delay: 'on demand' } } });
    const [request] = await Promise.all([
      page.waitForRequest((one) => one.method() === 'POST' && one.url().endsWith('v4/subscriptions')),
      answerBankId(page),
    ]);
    await expectHeld(page);
    app.operator.dials.turn({ paths: {} });
    const { offeringId, subscriptionUser, legalAddress, invoiceType } = request.postDataJSON();
    assert.deepEqual(
      [offeringId, subscriptionUser.name, legalAddress.streetAddress, invoiceType],
      ['8101-ARS', 'Odd Berg', 'Havnegata 3', 'paper'],
    );
    await page.getByText('The SIM card comes to Havnegata 3, 0184 Oslo').waitFor();
    await page.goBack();
    await page.getByText('Thanks for your order!').waitFor();
    await page.waitForFunction('!history.state?.stepsBack');
    await stepInVain(page, 'goForward');
    assert.equal(await page.getByTestId('feedScrollView').isVisible(), true);
    assert.equal(await page.getByTestId('invoiceInformationScrollView').count(), 0);
    assert.equal(await page.getByText('Odd Berg').count(), 0);

    app.operator.dials.turn({ clockAhead: 25 });
    await page.reload();
    await page.getByText('Odd Berg').waitFor();
    assert.deepEqual(app.faults, []);
  });

  it('is sold to nobody whose customer record could not be had, nor while there is none for sale', async () => {
    const page = await openPlans('buyToAnotherButton');
    await page.getByTestId('Tavik 10 GB').waitFor();
    for (const [path, dial, reason] of [
      ['GET api/customer', { status: 500 }, /Something went wrong/],
      ['GET api/subscriptionOfferings', { body: [] }, /no subscriptions for sale/],
    ] as const) {
      await page.goBack();
      app.operator.dials.turn({ paths: { [path]: dial } });
      await page.getByTestId('buyToMyselfButton').click();
      await page.getByText(reason).waitFor();
      app.operator.dials.turn({ paths: {} });
      await page.getByRole('button', { name: 'Try again' }).click();
      await page.getByTestId('Tavik 10 GB').waitFor();
    }
  });

  it('on trial is refused for a number that has had it, and cancelling leads back to where it began', async () => {
    const page = await openPlans('buyToMyselfButton');
    await page.getByTestId('Nesto').click();
    await page.getByTestId('orderSubButton').click();
    await page.getByRole('radio', { name: 'eSIM (embedded SIM card)' }).click();
    assert.ok(await page.getByTestId('nextButton').last().isDisabled());
    await page.getByText('I confirm that the device supports eSIM.').click();
    await goOn(page);
    await page.getByTestId('portingNumber').fill('41234567');
    app.operator.dials.turn({ paths: { 'GET api/canhavetrial/*': { status: 500, times: 1 } } });
    await goOn(page);
    await page.getByTestId('genericError').waitFor();
    await goOn(page);
    const refusal = page.getByText('You have previously had Nesto, and therefore cannot order it again');
    await refusal.waitFor();
    assert.ok(await page.getByTestId('nextButton').last().isDisabled());
    await page.getByTestId('portingNumber').fill('41234568');
    await refusal.waitFor({ state: 'detached' });
    await goOn(page);
    await page.getByTestId('portinInformationScrollView').waitFor();
    await page.goBack();
    await page.getByTestId('cancelButton').last().click();
    await page.getByTestId('cancelButton').first().waitFor({ state: 'detached' });
    await page.getByTestId('buyToAnotherButton').waitFor();
    assert.deepEqual(app.faults, []);
  });

  it('keeps what was chosen on each page for whoever goes back and forth in the browser', async () => {
    const page = await openPlans('buyToMyselfButton');
    await page.getByTestId('Tavik 10 GB').click();
    const agreement = page.getByRole('radio', { name: 'With Ravizared', checked: true });
    await page.getByRole('radio', { name: 'With Ravizared' }).click();
    await page.getByTestId('orderSubButton').click();
    await page.getByText('Which SIM type would you like?').waitFor();
    await goOn(page);
    const number = page.getByText('Fresh start, new number please!');
    await number.click();
    await goOn(page);
    const phone = page.getByTestId('changeContactNumber');
    await phone.fill('98765432');
    await goOn(page);
    await page.getByTestId('invoiceInformationScrollView').waitFor();
    const steps = [
      page.getByTestId('Tavik 10 GB'),
      agreement,
      page.getByTestId('chooseSimTypeScrollView'),
      number,
      phone,
    ];
    for (const step of steps.toReversed()) {
      await page.goBack();
      await step.waitFor();
    }
    for (const step of steps.slice(1)) {
      await page.goForward();
      await step.waitFor();
    }
    assert.equal(await phone.inputValue(), '98765432');
    assert.equal(await page.getByTestId('portingNumber').count(), 0);
  });

  async function openDays() {
    const page = await openPlans('buyToMyselfButton');
    await page.getByTestId('Tavik 10 GB').click();
    await page.getByTestId('orderSubButton').click();
    await page.getByText('Which SIM type would you like?').waitFor();
    await goOn(page);
    const number = page.getByTestId('portingNumber');
    await number.fill('98765432');
    await goOn(page);
    return { page, number, day: page.getByRole('button', { name: /^Date\b/ }) };
  }

  async function letPass(page: Page, days: number) {
    app.operator.dials.turn({ clockAhead: days * 86_400 });
    await page.clock.setSystemTime(Date.now() + days * 86_400_000);
    await page.evaluate("document.dispatchEvent(new Event('visibilitychange'))");
  }

  it('that is left open leads back to the days once the number can no longer move on the one that was chosen', async () => {
    const { page, day } = await openDays();
    const first = (await day.textContent()) ?? '';
    await goOn(page);
    await page.getByTestId('changeContactNumber').waitFor();
    await goOn(page);
    await page.getByTestId('usePaperRadio').waitFor();
    await goOn(page);
    const agreement = page.getByTestId('agreementBox');
    await agreement.waitFor();
    await letPass(page, 5);
    // The sheet has closed by itself, as its price may be outdated.
    await agreement.waitFor({ state: 'detached' });
    await goOn(page);
    await page.getByRole('button', { name: 'Change time' }).click();
    await day.filter({ hasNotText: first }).waitFor();
    assert.equal(await page.getByTestId('orderConfirm').count(), 0);
  });

  it('keeps the day that was picked for as long as it is offered, and lets nobody go forward past a corrected number', async () => {
    const { page, number, day } = await openDays();
    const first = await day.textContent();
    await day.click();
    await page.locator('select').first().selectOption({ index: 3 });
    await page.goBack();
    await page.locator('select').first().waitFor({ state: 'detached' });
    const picked = (await day.textContent()) ?? '';
    assert.notEqual(picked, first);

    await page.goBack();
    await page.goForward();
    await day.waitFor();
    await letPass(page, 5);
    await day.filter({ hasNotText: picked }).waitFor();
    // The app must not choose another day by itself.
    assert.ok(await page.getByTestId('nextButton').last().isDisabled());
    await page.goBack();
    await number.fill('98765433');
    const place = await page.evaluate('history.state.stepsBack');
    await page.goForward();
    await page.waitForFunction(`history.state.stepsBack === ${place}`);
    assert.equal(await number.inputValue(), '98765433');
    assert.equal(await day.count(), 0);
  });
});
