import assert from 'node:assert/strict';
import { after, before, beforeEach, it } from 'node:test';
import type { BrowserContextOptions, Page } from 'playwright-core';
import { type App, holdDown, startApp, stepInVain } from './app';

let app: App;
before(async () => {
  app = await startApp();
});
beforeEach(() => app.reset());
after(async () => {
  await app?.stop();
});

/** Opens the wizard from the developer menu. */
async function openWizard(customer: string, options?: BrowserContextOptions): Promise<Page> {
  const page = await app.signIn(customer, options);
  await page.getByTestId('feedScrollView').waitFor();
  await page.getByRole('tab', { name: 'Support' }).click();
  const wizard = page.getByText('Run onboarding wizard');
  await holdDown(page.getByRole('heading', { name: 'Support', exact: true }), wizard);
  await wizard.click();
  return page;
}

it('asks who pays, and makes the owner of a phone its user', async () => {
  const page = await openWizard('unregistered');
  await page.getByText('Will you be paying the bill?').waitFor();
  assert.equal(await page.getByRole('button', { name: 'Next' }).count(), 0);
  await page.getByRole('button', { name: 'No', exact: true }).press('Enter');
  await page.locator(':focus', { hasText: 'Your phone, your overview' }).waitFor();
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
  await page.goBack();
  await page.getByTestId('subscriptionPicker').waitFor();
  await page.waitForFunction('!history.state?.stepsBack');
  await stepInVain(page, 'goForward');
  assert.equal(await page.getByTestId('subscriptionPicker').isVisible(), true);
});

it('remembers a change of user, also when the order is left by Back', async () => {
  const page = await openWizard('private');
  await page.getByRole('button', { name: 'Skip' }).click();
  // The rows come one by one, as each waits for its own answer. The third is the right one only when all are there.
  for (const user of ['Ingrid', 'Magnus', 'Ella']) await page.getByText(`${user} Solberg - Tavik`).first().waitFor();
  await page.getByRole('button', { name: 'Change user' }).nth(2).click();
  await page.getByTestId('name').fill('Emma Solberg');
  await page.getByTestId('changeSubscriptionUserSubmit').click();
  await page.getByTestId('confirmButton').click();
  await page.getByTestId('closeButton').filter({ hasText: 'Close' }).waitFor();
  await page.goBack();
  await page.getByText('User info was recently changed').waitFor();
  await page.getByText('Emma Solberg - Tavik Junior').waitFor();

  await page.getByRole('button', { name: 'Change user' }).nth(2).click();
  await page.getByText('Set myself as user').click();
  await page.getByTestId('addSubscriptionButton').click();
  await page.getByTestId('verificationInput').fill('123456');
  await page.getByTestId('addSubscriptionVerifyButton').click();
  await page.getByText('Ingrid Solberg - Tavik Junior').waitFor();
});

it('lists the subscriptions of a large company while it still asks about their users', async () => {
  const page = await openWizard('thousand');
  // Ten answers come, and no more.
  const path = 'api/subscriptions/*/user';
  app.operator.dials.turn({ paths: { [`GET ${path}`]: { times: 10 }, [path]: { delay: 'on demand' } } });
  await page.getByRole('button', { name: 'Skip' }).click();
  await page
    .getByText(/- Tavik Bedrift 20 GB$/)
    .first()
    .waitFor();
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
