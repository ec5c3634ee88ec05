export const pageHost: string = window.location.host;

const slot = 'heldLink';

/** Kept in the tab's storage: the browser leaves the app for the login page, and would forget a variable. */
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
      // Without this storage nobody can log in, either, and no link has to wait.
    }
  },
};

const { pathname, search, href } = window.location;
if (pathname !== '/' && !/^\/(login|logout)\/callback\/*$/.test(pathname)) {
  // Before the browser leaves for a payment, the app puts the way back here, and the payment page leads to the same
  // path. The customer has followed no link then: without its host, this one counts as the app's own.
  const isBack = heldLink.get()?.startsWith(`${pathname}?`);
  heldLink.set(isBack ? pathname + search : href);
  // Otherwise a reload would open the link again, and tell a second time that an invoice was paid.
  window.history.replaceState(window.history.state, '', '/');
}

const listeners = new Set<(link: string) => void>();

export function onIncomingLink(listener: (link: string) => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** The page's own address is in `heldLink` from the start, so there is nothing to answer here. */
export const getLaunchLink = async (): Promise<string | null> => null;

/**
 * For the developer menu: opens a link while the app runs, as it happens on phones. A browser would load the page anew.
 */
export const sendTestLink: ((link: string) => void) | undefined = (link) => {
  for (const listener of [...listeners]) listener(link);
};
