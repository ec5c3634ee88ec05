import assert from 'node:assert/strict';
import { after, before, beforeEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { type App, answerBankId, expectHeld, startApp } from './app';

describe('what the feed opens by itself', () => {
  let app: App;
  before(async () => {
    app = await startApp();
  });
  beforeEach(() => app.reset());
  after(async () => {
    await app?.stop();
  });

  const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
  const identify = async (page: Page, ending?: string) => {
    await page.getByRole('link', { name: 'Continue with BankID' }).click();
    await page.getByRole('dialog', { name: 'BankID login' }).waitFor();
    await page.waitForFunction("document.activeElement.localName === 'iframe'");
    await answerBankId(page, ending);
  };

  it('introduces a new family, then asks who the customer is', async () => {
    const required = { body: { isRequiredToUpdate: true } };
    app.operator.dials.turn({ paths: { 'GET api/kyc': required } });
    const page = await app.signIn('family');
    // The second press of a double tap must not skip a page.
    await page.getByRole('button', { name: 'Next', exact: true }).dblclick();
    await page.getByRole('heading', { name: 'A family of numbers' }).waitFor({ state: 'hidden' });
    await press(page, 'Next');
    // While the pages slide, a press would only lead to the page that is coming.
    await page.getByRole('heading', { name: 'See what it costs' }).waitFor({ state: 'detached' });
    await press(page, 'OK, thanks!');
    await page.getByTestId('confirmLater').click();
    const card = page.getByTestId('familyCard');
    await card.getByText('Sander Moen').waitFor();
    await press(page, 'Show tavikFamily overview');
    await page.getByText('11 GB used').waitFor();
    assert.equal(await page.getByText('361,50').filter({ visible: true }).count(), 2);
    assert.deepEqual(app.faults, []);
  });

  it('goes on to the feed when the wizard cannot be loaded, or its end not be saved', async () => {
    app.operator.dials.turn({ paths: { 'POST api/family/*': { status: 500 } } });
    const page = await app.signIn('family');
    await press(page, 'Skip');
    await page.getByTestId('familyCard').waitFor();

    app.operator.dials.turn({ paths: { '*/data/query/*': { delay: 60_000 } } });
    await page.clock.install();
    const isAsked = page.waitForRequest(/tavikFamilie/);
    await page.reload();
    await isAsked;
    await page.clock.fastForward(10_000);
    await page.getByTestId('familyCard').waitFor();
    assert.deepEqual(app.faults, []);
  });

  it('takes corrected data, and warns before they are lost', async () => {
    const page = await app.signIn('kyc');
    await press(page, 'Change personal information');
    await identify(page);
    await press(page, 'Change to new name');
    await page.goBack();
    await press(page, 'Leave page');
    // Identified once, the customer is not asked again.
    await press(page, 'Change personal information');
    await press(page, 'Change to new name');
    const number = page.getByTestId('changeContactNumber');
    await number.fill('123');
    await page.getByTestId('saveChanges').click();
    await page
      .getByText(/phone number/i)
      .last()
      .waitFor();
    await page.goBack();
    await press(page, 'Cancel');
    await number.fill('41234567');
    app.operator.dials.turn({ paths: { 'POST api/kyc': { delay: 'on demand' } } });
    // BankID's proof runs out while the customer fills in the form. She identifies herself again, and what she typed
    // stays.
    await page.clock.setSystemTime(Date.now() + 3_600_000);
    await page.getByTestId('saveChanges').click();
    await answerBankId(page);
    await page.locator('iframe').waitFor({ state: 'detached' });
    // While the data are sent, Back neither leaves the page nor warns that they would be lost.
    await expectHeld(page);
    assert.equal(await page.getByRole('button', { name: 'Leave page' }).count(), 0);
    app.operator.dials.turn({ paths: {} });
    await page.getByText('Your information has been confirmed!').waitFor();
    await press(page, 'Close');
    await page.getByTestId('profile').click();
    await page.getByRole('heading', { name: 'Ahmed Hassan Berg' }).waitFor();
    assert.deepEqual(app.faults, []);
  });

  it('confirms at the second try, and goes away when BankID names another person', async () => {
    app.operator.dials.turn({
      paths: { 'POST api/kyc/confirm': { status: 504, times: 1 }, 'api/kyc/confirm': { delay: 'on demand' } },
    });
    const page = await app.signIn('kyc');
    let confirmations = 0;
    page.on('request', (request) => {
      if (request.method() === 'POST' && request.url().endsWith('/kyc/confirm')) confirmations += 1;
    });
    await press(page, 'Confirm personal information');
    await identify(page);
    const isUnanswered = page.getByText('We got no answer');
    await isUnanswered.waitFor();
    // The outcome is still there when the customer goes back and forth, now as well as after the second try.
    await page.goBack();
    await page.getByTestId('KycDialog').waitFor();
    await page.goForward();
    await isUnanswered.waitFor();
    await press(page, 'Try again');
    // While the confirmation is sent, Back leads nowhere: the customer might send it once more.
    await expectHeld(page);
    app.operator.dials.turn({ paths: {} });
    const confirmed = page.getByText('Your information has been confirmed!');
    await confirmed.waitFor();
    await page.goBack();
    await page.getByTestId('KycDialog').waitFor();
    await page.goForward();
    await confirmed.waitFor();
    assert.equal(confirmations, 2);

    app.operator.dials.reset();
    const other = await app.signIn('kyc');
    await press(other, 'Confirm personal information');
    await identify(other, 'other-person');
    await other.getByTestId('infoModalConfirmButton').click();
    await other.getByTestId('profile').click();
    assert.equal(await other.getByTestId('KycDialog').count(), 0);
    assert.deepEqual(app.faults, []);
  });
});
