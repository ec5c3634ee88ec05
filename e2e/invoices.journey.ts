import assert from 'node:assert/strict';
import { after, before, beforeEach, it } from 'node:test';
import type { Page } from 'playwright-core';
import { type App, startApp } from './app';

let app: App;
before(async () => {
  app = await startApp();
});
beforeEach(() => app.reset());
after(async () => {
  await app?.stop();
});

async function openInvoices(customer = 'private'): Promise<Page> {
  const page = await app.signIn(customer);
  await page.getByTestId('invoices').click();
  await page.getByTestId('invoicesScrollView').waitFor();
  return page;
}

it('postpones an invoice, pays it and the rest of another one, and has both paid before the operator shows it', async () => {
  const page = await openInvoices();
  app.operator.dials.turn({ deliverAfter: 'on demand' });
  await page.getByTestId('invoiceListItem_0').click();
  await page.getByText('Postpone invoice', { exact: true }).click();
  await page.getByText('Postpone invoice now').click();
  await page.getByTestId('orderConfirm').getByRole('button', { name: 'Postpone invoice' }).click();
  const done = page.getByText('To invoice');
  await done.waitFor();
  // The sheet follows when the phone is turned.
  await page.setViewportSize({ width: 844, height: 390 });
  await done.click();
  const details = page.getByTestId('invoiceDetails');
  // The old due date stands struck through above the new one.
  await details.getByText(/^Due /).nth(1).waitFor();

  await page.getByTestId('invoicePayNowButton').click();
  await page.locator('#pay').waitFor();
  await page.goBack();
  await page.getByTestId('invoicePayNowButton').click();
  await Promise.all([page.getByText('Payment succeeded').waitFor(), page.locator('#pay').click()]);
  await details.getByText(/^Reserved /).waitFor();

  await page.getByTestId('goBack').click();
  await page.getByTestId('invoiceListItem_1').click();
  await details.getByText('Paid amount').waitFor();
  await page.getByTestId('invoicePayNowButton').click();
  await page.getByText('A reminder is on its way').waitFor();
  await page.getByRole('button', { name: 'Pay now' }).last().press('Enter');
  await page.locator('#pay').click();
  await details.getByText(/^Reserved /).waitFor();
  await page.reload();
  await page.getByTestId('profile').click();
  await page.getByTestId('logOut').click();
  await page.getByTestId('loginButton').click();
  for (const index of [0, 1]) {
    await page.getByTestId('invoices').click();
    await page.getByTestId(`invoiceListItem_${index}`).click();
    await details.getByText(/^Reserved /).waitFor();
    assert.equal(await page.getByTestId('invoicePayNowButton').count(), 0);
    await page.getByTestId('goBack').click();
  }
});

it('shows an invoice as paid wherever the payment leads back to: its own tab, or one in which somebody has logged out meanwhile', async () => {
  const page = await openInvoices();
  app.operator.dials.turn({ deliverAfter: 'on demand' });
  await page.getByTestId('invoiceListItem_0').click();
  await page.getByTestId('invoicePayNowButton').click();
  await page.locator('#pay').waitFor();
  const wayBack = new URL(page.url()).searchParams.get('redirectUrl') ?? '';
  const tab = await page.context().newPage();
  await tab.goto(app.origin);
  await tab.getByTestId('loginButton').click();
  await tab.getByTestId('profile').click();
  await tab.getByTestId('logOut').click();
  await tab.getByTestId('loginButton').waitFor();
  // The app with which the customer pays may lead back to another tab than hers.
  await tab.goto(wayBack);
  await tab.getByTestId('loginButton').click();
  const isReserved = (where: Page) =>
    where
      .getByTestId('invoiceDetails')
      .getByText(/^Reserved /)
      .waitFor();
  await isReserved(tab);
  await page.locator('#pay').click();
  await isReserved(page);
});

it('forgets a payment when the customer goes back before its page has loaded', async () => {
  const page = await openInvoices();
  await page.getByTestId('invoiceListItem_0').click();
  await page.getByTestId('invoicePayNowButton').waitFor();
  const isLeaving = new Promise<void>((resolve) => page.route(/\/payment\//, () => resolve()));
  await page.route('**/leaving', (route) => isLeaving.then(() => route.fulfill()));
  // The page can't be asked anything while another one loads.
  await page.evaluate(`
    document.querySelector('[data-testid=invoicePayNowButton]').click();
    fetch('/leaving').then(() => history.back());
  `);
  await page.waitForFunction('history.state.stepsBack === 2');
  await page.getByTestId('invoicePayNowButton').waitFor();
  assert.equal(await page.evaluate('sessionStorage.heldLink'), undefined);
});

it('shows and saves the PDF, or says why not', async () => {
  const page = await openInvoices();
  await page.getByTestId('invoiceListItem_0').click();
  app.operator.dials.turn({ paths: { 'api/v2/invoices/*': { status: 500, times: 1 } } });
  await page.getByTestId('downloadInvoiceButton').click();
  await page.getByText('An error occurred while downloading your bill').waitFor();
  await page.getByRole('button', { name: 'Try again' }).click();
  const download = page.waitForEvent('download');
  await page.getByText('Download PDF').click();
  assert.match((await download).suggestedFilename(), /^01_[a-z]+_\d{4}_Tavik_Faktura\.pdf$/);
});

it('changes from e-mail to paper once, and shows the change until the operator has made it', async () => {
  const page = await openInvoices();
  let sent = 0;
  page.on('request', (request) => {
    if (request.method() === 'PUT') sent += 1;
  });
  await page.getByTestId('settingsButton').click();
  await page.getByText('Paper invoice', { exact: true }).click();
  await page.getByTestId('address.streetAddress').fill('Havnegata 3');
  app.operator.dials.turn({ paths: { 'PUT api/customer/*': { status: 500, times: 1 } } });
  await Promise.all([
    page.getByText('Could not update invoice settings.').waitFor(),
    page.getByText('Confirm').click(),
  ]);
  await page.getByText('Confirm').dblclick();
  const waiting = page.getByText('We are currently updating your invoice settings.');
  await waiting.waitFor();
  assert.equal(await page.getByText('Invoice by email').count(), 0);
  assert.equal(sent, 2);

  await page.reload();
  await page.getByTestId('invoices').click();
  await page.getByTestId('settingsButton').click();
  await waiting.waitFor();
  assert.equal(await page.getByTestId('address.streetAddress').inputValue(), 'Havnegata 3');
  app.operator.dials.turn({ clockAhead: 30 });
  await page.getByTestId('goBack').click();
  await page.getByTestId('settingsButton').click();
  await waiting.waitFor({ state: 'detached' });
  assert.equal(await page.getByTestId('address.streetAddress').inputValue(), 'Havnegata 3');
});

it('follows a link to the invoices of somebody who has no subscription left', async () => {
  const page = await app.signIn('newcomer', { path: '/invoices' });
  await page.getByTestId('noInvoice').waitFor();
});

it('tries again when the invoices cannot be had', async () => {
  app.operator.dials.turn({ paths: { 'api/invoices': { status: 500 } } });
  const page = await openInvoices();
  const retry = page.getByTestId('refetch');
  await retry.waitFor();
  app.operator.dials.turn({ paths: {} });
  await retry.click();
  await page.getByTestId('invoiceList').waitFor();
});

it('comes back with the network that went away, also when it is left meanwhile', async () => {
  const page = await app.signIn('private');
  await page.getByTestId('feedScrollView').waitFor();
  const problem = page.getByText('We were unable to contact our server').last();
  await page.context().setOffline(true);
  await page.getByTestId('invoices').click();
  await problem.waitFor();
  await page.context().setOffline(false);
  await page.getByTestId('invoiceList').waitFor();

  await page.context().setOffline(true);
  await page.getByTestId('invoiceListItem_0').click();
  await problem.waitFor();
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.context().setOffline(false);
  await page.getByTestId('invoices').click();
  await page.getByTestId('invoiceDetails').waitFor();
});
