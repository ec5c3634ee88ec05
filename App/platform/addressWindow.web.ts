import type { AddressWindow } from './addressWindowHandle';

/** These open another program, such as the phone or mail app. The page stays, so they need no tab. */
const isForProgram = (address: string) => /^(tel|sms|mailto):/i.test(address);

function openTab(address?: string): Window {
  // With "noopener", `window.open` always answers null, and nobody could tell whether the browser has blocked the tab.
  const tab = window.open(address, '_blank');
  if (!tab) throw new Error('The browser has blocked the new tab');
  tab.opener = null;
  return tab;
}

/**
 * Opens a tab for an address that is still to come. Call it directly in the handler of the press: browsers block a tab
 * that opens later.
 */
export function reserveWindow(waitingText: string): AddressWindow {
  let tab: Window | undefined;
  try {
    tab = openTab();
    tab.document.title = waitingText;
    tab.document.body.textContent = waitingText;
  } catch {
    // `open` tries once more when the address has come.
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
