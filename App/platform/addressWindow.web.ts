import type { AddressWindow } from './addressWindowHandle';

/** The browser hands these to another program, and the app stays where it is. */
const isForProgram = (address: string) => /^(tel|sms|mailto):/i.test(address);

const read = (address: string) => new URL(address, window.location.href);

function openTab(): Window {
  // Asked for without an opener, there would be no telling whether the browser has blocked the tab.
  const tab = window.open('', '_blank');
  if (!tab) throw new Error('The browser has blocked the new tab');
  tab.opener = null;
  return tab;
}

/** A new tab begins with a copy of the login, which no other site's page is to keep: it would not be renewed there. */
function lead(tab: Window, { href, origin }: URL): void {
  try {
    if (origin !== window.location.origin) tab.sessionStorage.clear();
  } catch {
    // A browser that refuses this has kept nothing.
  }
  tab.location.replace(href);
}

/** Has to be called within the press: later the browser opens none. */
export function reserveWindow(waitingText: string): AddressWindow {
  let tab: Window | undefined;
  try {
    tab = openTab();
    tab.document.title = waitingText;
    tab.document.body.textContent = waitingText;
  } catch {
    // The browser may allow one when the address is there.
  }
  return {
    async open(address) {
      if (!tab) return openAddress(address);
      if (tab.closed) throw new Error('The new tab has been closed');
      if (isForProgram(address)) {
        tab.close();
        return openAddress(address);
      }
      lead(tab, read(address));
    },
    close: () => tab?.close(),
  };
}

export async function openAddress(address: string): Promise<void> {
  if (isForProgram(address)) return window.location.assign(address);
  const target = read(address);
  lead(openTab(), target);
}
