// How long the home feed takes, and what it waits for: npm test -- bundles && node --import tsx e2e/measureFeed.ts [CUSTOMER]
import type { Page, Request } from 'playwright-core';
import { startApp } from './app';

const [customer = 'private'] = process.argv.slice(2);
const runs = 5;

/** Notes in the page when it was last seen without a feed, or with something on the feed still loading. */
const watch = `
  let busyUntil = 0;
  const look = () => {
    const feed = document.querySelector('[data-testid=feedScrollView]');
    if (!feed || feed.querySelector('[role=progressbar]')) busyUntil = performance.now();
    const [{ fetchStart }] = performance.getEntriesByType('navigation');
    window.doneAt = performance.now() - busyUntil > 1500 ? Math.round(busyUntil - fetchStart) : undefined;
    requestAnimationFrame(look);
  };
  look();`;

/** Milliseconds from the opening of the page until the last card is there. */
async function untilLastCard(page: Page): Promise<number> {
  await page.waitForFunction('window.doneAt', undefined, { timeout: 60_000 });
  return page.evaluate('window.doneAt');
}

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

interface Asked {
  name: string;
  began: number;
  ended: number;
}

/** Keeps what the page has asked the operator for since it was opened. */
function listen(page: Page, origin: string, services: Map<string, string>) {
  let asked = new Map<Request, Asked>();
  page.on('request', (request) => {
    const url = decodeURIComponent(request.url()).replace(/\s+/g, ' ');
    if (request.isNavigationRequest() && url.startsWith(origin)) asked = new Map();
    const [address = '', service] = [...services].find(([one]) => url.startsWith(one)) ?? [];
    if (!service || request.method() === 'OPTIONS' || request.isNavigationRequest()) return;
    const name = `${service} ${request.method()} ${url.slice(address.length).toLowerCase()}`;
    // Timed here: the browser's own times leave out how long a request has waited for a free connection.
    asked.set(request, { name, began: performance.now(), ended: Number.POSITIVE_INFINITY });
  });
  const end = (request: Request) => {
    const one = asked.get(request);
    if (one) one.ended = performance.now();
  };
  page.on('requestfinished', end);
  page.on('requestfailed', end);
  return () => [...asked.values()];
}

/** Each request stands one link behind the last of those that had been answered when it left. */
function printChain(asked: Asked[]) {
  const links = new Map<Asked, number>();
  for (const one of asked) {
    const answered = [...links].filter(([{ ended }]) => ended <= one.began).map(([, link]) => link);
    links.set(one, Math.max(0, ...answered) + 1);
  }
  for (let link = 1; link <= Math.max(...links.values()); link++) {
    const names = asked.filter((one) => links.get(one) === link).map(({ name }) => name);
    for (const name of new Set(names)) {
      const count = names.filter((one) => one === name).length;
      console.log(`  ${link}  ${count > 1 ? `${count} × ` : ''}${name.length > 110 ? `${name.slice(0, 110)}…` : name}`);
    }
  }
}

const starts = ['back from the sign-in', 'opened again'];

async function measure() {
  const app = await startApp();
  const { urls, dials } = app.operator;
  const services = new Map([
    [urls.IDSERVER_BASE_URL, 'identity'],
    [urls.API_BASE_URL, 'api'],
    [urls.EXTCONFIG_BASE_URL, 'configuration'],
    [urls.OPERATIONAL_MESSAGE_URL, 'messages'],
    [urls.SANITY_API_HOST, 'cms'],
  ]);

  /** Both starts one after the other, in a window of their own. */
  async function start(delay: number) {
    dials.turn({ customer, delay });
    const page = await app.open();
    await page.addInitScript(watch);
    const asked = listen(page, app.origin, services);
    await page.getByTestId('loginButton').click();
    const signedIn = { time: await untilLastCard(page), asked: asked() };
    await page.reload();
    const reopened = { time: await untilLastCard(page), asked: asked() };
    await page.context().close();
    return [signedIn, reopened];
  }

  for (const delay of [0, 200]) {
    const outcomes = [];
    for (let run = 0; run < runs; run++) outcomes.push(await start(delay));
    for (const [index, name] of starts.entries()) {
      const times = outcomes.map((outcome) => outcome[index]?.time ?? 0);
      console.log(
        `${customer}, ${delay} ms delay, ${name}: ${median(times)} ms to the last card (${times.join(', ')})`,
      );
    }
  }
  // So slow that the machine's own pace doesn't blur the links.
  const outcome = await start(1000);
  for (const [index, name] of starts.entries()) {
    console.log(`What waits for what, ${name}:`);
    printChain(outcome[index]?.asked ?? []);
  }
  await app.stop();
}

measure();
