import assert from 'node:assert/strict';
import { after, before, it } from 'node:test';
import type { Locator, Page } from 'playwright-core';
import { type App, startApp } from './app';

let app: App;
before(async () => {
  app = await startApp();
});
after(() => app.stop());

const wide = { viewport: { width: 1280, height: 800 } };

async function expectInColumn(element: Locator) {
  const { x, width } = (await element.boundingBox()) ?? assert.fail();
  assert.deepEqual([x, width], [320, 640]);
}

const openTopUps = async (page: Page) => {
  await page.getByRole('button', { name: 'Show usage' }).press('Enter');
  await page.getByRole('button', { name: 'Top-ups in Norway and the EU' }).press('Enter');
};

it('stands in the middle of a wide window, and follows the wheel beside it', async () => {
  const page = await app.signIn('private', wide);
  const feed = page.getByTestId('feedScrollView');
  await page.getByText('45% data left').waitFor();
  await expectInColumn(feed);
  await expectInColumn(page.getByRole('tablist').last());
  await page.mouse.move(50, 400);
  await page.mouse.wheel(0, 200);
  await page.waitForFunction('document.querySelector("[data-testid=feedScrollView]").scrollTop > 0');

  await openTopUps(page);
  await page.getByRole('button', { name: 'Select' }).first().click();
  const confirm = page.getByRole('button', { name: 'Confirm' });
  await confirm.click({ trial: true });
  const { x = 0, width = 0 } = (await confirm.boundingBox()) ?? {};
  assert.ok(x > 320 && x + width < 960);
});

it('shows the emojis in the column, and puts them away with a press beside it', async () => {
  const page = await app.signIn('private', wide);
  await page.getByRole('button', { name: 'Settings' }).press('Enter');
  await page.getByRole('button', { name: 'Nickname and emoji' }).press('Enter');
  await page.getByRole('button', { name: 'Tap to choose' }).first().press('Enter');
  await expectInColumn(page.getByTestId('emojiList'));
  await page.mouse.click(100, 700);
  await page.getByTestId('emojiList').waitFor({ state: 'detached' });
});

it('names each screen in the title of the page, and lets screen readers begin at its heading', async () => {
  const page = await app.signIn('private', wide);
  const expectStart = async (title: string, focus: string) => {
    await page.waitForFunction(`document.title === '${title} · Tavik'`);
    await page.locator(':focus', { hasText: focus }).waitFor();
  };
  await openTopUps(page);
  await expectStart('Top-ups in Norway and the EU', 'Top-ups in Norway and the EU');
  assert.equal(await page.getByRole('heading', { level: 1 }).count(), 1);

  // A second press of the key closes nothing.
  await page.getByRole('button', { name: 'Select' }).first().press('Enter');
  await page.locator('[role=dialog] :focus', { hasText: 'Your order' }).waitFor();
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Confirm' }).click({ trial: true });
  // Nor does the Tab key ever lead to the dimmed page, which would close the sheet.
  for (const name of ['Cancel', 'Confirm', 'Cancel']) {
    await page.keyboard.press('Tab');
    await page.locator('[role=dialog] button:focus', { hasText: name }).waitFor();
  }
  await page.keyboard.press('Escape');
  await page.locator('button:focus', { hasText: 'Select' }).waitFor();

  await page.getByTestId('goBack').last().press('Enter');
  await expectStart('Usage', 'Top-ups in Norway and the EU');
  await page.getByTestId('invoices').click();
  await page.waitForFunction("document.title === 'Invoices · Tavik'");
  // A screen without a heading is named after the button that opened it, and gets a heading for screen readers alone.
  // Some browsers don't focus what is clicked, and neither does this event.
  await page.getByRole('button', { name: 'Enable Vipps eFaktura' }).dispatchEvent('click');
  await expectStart('Enable Vipps eFaktura', 'Enable Vipps eFaktura');

  // The heading names the screen: the title in its bar only tells where Back leads.
  await page.getByTestId('customerService').click();
  const question = 'Why is my invoice higher than usual?';
  await page.getByRole('button', { name: question }).press('Enter');
  await expectStart(question, question);
  await page.getByTestId('profile').click();
  await page.getByRole('button', { name: 'Add subscription' }).press('Enter');
  await page.waitForFunction("document.title === 'Add a subscription you use. · Tavik'");
  assert.deepEqual(app.faults, []);
});
