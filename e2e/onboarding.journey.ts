import assert from 'node:assert/strict';
import { after, before, beforeEach, describe, it } from 'node:test';
import type { BrowserContextOptions, Page } from 'playwright-core';
import { type App, answerBankId, startApp } from './app';

const inNorwegian: BrowserContextOptions = { locale: 'nb-NO', colorScheme: 'dark' };

let app: App;
before(async () => {
  app = await startApp();
});
beforeEach(() => app.reset());
after(async () => {
  await app?.stop();
});

describe('adding a subscription by its number', () => {
  const openFlow = async (options?: BrowserContextOptions) => {
    const page = await app.signIn('newcomer', options);
    await page.getByTestId('addExistingButton').click();
    return page;
  };
  const sendCode = async (page: Page) => {
    await page.getByTestId('phoneNumberInput').pressSequentially('41234567');
    await page.keyboard.press('Enter');
    await page.getByTestId('verificationInput').waitFor();
  };

  it('ends on the feed with the subscription on it', async () => {
    const page = await openFlow(inNorwegian);
    for (const wrong of ['81234567', '+48 512 345 678']) {
      await page.getByTestId('phoneNumberInput').fill('');
      await page.getByTestId('phoneNumberInput').pressSequentially(wrong);
      assert.equal(await page.getByTestId('addSubscriptionButton').isDisabled(), true);
    }
    await page.getByTestId('phoneNumberInput').fill('99999999');
    await page.getByTestId('addSubscriptionButton').click();
    await page.getByText('Abonnementet er enten inaktivt eller er ikke et tavik-abonnement.').waitFor();

    await page.getByTestId('phoneNumberInput').fill('');
    await sendCode(page);
    await page.getByText('Legg inn engangskoden du fikk tilsendt på 412 34 567').waitFor();
    await page.getByTestId('verificationInput').pressSequentially('123450');
    await page.getByTestId('addSubscriptionVerifyButton').click();
    await page.getByText('Engangskode var ikke korrekt.').waitFor();
    assert.equal(await page.getByTestId('verificationInput').inputValue(), '123450');

    await page.getByTestId('verificationInput').press('Backspace');
    await page.keyboard.type('6');
    await page.keyboard.press('Enter');
    await page.getByTestId('subscriptionPicker').getByText('Nora Lien').waitFor();
  });

  it('keeps the number for those who go back, and the code for those who want no new one', async () => {
    const page = await openFlow();
    await sendCode(page);
    await page.getByTestId('verificationInput').pressSequentially('12');
    await page.getByTestId('resend').getByRole('button').click();
    const question = page.getByRole('dialog');
    await question.getByText('You are about to send an SMS with a new one-time passcode to 41234567.').waitFor();
    await page.keyboard.press('Escape');
    await question.waitFor({ state: 'detached' });
    assert.equal(await page.getByTestId('verificationInput').inputValue(), '12');

    await page.goBack();
    await page.getByTestId('verificationInput').waitFor({ state: 'detached' });
    assert.equal(await page.getByTestId('phoneNumberInput').inputValue(), '41234567');
    assert.equal(await page.getByTestId('errorMessage').count(), 0);
  });
});

describe('BankID', () => {
  /**
   * Opens the BankID screen through the feed's navigation, as the screens do that need a proof. What it reports
   * collects in `outcomes`.
   */
  async function identify(page: Page) {
    await page.getByTestId('feedScrollView').waitFor();
    // After the last round the browser takes a moment to go back.
    await page.waitForFunction('!history.state?.stepsBack');
    await page.evaluate(`
      outcomes = [];
      const note = (name) => (value) => outcomes.push([name, typeof value === 'string' ? value : '']);
      const root = document.getElementById('root');
      const elements = [root[Object.keys(root).find((key) => key.startsWith('__reactContainer'))].stateNode.current];
      for (const { memoizedProps: props, child, sibling } of elements) {
        if (props?.route?.name === 'Feed' && props.navigation) {
          props.navigation.navigate('BankIDScreen', {
            onBankIDSucceeded: note('succeeded'),
            onBankIdPersonNotSameAsSelfServicePerson: note('somebody else'),
            onUserWithSameSsnAlreadyExists: note('already a user'),
            onGenericError: note('failed'),
            onGoBack: note('gone'),
          });
          break;
        }
        elements.push(...[child, sibling].filter(Boolean));
      }`);
  }
  const outcomes = (page: Page) => page.evaluate<[name: string, text: string][]>('outcomes');
  const frame = (page: Page) => page.frameLocator('iframe[title="BankID login"]');

  it('hands every outcome to the one who asked, and the token to the requests after it', async () => {
    const page = await app.signIn('private');
    const endings = [
      ['cancel'],
      ['other-person', 'somebody else', /did not belong to the current user/],
      ['known-person', 'already a user', /^k\*\*\*@example\.no$/],
      ['failure', 'failed', /there was an error with BankID/],
      ['identify', 'succeeded', /^$/],
    ] as const;
    for (const [button, name, text] of endings) {
      await identify(page);
      await answerBankId(page, button);
      await page.locator('iframe').waitFor({ state: 'detached' });
      const told = await outcomes(page);
      assert.deepEqual(told.pop(), ['gone', '']);
      assert.deepEqual(
        told.map(([outcome]) => outcome),
        name ? [name] : [],
      );
      if (text) assert.match(told[0]?.[1] ?? '', text);
    }
    const withToken = page.waitForRequest((request) => Boolean(request.headers()['x-nbid-token']));
    await page.getByTestId('refreshButton').click();
    await withToken;
  });

  it('believes nobody but the page in its own frame', async () => {
    const page = await app.signIn('private');
    await identify(page);
    await frame(page).locator('#identify').waitFor();
    await page.evaluate(`window.postMessage(JSON.stringify({ accessToken: 'stolen', expiresIn: 3600 }), '*')`);
    await answerBankId(page, 'cancel');
    await page.locator('iframe').waitFor({ state: 'detached' });
    assert.deepEqual(await outcomes(page), [['gone', '']]);
  });

  it('says so when it cannot begin', async () => {
    const page = await app.signIn('private', inNorwegian);
    app.operator.dials.turn({ paths: { 'api/bankid/starturi': { status: 409 } } });
    await identify(page);
    await page.getByText('Oops, en feil skjedde ved visning av denne informasjonen.').waitFor();
  });
});

describe('a password that was found in a data breach', () => {
  it('is warned of until the operator knows that the user keeps it', async () => {
    const page = await app.signIn('breached', inNorwegian);
    await page.getByText('Å nei, passordet ditt er lekket!').waitFor();
    app.operator.dials.turn({ paths: { 'api/user/postpone-next-password-check': { status: 500, times: 1 } } });
    const keep = page.getByTestId('ignorePasswordWarning');
    const refused = page.waitForResponse((response) => response.status() === 500);
    await keep.click();
    await refused;
    await keep.click();
    await page.getByTestId('subscriptionPicker').waitFor();
  });

  it('is not warned of again after a restart', async () => {
    const page = await app.signIn('breached');
    await page.getByTestId('ignorePasswordWarning').waitFor();
    await page.reload();
    await page.getByTestId('subscriptionPicker').waitFor();
  });
});
