import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

/**
 * Gives the keyboard's focus back to what a screen was opened with, once the user returns from there: a browser drops
 * the focus together with the screen that had it.
 */
export function returnFocus(navigation: NavigationContainerRef<ParamListBase>): () => void {
  const openers = new Map<string, Element>();
  const currentKey = () => navigation.getCurrentRoute()?.key ?? '';
  let shown = '';

  function remember({ key }: KeyboardEvent) {
    if ((key === 'Enter' || key === ' ') && document.activeElement) openers.set(currentKey(), document.activeElement);
  }

  function follow() {
    const isSame = shown === currentKey();
    shown = currentKey();
    for (const [key, element] of openers) if (!element.isConnected) openers.delete(key);
    const opener = openers.get(shown);
    if (!isSame && document.activeElement === document.body && opener instanceof HTMLElement) opener.focus();
  }

  const stopFollowing = navigation.addListener('state', follow);
  document.addEventListener('keydown', remember, true);
  return () => {
    stopFollowing();
    document.removeEventListener('keydown', remember, true);
  };
}
