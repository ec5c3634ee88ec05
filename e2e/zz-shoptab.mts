import { startApp } from './app';
const out = '/tmp/shoptab/';
const app = await startApp();
const shots = process.argv[2]?.split(',') ?? [];
const want = (n: string) => !shots.length || shots.includes(n);
try {
  for (const [scheme, locale] of [['light', 'en-US'], ['dark', 'nb-NO']] as const) {
    const tag = `${scheme}`;
    const start = async (customer: string) => {
      app.operator.dials.reset(); app.operator.dials.turn({ customer });
      const page = await app.open({ colorScheme: scheme, locale });
      await page.getByTestId('loginButton').click();
      await page.getByTestId('shop').waitFor();
      return page;
    };
    if (want('shop')) {
      const page = await start('private');
      await page.getByTestId('shop').click();
      await page.waitForTimeout(200);
      await page.screenshot({ path: `${out}loading-${tag}.png` });
      await page.getByTestId('shopScrollView').waitFor();
      await page.waitForTimeout(2500);
      await page.screenshot({ path: `${out}shop-${tag}.png` });
      await page.setViewportSize({ width: 390, height: 2900 });
      await page.waitForTimeout(1500);
      await page.screenshot({ path: `${out}shoplong-${tag}.png` });
      await page.setViewportSize({ width: 390, height: 844 });
      await page.getByText('X2 256 GB', { exact: true }).click();
      await page.waitForTimeout(1500);
      await page.screenshot({ path: `${out}product-${tag}.png` });
      await page.context().close();
    }
    if (want('orders')) {
      const page = await start('statuses');
      app.operator.dials.turn({ paths: { 'GET api/logistics': { body: [
        { orderId: 901106, orderDate: '2026-12-30', status: 'isProcessing', trackingUrl: 'https://x.example', orderItems: [
          { name: 'Tavik 10 GB', isPortIn: true, subscriptionId: 1106, activationTime: '2027-01-04T08:00:00Z' }, { name: 'SIM-kort', isPortIn: false }] },
        { orderId: 5, orderDate: '2026-12-30', status: 'isSent', trackingUrl: 'https://x.example', orderItems: [{ name: 'Fjellfon 12 128 GB', isPortIn: false }] },
        { orderId: 6, orderDate: '2026-10-30', status: 'isComplete', orderItems: [{ name: 'SIM-kort', isPortIn: false }] },
        { orderId: 7, orderDate: '2026-10-30', status: 'isCancelled', orderItems: [{ name: 'Klokke', isPortIn: false }] },
      ] } } });
      await page.getByTestId('profile').click();
      await page.getByTestId('navigateToMyOrders').click();
      await page.getByTestId('pendingOrdersScrollView').waitFor();
      await page.waitForTimeout(1000);
      await page.setViewportSize({ width: 390, height: 1700 });
      await page.getByRole('button', { name: locale === 'en-US' ? 'Show completed' : 'Vis ferdig' }).click();
      await page.waitForTimeout(1000);
      await page.screenshot({ path: `${out}orders-${tag}.png` });
      await page.setViewportSize({ width: 390, height: 844 });
      await page.getByRole('button', { name: locale === 'en-US' ? 'Change activation date' : 'Endre overføringstidspunkt' }).click();
      await page.waitForTimeout(1500);
      await page.screenshot({ path: `${out}change-${tag}.png` });
      await page.locator('select').first().selectOption({ index: 5 });
      await page.waitForTimeout(300);
      await page.screenshot({ path: `${out}change2-${tag}.png` });
      await page.getByTestId('changePortingTime').click();
      await page.waitForTimeout(1000);
      await page.screenshot({ path: `${out}change3-${tag}.png` });
      await page.getByTestId('closePortingTime').click();
      await page.waitForTimeout(1000);
      await page.getByRole('button', { name: locale === 'en-US' ? 'Change activation date' : 'Endre overføringstidspunkt' }).click();
      await page.waitForTimeout(1500);
      await page.screenshot({ path: `${out}change4-${tag}.png` });
      await page.context().close();
    }
  }
  console.log(app.faults);
} finally { await app.stop(); }
