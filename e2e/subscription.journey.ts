import assert from 'node:assert/strict';
import { after, before, beforeEach, describe, it } from 'node:test';
import { type App, holdDown, startApp } from './app';

describe('a subscription', () => {
  let app: App;
  before(async () => {
    app = await startApp();
  });
  beforeEach(() => app.reset());
  after(async () => {
    await app?.stop();
  });

  it('of a child gets the numbers that it can call from its parent', async () => {
    const page = await app.signIn('private');
    await page.getByTestId('subscriptionPicker_1003').click();
    const card = page.getByTestId('tavikJuniorCard');
    await card.getByRole('button', { name: 'Add a number' }).click();

    const number = page.getByTestId('allowedPhoneNumber');
    const save = page.getByTestId('saveAllowedNumber');
    await number.fill('40001002');
    await page.getByText('This phone number is already in use').waitFor();
    assert.ok(await save.isDisabled());
    await number.fill('+47 400 01 009');
    await page.getByTestId('allowedNickname').fill('Granny');
    const path = 'POST api/settings/subscriptions/1003/voicewhitelist';
    app.operator.dials.turn({ paths: { [path]: { status: 500, times: 1 } } });
    await save.click();
    await page.getByText('An error occurred while attempting to save the phone number.').waitFor();
    await save.click();
    await card.getByRole('button', { name: 'Granny' }).waitFor();

    await card.getByTestId('openTavikJunior').click();
    await page.getByText('2 more times').waitFor();
    await page.getByTestId('allowedNumber_0').click();
    await page.getByTestId('deleteAllowedNumber').click();
    await page.getByRole('button', { name: 'Add a number' }).last().waitFor();
    assert.match((await page.getByTestId('allowedNumber_1').textContent()) ?? '', /Granny/);
    assert.deepEqual(app.faults, []);
  });

  it('of a child does not get back a number that was deleted just before another one', async () => {
    const page = await app.signIn('private');
    await page.getByTestId('subscriptionPicker_1003').click();
    await page.getByTestId('openTavikJunior').click();
    const isHeld = { 'GET api/settings/subscriptions/*': { delay: 'on demand' } } as const;
    app.operator.dials.turn({ deliverAfter: 'on demand', paths: isHeld });
    for (const name of [/Mamma/, /Pappa/]) {
      await page.getByRole('button', { name }).click();
      const remove = page.getByTestId('deleteAllowedNumber');
      await remove.click();
      await remove.waitFor({ state: 'detached' });
    }
    app.operator.dials.turn({ deliverAfter: 0, paths: {} });
    await page.reload();
    await page.getByTestId('subscriptionPicker_1003').click();
    await page.getByTestId('tavikJuniorCard').getByRole('button', { name: 'Add a number' }).nth(2).waitFor();
  });

  it('of a grown-up has no page of allowed numbers', async () => {
    app.operator.dials.turn({ customer: 'private' });
    const page = await app.open({ path: '/subscriptions/tavikjunior?subscriptionId=1001' });
    await page.getByTestId('loginButton').click();
    await page.getByTestId('SubscriptionMobileServices').waitFor();
    assert.deepEqual(app.faults, []);
  });

  it('of a child goes back to a few numbers when free calls are turned off', async () => {
    const page = await app.signIn('owner');
    app.operator.dials.turn({ deliverAfter: 'on demand' });
    await page.getByTestId('subscriptionPicker_1503').click();
    await page.getByTestId('openTavikJunior').click();
    await page.getByTestId('turnOffLusko').click();
    await page.getByTestId('confirmButton').click();
    await page.getByTestId('closeButton').click();
    await page.getByTestId('turnOffLusko').getByText('Processing').waitFor();
    app.operator.dials.turn({ deliverAfter: 0 });
    await page.getByTestId('allowedNumber_0').getByText('Bestefar').waitFor();
    assert.equal(await page.getByTestId('turnOffLusko').count(), 0);
  });

  it('is shown at once with the emoji and the name that the user gives it', async () => {
    const page = await app.signIn('private');
    app.operator.dials.turn({ deliverAfter: 'on demand' });
    const tab = page.getByTestId('subscriptionPicker_1004');
    const emoji = page.getByRole('button', { name: 'Tap to choose' }).first();
    await holdDown(tab, emoji);
    await emoji.click();
    await page.getByText('😀').click();
    await page.getByTestId('notNowButton').click();
    await page.getByTestId('removeEmoji').waitFor();
    await page.getByTestId('changeNickname').fill('Cabin router');
    await page.getByTestId('saveChanges').click();
    await page.getByTestId('notNowButton').click();
    await page.goBack();
    await tab.getByText('😀').waitFor();
    await tab.getByText('Cabin router').waitFor();
  });

  it('that is frozen is reopened once, and says so while the operator shows it frozen', async () => {
    const page = await app.signIn('statuses');
    app.operator.dials.turn({ deliverAfter: 'on demand' });
    await page.getByTestId('subscriptionPicker_1101').click();
    await page.getByTestId('subscriptionInfoCard').getByRole('button', { name: 'Settings' }).click();
    await page.getByTestId('UnfreezeScreen').click();
    await page.getByTestId('confirm-unfreeze').click();
    await page.getByTestId('confirmButton').click();
    await page.getByText('Subscription is reopening').waitFor();
    await page.getByTestId('closeButton').click();
    await page.getByTestId('confirm-unfreeze').waitFor({ state: 'detached' });
    await page.getByTestId('feed').click();
    await page.getByTestId('feedScrollView').getByText('This subscription is being reopened.').waitFor();
  });
});
