import type { Language } from './language';
import { customerPage, escapeHtml } from './signInPage';

/** Reports go to the app's own web view, or to the page that frames this one when it is the app in a browser. */
const report = (origins: string[]) => `
  const origins = ${JSON.stringify(origins).replaceAll('<', '\\u003c')};
  document.querySelector('form').addEventListener('submit', (event) => {
    event.preventDefault();
    const message = event.submitter.value;
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
    else for (const origin of origins) window.parent.postMessage(message, origin);
  });`;

const texts = {
  en: {
    stand: 'A stand-in: no real identification takes place.',
    identify: 'Identify yourself',
    cancel: 'Cancel',
    'other-person': "Use somebody else's BankID",
    'known-person': 'Be somebody who is already registered',
    failure: 'Let it fail',
    app: 'Open the BankID app',
  },
  no: {
    stand: 'En kulisse: ingen blir identifisert på ordentlig.',
    identify: 'Identifiser deg',
    cancel: 'Avbryt',
    'other-person': 'Bruk en annens BankID',
    'known-person': 'Vær en som allerede er registrert',
    failure: 'La det mislykkes',
    app: 'Åpne BankID-appen',
  },
};

/** How web pages open an app on Android; without the app its web site opens. */
const appLink = `intent://identify#Intent;scheme=bankid;S.browser_fallback_url=${encodeURIComponent('https://bankid.example/app')};end`;

interface Visit {
  token: string;
  appOrigins: string[];
  language: Language;
  isAndroid: boolean;
}

/** Stands in for the identification with BankID; each button is one way it can end. */
export function bankIdPage({ token, appOrigins, language, isAndroid }: Visit): string {
  const text = texts[language];
  const endings = {
    identify: { accessToken: token, expiresIn: 3600 },
    cancel: { error: 'UserCancelled' },
    'other-person': { error: 'BankIdPersonNotSameAsSelfServicePerson', errorinfo: '' },
    'known-person': { error: 'UserWithSameSsnAlreadyExists', errorinfo: 'k***@example.no' },
    failure: { error: 'TechnicalError' },
  };
  const buttons = Object.entries(endings).map(
    ([id, message]) =>
      `<button id="${id}" value="${escapeHtml(JSON.stringify(message))}">${escapeHtml(text[id as keyof typeof endings])}</button>`,
  );
  return customerPage(
    'BankID',
    `<p>${text.stand}</p>
<form>
${buttons.join('\n')}
</form>
${isAndroid ? `<p><a href="${appLink}">${text.app}</a></p>` : ''}
<script>${report(appOrigins)}</script>`,
    language,
  );
}
