import assert from 'node:assert/strict';
import { mock } from 'node:test';
import type { Operator } from '../operator/main';
import { visit } from './browser';
import { journey, logIn } from './journey';
import type { Phone } from './phone';

/** What the feed says to its customer at any hour; it greets by name only by day. */
const whatIsLeft = [/^Du har 45 % data igjen/, /^You have 45 % data left/] as const;

journey('starts on a new phone, logs in, and is still logged in when it is opened again', async (phone) => {
  await phone.see(['Velkommen', 'Welcome']);
  await logIn(phone);
  await phone.see(whatIsLeft);

  phone.start();
  await phone.see(whatIsLeft);
});

async function logOut(phone: Phone): Promise<void> {
  await phone.press(['Profil', 'Profile']);
  await phone.press(['Logg ut', 'Log out'], 'button');
}

/** Ends the app in the middle of a logout. Only Android opens the identity server's page at the end of one. */
const endAppDuring = (step: 'revocation' | 'endsession') => async (phone: Phone) => {
  const send = globalThis.fetch;
  const isOpen = new Promise<void>((resolve) => {
    mock.method(globalThis, 'fetch', (...request: Parameters<typeof fetch>) => {
      if (!String(request[0]).includes(`connect/${step}`)) return send(...request);
      resolve();
      return new Promise(() => {});
    });
  });
  await logOut(phone);
  await (phone.isIos && step === 'endsession' ? phone.see(['Velkommen', 'Welcome']) : isOpen);
  mock.restoreAll();
  phone.start();
  await phone.see(/./);
  assert.ok(!phone.look().some(({ name }) => /^Profil/.test(name)));
};

const leaveNothing = (leave: (phone: Phone) => Promise<void>) => async (phone: Phone, operator: Operator) => {
  await logIn(phone);
  // Left over from an app that was ended while it shared the QR code of an eSIM.
  phone.files.set('file:///cache/shared.png', 'code');
  await leave(phone);
  await phone.see(['Velkommen', 'Welcome']);
  assert.equal(phone.files.size, 0);

  operator.dials.turn({ customer: 'owner' });
  await logIn(phone);
  await phone.press(['Profil', 'Profile']);
  await phone.see(['Logg ut', 'Log out'], 'button');
  assert.deepEqual(
    phone.look().filter(({ name }) => name.includes('Ingrid')),
    [],
  );
};
journey('leaves nothing of a person to the next one who logs in', leaveNothing(logOut));
journey(
  'leaves nothing of a person when the phone ends the app on the last page of a logout',
  leaveNothing(endAppDuring('endsession')),
);
journey(
  'leaves nothing of a person when the phone ends the app while the tokens are revoked',
  leaveNothing(endAppDuring('revocation')),
);

const keychain = new Map<string, string>();
let isDamaged = false;
type Options = { keychainService?: string };
/** Each keychain service has a key of its own. Once damaged, the usual one reads nothing back and takes nothing. */
const secureStore = {
  async getValueWithKeyAsync(key: string, { keychainService }: Options) {
    const value = keychain.get(`${keychainService} ${key}`) ?? null;
    if (value !== null && isDamaged && !keychainService) throw new Error('Could not decrypt the value');
    return value;
  },
  async setValueWithKeyAsync(value: string, key: string, { keychainService }: Options) {
    if (isDamaged && !keychainService) throw new Error('Could not encrypt the value');
    keychain.set(`${keychainService} ${key}`, value);
  },
  deleteValueWithKeyAsync: async (key: string, { keychainService }: Options) =>
    void keychain.delete(`${keychainService} ${key}`),
};

journey(
  'lets a customer log in anew when the phone can no longer read the old login, and keeps the new one',
  async (phone) => {
    isDamaged = false;
    keychain.clear();
    await logIn(phone);
    isDamaged = true;
    phone.start();
    // An iPhone's storage may only be locked for now, so the app keeps the login until the customer logs out herself.
    if (phone.isIos) {
      await phone.press(['Profil', 'Profile']);
      await phone.press(['Logg ut', 'Log out'], 'button');
    }
    await phone.see(['Velkommen', 'Welcome']);
    await logIn(phone);
    phone.start();
    await phone.see(whatIsLeft);
  },
  { modules: { ExpoSecureStore: secureStore } },
);

let loginPage = '';
const leftOpen = {
  openBrowserAsync: async (address: string) => {
    loginPage = address;
    return { type: 'opened' };
  },
  openAuthSessionAsync: async (address: string) => {
    loginPage = address;
    return { type: 'cancel' };
  },
};

journey(
  'completes a login whose page was left for a while',
  async (phone) => {
    loginPage = '';
    await phone.press(['Gå til innlogging', 'Go to login']);
    await phone.until(() => loginPage, 'No login page opens.');
    phone.setAppState('background');
    phone.setAppState('active');
    await phone.see(['Gå til innlogging', 'Go to login'], 'button');
    phone.openLink(await visit(loginPage));
    await phone.see(whatIsLeft);
  },
  { modules: { ExpoWebBrowser: leftOpen } },
);

journey(
  'completes a login when the phone has ended the app behind its page, and deletes what was stored for that',
  async (phone) => {
    loginPage = '';
    isDamaged = false;
    keychain.clear();
    await phone.press(['Gå til innlogging', 'Go to login']);
    await phone.until(() => loginPage, 'No login page opens.');
    const wayBack = await visit(loginPage);
    // An iPhone closes the page along with the app, so there nobody gets logged in. At the second start the link is an
    // old one.
    for (const _start of [1, 2]) {
      phone.start(wayBack);
      await phone.see(phone.isIos ? 'Go to login' : whatIsLeft);
    }
    assert.doesNotMatch([...keychain.keys()].join(), /loginVisit/);
  },
  { modules: { ExpoWebBrowser: leftOpen, ExpoSecureStore: secureStore } },
);
