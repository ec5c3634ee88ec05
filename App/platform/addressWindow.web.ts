import type { AddressWindow } from './addressWindowHandle';

/** The browser hands these to another program, and the app stays where it is. */
const isForProgram = (address: string) => /^(tel|sms|mailto):/i.test(address);

function openTab(address?: string): Window {
  // Asked for without an opener, there would be no telling whether the browser has blocked the tab.
  const tab = window.open(address, '_blank');
  if (!tab) throw new Error('The browser has blocked the new tab');
  tab.opener = null;
  return tab;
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
      tab.location.replace(address);
    },
    close: () => tab?.close(),
  };
}

export async function openAddress(address: string): Promise<void> {
  if (isForProgram(address)) window.location.assign(address);
  else openTab(new URL(address, window.location.href).href);
}
