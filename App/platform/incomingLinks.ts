import { Linking } from 'react-native';
import { isLaunchOver } from './restart';

/** A page has an address of its own, which opens the app like any other link; phones have none. */
export const pageHost = '';

let held: string | undefined;

/** Room for one link that has to wait. */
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
  (await isLaunchOver()) ? null : Linking.getInitialURL();

/** Phones bring links themselves. */
export const sendTestLink: ((link: string) => void) | undefined = undefined;
