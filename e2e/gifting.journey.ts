import assert from 'node:assert/strict';
import { after, before, beforeEach, describe, it } from 'node:test';
import { type App, expectHeld, startApp } from './app';

describe('gifting', () => {
  let app: App;
  before(async () => {
    app = await startApp();
  });
  beforeEach(() => app.reset());
  after(async () => {
    await app?.stop();
    assert.deepEqual(app.faults, []);
  });

  const open = (customer: string, path: string) => app.signIn(customer, { path });

  it('gives data to a typed number, and asks before it gives again', async () => {
    const page = await open('private', '/');
    await page.getByTestId('navigateToGifting').first().click();
    const asked = new Set<string | null>();
    page.on('request', (request) => {
      const { pathname, searchParams } = new URL(request.url());
      if (pathname.endsWith('/validgiftrecipient')) asked.add(searchParams.get('msisdn'));
    });
    const choose = async () => {
      const field = page.getByTestId('msisdnSelector').locator('input');
      await field.fill('');
      await field.pressSequentially('+47 987 65 432');
      await page.getByTestId('input-submit-button').click();
    };
    app.operator.dials.turn({ paths: { 'api/validgiftrecipient': { status: 500, times: 1 } } });
    await choose();
    await page.getByText('An error occurred in our servers').waitFor();
    await choose();
    await page.getByText('Confirm', { exact: true }).click();
    await page.getByText('Data is on its way!').waitFor();
    await page.getByText('Close', { exact: true }).click();
    await page.getByTestId('notNowButton').click();
    await page.getByText('1.9 GB data').waitFor();

    await choose();
    await page.getByText("You've just sent 100 MB").waitFor();
    await page.getByText('Continue', { exact: true }).click();
    await page.getByText('How much data would you like to gift to').waitFor();
    assert.deepEqual([...asked], ['98765432']);
  });

  it('asks by SMS with a link that opens the answer, which knows what is left after a gift', async () => {
    const asking = await open('onetimecode', '/services/gifting-request?subscriptionId=1601');
    await asking.getByText('Gotcha').click();
    await asking.getByLabel('Enter phone number').fill('40001001');
    const [message] = await Promise.all([
      asking.waitForEvent('request', (request) => request.url().startsWith('sms:40001001?')),
      asking.getByTestId('input-submit-button').click(),
    ]);
    await asking.getByText('Thank you so much!').waitFor();

    const link = new URL(new URL(message.url()).searchParams.get('body')?.match(/https:\S+/)?.[0] ?? '');
    const answering = await open('private', link.pathname + link.search);
    await answering.getByText('40001601 is asking you for data').waitFor();
    await answering.getByText('You have 2 GB data').waitFor();
    await answering.getByRole('button', { name: 'Gift data' }).click();
    await answering.getByText('Confirm', { exact: true }).click();
    await answering.getByText('Data is on its way!').waitFor();
    await answering.goBack();
    await answering.getByTestId('notNowButton').click();
    await answering.getByText('You have 1.9 GB data').waitFor();
  });

  it('shows nothing of a link that names no phone number', async () => {
    const page = await open('private', '/services/gifting-reply?requesterMsisdn=Your%20bank&donorMsisdn=40001001');
    await page.getByText('You cannot gift data to this number.').waitFor();
    assert.equal(await page.getByText('Your bank').count(), 0);
  });

  it('passes the holiday data on once, whatever is pressed meanwhile', async () => {
    const page = await open('private', '/products/pilvo');
    await page.getByText('You have 2 gifts of 1 GB').waitFor();
    await page.getByText('Magnus (30 GB left)').click();
    app.operator.dials.turn({ paths: { 'POST api/pilvo': { status: 404, times: 1 } } });
    await page.getByText('Gift 1 GB').click();
    await page.getByText('Something went wrong. Please try again.').waitFor();
    app.operator.dials.turn({ deliverAfter: 'on demand', paths: { 'POST api/pilvo': { delay: 'on demand' } } });
    let sent = 0;
    page.on('request', (request) => {
      if (request.method() === 'POST' && request.url().endsWith('/pilvo')) sent += 1;
    });
    await page.getByText('Gift 1 GB').dblclick();
    await expectHeld(page);
    app.operator.dials.turn({ paths: {} });
    await page.getByText('Hurray!').waitFor();
    assert.equal(sent, 1);
    await page.getByText('OK', { exact: true }).click();
    await page.getByText('Give away holiday data').click();
    await page.getByText('Give data', { exact: true }).click();
    await page.getByText('You have 1 gift of 1 GB').waitFor();
  });
});
