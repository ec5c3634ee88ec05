import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { after, before, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import decodeQR from 'qr/decode.js';
import { type App, startApp } from './app';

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
