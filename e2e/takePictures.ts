// Takes the pictures at the top of the README: npm test -- bundles && node --import tsx e2e/takePictures.ts [FOLDER]
import type { BrowserContextOptions } from 'playwright-core';
import { startApp } from './app';

const [folder = 'pictures'] = process.argv.slice(2);
const norwegian = { locale: 'nb-NO' };
const dark = { colorScheme: 'dark' } as const;

interface Picture extends BrowserContextOptions {
  name: string;
  customer: string;
  path: string;
  /** Stands on the screen once it is whole. */
  shows: string;
}

const pictures: Picture[] = [
  { name: 'feed', customer: 'private', path: '/feed', shows: 'Family' },
  { name: 'plan', customer: 'private', path: '/products/offerings/change?subscriptionId=1001', shows: 'Tavik Fri' },
  {
    name: 'usage-dark',
    customer: 'private',
    path: '/usage/widget/subscription?subscriptionId=1001',
    shows: 'Data',
    ...dark,
  },
  { name: 'invoices-norwegian', customer: 'private', path: '/invoices', shows: 'Fakturainnstillinger', ...norwegian },
];

async function takeAll() {
  const app = await startApp();
  for (const { name, customer, path, shows, ...options } of pictures) {
    const page = await app.signIn(customer, { viewport: { width: 390, height: 900 }, ...options });
    await page.getByTestId('feedScrollView').waitFor();
    await page.goto(app.origin + path);
    await page.getByText(shows).filter({ visible: true }).first().waitFor();
    await page.waitForLoadState('networkidle');
    // What slides in and fills up stands still by then.
    await page.waitForTimeout(3000);
    await page.screenshot({ path: `${folder}/${name}.png` });
    await page.context().close();
  }
  await app.stop();
}

takeAll();
