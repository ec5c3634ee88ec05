/*
 * Serves the files under .expo/gallery on the loopback address and opens them in Chromium. The
 * gallery must have been written before, as nothing here builds it. startGallery waits for the
 * server first, since open builds its addresses from the server's, then launches one browser that
 * all calls of open share. Callers end with close, as the browser and the server run on until
 * then.
 */
import fs from 'node:fs';
import http from 'node:http';
import path from 'node:path';
import { chromium } from 'playwright-core';
import { findBrowser } from './browser.mjs';

const root = path.resolve('.expo/gallery');
const types = { '.html': 'text/html', '.js': 'text/javascript', '.ttf': 'font/ttf' };

/** Serves the written gallery, from any free port. */
export async function serveGallery() {
  const server = http.createServer((request, response) => {
    // The pathname leaves out the query, so /?page=x is answered with index.html.
    const name = decodeURIComponent(new URL(request.url, 'http://localhost').pathname);
    const file = path.join(root, name === '/' ? 'index.html' : name);
    if (!file.startsWith(root) || !fs.existsSync(file)) return response.writeHead(404).end();
    response.writeHead(200, { 'Content-Type': types[path.extname(file)] ?? 'application/octet-stream' });
    fs.createReadStream(file).pipe(response);
  });
  // Port 0 lets the system choose, and the chosen port can be read only once the server listens.
  await new Promise((resolve) => server.listen(0, '127.0.0.1', resolve));
  return { address: `http://127.0.0.1:${server.address().port}/`, close: () => server.close() };
}

/** Opens the written gallery in a browser: `open(page, colorScheme, locale)` gives a loaded page. */
export async function startGallery() {
  const server = await serveGallery();
  const browser = await chromium.launch({ executablePath: findBrowser(), args: ['--no-sandbox'] });

  return {
    async open(name = '', colorScheme = 'light', locale = 'en-US') {
      // Colour scheme and locale belong to a context, so each page gets its own.
      const context = await browser.newContext({
        viewport: { width: 390, height: 844 },
        deviceScaleFactor: 2,
        colorScheme,
        locale,
      });
      // The pictures of the CMS come from their files, so that no operator has to run.
      await context.route('**/images/*/*/*', (route) => {
        // Only the file's name counts: /images/a/b/c.png is read from operator/cms/images/c.png.
        const name = path.basename(new URL(route.request().url()).pathname);
        return route.fulfill({ path: path.join('operator/cms/images', name) });
      });
      const page = await context.newPage();
      page.on('pageerror', (error) => console.error(error));
      page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
      await page.goto(`${server.address}?page=${name}`);
      // Loading can end before the app has drawn anything, so this waits for its first element,
      // then for the fonts.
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
