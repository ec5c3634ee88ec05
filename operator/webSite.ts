import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Accounts } from './accounts';
import { pathOf, sendPage } from './http';
import { customerPage } from './signInPage';

const texts = {
  en: {
    site: 'Tavik on the web',
    stand: 'A stand-in: the web site has pages for two-factor login alone.',
    usedCode: 'The code has been used. Go back to the app and try again.',
    twoFactor: 'Two-factor login',
    isOn: 'It is on: you log in with your password and a code.',
    isOff: 'It is off: you log in with your password alone.',
    turnOn: 'Turn it on',
    turnOff: 'Turn it off',
  },
  no: {
    site: 'Tavik på nett',
    stand: 'En kulisse: nettstedet har bare en side for totrinnsbekreftelse.',
    usedCode: 'Koden er brukt. Gå tilbake til appen og prøv igjen.',
    twoFactor: 'Totrinnsbekreftelse',
    isOn: 'Den er på: du logger inn med passord og en kode.',
    isOff: 'Den er av: du logger inn bare med passord.',
    turnOn: 'Slå på',
    turnOff: 'Slå av',
  },
};

/** Stands in for the operator's own web site, which the app opens with a one-time access code. */
export const createWebSite = (accounts: Accounts) => (request: IncomingMessage, response: ServerResponse) => {
  const { searchParams } = pathOf(request);
  const language = searchParams.get('displayInEnglish') === 'false' ? 'no' : 'en';
  const text = texts[language];
  const show = (title: string, content: string) =>
    sendPage(response, customerPage(title, content, language, searchParams.get('darkMode') === 'true'));
  if (searchParams.get('page') !== '2fa') return show(text.site, `<p>${text.stand}</p>`);

  const code = searchParams.get('otac') ?? '';
  const user = accounts.findByAccessCode(code)?.user;
  if (!user) return show(text.twoFactor, `<p>${text.usedCode}</p>`);
  if (request.method === 'POST') {
    accounts.accept(() => {
      user.twoFactorAuthenticationEnabled = !user.twoFactorAuthenticationEnabled;
    });
    accounts.endAccessCode(code);
  }
  const isOn = user.twoFactorAuthenticationEnabled;
  const form = `<form method="post"><button id="toggle">${isOn ? text.turnOff : text.turnOn}</button></form>`;
  return show(text.twoFactor, `<p>${isOn ? text.isOn : text.isOff}</p>${request.method === 'POST' ? '' : form}`);
};
