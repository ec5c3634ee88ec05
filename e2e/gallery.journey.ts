import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import { createRequire } from 'node:module';
import { after, before, describe, it } from 'node:test';
import { startGallery } from '../scripts/galleryBrowser.mjs';

const axe = fs.readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8');

describe('the building blocks in a browser', () => {
  let gallery: Awaited<ReturnType<typeof startGallery>>;
  before(async () => {
    const { status, stderr } = spawnSync(process.execPath, ['scripts/gallery.mjs'], { encoding: 'utf8' });
    assert.equal(status, 0, stderr);
    gallery = await startGallery();
  });
  after(() => gallery?.close());

  for (const scheme of ['light', 'dark'] as const) {
    it(`have no serious accessibility fault in ${scheme} colours`, async () => {
      const page = await gallery.open('', scheme);
      await page.evaluate(axe);
      const found: string[] = await page.evaluate(`
        axe.run({ resultTypes: ['violations'] }).then(({ violations }) =>
          violations
            .filter(({ impact }) => impact === 'serious' || impact === 'critical')
            .flatMap(({ id, nodes }) => nodes.map((node) => id + ': ' + node.html.slice(0, 300) + (node.any[0]?.message ?? ''))))`);
      assert.deepEqual(found, []);
    });
  }

  it('fit the smallest phone', async () => {
    const page = await gallery.open();
    await page.setViewportSize({ width: 320, height: 568 });
    assert.equal(await page.getByTestId('gallery').evaluate((list) => list.scrollWidth), 320);
  });

  it('hand the title of a screen over to its bar', async () => {
    const page = await gallery.open('scaffold');
    const title = (await page.getByText('Forbruk', { exact: true }).elementHandle()) ?? assert.fail();
    const bar = await page.getByTestId('goBack').boundingBox();
    const barEnd = (bar?.y ?? 0) + (bar?.height ?? 0);
    // The second title, which can't be seen yet, may lie over this one but must let presses through.
    await page.getByRole('button', { name: '412 34 567' }).click({ trial: true });
    assert.ok(((await title.boundingBox())?.y ?? 0) + 10 > barEnd);

    await page.getByText('Samtaler').hover();
    await page.mouse.wheel(0, 300);
    const places = { title, barEnd };
    await page.waitForFunction(({ title, barEnd }) => title.getBoundingClientRect().top < barEnd / 2, places);
  });

  it('open links by keyboard', async () => {
    const page = await gallery.open('links');
    await page.evaluate('opened = []; window.open = (url) => opened.push(url)');
    await page.getByRole('link', { name: 'a link', exact: true }).press('Enter');
    await page.getByRole('link', { name: 'Lenke' }).first().press('Enter');
    assert.deepEqual(await page.evaluate('opened'), ['https://example.com/', 'https://example.com/']);
  });

  it('speak the value and the hint of a button', async () => {
    const page = await gallery.open('feedHeader');
    const button = page.getByRole('button', { name: 'Status for tavik+' }).first();
    assert.equal(await button.getAttribute('aria-description'), 'You are on tavik+. Shows information about tavik+.');
  });

  it('let a mouse pull the slider while the texts around it are selected', async () => {
    const page = await gallery.open('choices');
    await page.keyboard.press('Control+a');
    const slider = page.getByRole('slider');
    const { x, y, width, height } = (await slider.boundingBox()) ?? assert.fail();
    await page.mouse.move(x + width / 2, y + height / 2);
    await page.mouse.down();
    await page.mouse.move(x + width, y + height / 2, { steps: 4 });
    await page.mouse.up();
    await page.locator('[role=slider][aria-valuenow="45"]').waitFor();
  });

  it('tell by keyboard why a row is disabled', async () => {
    const page = await gallery.open('navigationRows');
    await page.getByRole('button', { name: 'Sperret, med forklaring', disabled: true }).press('Enter');
    await page.getByText('Bare eieren kan endre dette').waitFor();
  });

  it('turn one page with one flick', async () => {
    const page = await gallery.open('guide');
    const strip = page.locator('[data-pager]');
    await strip.hover();
    const { y } = (await strip.boundingBox()) ?? assert.fail();
    const stopped = page.waitForFunction(`new Promise((resolve) => {
      const strip = document.querySelector('[data-pager]');
      strip.onscrollend = () => resolve(strip.scrollLeft);
    })`);
    const finger = await page.context().newCDPSession(page);
    await finger.send('Emulation.setTouchEmulationEnabled', { enabled: true });
    const start = Date.now() / 1000;
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', step: number) =>
      finger.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: type === 'touchEnd' ? [] : [{ x: 370 - 25 * step, y: y + 60 }],
        timestamp: start + 0.008 * step,
      });
    await touch('touchStart', 0);
    for (let step = 1; step <= 10; step += 1) await touch('touchMove', step);
    await touch('touchEnd', 10);
    assert.equal(await (await stopped).jsonValue(), 390);
  });

  it('keep the keyboard in a field that is cleared', async () => {
    const page = await gallery.open('forms');
    await page.getByRole('button', { name: 'Clear' }).first().press('Enter');
    await page.getByRole('textbox', { name: 'Wrong', exact: true }).and(page.locator(':focus')).waitFor();
  });

  it('keep the keyboard inside an open sheet, and give the focus back', async () => {
    const page = await gallery.open('selector');
    const choose = page.getByRole('dialog', { name: 'Choose subscription' });
    await choose.getByRole('button', { name: 'Kari Nordmann, 412 34 567' }).press('Enter');
    await choose.waitFor({ state: 'detached' });

    const title = page.getByRole('button', { name: '41234567' });
    await title.press('Enter');
    await choose.waitFor();
    for (let presses = 0; presses < 8; presses += 1) {
      await page.keyboard.press('Tab');
      assert.equal(await choose.locator(':focus').count(), 1);
    }
    await page.keyboard.press('Escape');
    await choose.waitFor({ state: 'detached' });
    await page.locator('button:focus', { hasText: '41234567' }).waitFor();
  });
});
