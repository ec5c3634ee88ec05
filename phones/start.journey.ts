import assert from 'node:assert/strict';
import { setTimeout as sleep } from 'node:timers/promises';
import { visit } from './browser';
import { journey, logIn } from './journey';

/** What the feed says to its customer at any hour; it greets by name only by day. */
const whatIsLeft = [/^Du har 45 % data igjen/, /^You have 45 % data left/] as const;

journey('starts on a new phone, logs in, and is still logged in when it is opened again', async (phone) => {
  await phone.see(['Velkommen', 'Welcome']);
  await logIn(phone);
  await phone.see(whatIsLeft);

  phone.start();
  await phone.see(whatIsLeft);
});

journey('leaves nothing of a person to the next one who logs in', async (phone, operator) => {
  await logIn(phone);
  await phone.press(['Profil', 'Profile']);
  await phone.press(['Logg ut', 'Log out'], 'button');
  await phone.see(['Velkommen', 'Welcome']);

  operator.dials.turn({ customer: 'owner' });
  await logIn(phone);
  await phone.press(['Profil', 'Profile']);
  await phone.see(['Logg ut', 'Log out'], 'button');
  assert.deepEqual(
    phone.look().filter(({ name }) => name.includes('Ingrid')),
    [],
  );
});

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
    while (!loginPage) await sleep(20);
    phone.setAppState('background');
    phone.setAppState('active');
    await phone.see(['Gå til innlogging', 'Go to login'], 'button');
    await sleep(200);
    phone.openLink(await visit(loginPage));
    await phone.see(whatIsLeft);
  },
  { modules: { ExpoWebBrowser: leftOpen } },
);
