import assert from 'node:assert/strict';
import { after, before, beforeEach, it } from 'node:test';
import type { Page } from 'playwright-core';
import { type App, answerBankId, startApp } from './app';

let app: App;
before(async () => {
  app = await startApp();
});
beforeEach(() => app.reset());
after(async () => {
  await app?.stop();
});

interface Loss {
  what: string;
  customer?: string;
  path?: string;
  /** How the address of the change begins. */
  address: string;
  /** All presses up to the one that sends it. */
  send: (page: Page) => Promise<unknown>;
  told: string;
  /** Does what the message advises, and expects to find the change there. */
  find: (page: Page, told: string) => Promise<unknown>;
}

const text = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true }).first();
const press = async (page: Page, ...labels: (string | RegExp)[]) => {
  for (const label of labels) await text(page, label).click();
};

const simCards = '/settings/sim?subscriptionId=1001';
const newCard = '8947080000000001234';
const isOrderedByPost = async (page: Page) => {
  await page.getByTestId('closeButton').filter({ hasText: 'Close' }).click();
  await page.getByTestId('profile').click();
  await page.getByTestId('navigateToMyOrders').click();
  await text(page, 'SIM-kort').waitFor();
};

const losses: Loss[] = [
  {
    what: 'the activation of a SIM card',
    path: simCards,
    address: 'v2/simcards/',
    async send(page) {
      await press(page, 'Activate Main SIM', 'Physical SIM card');
      await page.getByTestId('simNumberInput').fill(newCard);
      await page.getByRole('button', { name: 'Log in with BankID' }).click();
      await answerBankId(page);
      await page.getByText('Activate', { exact: true }).click();
    },
    told: 'your SIM card may have been activated. Check "SIM, PIN and PUK"',
    async find(page) {
      app.operator.dials.turn({ clockAhead: 60 });
      await page.getByTestId('feed').click();
      await press(page, 'SIM, PIN and PUK');
      await text(page, newCard).waitFor();
    },
  },
  {
    what: 'a new password',
    path: '/settings',
    address: 'user/changepassword',
    async send(page) {
      await press(page, 'Change password');
      await page.getByTestId('oldPassword').fill('old secret');
      await page.getByTestId('newPassword').fill('a better secret');
      await page.getByTestId('changePassword').click();
    },
    told: 'your password may have been changed. Try again',
    async find(page) {
      await page.getByTestId('changePassword').click();
      await page.getByTestId('successfulPasswordChangeBox').waitFor();
    },
  },
  {
    what: 'a subscription that was added',
    customer: 'newcomer',
    address: 'subscriptions/verify/',
    async send(page) {
      await page.getByTestId('addExistingButton').click();
      await page.getByTestId('phoneNumberInput').pressSequentially('41234567');
      await page.getByTestId('addSubscriptionButton').click();
      await page.getByTestId('verificationInput').pressSequentially('123456');
      await page.getByTestId('addSubscriptionVerifyButton').click();
    },
    told: 'passcode may have been accepted. Check your home page',
    async find(page) {
      await page.getByTestId('feed').click();
      await page.getByTestId('subscriptionPicker').getByText('Nora Lien').waitFor();
    },
  },
  {
    what: 'a barring',
    path: '/settings/barring?subscriptionId=1001',
    address: 'subscriptions/1001/services/',
    async send(page) {
      await press(page, /^Block data outside the EU/);
      await page.getByTestId('toggleServiceButton').click();
    },
    told: 'open the page where you made it',
    async find(page, told) {
      await text(page, 'It may take some time before this change is activated').waitFor();
      await text(page, told).waitFor({ state: 'detached' });
    },
  },
  {
    what: 'a number that a child can call',
    path: '/subscriptions/tavikjunior?subscriptionId=1003',
    address: 'settings/subscriptions/1003/voicewhitelist',
    async send(page) {
      await press(page, 'Mamma');
      await page.getByTestId('allowedPhoneNumber').fill('91234567');
      await page.getByTestId('saveAllowedNumber').click();
    },
    told: 'You can safely try again',
    async find(page) {
      await page.getByTestId('allowedPhoneNumber').fill('91234568');
      const sent = page.waitForRequest((request) => request.method() === 'POST');
      await page.getByTestId('saveAllowedNumber').click();
      const { msisdns } = (await sent).postDataJSON();
      assert.ok(msisdns.includes('91234568') && !msisdns.includes('91234567'), msisdns.join());
      await page.getByTestId('saveAllowedNumber').waitFor({ state: 'detached' });
    },
  },
  {
    what: 'an extra SIM by post',
    path: simCards,
    address: 'subscriptions/1001/slavesimservices',
    async send(page) {
      await press(page, 'Add Extra SIM', 'Tablet or other device that only uses data', 'SIM card in the mail');
      await page.getByTestId('order-button').click();
      await page.getByTestId('confirmButton').click();
    },
    told: 'Check "My orders" in your profile',
    find: isOrderedByPost,
  },
  {
    what: 'a SIM card in place of another',
    path: simCards,
    address: 'subscriptions/1001/simcards/order-replacement',
    async send(page) {
      await press(page, 'Order replacement SIM', 'On the phone in your hand', 'Normal SIM card', 'Continue');
      await page.getByTestId('order-button').click();
      await page.getByTestId('confirmButton').click();
    },
    told: 'Check "My orders" in your profile',
    find: isOrderedByPost,
  },
  {
    what: 'a subscription that was handed over',
    customer: 'statuses',
    address: 'changeownership/',
    async send(page) {
      await press(page, 'Somebody wants to take over your number', 'See the request');
      await page.getByTestId('confirmChangeOwnership').click();
      await page.getByTestId('confirmButton').click();
      await answerBankId(page);
    },
    told: 'open the page where you made it',
    async find(page) {
      const approved = text(page, 'This change of ownership request has already been approved');
      await page.getByTestId('closeButton').click();
      await approved.waitFor();
      await page.goto(`${app.origin}/subscriptions/change-ownership/merge?subscriptionId=1100`);
      await approved.waitFor();
    },
  },
];

/** The next change whose address begins like this reaches the operator, but its answer never the page. */
async function loseAnswer(page: Page, address: string): Promise<void> {
  const prefix = `${app.operator.urls.API_BASE_URL}${address}`.toLowerCase();
  let isLost = false;
  await page.route(
    (url) => url.href.toLowerCase().startsWith(prefix),
    async (route) => {
      if (isLost || route.request().method() === 'GET') return route.fallback();
      isLost = true;
      assert.ok((await route.fetch()).ok());
      // The message goes as soon as the app shows the change. With further answers held back, there is time to read it.
      app.operator.dials.turn({ delay: 'on demand' });
      return route.abort();
    },
  );
}

for (const { what, customer = 'private', path, address, send, told, find } of losses) {
  it(`tells what is true of ${what}, whose answer gets lost`, async () => {
    const page = await app.signIn(customer, { path });
    await page.getByTestId('feed').waitFor();
    await loseAnswer(page, address);
    await send(page);
    await text(page, told).waitFor();
    // As slowly as somebody who reads it.
    await page.waitForTimeout(500);
    app.operator.dials.turn({ delay: 0 });
    await find(page, told);
    assert.deepEqual(app.faults, []);
  });
}

it('tells after a reload, and once, of an order that had no answer yet, and shows it as soon as the operator does', async () => {
  app.operator.dials.turn({ deliverAfter: 'on demand' });
  const page = await app.signIn('private');
  await page.getByRole('button', { name: 'Show usage' }).click();
  const hasArrived = new Promise<void>((resolve) => {
    page.route(/\/subscriptions\/1001\/topups\/./, async (route) => {
      await route.fetch();
      resolve();
    });
  });
  await press(page, 'Top-ups in Norway and the EU', 'Select');
  await page.getByTestId('confirmButton').click();
  await hasArrived;
  await page.reload();
  await text(page, 'Check your home page in a few minutes').waitFor();
  await page.reload();
  await text(page, '45% data left').waitFor();
  assert.equal(await page.getByText('We got no answer').count(), 0);
  app.operator.dials.turn({ deliverAfter: 0 });
  await text(page, '49% data left').waitFor();
});
