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

  it('open links by keyboard', async () => {
    const page = await gallery.open('links');
    await page.evaluate('opened = []; window.open = (url) => opened.push(url)');
    await page.getByRole('link', { name: 'a link', exact: true }).press('Enter');
    await page.getByRole('link', { name: 'Lenke' }).first().press('Enter');
    assert.deepEqual(await page.evaluate('opened'), ['https://example.com/', 'https://example.com/']);
  });
});
