import assert from 'node:assert/strict';
import fs from 'node:fs';
import { journey, logIn } from './journey';

const features = 'App/features';

/** Read as text, since the tables lead on to code for phones. */
const paths = fs
  .readdirSync(features, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('routes.ts'))
  .flatMap((file) => [...fs.readFileSync(`${features}/${file}`, 'utf8').matchAll(/link: \{\s*path: '([^']+)'/g)])
  .map(([, path = '']) => path.replace(':subscriptionId', '1001').replace(':subscriptionServiceId', '1'));

journey('opens every page that a link can name, and every tab', async (phone) => {
  const texts = () => phone.look().map(({ name }) => name);
  async function visit(place: string, open: () => unknown): Promise<void> {
    const before = texts();
    await open();
    await phone.rest();
    await phone.seeGone(/^/, 'progressbar');
    assert.notDeepEqual(texts(), before, place);
  }
  await logIn(phone);
  for (const path of paths) {
    await visit(path, () => phone.openLink(`tavik://app.tavik.example/${path}?subscriptionId=1001`));
  }
  await visit('support', () => phone.press('Support'));
  await visit('shop', () => phone.press(['Handle', 'Shop']));
});

journey('can load all of its code, also what only a press asks for', async (phone) => phone.loadModules());

journey(
  'changes the e-mail once the password is right, and shows it',
  async (phone) => {
    const change = async (password: string) => {
      await phone.fill(['Passord', 'Password'], password);
      await phone.press(['Lagre endringer', 'Save changes'], 'button');
    };
    await logIn(phone);
    await phone.press(['Profil', 'Profile']);
    await phone.press(['Endre e-post', 'Change email'], 'button');
    await phone.fill(['Passord', 'Password'], 'forgotten', false);
    await phone.press(['Tilbake', 'Back'], 'button');
    await phone.press(['Endre e-post', 'Change email'], 'button');
    // An iPhone closes the keyboard by itself when the field has gone.
    if (!phone.isIos) assert.equal(phone.hasKeyboard, false);
    await phone.fill(['E-post', 'Email'], 'someone.else@example.no');
    await change('wrong');
    await phone.see(['Feil passord', 'Wrong password']);
    await change('right');
    await phone.press('OK', 'button');
    await phone.see('someone.else@example.no');
  },
  { customer: 'newcomer' },
);

journey(
  'confirms with BankID what the operator knows of a customer',
  async (phone) => {
    const confirm = ['Bekreft personopplysninger', 'Confirm personal information'] as const;
    const identify = ['Fortsett med BankID', 'Continue with BankID'] as const;
    await phone.press(['Gå til innlogging', 'Go to login']);
    await phone.press(confirm, 'button');
    if (!phone.isIos) {
      await phone.see(identify);
      phone.pressBack();
      // Back has closed the sheet and not the question behind it.
      await phone.press(confirm, 'button');
    }
    await phone.press(identify);
    await phone.killPage(/BankID|Bank ID/);
    await phone.endBankId();
    await phone.see(['Dine opplysninger er bekreftet!', 'Your information has been confirmed!']);
  },
  { customer: 'kyc' },
);

journey(
  'tells why BankID has failed, and closes its sheet with the message',
  async (phone) => {
    await phone.press(['Gå til innlogging', 'Go to login']);
    await phone.press(['Bekreft personopplysninger', 'Confirm personal information'], 'button');
    await phone.press(['Fortsett med BankID', 'Continue with BankID']);
    await phone.endBankId('failure');
    await phone.see(['Beklager, det skjedde en feil med BankID.', 'Unfortunately, there was an error with BankID']);
    await phone.press(['Lukk', 'Close'], 'button');
    await phone.see(['Varslingssenter', 'Notification Center']);
  },
  { customer: 'kyc' },
);

journey('tells above an open order that the operator refuses it, and does so each time', async (phone, operator) => {
  const order = async () => {
    await phone.press(['Velg', 'Select'], 'button');
    await phone.press(['Bekreft', 'Confirm'], 'button');
    await phone.see(['Du kan ikke se denne siden', 'You cannot view this page']);
    await phone.press(['Gå tilbake', 'Go back'], 'button');
  };
  operator.dials.turn({ paths: { 'POST api/subscriptions/1001/topups/*': { status: 403 } } });
  await logIn(phone);
  await phone.press(['Vis databruk', 'Show usage']);
  await phone.press(['Ekstra datapakker i Norge og EU', 'Top-ups in Norway and the EU']);
  await order();
  await order();
});
