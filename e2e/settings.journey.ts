import assert from 'node:assert/strict';
import { after, before, beforeEach, describe, it } from 'node:test';
import { type App, expectHeld, startApp } from './app';

describe('settings of a subscription', () => {
  let app: App;
  before(async () => {
    app = await startApp();
  });
  beforeEach(() => app.reset());
  after(async () => {
    await app?.stop();
  });

  /** What is ordered takes the operator a while. */
  const letTimePass = () => app.operator.dials.turn({ clockAhead: 60 });

  async function openSettings() {
    const page = await app.signIn('private');
    await page.getByTestId('subscriptionInfoCard').getByRole('button', { name: 'Settings' }).click();
    return page;
  }

  it('forwards calls to another number, later than before', async () => {
    const page = await openSettings();
    await page.getByTestId('SubscriptionMobileServices').click();
    const row = page.getByRole('button', { name: /^Forward when I do not answer/ });
    await row.click();
    await page.getByRole('radio', { name: 'Custom phone number' }).click();
    const update = page.getByTestId('updateServiceButton');
    assert.ok(await update.isDisabled());
    const number = page.getByRole('textbox', { name: 'Phone number' });
    // Its first eight digits are somebody else's number.
    await number.pressSequentially('+48 512 345 678');
    assert.ok(await update.isDisabled());
    await number.fill('');
    await number.pressSequentially('+47 912 34 567');

    const slider = page.getByRole('slider');
    const reads = (seconds: number) => page.locator(`[role=slider][aria-valuetext="${seconds} seconds"]`).waitFor();
    for (const seconds of [30, 35, 40]) {
      await slider.press('ArrowRight');
      await reads(seconds);
    }

    app.operator.dials.turn({ paths: { 'PUT api/subscriptions/1001/services/*': { status: 500, times: 1 } } });
    await update.click();
    await page.getByText('An error occurred in our servers').waitFor();
    assert.equal(await number.inputValue(), '91234567');
    await update.click();
    await page.getByText('Not now!').click();
    await page.getByText('It may take some time before this setting is changed').waitFor();
    letTimePass();
    await page.goBack();
    await page.getByRole('button', { name: /To: 912.34.567\. Turned on/ }).waitFor();
    await row.click();
    await page.getByText('40 seconds').waitFor();
    assert.deepEqual(app.faults, []);
  });

  it('keeps an accepted change in what it shows and sends next, though the operator does not show it yet', async () => {
    const page = await openSettings();
    await page.getByTestId('SubscriptionMobileServices').click();
    app.operator.dials.turn({ deliverAfter: 'on demand' });
    const forwarding = page.getByRole('button', { name: /^Forward when I do not answer/ });
    const leave = async () => {
      await page.getByText('Not now!').click();
      await page.goBack();
    };
    const update = async () => {
      const sent = page.waitForRequest((request) => request.method() === 'PUT');
      await page.getByTestId('updateServiceButton').click();
      await leave();
      return (await sent).postDataJSON();
    };
    await forwarding.click();
    await page.getByRole('radio', { name: 'Custom phone number' }).click();
    await page.getByRole('textbox', { name: 'Phone number' }).fill('91234567');
    await update();
    await forwarding.click();
    await page.getByRole('slider').press('ArrowRight');
    assert.deepEqual(await update(), { phone: '91234567', seconds: 30 });
    await page.getByRole('button', { name: /To: 912.34.567\. Turned on/ }).waitFor();

    const ownNumber = page.getByRole('button', { name: /^Show my number/ });
    await ownNumber.click();
    await page.getByRole('button', { name: 'Change to' }).click();
    await leave();
    await page.getByRole('button', { name: 'Show my number. Is pending.' }).waitFor();
    assert.deepEqual(app.faults, []);
  });

  it('tells of an order under way, and lets the user try again', async () => {
    const page = await openSettings();
    await page.getByTestId('SubscriptionBarring').click();
    await page.getByRole('button', { name: /^Block data outside the EU/ }).click();
    app.operator.dials.turn({ paths: { 'POST api/subscriptions/1001/services/*': { status: 409, times: 1 } } });
    await page.getByTestId('toggleServiceButton').click();
    await page.getByText('You already have an ongoing order of service').waitFor();
    await page.getByTestId('toggleServiceButton').click();
    await page.getByText('Not now!').click();
    await page.goBack();
    await page.getByRole('button', { name: 'Block data outside the EU. Is pending.' }).waitFor();
  });

  it('raises the limit for data abroad, at the second try', async () => {
    const page = await openSettings();
    await page.getByTestId('SubscriptionBarring').click();
    await page.getByRole('button', { name: /Din beløpsgrense er 500/ }).click();
    await page.getByTestId('permanentLimit').click();
    await page.getByRole('combobox').selectOption('2000 kr');
    const path = 'PUT api/subscriptions/1001/billshock/permanentlimit';
    app.operator.dials.turn({ deliverAfter: 'on demand', paths: { [path]: { status: 500, delay: 'on demand' } } });
    const send = page.getByRole('button', { name: 'Endre', exact: true });
    await send.click();
    // Back leads nowhere until the outcome is there.
    await expectHeld(page, page.getByText('Vennligst vent'));
    app.operator.dials.turn({ paths: { [path]: { status: 500 } } });
    await page.getByText('An error occurred in our servers').waitFor();
    app.operator.dials.turn({ paths: {} });
    await send.click();
    const close = page.getByRole('button', { name: 'Lukk' });
    await close.click();
    await close.waitFor({ state: 'detached' });
    await page.getByText(/beløpsgrense: 2.000/).waitFor();
    // The operator doesn't show the new limit yet, but each page has to.
    await page.getByTestId('permanentLimit').click();
    await page.getByText(/Nåværende beløpsgrense er 2.000/).waitFor();
    await page.goBack();
    await send.waitFor({ state: 'detached' });
    await page.getByText(/beløpsgrense: 2.000/).waitFor();
    await page.reload();
    await page.getByTestId('subscriptionInfoCard').getByRole('button', { name: 'Settings' }).click();
    await page.getByTestId('SubscriptionBarring').click();
    await page.getByRole('button', { name: /Din beløpsgrense er 2.000/ }).waitFor();
  });

  it('hides the address from directory services', async () => {
    const page = await openSettings();
    await page.getByTestId('PhoneBookScreen').click();
    const hides = page.getByTestId('checkboxExcludeFromPhoneBook');
    await hides.click();
    await page.getByTestId('radioHideAddress').click();
    await page.getByTestId('submitButton').click();
    await page.getByTestId('phoneBookSuccess').waitFor();
    assert.ok(await hides.isDisabled());
    assert.equal(await page.getByTestId('phoneBookAddress').innerText(), 'Ingrid Solberg');

    letTimePass();
    await page.goBack();
    await page.getByTestId('PhoneBookScreen').click();
    await page.getByRole('radio', { name: 'Hide address only', checked: true, disabled: false }).waitFor();
    assert.deepEqual(app.faults, []);
  });

  it('turns cost control on, at the second try', async () => {
    const page = await app.signIn('private');
    app.operator.dials.turn({ paths: { 'GET api/subscriptions/1001/services': { body: null, times: 1 } } });
    await page.getByRole('button', { name: 'Dizudavovovidad' }).click();
    await page.getByRole('button', { name: 'Try again' }).click();
    const path = 'POST api/subscriptions/1001/services/clbs';
    app.operator.dials.turn({ paths: { [path]: { status: 500, times: 1 } } });
    const control = page.getByTestId('costControlSwitch');
    const activate = page.getByTestId('confirmDialogButton');
    await control.click();
    await activate.click();
    await page.getByText('An error occurred in our servers').waitFor();
    await control.click();
    await activate.click();
    await page.getByRole('switch', { name: 'Dizudavovovidad on' }).click();
    await page.getByRole('alert', { name: /^You have an ongoing order/ }).waitFor();

    letTimePass();
    await page.goBack();
    await page.getByTestId('subscriptionInfoCard').getByRole('button', { name: 'Settings' }).click();
    await page.getByTestId('SubscriptionBarring').click();
    await page.getByRole('button', { name: 'Block data outside the EU. Turned on' }).waitFor();
    assert.deepEqual(app.faults, []);
  });

  it('changes the PIN of the voicemail', async () => {
    const page = await openSettings();
    await page.getByTestId('SubscriptionMobileServices').click();
    const row = page.getByRole('button', { name: 'PIN code' });
    await row.click();
    const field = page.getByRole('textbox');
    await field.fill('1234');
    const update = page.getByTestId('updateVoicemailPin');
    assert.ok(await update.isDisabled());
    await field.fill('40 715');
    app.operator.dials.turn({ paths: { 'PUT api/subscriptions/1001/services/*': { status: 500, times: 1 } } });
    await update.click();
    await page.getByText('An error occurred in our servers').waitFor();
    await update.click();
    await page.getByText('It may take some time before this setting is changed').waitFor();

    letTimePass();
    await page.goBack();
    await row.click();
    await field.waitFor();
    assert.equal(await field.inputValue(), '4071');
  });

  it('sends copies of messages to another address, once that is a good one', async () => {
    const page = await app.signIn('business', { viewport: { width: 320, height: 568 } });
    await page.getByTestId('subscriptionInfoCard').getByRole('button', { name: 'Settings' }).click();
    await page.getByTestId('B2BAdditionalServices').click();
    const row = page.getByRole('button', { name: /^SMS copy/ });
    await row.click();
    const field = page.getByTestId('forwardIncomingSmsToEmail');
    const update = page.getByTestId('updating');
    await field.fill('silje@bakken');
    await update.click();
    await page.getByText('Please enter a valid email address').waitFor();
    await field.fill('silje@bakken.example');
    const phone = page.getByTestId('forwardIncomingSmsToMsisdn');
    await phone.fill('');
    await phone.pressSequentially('+47 912 34 56');
    await update.click();
    await page.getByText('Please enter a valid 8-digit phone number').waitFor();
    await phone.fill('');
    await phone.pressSequentially('+46 70 123 45 67');
    await update.click();
    // The outcome is told far above the button, so the page has to scroll there.
    const outcome = await page.getByText('The SMS copy change was registered').elementHandle();
    await page.waitForFunction((box) => box && box.getBoundingClientRect().top > 0, outcome);

    letTimePass();
    await page.goBack();
    await row.click();
    await field.waitFor();
    assert.equal(await field.inputValue(), 'silje@bakken.example');
    assert.equal(await phone.inputValue(), '46701234567');

    app.operator.dials.turn({ deliverAfter: 'on demand' });
    await page.getByTestId('cancelling').click();
    await page.getByText('Cancelling of SMS copy is registered').waitFor();
    await page.goBack();
    await row.click();
    await page.getByText('The setting is being deactivated').waitFor();
  });

  it('changes the tier of a streaming service, once until the operator shows it', async () => {
    const page = await app.signIn('data', { path: '/abonnement/1207/tjenester/netflix/aktivering' });
    app.operator.dials.turn({ deliverAfter: 'on demand' });
    await page.getByRole('radio', { name: /^Premium/ }).click();
    await page.getByTestId('changeTier').click();
    await page.getByText('increased by 50').waitFor();
    await page.getByText(/Total: 459/).waitFor();
    const confirm = page.getByRole('button', { name: 'Confirm' });
    // Without the terms it does nothing.
    await confirm.click();
    await page.getByTestId('acceptTerms').click();
    await confirm.click();
    await page.getByText('Almost done!').waitFor();
    await page.getByTestId('closeButton').click();
    const isChanging = page.getByText('Plan change is in progress');
    await isChanging.waitFor();
    assert.ok(await page.getByTestId('changeTier').isDisabled());
    app.operator.dials.turn({ deliverAfter: 0 });
    await isChanging.waitFor({ state: 'detached' });
    await page.getByRole('radio', { name: /^Premium/, checked: true }).waitFor();
    assert.deepEqual(app.faults, []);
  });
});
