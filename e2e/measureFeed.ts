// How long the home feed takes, and what it asks for: npm test -- bundles && node --import tsx e2e/measureFeed.ts [CUSTOMER]
import type { Page } from 'playwright-core';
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

/** Milliseconds from the return of the sign-in, which opens the page anew, until the last card is there. */
async function untilLastCard(page: Page): Promise<number> {
  await page.waitForFunction('window.doneAt');
  return page.evaluate('window.doneAt');
}

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

async function measure() {
  const app = await startApp();
  const api = app.operator.urls.API_BASE_URL;
  for (const delay of [0, 200]) {
    app.operator.dials.turn({ customer, delay });
    const times: number[] = [];
    let asked: string[] = [];
    for (let run = 0; run < runs; run++) {
      const page = await app.open();
      await page.addInitScript(watch);
      asked = [];
      page.on('request', (request) => {
        if (request.method() !== 'OPTIONS' && request.url().startsWith(api)) {
          asked.push(`${request.method()} ${request.url().slice(api.length).toLowerCase()}`);
        }
      });
      await page.getByTestId('loginButton').click();
      times.push(await untilLastCard(page));
      await page.context().close();
    }
    console.log(`${customer}, ${delay} ms delay: ${median(times)} ms to the last card (${times.join(', ')})`);
    if (delay) continue;
    for (const path of new Set(asked)) console.log(`  ${asked.filter((one) => one === path).length} × ${path}`);
  }
  await app.stop();
}

measure();
