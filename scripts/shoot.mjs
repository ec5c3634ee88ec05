// Takes pictures of the gallery that scripts/gallery.mjs wrote: node scripts/shoot.mjs FOLDER PAGE...
import { startGallery } from './galleryBrowser.mjs';

const [folder, ...pages] = process.argv.slice(2);
if (!pages.length) throw new Error('Usage: node scripts/shoot.mjs FOLDER PAGE...');

const gallery = await startGallery();
for (const name of pages) {
  for (const scheme of ['light', 'dark']) {
    for (const locale of ['en-US', 'nb-NO']) {
      const page = await gallery.open(name, scheme, locale);
      // A section is as high as its content, a screen as high as the phone.
      const height = await page.evaluate(() => document.querySelector('[data-testid=gallery]')?.scrollHeight);
      if (height) await page.setViewportSize({ width: 390, height });
      await page.waitForTimeout(1500);
      await page.screenshot({ path: `${folder}/${name}-${scheme}-${locale.slice(0, 2)}.png` });
      await page.context().close();
    }
  }
}
await gallery.close();
