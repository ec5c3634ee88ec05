import assert from 'node:assert/strict';
import { after, before, beforeEach, describe, it } from 'node:test';
import { type App, answerBankId, startApp } from './app';

describe('who owns and who uses a subscription', () => {
  let app: App;
  before(async () => {
    app = await startApp();
  });
  beforeEach(() => app.reset());
  after(async () => {
    await app?.stop();
  });

  const signIn = (customer: string, path?: string) => app.signIn(customer, { path });

  it('changes with terms and BankID, for the subscription that is shown and no other', async () => {
    const link = '/subscriptions/change-ownership?encodedid=q7Zx-1190&subscriptionId=1100';
    const page = await signIn('statuses', link);
    await page.getByText('Phone number 400 01 190').waitFor();
    assert.ok(await page.getByTestId('confirmChangeOwnership').isDisabled());
    await page.getByTestId('terminateBinding').click();
    await page.getByText(/Ola Nilsen must pay a termination fee of 100\skr/).waitFor();
    await page.getByTestId('keepBinding').click();
    await page.getByTestId('confirmChangeOwnership').click();
    // Without the terms it does nothing.
    await page.getByTestId('confirmButton').click();
    await page.getByTestId('agreementBox').click();
    app.operator.dials.turn({ deliverAfter: 'on demand' });
    const sent = page.waitForRequest((request) => request.method() === 'POST' && request.url().includes('changeowner'));
    await page.getByTestId('confirmButton').click();
    await answerBankId(page);
    assert.match((await sent).url(), /merge\/1190\/newownerapprove$/);
    assert.equal((await sent).postDataJSON().terminateBindings, false);
    await page.getByText('Change of ownership has been requested').waitFor();
    await page.getByTestId('closeButton').click();
    await page.getByText('Somebody wants to take over your number').waitFor();
    await page.getByText('A number is waiting for you').waitFor({ state: 'detached' });
    await page.goto(app.origin + link);
    await page.getByText('The current owner must approve it to continue.').waitFor();

    app.operator.dials.turn({ deliverAfter: 0 });
    const later = await signIn('statuses', '/subscriptions/change-ownership?subscriptionId=1190');
    await later.getByText('This change of ownership request has already been approved').waitFor();
  });

  it('is offered to one person at a time, before the operator shows it, too', async () => {
    const page = await signIn('private');
    const start = async () => {
      await page.getByTestId('subscriptionInfoCard').getByRole('button', { name: 'Settings' }).click();
      await page.getByText('Change owner', { exact: true }).click();
    };
    await start();
    await page.getByTestId('newOwnerMsisdn').fill('90001234');
    app.operator.dials.turn({ deliverAfter: 'on demand' });
    await page.getByTestId('confirmChangeOwnership').click();
    await page.getByTestId('confirmButton').click();
    await page.getByTestId('closeButton').click();
    await start();
    await page.getByText('The new owner must approve it to continue.').waitFor();
  });

  it('stays as it is when the owner declines, at the second try', async () => {
    const page = await signIn('statuses');
    // Declining must not wait for these: only an owner who agrees needs to know whether that ends the family, and
    // nobody needs the owner's own record.
    app.operator.dials.turn({
      paths: { 'POST api/family/check-new-state': { delay: 'on demand' }, 'GET api/customer': { status: 500 } },
    });
    await page.getByText('Somebody wants to take over your number').click();
    await page.getByText('See the request').click();
    await page.getByText('Ola does not wish to continue the Ravizared of the subscription.').waitFor();
    assert.equal(await page.getByText(/^-\d+\skr\sper month/).count(), 0);
    assert.ok(await page.getByTestId('confirmChangeOwnership').isDisabled());
    await page.getByTestId('declineChangeOwnership').click();
    app.operator.dials.turn({
      paths: { 'POST api/changeownership/*': { status: 409, body: { detail: 'Try again in a minute.' }, times: 1 } },
    });
    await page.getByTestId('confirmButton').click();
    await page.getByText('Try again in a minute.').waitFor();
    await page.getByTestId('confirmButton').click();
    await page.getByText('Ola Nilsen will receive a confirmation by SMS.').waitFor();
    await page.getByTestId('closeButton').click();
    await page.getByText('Somebody wants to take over your number').waitFor({ state: 'detached' });
  });

  it('is approved or refused once, also where the notice has been put away', async () => {
    const end = {
      confirmChangeOwnership: 'This change of ownership request has already been approved',
      declineChangeOwnership: 'New owner of the subscription',
    };
    for (const [answer, shown] of Object.entries(end)) {
      await app.reset();
      const page = await signIn('statuses');
      await page.getByText('Somebody wants to take over your number').click();
      await page.getByText('Remind me later').click();
      await page.goto(`${app.origin}/settings/services?subscriptionId=1100`);
      await page.getByText('Change owner', { exact: true }).click();
      await page.getByText('Ola Nilsen - 411 12 233').waitFor();
      app.operator.dials.turn({ deliverAfter: 'on demand' });
      await page.getByTestId(answer).click();
      await page.getByTestId('confirmButton').click();
      if (answer === 'confirmChangeOwnership') await answerBankId(page);
      await page.getByTestId('closeButton').click();
      await page.getByTestId('feedScrollView').waitFor();
      await page.goto(`${app.origin}/subscriptions/change-ownership/merge?subscriptionId=1100`);
      await page.getByText(shown).waitFor();
      assert.equal(await page.getByText('Ola Nilsen - 411 12 233').count(), 0);
    }
  });

  it('changes to another user, whose name shows at once', async () => {
    const page = await signIn('private', '/settings/services?subscriptionId=1002');
    app.operator.dials.turn({ deliverAfter: 'on demand' });
    await page.getByText('Change user').click();
    await page.getByTestId('name').fill('Mona Solberg');
    const birthDate = page.getByRole('textbox', { name: 'Date of birth' });
    await birthDate.fill('17.05.1988');
    await birthDate.press('Home');
    // When the first digit is corrected, the cursor must not jump to the end.
    for (const key of ['ArrowRight', 'Backspace', '2']) await birthDate.press(key);
    assert.equal(await birthDate.inputValue(), '27.05.1988');
    await page.getByTestId('changeSubscriptionUserSubmit').click();
    await page.getByText('The subscription will be removed from Magnus Solberg’s app and Red Edav').waitFor();
    await page.getByTestId('confirmButton').click();
    await page.getByText(/The subscription has been removed from Magnus Solberg/).waitFor();
    await page.getByTestId('closeButton').click();
    await page.getByTestId('changeSubscriptionUser').waitFor({ state: 'detached' });
    await page.getByText('Change user').click();
    assert.equal(await page.getByTestId('name').inputValue(), 'Mona Solberg');
    await page.getByTestId('feed').click();
    await page.getByTestId('subscriptionInfoCard').getByText('Mona Solberg').waitFor();
    assert.deepEqual(app.faults, []);
  });
});
