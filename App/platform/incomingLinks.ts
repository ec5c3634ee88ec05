import { Linking } from 'react-native';
import { wasLaunchHandled } from './restart';

/** In a browser, the host of the app's own page: addresses there are links, too. Phones have none. */
export const pageHost = '';

let held: string | undefined;

/** Holds one link that can't be opened yet, for example because nobody is logged in. */
export const heldLink = {
  get: (): string | undefined => held,
  set(link: string | undefined): void {
    held = link;
  },
};

export function onIncomingLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}

/** The link that started the app. */
export const getLaunchLink = async (): Promise<string | null> =>
  (await wasLaunchHandled()) ? null : Linking.getInitialURL();

/** Only browsers need it: a phone gets real links while the app runs. */
export const sendTestLink: ((link: string) => void) | undefined = undefined;
