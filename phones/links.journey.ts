import assert from 'node:assert/strict';
import { mock } from 'node:test';
import { journey, logIn } from './journey';
import type { Phone } from './phone';

const linkTo = (path: string, subscriptionId: number) =>
  `tavik://app.tavik.example/${path}?subscriptionId=${subscriptionId}`;

journey(
  'opens a link from before the login, and closes an order when a link names another subscription',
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
    // Nothing may be ordered any more for the subscription that was open before.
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
  // A link would have opened by the time that everything on the feed has loaded.
  await phone.seeGone(/^/, 'progressbar');
  await phone.see(whatIsLeft);
};

journey("follows the phone's language, but loses no typed text and opens no old link for it", async (phone) => {
  const link = linkTo('settings/contact-phone-number', 1001);
  phone.start(link);
  await phone.press(['Gå til innlogging', 'Go to login']);
  await phone.fill(['Telefonnummer', 'Phone number'], '40001009');
  const other = phone.isIos ? 'nb-NO' : 'en-US';
  await leave(phone, other);
  assert.ok(phone.look().some(({ view }) => view.props.text === '40001009'));

  // A text that was typed in a tab which the customer has left doesn't keep the app from starting anew.
  await phone.press('Support');
  await leave(phone, other);
  await stayOnFeed(phone);

  // After a logout the old link must not open for the next person, either.
  phone.start(link);
  await phone.press(/^(Tilbake|Back)$/, 'button');
  await phone.press(['Profil', 'Profile']);
  await phone.press(['Logg ut', 'Log out'], 'button');
  await phone.see(['Velkommen', 'Welcome']);
  for (const language of ['nb-NO', 'en-US', 'nb-NO'] as const) await leave(phone, language);
  await logIn(phone);
  await stayOnFeed(phone);
});

/** Makes tokens count as about to run out, so that each request renews them, until the returned function is called. */
function shortenLogins(): () => void {
  const send = globalThis.fetch;
  const { mock: shortened } = mock.method(globalThis, 'fetch', async (...request: Parameters<typeof fetch>) => {
    const response = await send(...request);
    if (!response.ok || !String(request[0]).endsWith('connect/token')) return response;
    return Response.json({ ...(await response.json()), expires_in: 600 });
  });
  return () => shortened.restore();
}

journey('stays logged in when it restarts for another language and has to renew its tokens', async (phone) => {
  const lengthen = shortenLogins();
  await logIn(phone);
  await stayOnFeed(phone);
  lengthen();
  await leave(phone, phone.isIos ? 'nb-NO' : 'en-US');
  await phone.see([/^Du har 45 %/, /^You have 45 %/]);
});

journey('opens a link after the new login that it had to wait for', async (phone, operator) => {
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

  // While the change is being sent, the link waits.
  operator.dials.turn({ paths: { 'PUT api/v2/consents': { delay: 'on demand', status: 500 } } });
  await phone.press(['Lagre endringer', 'Save changes'], 'button');
  phone.openLink('tavik://app.tavik.example/settings');
  await phone.rest();
  operator.dials.turn({ paths: { 'PUT api/v2/consents': { status: 500 } } });
  await phone.press(['Forkast endringer', 'Discard changes'], 'button');
  await phone.see(['Endre e-post', 'Change email'], 'button');
});
