import { startApp } from './app';
const out = '/tmp/shoptab/';
const app = await startApp();
try {
  for (const [scheme, locale] of [['light', 'en-US'], ['dark', 'nb-NO']] as const) {
    app.operator.dials.reset(); app.operator.dials.turn({ customer: 'private', paths: { 'GET api/shop/*': { delay: 3000 } } });
    const page = await app.open({ colorScheme: scheme, locale, viewport: { width: 390, height: 1700 } });
    await page.getByTestId('loginButton').click();
    await page.getByTestId('shop').click();
    await page.waitForTimeout(1500);
    await page.screenshot({ path: `${out}g0-${scheme}.png` });
    await page.getByTestId('shopScrollView').waitFor();
    await page.waitForTimeout(1500);
    await page.screenshot({ path: `${out}g1-${scheme}.png` });
    console.log(await page.getByRole('button', { name: /^Nordlys/ }).getAttribute('aria-label'));
  }
  console.log(app.faults);
} finally { await app.stop(); }
