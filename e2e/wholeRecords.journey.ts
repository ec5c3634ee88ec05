import assert from 'node:assert/strict';
import { after, before, it } from 'node:test';
import type { Page } from 'playwright-core';
import { type App, answerBankId, startApp } from './app';

let app: App;
before(async () => {
  app = await startApp();
});
after(async () => {
  await app?.stop();
});

type Step = (page: Page) => Promise<unknown>;

interface Form {
  /** From wherever the customer is. */
  open: Step;
  /** Two changes that have no field in common. */
  changes: [Step, Step];
  /** The end of the address. */
  sentTo: RegExp;
  /** What the second change, sent as a whole record, still has to hold of the first. */
  holds: object;
}

const press = async (page: Page, ...testIds: string[]) => {
  for (const testId of testIds) await page.getByTestId(testId).click();
};
const confirmWithBankId = async (page: Page) => {
  await press(page, 'saveChanges', 'confirmButton');
  await answerBankId(page);
  await press(page, 'closeButton');
};
const openSettings: Step = async (page) => {
  await press(page, 'feed');
  await page.getByTestId('subscriptionInfoCard').getByRole('button', { name: 'Settings' }).click();
};

const forms: Record<string, Record<string, Form>> = {
  private: {
    'a forwarding': {
      async open(page) {
        await openSettings(page);
        await press(page, 'SubscriptionMobileServices');
        await page.getByRole('button', { name: /^Forward when I do not answer/ }).click();
      },
      changes: [
        async (page) => {
          await page.getByRole('radio', { name: 'Custom phone number' }).click();
          await page.getByRole('textbox', { name: 'Phone number' }).fill('91234567');
          await press(page, 'updateServiceButton');
        },
        async (page) => {
          await page.getByRole('slider').press('ArrowRight');
          await press(page, 'updateServiceButton');
        },
      ],
      sentTo: /services\/SCFNRY$/,
      holds: { phone: '91234567' },
    },
    'the user, hidden from directories': {
      open: openSettings,
      changes: [
        (page) => press(page, 'PhoneBookScreen', 'checkboxExcludeFromPhoneBook', 'submitButton'),
        async (page) => {
          await press(page, 'Subscription.ChangeUser');
          await page.getByTestId('changeSubscriptionUser').getByTestId('address.city').fill('Drammen');
          await press(page, 'changeSubscriptionUserSubmit', 'confirmButton', 'closeButton');
        },
      ],
      sentTo: /1001\/user/,
      holds: { hideFromPhoneBook: true, phoneBookVisibility: 'hidden' },
    },
    'the numbers of a child': {
      open: (page) => press(page, 'feed', 'subscriptionPicker_1003', 'openTavikJunior'),
      changes: [
        (page) => press(page, 'allowedNumber_0', 'deleteAllowedNumber'),
        async (page) => {
          await press(page, 'allowedNumber_1');
          await page.getByTestId('allowedPhoneNumber').fill('91234567');
          await press(page, 'saveAllowedNumber');
        },
      ],
      sentTo: /voicewhitelist$/,
      holds: { msisdns: ['40001002', '91234567', ''] },
    },
    consents: {
      open: (page) => press(page, 'profile', 'navigateToMyConsents'),
      changes: [
        (page) => press(page, 'declineConsentnews', 'confirmConsentpartners', 'saveChangesButton'),
        (page) => press(page, 'sendSmsnews', 'saveChangesButton'),
      ],
      sentTo: /consents$/,
      holds: {
        consentAndReservations: [
          { id: 'news', agree: true, sendEmail: false, sendSms: true },
          { id: 'partners', agree: true, sendEmail: true, sendSms: true },
        ],
      },
    },
    'an address': {
      open: (page) => press(page, 'profile', 'navigateToChangeCustomerAddress'),
      changes: [
        async (page) => {
          await page.getByTestId('address.streetAddress').fill('Havnegata 3');
          await confirmWithBankId(page);
        },
        async (page) => {
          await page.getByTestId('address.city').fill('Drammen');
          await confirmWithBankId(page);
        },
      ],
      sentTo: /customer\/address/,
      holds: { streetAddress: 'Havnegata 3' },
    },
  },
  business: {
    'SMS copy': {
      async open(page) {
        await openSettings(page);
        await press(page, 'B2BAdditionalServices');
        await page.getByRole('button', { name: /^SMS copy/ }).click();
      },
      changes: [
        async (page) => {
          await page.getByTestId('forwardIncomingSmsToEmail').fill('silje@bakken.example');
          await press(page, 'updating');
        },
        async (page) => {
          await page.getByTestId('forwardOutgoingSmsToEmail').fill('');
          await press(page, 'updating');
        },
      ],
      sentTo: /services\/SDODOVOZU$/,
      holds: { forwardIncomingSmsToEmail: 'silje@bakken.example' },
    },
  },
};

async function changeAll(page: Page, ofCustomer: Record<string, Form>) {
  const isAccepted = (address: RegExp) =>
    page.waitForResponse((response) => response.request().method() !== 'GET' && address.test(response.url()));
  for (const { open, changes, sentTo } of Object.values(ofCustomer)) {
    await open(page);
    await Promise.all([isAccepted(sentTo), changes[0](page)]);
  }
  await page.reload();
  for (const [name, { open, changes, sentTo, holds }] of Object.entries(ofCustomer)) {
    await open(page);
    const [response] = await Promise.all([isAccepted(sentTo), changes[1](page)]);
    const sent = response.request().postDataJSON();
    assert.deepEqual(sent, { ...sent, ...holds }, name);
  }
}

it('what is sent as a whole holds the change before, which the operator doesn’t show yet, also after a reload', async () => {
  const pages: [Page, Record<string, Form>][] = [];
  for (const [customer, ofCustomer] of Object.entries(forms)) {
    const page = await app.signIn(customer, { deviceScaleFactor: 1, reducedMotion: 'reduce' });
    await page.getByTestId('feedScrollView').waitFor();
    // The question how the app is liked may lie over anything.
    await page.addLocatorHandler(page.getByText('Not now!'), (answer) => answer.click());
    pages.push([page, ofCustomer]);
  }
  app.operator.dials.turn({ deliverAfter: 'on demand' });
  await Promise.all(pages.map(([page, ofCustomer]) => changeAll(page, ofCustomer)));
  assert.deepEqual(app.faults, []);
});
