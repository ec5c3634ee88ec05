import fs from 'node:fs';
import http from 'node:http';
import path from 'node:path';
import { chromium } from 'playwright-core';
import { findBrowser } from './browser.mjs';

const root = path.resolve('.expo/gallery');
const types = { '.html': 'text/html', '.js': 'text/javascript', '.ttf': 'font/ttf' };

/** Serves the written gallery and opens it in a browser: `open(page, colorScheme, locale)` gives a loaded page. */
export async function startGallery() {
  const server = http.createServer((request, response) => {
    const name = decodeURIComponent(new URL(request.url, 'http://localhost').pathname);
    const file = path.join(root, name === '/' ? 'index.html' : name);
    if (!file.startsWith(root) || !fs.existsSync(file)) return response.writeHead(404).end();
    response.writeHead(200, { 'Content-Type': types[path.extname(file)] ?? 'application/octet-stream' });
    fs.createReadStream(file).pipe(response);
  });
  await new Promise((resolve) => server.listen(0, '127.0.0.1', resolve));
  const browser = await chromium.launch({ executablePath: findBrowser(), args: ['--no-sandbox'] });

  return {
    async open(name = '', colorScheme = 'light', locale = 'en-US') {
      const context = await browser.newContext({
        viewport: { width: 390, height: 844 },
        deviceScaleFactor: 2,
        colorScheme,
        locale,
      });
      // Pictures of the CMS, which need no operator that way.
      await context.route('**/images/*/*/*', (route) => {
        const name = path.basename(new URL(route.request().url()).pathname);
        return route.fulfill({ path: path.join('operator/cms/images', name) });
      });
      const page = await context.newPage();
      page.on('pageerror', (error) => console.error(error));
      page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
      await page.goto(`http://127.0.0.1:${server.address().port}/?page=${name}`);
      await page.waitForSelector('#root > *');
      await page.evaluate(() => document.fonts.ready);
      return page;
    },
    async close() {
      await browser.close();
      server.close();
    },
  };
}
