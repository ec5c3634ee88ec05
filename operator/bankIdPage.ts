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

/** Stands in for the identification with BankID; each button is one way it can end. */
export function bankIdPage(token: string, appOrigins: string[]): string {
  const endings: [string, string, object][] = [
    ['identify', 'Identify yourself', { accessToken: token, expiresIn: 3600 }],
    ['cancel', 'Cancel', { error: 'UserCancelled' }],
    ['other-person', "Use somebody else's BankID", { error: 'BankIdPersonNotSameAsSelfServicePerson', errorinfo: '' }],
    [
      'known-person',
      'Be somebody who is already registered',
      { error: 'UserWithSameSsnAlreadyExists', errorinfo: 'k***@example.no' },
    ],
    ['failure', 'Let it fail', { error: 'TechnicalError' }],
  ];
  const buttons = endings.map(
    ([id, label, message]) => `<button id="${id}" value="${escapeHtml(JSON.stringify(message))}">${label}</button>`,
  );
  return customerPage(
    'BankID',
    `<p>A stand-in: no real identification takes place.</p>
<form>
${buttons.join('\n')}
</form>
<script>${report(appOrigins)}</script>`,
    'en',
    false,
  );
}
