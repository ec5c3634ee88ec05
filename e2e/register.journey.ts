import assert from 'node:assert/strict';
import { after, before, beforeEach, it } from 'node:test';
import type { BrowserContextOptions, Page } from 'playwright-core';
import { type App, startApp } from './app';

let app: App;
before(async () => {
  app = await startApp();
});
beforeEach(() => app.operator.dials.reset());
after(async () => {
  await app?.stop();
});

/** Opens the wizard as its makers do. */
async function openWizard(customer: string, options?: BrowserContextOptions): Promise<Page> {
  const page = await app.signIn(customer, options);
  await page.getByTestId('feedScrollView').waitFor();
  await page.getByRole('tab', { name: 'Support' }).click();
  await page.getByRole('heading', { name: 'Support', exact: true }).click({ delay: 800 });
  await page.getByText('Run onboarding wizard').click();
  return page;
}

it('asks who pays, and makes the owner of a phone its user', async () => {
  const page = await openWizard('unregistered');
  await page.getByText('Will you be paying the bill?').waitFor();
  assert.equal(await page.getByRole('button', { name: 'Next' }).count(), 0);
  await page.getByRole('button', { name: 'No', exact: true }).click();
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByText('Your phone, your overview').waitFor({ state: 'hidden' });
  await page.getByRole('button', { name: 'Check subscriptions' }).click();

  await page.getByText('Selma Bråten - Tavik 10 GB').waitFor();
  const isMissing = page.getByText("No, something's missing");
  assert.equal(await isMissing.count(), 0);
  await page.getByText('Show all subscriptions').click();
  await isMissing.waitFor();
  await page.getByText('Set me as the user').click();

  await page.getByText('Verify as user of 400 02 302').waitFor();
  await page.getByTestId('sendCodeButton').click();
  const code = page.getByTestId('verificationInput');
  await code.fill('123450');
  await page.getByTestId('confirmCodeButton').click();
  await page.getByText('One-time passcode was incorrect.').waitFor();
  assert.equal(await code.inputValue(), '123450');
  await code.fill('123456');
  await page.keyboard.press('Enter');
  await page.getByRole('dialog').getByText("You're now the registered user of 400 02 302.").waitFor();
  await page.getByRole('button', { name: 'Ok' }).click();
  await page.getByTestId('subscriptionPicker').waitFor();
});

it('names broadband and takes reports of what is missing, once the operator can be reached', async () => {
  const page = await openWizard('unregistered', { locale: 'nb-NO', colorScheme: 'dark' });
  await page.getByText('Er det du som skal betale fakturaen?').waitFor();
  app.operator.dials.turn({ paths: { 'api/subscriptions/*/user': { status: 500 } } });
  await page.getByRole('button', { name: 'Hopp over' }).click();
  await page.getByText('Å nei!').waitFor();
  app.operator.dials.turn({ paths: {} });
  await page.getByRole('button', { name: 'Prøv på nytt' }).click();

  await page.getByText('Legg til kallenavn').click();
  await page.getByTestId('nicknameInput').fill('Hytta');
  await page.getByTestId('saveNickname').click();
  await page.getByText('Hytta - Mobilt bredbånd 100 GB').waitFor();

  await page.getByText('Vis alle abonnement').click();
  await page.getByText('Nei, det mangler noe').click();
  await page.getByText('Abonnementet jeg eier').click();
  const send = page.getByTestId('sendReport');
  await page.getByTestId('phoneNumberInput').fill('91234567');
  await page.getByText('Noen andre bruker abonnementet').click();
  await page.getByTestId('fullNameInput').fill('Kari');
  assert.equal(await send.isDisabled(), true);
  await page.getByTestId('fullNameInput').fill('Kari Moe');
  await send.click();
  await page.getByText('Du hører snart fra oss!').waitFor();
  await page.getByRole('button', { name: 'Supert!' }).click();
  await page.getByTestId('subscriptionPicker').waitFor();
  assert.deepEqual(app.faults, []);
});
