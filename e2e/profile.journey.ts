import assert from 'node:assert/strict';
import { after, before, beforeEach, describe, it } from 'node:test';
import type { Page, Request } from 'playwright-core';
import { type App, answerBankId, startApp } from './app';

describe('the profile', () => {
  let app: App;
  before(async () => {
    app = await startApp();
  });
  beforeEach(() => app.reset());
  after(async () => {
    await app?.stop();
  });

  async function openProfile(customer = 'private'): Promise<Page> {
    const page = await app.signIn(customer);
    await page.getByTestId('profile').click();
    return page;
  }

  it('changes the e-mail and the address with one identification', async () => {
    const page = await openProfile();
    await page.getByTestId('navigateToChangeEmail').click();
    app.operator.dials.turn({ deliverAfter: 'on demand' });
    const email = page.getByTestId('changeEmail');
    const confirm = page.getByTestId('confirmButton');
    await page.getByTestId('password').fill('wrong');
    await confirm.click();
    await page.getByText('You have not changed your email address.').waitFor();
    await email.fill('ingrid@example.no');
    await confirm.click();
    await answerBankId(page);
    await page.getByText('Wrong password').waitFor();
    await page.getByTestId('password').fill('right');
    await confirm.click();
    await page.getByText('Use ingrid@example.no the next time you log in.').waitFor();
    // The second press would hit what lies beneath.
    await page.getByTestId('infoModalConfirmButton').dblclick();
    await page.getByTestId('profileSettingsCard').getByText('ingrid@example.no').waitFor();
    await page.getByTestId('navigateToChangeEmail').click();
    assert.equal(await email.inputValue(), 'ingrid@example.no');
    await page.goBack();

    await page.getByTestId('navigateToChangeCustomerAddress').click();
    const save = page.getByTestId('saveChanges');
    const street = page.getByTestId('address.streetAddress');
    await street.fill('Havnegata 3');
    await save.click();
    const sheet = page.getByTestId('orderConfirm');
    await sheet.getByRole('button', { name: 'Confirm' }).click();
    await sheet.getByText('Your new address is: Havnegata 3, 0184 Oslo').waitFor();
    await sheet.getByRole('button', { name: 'Close' }).click();
    await sheet.waitFor({ state: 'detached' });
    assert.equal(await street.inputValue(), 'Havnegata 3');
    assert.ok(await save.isDisabled());
    assert.deepEqual(app.faults, []);
  });

  it('asks only a few times for the record of a user who is no customer yet', async () => {
    const page = await openProfile('newcomer');
    const asked: string[] = [];
    page.on('request', (request) => asked.push(request.url()));
    await page.getByTestId('logOut').waitFor();
    await page.waitForTimeout(500);
    assert.ok(asked.filter((url) => url.endsWith('/customer')).length < 4);
    assert.equal(await page.getByTestId('navigateToChangeCustomerAddress').count(), 0);
  });

  it('takes a leaked password only from who insists on it', async () => {
    const page = await openProfile();
    await page.getByTestId('navigateToChangePassword').click();
    const save = page.getByTestId('changePassword');
    await page.getByTestId('oldPassword').fill('old one');
    await page.getByTestId('newPassword').fill('password123');
    await save.click();
    await page.getByText('How do we know?').click();
    await page.getByText(/occurred 251682 times/).waitFor();
    await page.getByText('I understand!').click();
    assert.ok(await save.isDisabled());
    await page.getByTestId('useBreachedPassword').click();
    // A press that comes sooner counts as the second one of a double tap.
    await page.waitForTimeout(500);
    await save.click();
    await page.getByTestId('successfulPasswordChangeBox').waitFor();
    assert.deepEqual(app.faults, []);
  });

  it('keeps the answers about marketing, and warns before they are lost', async () => {
    const page = await openProfile();
    await page.getByTestId('navigateToMyConsents').click();
    await page.getByTestId('sendSmsnews').click();
    await Promise.all([
      page.getByText('You have to choose an option').waitFor(),
      page.getByTestId('saveChangesButton').click(),
    ]);
    await page.goBack();
    await page.getByTestId('closeAlertDialogButton').click();
    await page.getByTestId('sendSmspartners').click();
    const fails = { status: 500, times: 1 };
    app.operator.dials.turn({ paths: { 'PUT api/v2/consents': fails, 'GET api/v3/consents': fails } });
    await page.getByTestId('saveChangesButton').click();
    await page.getByText('Something went wrong. Please try again soon').click();
    const saved = page.waitForResponse((response) => response.request().method() === 'PUT' && response.ok());
    await page.getByTestId('saveChangesButton').click();
    await saved;
    await page.getByTestId('goBack').last().click();
    await page.getByTestId('navigateToMyConsents').click();
    const yes = page.getByTestId('confirmConsentpartners');
    assert.equal(await yes.getAttribute('aria-checked'), 'true');

    await page.getByTestId('declineConsentpartners').click();
    await page.getByTestId('goBack').last().click();
    await page.getByTestId('discardChanges').click();
    await page.getByTestId('navigateToMyConsents').click();
    assert.equal(await yes.getAttribute('aria-checked'), 'true');
    assert.deepEqual(app.faults, []);
  });

  it('lets the customer drag a subscription to another place, where the feed shows it, too', async () => {
    const page = await openProfile();
    app.operator.dials.turn({ deliverAfter: 'on demand' });
    const numberOf = (name: string) => page.getByTestId('profileScrollView').getByText(name, { exact: true });
    const placeOf = async (name: string) => (await numberOf(name).boundingBox()) ?? assert.fail();
    await numberOf('400 01 006').scrollIntoViewIfNeeded();
    const { x, y, width } = await placeOf('400 01 003');
    const above = await placeOf('400 01 001');
    await page.mouse.move(x + 20, y);
    await page.mouse.down();
    // It grows as soon as it is lifted.
    const row = { width, text: (await numberOf('400 01 003').elementHandle()) ?? assert.fail() };
    await page.waitForFunction(({ text, width }) => text.getBoundingClientRect().width > width, row);
    await page.mouse.move(x + 20, above.y, { steps: 8 });
    const saved = page.waitForRequest(/settings\/subscriptionorder/i);
    await page.mouse.up();
    const order: { subscriptionId: number }[] = (await saved).postDataJSON();
    assert.deepEqual(
      order.map(({ subscriptionId }) => subscriptionId),
      [1003, 1001, 1002, 1004, 1005, 1006],
    );
    assert.ok((await placeOf('400 01 003')).y < (await placeOf('400 01 001')).y);
    await page.getByTestId('feed').click();
    await page.locator('[data-testid^=subscriptionPicker_]').first().getByText('Ella Solberg').waitFor();
    assert.deepEqual(app.faults, []);
  });

  it('saves quick changes of the order in their turn, and tells of a failure', async () => {
    const page = await openProfile();
    const path = 'POST api/settings/subscriptionorder';
    const steps: string[] = [];
    const note = (step: string) => (request: Request) => {
      if (request.method() === 'POST' && request.url().endsWith('subscriptionorder')) steps.push(step);
    };
    page.on('request', note('sent'));
    page.on('requestfinished', note('saved'));
    const handle = page.getByRole('button', { name: /^Ella Solberg/ });
    app.operator.dials.turn({ paths: { [path]: { delay: 'on demand' } } });
    await Promise.all([page.waitForRequest(/subscriptionorder$/), handle.press('ArrowUp')]);
    await handle.press('ArrowUp');
    const bothAreSaved = page.waitForEvent('requestfinished', () => steps.length === 4);
    app.operator.dials.turn({ paths: {} });
    await bothAreSaved;
    assert.deepEqual(steps, ['sent', 'saved', 'sent', 'saved']);

    app.operator.dials.turn({ paths: { [path]: { status: 500, times: 1 } } });
    await Promise.all([page.getByText('Something went wrong. Please try again.').waitFor(), handle.press('ArrowDown')]);
    assert.deepEqual(app.faults, []);
  });

  it('shows at the next visit a row that was missing as its data could not be loaded', async () => {
    const page = await app.signIn('private');
    await page.getByTestId('feedScrollView').waitFor();
    app.operator.dials.turn({ paths: { 'GET api/consents/viewconsents': { status: 500 } } });
    await page.getByTestId('profile').click();
    await page.getByTestId('navigateToMyOrders').waitFor();
    const consents = page.getByTestId('navigateToMyConsents');
    assert.equal(await consents.count(), 0);
    await page.getByTestId('feed').click();
    app.operator.dials.reset();
    await page.getByTestId('profile').click();
    await consents.waitFor();
  });

  it('draws of a thousand subscriptions those near the window', async () => {
    const page = await openProfile('thousand');
    const rows = page.getByRole('button', { name: /Move up or down/ });
    await rows.first().waitFor();
    const scroll = (share: number) =>
      page.getByTestId('profileScrollView').evaluate((list, to) => {
        list.scrollTop = to * list.scrollHeight;
      }, share);
    for (const share of [0.5, 1]) {
      await scroll(share);
      await rows.filter({ visible: true }).first().waitFor();
      assert.ok((await rows.count()) < 100);
    }
    await page.getByTestId('logOut').click({ trial: true });
    assert.deepEqual(app.faults, []);
  });

  it('turns two-factor login on at the web site, with a new code each time', async () => {
    const page = await openProfile();
    app.operator.dials.turn({ deliverAfter: 'on demand' });
    const codes = new Set<string | null>();
    await page.route('https://www.tavik.example/**', async (route) => {
      const { pathname, search, searchParams } = new URL(route.request().url());
      codes.add(searchParams.get('otac'));
      const url = `${app.operator.urls.IDSERVER_BASE_URL}site${pathname}${search}`;
      await route.fulfill({ response: await route.fetch({ url }) });
    });
    const row = page.getByTestId('navigateToChangeTwoFactorSettings');
    const site = page.frameLocator('iframe');
    await row.click();
    await site.getByText('Turn it on').click();
    await site.getByText(/^It is on/).waitFor();
    await page.getByTestId('goBack').last().click();
    app.operator.dials.turn({ deliverAfter: 0 });
    await row.getByText('On', { exact: true }).waitFor();

    await row.click();
    await site.getByText('Turn it off').waitFor();
    assert.equal(codes.size, 2);
    assert.deepEqual(app.faults, []);
  });
});
