import assert from 'node:assert/strict';
import http from 'node:http';
import type { AddressInfo } from 'node:net';
import { after, before, it } from 'node:test';
import type { Page } from 'playwright-core';
import { type App, startApp } from './app';

const keys = {
  BUGSNAG_API_KEY: '0123456789abcdef0123456789abcdef',
  BUGSNAG_SEND_ERRORS: '1',
  APPLICATION_INSIGHTS_INSTRUMENT_KEY: '01234567-89ab-cdef-0123-456789abcdef',
};

let told = '';
/** Stands in for both services: of a page that is being left, Playwright itself sees no requests. */
const services = http.createServer(async (request, response) => {
  for await (const part of request) told += part;
  response.writeHead(200, { 'Access-Control-Allow-Origin': '*', 'Access-Control-Allow-Headers': '*' }).end('{}');
});

let app: App;
before(async () => {
  app = await startApp();
  await new Promise<void>((resolve) => services.listen(0, resolve));
});
after(async () => {
  await app?.stop();
  services.closeAllConnections();
  services.close();
});

/** Opens the app as if it had been built with the services' keys. */
async function openWithServices(path: string): Promise<Page> {
  const page = await app.open();
  const address = `http://localhost:${(services.address() as AddressInfo).port}`;
  await page.context().route(/\/static\/js\//, async (route) => {
    const response = await route.fetch();
    const code = Object.entries(keys).reduce(
      (text, [key, value]) => text.replace(RegExp(`(\\\\"${key}\\\\":\\\\")[^"\\\\]*`), `$1${value}`),
      (await response.text()).replace(/https:\/\/(dc\.services\.visualstudio|notify\.bugsnag)\.com/g, address),
    );
    await route.fulfill({ response, body: code });
  });
  // Only a first visit waits for the configuration.
  await page.addInitScript('localStorage.clear()');
  await page.goto(app.origin + path);
  return page;
}

async function untilTold(what: string): Promise<void> {
  for (let turn = 0; turn < 1000 && !told.includes(what); turn++) {
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
  assert.ok(told.includes(what), `${what} in ${told}`);
}

it('reports what failed before the first screen stood, but not the code in the address', async () => {
  app.operator.dials.turn({ delay: 'on demand' });
  const page = await openWithServices('/?otac=54321');
  await page.evaluate("setTimeout(() => { throw new TypeError('early failure'); })");
  assert.equal(await page.getByTestId('loginButton').count(), 0);
  app.operator.dials.turn({ delay: 0 });
  await untilTold('early failure');
  assert.doesNotMatch(told, /54321/);
});

it('sends the last page views while the page is left', async () => {
  app.operator.dials.turn({ customer: 'private' });
  const page = await openWithServices('/');
  await page.getByTestId('loginButton').click();
  await untilTold('"Feed"');
  await page.getByRole('tab', { name: 'Support' }).click();
  await page.getByTestId('customerServiceScrollView').waitFor();
  assert.doesNotMatch(told, /"CustomerService"/);
  await page.goto('about:blank');
  await untilTold('"CustomerService"');
});
