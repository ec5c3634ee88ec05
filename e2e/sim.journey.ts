import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { after, before, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import decodeQR from 'qr/decode.js';
import { type App, answerBankId, startApp } from './app';

describe('an eSIM that is ready', () => {
  let app: App;
  before(async () => {
    app = await startApp();
    app.operator.dials.turn({ customer: 'esim' });
  });
  after(async () => {
    await app?.stop();
  });

  async function openOrder(): Promise<Page> {
    const page = await app.open();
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

  it('cannot go on a phone without an eSIM chip, which says so and leads back to the feed', async () => {
    const page = await openOrder();
    await page.getByText('On the phone in your hand').click();
    await page.getByText('I don’t have a SIM in my phone').click();
    await page.getByText('This phone cannot activate the eSIM in the app').waitFor();
    await page.getByText('Close', { exact: true }).click();
    await page.getByText('Your eSIM is ready for activation!').waitFor();
  });
});

describe('the SIM cards of a subscription', () => {
  let app: App;
  before(async () => {
    app = await startApp();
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
  });

  it('take another card after BankID, but none that is in use', async () => {
    const page = await openSimCards();
    await page.getByText('Activate Main SIM').click();
    await page.getByText('Physical SIM card').last().click();
    const number = page.getByTestId('simNumberInput');
    await number.fill('8947 0800 0000 0001 111');
    await page.getByRole('button', { name: 'Log in with BankID' }).click();
    await answerBankId(page);
    await page.getByText('Activate', { exact: true }).click();
    await page.getByText('The SIM is already in use.').waitFor();
    await number.fill('8947080000000001234');
    await page.getByText('Activate', { exact: true }).click();
    await page.getByText(/Activation of SIM card with number 8947080000000001234 for 40001001 is registered/).waitFor();
    assert.deepEqual(app.faults, []);
  });
});
