import { Linking } from 'react-native';
import { refusedScheme } from './refusedScheme';

export interface PageRules {
  /** The addresses that open in the web view. All others are handed to the phone, which opens the app for them. */
  shownHere: RegExp;
  /** Asked before one of these is loaded; false keeps it from loading. */
  shouldLoad?: (address: string) => boolean;
}

interface Intent {
  address?: string;
  /** Loaded when no app on the phone opens the address. */
  fallback?: string;
}

/**
 * Web pages open apps on Android by addresses like "intent://pay#Intent;scheme=bank;package=no.bank;end". Only the
 * address and the fallback are taken from it: the page must not choose which part of which app opens.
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
 * How a web view handles the links of its page. `originWhitelist` lets all of them through to the check below. By
 * itself the web view would first ask the phone whether it has an app for the link, and phones deny that for every app
 * that the build doesn't name.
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
