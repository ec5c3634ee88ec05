import { Linking } from 'react-native';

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
export const getLaunchLink = (): Promise<string | null> => Linking.getInitialURL();

/** Phones bring links themselves. */
export const sendTestLink: ((link: string) => void) | undefined = undefined;
