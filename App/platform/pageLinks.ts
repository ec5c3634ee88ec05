import { Linking } from 'react-native';
import { refusedScheme } from './refusedScheme';

export interface PageRules {
  /** The addresses that are for the web view; those of other apps go to the phone. */
  shownHere: RegExp;
  /** Asked before each of them: whether it is to be loaded. */
  shouldLoad?: (address: string) => boolean;
}

interface Intent {
  address?: string;
  /** Where to go on when no app takes the address. */
  fallback?: string;
}

/**
 * Pages open an Android's apps by "intent://pay#Intent;scheme=bank;package=no.bank;end". Only the address is taken from
 * it: a page has no say in which part of which app it goes to.
 */
function readIntent(url: string): Intent | undefined {
  const [, place, fields] = /^intent:(.*)#Intent;(.*)$/is.exec(url) ?? [];
  if (place === undefined || !fields) return undefined;
  const [, scheme] = /(?:^|;)scheme=([a-z][a-z0-9+.-]*);/i.exec(fields) ?? [];
  const [, fallback] = /(?:^|;)S\.browser_fallback_url=(https(?::|%3A)[^;]*)/i.exec(fields) ?? [];
  return { address: scheme && `${scheme}:${place}`, fallback: fallback && decode(fallback) };
}

function decode(text: string): string | undefined {
  try {
    return decodeURIComponent(text);
  } catch {
    return undefined;
  }
}

/** Answers whether an app has taken the address. */
async function openOutside(address: string): Promise<boolean> {
  if (refusedScheme(address)) return false;
  return Linking.openURL(address).then(
    () => true,
    () => false,
  );
}

/**
 * What a web view does with the links of its page. By itself it would first ask whether an app is there, and phones
 * answer that with no for every app that the build does not name.
 */
export function pageLinks({ shownHere, shouldLoad = () => true }: PageRules, load: (address: string) => void) {
  async function openIntent({ address = '', fallback }: Intent): Promise<void> {
    if (shownHere.test(address)) {
      if (shouldLoad(address)) load(address);
    } else if (!(address && (await openOutside(address))) && fallback) load(fallback);
  }
  return {
    originWhitelist: ['*'],
    onShouldStartLoadWithRequest({ url }: { url: string }): boolean {
      if (shownHere.test(url)) return shouldLoad(url);
      const intent = readIntent(url);
      if (intent) openIntent(intent);
      else openOutside(url);
      return false;
    },
  };
}
