import type { Language } from './language';

interface SignInChoice {
  key: string;
  name: string;
  shows: string;
}

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

const texts = {
  en: {
    title: 'Sign in',
    intro: 'Choose who you want to be today.',
    cancel: 'Cancel',
    finished: 'This sign-in is over.',
    back: 'Back to the app',
  },
  no: {
    title: 'Logg inn',
    intro: 'Velg hvem du vil være i dag.',
    cancel: 'Avbryt',
    finished: 'Denne innloggingen er avsluttet.',
    back: 'Tilbake til appen',
  },
};

const colours = {
  light: 'color-scheme:light;--page:#f5f5f0;--card:#fff;--text:#1c1c1c;--dim:#5c5c5c;--line:#dcdcd4',
  dark: 'color-scheme:dark;--page:#1a1a1a;--card:#2a2a2a;--text:#f4f4f4;--dim:#b8b8b8;--line:#444',
};

/** The frame of every page that the operator itself shows to a customer; in the phone's colours unless told. */
export function customerPage(title: string, content: string, language: Language, isDark?: boolean): string {
  return `<!doctype html>
<html lang="${language === 'no' ? 'nb' : 'en'}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)} · Tavik</title>
<style>
  :root { ${isDark ? colours.dark : colours.light} }
  ${isDark === undefined ? `@media (prefers-color-scheme: dark) { :root { ${colours.dark} } }` : ''}
  body { margin: 0; background: var(--page); color: var(--text); font: 16px/1.5 system-ui, sans-serif }
  main { max-width: 30rem; margin: 0 auto; padding: 2rem 1rem }
  h1 { margin: 0; font-size: min(1.75rem, 7.5vw) }
  p { margin: .25rem 0 1.5rem; color: var(--dim) }
  form { display: grid; gap: .5rem }
  button { display: block; width: 100%; padding: .75rem 1rem; border: 1px solid var(--line); border-radius: .5rem;
    background: var(--card); color: inherit; font: inherit; text-align: left; cursor: pointer }
  button:hover, button:focus-visible { border-color: #ffcd00; outline: 2px solid #ffcd00 }
  button span { display: block; color: var(--dim); font-size: .875rem }
  button.plain { border: 0; background: none; text-align: center }
</style>
<main>
<h1>${escapeHtml(title)}</h1>
${content}
</main>
</html>`;
}

export function signInPage(choices: SignInChoice[], language: Language, isDark: boolean): string {
  const text = texts[language];
  const buttons = choices.map(
    ({ key, name, shows }) =>
      `<button name="customer" value="${escapeHtml(key)}"><b>${escapeHtml(name)}</b><span>${escapeHtml(shows)}</span></button>`,
  );
  return customerPage(
    text.title,
    `<p>${text.intro}</p>
<form method="post">
${buttons.join('\n')}
<button class="plain" name="cancel" value="yes">${text.cancel}</button>
</form>`,
    language,
    isDark,
  );
}

export function finishedPage(language: Language): string {
  const { title, finished, back } = texts[language];
  return customerPage(title, `<p>${finished}</p>\n<button onclick="history.back()">${back}</button>`, language);
}
