import assert from 'node:assert/strict';
import { after, before, beforeEach, describe, it } from 'node:test';
import { type App, startApp } from './app';

describe('value-added services', () => {
  let app: App;
  before(async () => {
    app = await startApp();
  });
  beforeEach(async () => {
    await app.reset();
    app.operator.dials.turn({ customer: 'private' });
  });
  after(async () => {
    await app?.stop();
  });

  async function openFeed() {
    const page = await app.open();
    await page.getByTestId('loginButton').click();
    return { page, card: page.getByTestId('vasCard') };
  }

  it('are ordered once the terms are accepted, and not twice', async () => {
    const { page, card } = await openFeed();
    // Somebody else uses this number, but the customer pays for it.
    await page.getByTestId('subscriptionPicker_1002').click();
    await card.getByRole('button', { name: 'Try Tavik Trygg for free' }).click();
    await page.getByTestId('orderVas').click();
    const confirm = page.getByTestId('confirmButton');
    await confirm.click();
    await page.getByTestId('agreementBox').click();
    const path = 'POST api/customer/valueaddedservices/*/order';
    app.operator.dials.turn({ paths: { [path]: { status: 409, times: 1 } } });
    await confirm.click();
    await page.getByText('You already have an ongoing tavikTrygg order.').waitFor();
    await confirm.click();
    await page.getByText('Welcome to Tavik Trygg').waitFor();
    await page.getByTestId('closeButton').click();

    await card.getByRole('button', { name: 'Tavik Trygg. Activating' }).click();
    const isPending = page.getByText('It may take some time before this change is activated');
    await isPending.waitFor();
    app.operator.dials.turn({ clockAhead: 60 });
    await page.getByTestId('refreshButton').last().click();
    await isPending.waitFor({ state: 'detached' });
    await page.getByTestId('orderVas').waitFor();
    assert.deepEqual(app.faults, []);
  });

  it('insure phones, until the customer ends it at the second try', async () => {
    // Her customer number is known without her record.
    app.operator.dials.turn({ customer: 'statuses', paths: { 'GET api/customer': { status: 500 } } });
    const { page, card } = await openFeed();
    // The insurance of a stolen phone stays in reach, though its number is blocked.
    await page.getByTestId('subscriptionPicker_1104').click();
    await card.getByRole('button', { name: /^Zivedovuradador/ }).click();
    const phone = page.getByTestId('insuredDevice_356938035643809');
    await phone.getByRole('button', { name: 'Report damage' }).click();
    await page.getByText('Customer number: 7001234').waitFor();
    await page.goBack();
    const endInsurance = async () => {
      await phone.getByRole('button', { name: 'Terminate insurance' }).click();
      await page.getByTestId('terminateInsuranceButton').click();
      await page.getByTestId('confirmTerminationButton').click();
    };
    const path = 'POST api/customer/valueaddedservices/ZIVEDOVURADADOR_SKADE/cancel';
    app.operator.dials.turn({ paths: { [path]: { status: 500, times: 1 } } });
    await Promise.all([page.getByText('An error occurred in our servers').waitFor(), endInsurance()]);
    await Promise.all([page.getByText('Insurance has been terminated').waitFor(), endInsurance()]);
    await phone.getByText('Terminating').waitFor();
    assert.equal(await phone.getByRole('button').count(), 0);
  });

  it('can be looked at by those who do not pay for them', async () => {
    app.operator.dials.turn({ customer: 'onetimecode' });
    const { page, card } = await openFeed();
    await card.getByRole('button', { name: 'Show add-on services' }).click();
    await page.getByRole('button', { name: 'Policy Contract' }).click();
    await page.getByText('The policy covers you and everybody in your household.').waitFor();
  });
});
