import assert from 'node:assert/strict';
import { mock } from 'node:test';
import { journey, logIn } from './journey';
import type { Phone } from './phone';

const linkTo = (path: string, subscriptionId: number) =>
  `tavik://app.tavik.example/${path}?subscriptionId=${subscriptionId}`;

journey(
  'opens the link that started it once somebody has logged in, and then those for other subscriptions',
  async (phone) => {
    phone.start(linkTo('usage/widget/subscription', 1001));
    await phone.press(['Gå til innlogging', 'Go to login']);
    await phone.see(/^You have 45 %|^Du har 45 %/);
    await phone.see('400 01 001');

    phone.openLink(linkTo('products/topups', 1001));
    await phone.press(['Velg', 'Select'], 'button');
    await phone.see(['Bekreft', 'Confirm'], 'button');
    phone.openLink(linkTo('products/topups', 1004));
    await phone.see('400 01 004');
    // Nothing may be ordered any more for the subscription before.
    await phone.seeGone(['Bekreft', 'Confirm'], 'button');
    await phone.press(['Tilbake', 'Back'], 'button');
    await phone.see('400 01 001');
  },
);

journey(
  'lets a link wait for what the customer has to answer',
  async (phone) => {
    await phone.press(['Gå til innlogging', 'Go to login']);
    await phone.see(['En familie av numre', 'A family of numbers']);
    phone.openLink('tavik://app.tavik.example/settings/consents');
    await phone.press(['Hopp over', 'Skip'], 'button');
    await phone.see(['Mine samtykker', 'My consents']);
  },
  { customer: 'family' },
);

const leave = async (phone: Phone, language: 'nb-NO' | 'en-US') => {
  phone.setAppState('background');
  phone.setLanguage(language);
  phone.setAppState('active');
  await phone.rest();
};

const stayOnFeed = async (phone: Phone) => {
  const whatIsLeft = [/^Du har 45 %/, /^You have 45 %/] as const;
  await phone.see(whatIsLeft);
  // By the time that all of it has come, a link would have opened.
  await phone.seeGone(/^/, 'progressbar');
  await phone.see(whatIsLeft);
};

journey('speaks the language that the phone has been given, and opens no old link for that', async (phone) => {
  const link = linkTo('settings/contact-phone-number', 1001);
  phone.start(link);
  await phone.press(['Gå til innlogging', 'Go to login']);
  await phone.fill(['Telefonnummer', 'Phone number'], '40001009');
  const other = phone.isIos ? 'nb-NO' : 'en-US';
  await leave(phone, other);
  assert.ok(phone.look().some(({ view }) => view.props.text === '40001009'));

  // What stands in another tab holds nobody up.
  await phone.press('Support');
  await leave(phone, other);
  await stayOnFeed(phone);

  // Nor for whoever logs in later.
  phone.start(link);
  await phone.press(/^(Tilbake|Back)$/, 'button');
  await phone.press(['Profil', 'Profile']);
  await phone.press(['Logg ut', 'Log out'], 'button');
  await phone.see(['Velkommen', 'Welcome']);
  for (const language of ['nb-NO', 'en-US', 'nb-NO'] as const) await leave(phone, language);
  await logIn(phone);
  await stayOnFeed(phone);
});

/** Until the answered function is called, tokens have to be renewed at once. */
function shortenLogins(): () => void {
  const send = globalThis.fetch;
  const { mock: shortened } = mock.method(globalThis, 'fetch', async (...request: Parameters<typeof fetch>) => {
    const response = await send(...request);
    if (!response.ok || !String(request[0]).endsWith('connect/token')) return response;
    return Response.json({ ...(await response.json()), expires_in: 600 });
  });
  return () => shortened.restore();
}

journey("stays logged in when its tokens run out before it follows the phone's language", async (phone) => {
  const lengthen = shortenLogins();
  await logIn(phone);
  await stayOnFeed(phone);
  lengthen();
  await leave(phone, phone.isIos ? 'nb-NO' : 'en-US');
  await phone.see([/^Du har 45 %/, /^You have 45 %/]);
});

journey('comes back to a link for which somebody has had to log in anew', async (phone, operator) => {
  const lengthen = shortenLogins();
  await logIn(phone);
  await stayOnFeed(phone);
  for (const follow of ['openLink', 'start'] as const) {
    operator.dials.turn({ paths: { 'oauth2/connect/token': { status: 400, body: { error: 'invalid_grant' } } } });
    phone[follow]('tavik://app.tavik.example/settings/consents');
    await phone.see([/innloggingen din har utløpt/, /your login has expired/]);
    operator.dials.turn({ paths: {} });
    await phone.press(['Gå til innlogging', 'Go to login']);
    await phone.see(['Mine samtykker', 'My consents']);
  }
  lengthen();
});

journey('asks before a link leads away from what is not saved', async (phone, operator) => {
  await logIn(phone);
  phone.openLink('tavik://app.tavik.example/settings/consents');
  await phone.press(['Nei, jeg samtykker ikke', "No, I don't consent"]);
  phone.openLink('tavik://app.tavik.example/settings');
  await phone.press(['Avbryt', 'Cancel'], 'button');
  await phone.see(['Mine samtykker', 'My consents']);

  // While it is being sent the link waits.
  operator.dials.turn({ paths: { 'PUT api/v2/consents': { delay: 'on demand', status: 500 } } });
  await phone.press(['Lagre endringer', 'Save changes'], 'button');
  phone.openLink('tavik://app.tavik.example/settings');
  await phone.rest();
  operator.dials.turn({ paths: { 'PUT api/v2/consents': { status: 500 } } });
  await phone.press(['Forkast endringer', 'Discard changes'], 'button');
  await phone.see(['Endre e-post', 'Change email'], 'button');
});
