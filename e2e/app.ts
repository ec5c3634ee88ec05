import fs from 'node:fs';
import http from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { type BrowserContextOptions, chromium, type Locator, type Page } from 'playwright-core';
import defaults from '../build.defaults.json';
import { type Operator, startOperator } from '../operator/main';
import { findBrowser } from '../scripts/browser.mjs';

const folder = path.resolve(process.env.APP_DIST ?? 'dist');
const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.json': 'application/json',
  '.ttf': 'font/ttf',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
};

/**
 * Serves the exported app. Its build names the operator's usual addresses; here they are replaced by those of this
 * run's own operator, so that journeys run side by side.
 */
function serveApp(addresses: () => Map<string, string>) {
  return http.createServer((request, response) => {
    const name = decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname);
    const wanted = path.join(folder, name);
    const found = wanted.startsWith(folder) && fs.existsSync(wanted) && fs.statSync(wanted).isFile();
    if (!found && path.extname(name)) return response.writeHead(404).end();
    const file = found ? wanted : path.join(folder, 'index.html');
    let content: string | Buffer = fs.readFileSync(file);
    if (file.endsWith('.js')) {
      // In one go: a new address can begin like one that is still to be replaced.
      const usual = new RegExp([...addresses().keys()].join('|'), 'g');
      content = content.toString().replace(usual, (address) => addresses().get(address) ?? address);
    }
    response.writeHead(200, { 'Content-Type': types[path.extname(file)] ?? 'application/octet-stream' }).end(content);
  });
}

type OpenOptions = BrowserContextOptions & { path?: string };

export interface App {
  origin: string;
  operator: Operator;
  /** A phone-sized window of its own with nothing stored. Faults of the page end up in `faults`. */
  open(options?: OpenOptions): Promise<Page>;
  /** Opens one and logs in as this customer of the operator. */
  signIn(customer: string, options?: OpenOptions): Promise<Page>;
  faults: string[];
  /** Between two journeys: pages left open would go on asking, and use up what the next one has prepared. */
  reset(): Promise<void>;
  stop(): Promise<void>;
}

/**
 * Ends the identification on the BankID page. By keyboard, as a click might miss the button while the sheet slides up.
 */
export const answerBankId = (page: Page, ending = 'identify') =>
  page.frameLocator('iframe').locator(`#${ending}`).press('Enter');

/** Takes a step in the browser's history that the app has to undo, and waits for that. */
export async function stepInVain(page: Page, way: 'goBack' | 'goForward'): Promise<void> {
  const place = await page.evaluate('history.state?.stepsBack');
  await page[way]();
  await page.waitForFunction(`history.state?.stepsBack === ${place}`);
}

/** Expects that Back leads nowhere while `sign` shows that something is being sent. */
export async function expectHeld(page: Page, sign = page.getByRole('progressbar').first()): Promise<void> {
  await sign.waitFor();
  await stepInVain(page, 'goBack');
}

export async function holdDown(element: Locator, outcome: Locator): Promise<void> {
  await element.hover();
  const { mouse } = element.page();
  await mouse.down();
  await outcome.waitFor();
  await mouse.up();
}

/** The exported app in a browser with an operator of its own behind it. */
export async function startApp(): Promise<App> {
  if (!fs.existsSync(path.join(folder, 'index.html')))
    throw new Error(`There is no app in ${folder}: npm test -- bundles`);
  let addresses = new Map<string, string>();
  const server = serveApp(() => addresses);
  await new Promise<void>((resolve) => server.listen(0, resolve));
  const origin = `http://localhost:${(server.address() as AddressInfo).port}`;
  const startedAt = Date.now();
  const operator = await startOperator({
    freePorts: true,
    webOrigins: [origin],
    // The operator's clock stands still, and only its dial moves it: on a busy machine an order would be done before a
    // journey sees it under way.
    clock: () => startedAt,
    log: () => {},
  });
  addresses = new Map(Object.entries(operator.urls).map(([key, url]) => [defaults[key as keyof typeof defaults], url]));
  const browser = await chromium.launch({
    executablePath: findBrowser(),
    // Windows open only with a press, as in a customer's browser. Playwright would allow them at any time.
    ignoreDefaultArgs: ['--disable-popup-blocking'],
  });
  const faults: string[] = [];

  async function open({ path: address = '/', ...options }: OpenOptions = {}) {
    const context = await browser.newContext({
      viewport: { width: 390, height: 844 },
      deviceScaleFactor: 2,
      locale: 'en-US',
      timezoneId: 'Europe/Oslo',
      ...options,
    });
    // A busy machine takes long.
    context.setDefaultTimeout(30_000);
    const page = await context.newPage();
    page.on('pageerror', (error) => faults.push(String(error)));
    await page.goto(origin + address);
    return page;
  }

  return {
    origin,
    operator,
    faults,
    open,
    async signIn(customer, options) {
      operator.dials.turn({ customer });
      const page = await open(options);
      await page.getByTestId('loginButton').click();
      return page;
    },
    async reset() {
      await Promise.all(browser.contexts().map((context) => context.close()));
      operator.dials.reset();
    },
    async stop() {
      await browser.close();
      server.closeAllConnections();
      server.close();
      await operator.stop();
    },
  };
}
