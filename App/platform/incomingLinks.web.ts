export const pageHost: string = window.location.host;

const slot = 'heldLink';

/** Outlives the visit to the login page, which takes the place of this one. */
export const heldLink = {
  get(): string | undefined {
    try {
      return window.sessionStorage.getItem(slot) ?? undefined;
    } catch {
      return undefined;
    }
  },
  set(link: string | undefined): void {
    try {
      if (link) window.sessionStorage.setItem(slot, link);
      else window.sessionStorage.removeItem(slot);
    } catch {
      // A browser that keeps nothing cannot log in either.
    }
  },
};

const { pathname, search, href } = window.location;
if (pathname !== '/' && !/^\/(login|logout)\/callback\/*$/.test(pathname)) {
  // From a page that the app has led to, which comes back where it was left, nobody has followed a link.
  const isBack = heldLink.get()?.startsWith(`${pathname}?`);
  heldLink.set(isBack ? pathname + search : href);
  // Loading the page again must not do again what the link did, nor tell again of a payment.
  window.history.replaceState(window.history.state, '', '/');
}

const listeners = new Set<(link: string) => void>();

export function onIncomingLink(listener: (link: string) => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** The page's address waits in the slot from the start. */
export const getLaunchLink = async (): Promise<string | null> => null;

/** Browsers load a page anew for a link; this opens one as a phone does while the app runs. */
export const sendTestLink: ((link: string) => void) | undefined = (link) => {
  for (const listener of [...listeners]) listener(link);
};
