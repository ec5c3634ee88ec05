import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { after, before, beforeEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import decodeQR from 'qr/decode.js';
import { type App, answerBankId, expectHeld, startApp } from './app';

/**
 * Goes from the SIM cards to the order of an eSIM or a card for this phone. A browser can't tell whether the phone
 * takes an eSIM, so the customer may choose either.
 */
async function orderReplacement(page: Page, kind: string) {
  await page.getByText('Order replacement SIM').click();
  await page.getByText('On the phone in your hand').click();
  await page.getByText(kind).click();
  await page.getByRole('button', { name: 'Continue' }).click();
}

describe('an eSIM that is ready', () => {
  let app: App;
  before(async () => {
    app = await startApp();
    app.operator.dials.turn({ customer: 'esim' });
  });
  after(async () => {
    await app?.stop();
  });

  async function openOrder(userAgent?: string): Promise<Page> {
    const page = await app.open({ userAgent });
    await page.getByTestId('loginButton').click();
    await page.getByText('Activate eSIM').click();
    return page;
  }

  it('is handed to another phone as a QR code, on the screen or as a picture', async () => {
    const page = await openOrder();
    await page.getByText('On another phone').click();
    const address = await page.locator('img[src^="data:image/png"]').getAttribute('src');
    await page.getByText('Is the phone somewhere else?').click();
    const [download] = await Promise.all([
      page.waitForEvent('download'),
      page.getByText('Share QR code image').click(),
    ]);
    const picture = await readFile(await download.path(), 'base64');
    assert.equal(address, `data:image/png;base64,${picture}`);

    const pixels = await page.evaluate<{ width: number; height: number; data: number[] }>(`(async () => {
      const image = new Image();
      image.src = ${JSON.stringify(address)};
      await image.decode();
      const [width, height] = [image.width / 4, image.height / 4];
      const context = new OffscreenCanvas(width, height).getContext('2d');
      context.imageSmoothingEnabled = false;
      context.drawImage(image, 0, 0, width, height);
      return { width, height, data: [...context.getImageData(0, 0, width, height).data] };
    })()`);
    assert.equal(decodeQR({ ...pixels, data: Uint8Array.from(pixels.data) }), 'LPA:1$esim.tavik.example$130101');
  });

  it('is a QR code for the phone beside a computer, and a link on the phone itself until that has it', async () => {
    const computer = await openOrder();
    await computer.getByText('On the phone in your hand').click();
    await computer.getByText('Scan the QR code below').waitFor();

    const phone = await openOrder('Mozilla/5.0 (Linux; Android 14; Phone) Chrome/140.0 Mobile');
    await phone.getByText('On the phone in your hand').click();
    await phone.context().route(/esimsetup/, (route) => route.fulfill());
    const [setup] = await Promise.all([phone.waitForEvent('popup'), phone.getByText('Install on this phone').click()]);
    await setup.waitForURL(
      'https://esimsetup.android.com/esim_qrcode_provisioning?carddata=LPA%3A1%24esim.tavik.example%24130101',
    );
    app.operator.dials.turn({ paths: { 'GET api/subscriptions/1301/esims': { body: [] } } });
    await phone.goBack();
    await phone.goBack();
    await phone.getByText('Your eSIM is ready for activation!').waitFor({ state: 'detached' });
  });
});

it('an eSIM that is replaced before it is on a phone is no longer offered, and the new one is', async () => {
  const app = await startApp();
  try {
    const page = await app.signIn('esim', { path: '/settings/sim?subscriptionId=1301' });
    await orderReplacement(page, 'eSIM (embedded SIM card)');
    await page.getByText('I confirm that the device supports eSIM.').click();
    await page.getByRole('button', { name: 'Continue' }).click();
    await page.getByRole('button', { name: 'Next' }).click();
    await page.getByRole('button', { name: 'Confirm with BankID' }).click();
    await answerBankId(page);
    await page.getByText('Your eSIM is on its way').waitFor();
    await page.getByRole('button', { name: 'Continue' }).click();
    await page.getByText('Your eSIM is soon ready').waitFor();
    const refresh = page.waitForResponse((response) => response.url().endsWith('1301/esims'));
    await page.getByRole('button', { name: 'Refresh' }).first().click();
    await refresh;
    await page.getByText('Your eSIM is soon ready').waitFor();
    app.operator.dials.turn({ clockAhead: 60 });
    await page.getByText('Your eSIM is ready for activation!').waitFor();
    assert.deepEqual(app.faults, []);
  } finally {
    await app.stop();
  }
});

describe('the SIM cards of a subscription', () => {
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

  async function openSimCards(): Promise<Page> {
    const page = await app.open({ path: '/settings/sim?subscriptionId=1001' });
    await page.getByTestId('loginButton').click();
    return page;
  }

  /** Cancels a SIM card, and goes back to the page that offers this while the operator doesn't show it yet. */
  async function cancel(page: Page, name: string) {
    app.operator.dials.turn({ deliverAfter: 'on demand' });
    await page.getByText(`Cancel ${name}`).click();
    await page.getByText('Cancel SIM card').click();
    const close = page.getByTestId('closeButton');
    await close.filter({ hasText: 'Go back' }).waitFor();
    await page.getByTestId('confirmButton').click();
    await close.click();
    await close.waitFor({ state: 'detached' });
    await page.getByText(`${name} is being deactivated`).waitFor();
    await page.goBack();
  }

  it('can be one more: an eSIM for data, ordered here and ready a little later', async () => {
    const page = await openSimCards();
    await page.getByText('Add Extra SIM').click();
    await page.getByText('Tablet or other device that only uses data').click();
    await page.getByTestId('order-button').click();
    await page.getByTestId('confirmButton').click();
    await page.getByText('Your Data SIM has been ordered and will soon be ready for activation!').waitFor();

    app.operator.dials.turn({ clockAhead: 60 });
    const later = await openSimCards();
    await later.getByText('Ready for activation', { exact: true }).waitFor();
    await later.getByText('You have all the extra SIMs that your plan can have.').waitFor();
    await later.getByRole('button', { name: 'Activate eSIM' }).click();
    await later.getByText('Activate Data eSIM').waitFor();

    // The extra SIM costs something from now on, so it can be cancelled without having been activated.
    await later.goBack();
    await cancel(later, 'Data-SIM');
    await later.getByText('Data-SIM is being cancelled and will be removed in a few minutes.').waitFor();
    assert.equal(await later.getByRole('button', { name: 'Activate eSIM' }).count(), 0);
  });

  it('lead from an ordered eSIM to the feed, which stands at its top', async () => {
    const page = await app.signIn('private');
    await page.getByRole('button', { name: 'SIM, PIN and PUK' }).press('Enter');
    await page.getByText('Add Extra SIM').click();
    await page.getByText('Tablet or other device that only uses data').click();
    await page.getByTestId('order-button').click();
    await page.getByTestId('confirmButton').click();
    await page.getByTestId('closeButton').filter({ hasText: 'Close' }).click();
    await page.getByTestId('notNowButton').press('Enter');
    await page.locator('button:focus', { hasText: 'SIM, PIN and PUK' }).waitFor();
    await page.waitForFunction("document.querySelector('[data-testid=feedScrollView]').scrollTop === 0");
  });

  it('take another card after BankID, but none that is in use', async () => {
    const page = await openSimCards();
    await page.getByText('Activate Main SIM').click();
    await page.getByRole('link', { name: 'Physical SIM card' }).click();
    const number = page.getByTestId('simNumberInput');
    await number.fill('8947 0800 0000 0001 111');
    await page.getByRole('button', { name: 'Log in with BankID' }).click();
    await answerBankId(page);
    await page.getByText('Activate', { exact: true }).click();
    await page.getByText('The SIM is already in use.').waitFor();
    await number.fill('8947080000000001234');
    await page.getByText('Activate', { exact: true }).click();
    await page.getByText(/Activation of SIM card with number 8947080000000001234 for 40001001 is registered/).waitFor();
  });

  it('get a name, which a failure leaves in its field', async () => {
    const page = await openSimCards();
    await page.getByText('Twin SIM', { exact: true }).click();
    await page.getByText('Change nickname').click();
    app.operator.dials.turn({ paths: { 'POST api/settings/simnicknames': { status: 500, times: 1 } } });
    const name = page.getByLabel('Name for Twin SIM');
    await name.fill('Watch');
    await page.getByText('Save', { exact: true }).click();
    await page.getByText(/error/).waitFor();
    await page.getByText('Save', { exact: true }).click();
    await page.getByRole('heading', { name: 'Watch' }).waitFor();
  });

  it('are cancelled once, before the operator shows it, too', async () => {
    const page = await openSimCards();
    await page.getByText('Twin SIM', { exact: true }).click();
    await cancel(page, 'Twin SIM');
    await page.getByTestId('genericError').getByText('Twin SIM is being cancelled').waitFor();
    assert.equal(await page.getByText('Cancel Twin SIM').count(), 0);
  });

  it('are replaced by post with one order, after which the app asks how it is liked', async () => {
    const page = await openSimCards();
    await orderReplacement(page, 'Normal SIM card');
    await page.getByTestId('order-button').click();
    await page.getByTestId('confirmButton').click();
    await page.getByTestId('order-success').waitFor();
    await page.getByTestId('closeButton').click();
    await page.getByText('Hi, do you like our app?').waitFor();
    await page.goBack();
    await page.getByText('Order replacement SIM').click({ trial: true });
    await page.getByText(/A SIM card was ordered on .* is on its way by post/).waitFor();
    assert.equal(await page.getByTestId('order-button').count(), 0);
  });

  it('are replaced by an eSIM with one order, whichever way the user turns', async () => {
    const page = await openSimCards();
    await orderReplacement(page, 'eSIM (embedded SIM card)');
    await page.getByText('I confirm that the device supports eSIM.').click();
    await page.getByRole('button', { name: 'Continue' }).click();
    await page.getByRole('button', { name: 'Next' }).click();
    app.operator.dials.turn({ paths: { 'POST api/subscriptions/*/esimreplacement': { delay: 'on demand' } } });
    await page.getByRole('button', { name: 'Confirm with BankID' }).click();
    await Promise.all([page.waitForRequest(/\/esimreplacement$/), answerBankId(page)]);
    await expectHeld(page);
    app.operator.dials.turn({ paths: {} });
    const outcome = page.getByText('Your eSIM is on its way');
    await outcome.waitFor();
    await page.goBack();
    await page.getByText(/soon ready|Ready soon/).waitFor();
    await page.goForward();
    await outcome.waitFor();
    assert.deepEqual(app.faults, []);
  });
});

it('PIN and PUK lead an owner to register as the user of his own phone', async () => {
  const app = await startApp();
  try {
    const path = '/settings/sim?subscriptionId=2302';
    const page = await app.signIn('unregistered', { path });
    app.operator.dials.turn({ deliverAfter: 'on demand' });
    await page.getByRole('button', { name: 'Set myself as user' }).click();
    await page.getByTestId('addSubscriptionButton').click();
    await page.getByTestId('verificationInput').fill('123456');
    await page.getByTestId('addSubscriptionVerifyButton').click();
    await page.getByTestId('subscriptionPicker').waitFor();
    await page.goto(app.origin + path);
    await page.getByText('You are being registered as the user.').waitFor();
    app.operator.dials.turn({ deliverAfter: 0 });
    await page.goto(app.origin + path);
    await page.getByText('Unlock with BankID').waitFor();
  } finally {
    await app.stop();
  }
});

it('an extra SIM by post to a company: a press tells what the order lacks', async () => {
  const app = await startApp();
  try {
    const page = await app.signIn('business', { path: '/settings/sim?subscriptionId=2001' });
    await page.getByText('Add Extra SIM').click();
    await page.getByText('Extra phone').click();
    await page.getByText('SIM card in the mail').click();
    await page.getByRole('radio', { name: /Verkstedveien 3/ }).click();
    // A look at another kind of SIM changes nothing.
    await page.getByRole('radio', { name: 'eSIM' }).click();
    await page.getByText('SIM card in the mail').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
    await page.getByTestId('order-button').click();
    await page.getByText('Please enter name of contact person').waitFor();
    await page.getByTestId('contactName').fill('Silje Bakken');
    const email = page.getByTestId('contactEmail');
    await email.pressSequentially('post@bjørk.no');
    await page.getByTestId('order-button').click();
    await page.getByText(/æ, ø, å, .* are not allowed after the @/).waitFor();
    await email.fill('post@bjork.no');
    await page.getByTestId('order-button').click();
    const [order] = await Promise.all([
      page.waitForRequest((request) => request.method() === 'POST' && request.url().includes('slavesimservices')),
      page.getByTestId('confirmButton').click(),
    ]);
    assert.deepEqual(order.postDataJSON().deliveryInfo, {
      customerName: 'Bakken Bygg AS, lager',
      address: { streetAddress: 'Verkstedveien 3', postCode: '0277', city: 'Oslo' },
      contactName: 'Silje Bakken',
      contactEmail: 'post@bjork.no',
    });
    assert.deepEqual(app.faults, []);
  } finally {
    await app.stop();
  }
});

it('an annual agreement is renewed once, and holds back a change of plan, until the operator shows it', async () => {
  const app = await startApp();
  try {
    const page = await app.signIn('statuses', { path: '/products/simbinding?subscriptionId=1100' });
    app.operator.dials.turn({ deliverAfter: 'on demand' });
    const renew = page.getByRole('button', { name: 'Renew Ravizared' });
    await renew.click();
    await page.getByText(/^299\skr/).waitFor();
    await page.getByTestId('agreementBox').click();
    await page.getByTestId('confirmButton').click();
    await page.getByTestId('closeButton').click();
    const isPending = page.getByText('Please wait a while');
    await isPending.waitFor();
    await page.clock.install();
    await page.clock.fastForward(120_000);
    await isPending.waitFor();
    assert.ok(await renew.isDisabled());

    await page.goBack();
    await page.getByText('A plan that fits you better').waitFor();
    assert.equal(await page.getByText('Your agreement ends soon').count(), 0);
    await page.getByText('Change subscription', { exact: true }).click();
    await page.getByTestId('Tavik 20 GB').click();
    await isPending.waitFor();
    const change = page.getByTestId('orderSubButton');
    assert.ok(await change.isDisabled());

    app.operator.dials.turn({ deliverAfter: 0 });
    await page.clock.fastForward(60_000);
    await isPending.waitFor({ state: 'detached' });
    await change.click();
    await page.getByText(/A breakage fee of 1\s200\skr/).waitFor();

    // The other way round, renewing would order the old plan back.
    app.operator.dials.turn({ deliverAfter: 'on demand' });
    await page.getByTestId('agreementBox').click();
    await page.getByTestId('confirmButton').click();
    await page.getByTestId('closeButton').click();
    await page.getByTestId('subscriptionInfoCard').getByRole('button', { name: 'Settings' }).click();
    await page.getByRole('button', { name: 'Ravizared', exact: true }).click();
    await page.getByText("We're processing your change of subscription.").waitFor();
    assert.ok(await renew.isDisabled());
    assert.deepEqual(app.faults, []);
  } finally {
    await app.stop();
  }
});

it('an annual agreement without an end date can be renewed, and a refusal is told whole', async () => {
  const app = await startApp();
  try {
    const address = 'api/subscriptions/1001/zurezerada';
    const price = { includingVAT: 249, excludingVAT: 199.2, vatPercentage: 25 };
    const agreement = {
      ...{ subscriptionName: 'Tavik 10 GB', bindingExpirationDate: null, discount: price, price },
      ...{ rebindOfferingId: '8101', userAction: { allowed: true } },
    };
    const refusal = { title: 'Not yet', detail: 'It can be renewed from Monday.' };
    app.operator.dials.turn({
      paths: { [`GET ${address}`]: { body: agreement }, [`POST ${address}/rebind`]: { status: 409, body: refusal } },
    });
    const page = await app.signIn('private', { path: '/products/simbinding?subscriptionId=1001' });
    await page.getByText('Tavik 10 GB with Ravizared').waitFor();
    await page.getByRole('button', { name: 'Renew Ravizared' }).click();
    await page.getByTestId('agreementBox').click();
    await page.getByTestId('confirmButton').click();
    await page.getByText(refusal.title).waitFor();
    await page.getByText(refusal.detail).waitFor();
    assert.deepEqual(app.faults, []);
  } finally {
    await app.stop();
  }
});
