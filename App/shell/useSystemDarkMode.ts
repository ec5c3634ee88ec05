import { useEffect, useState } from 'react';
import { Appearance, AppState, StatusBar } from 'react-native';
import { isAndroid, isIos } from '@/ui/base/tokens';

type Scheme = ReturnType<typeof Appearance.getColorScheme>;

/**
 * An iPhone switches to the other scheme for a moment to take pictures for the app switcher. So the app waits after
 * each change there, and follows the scheme that holds by then.
 */
function followScheme(use: (scheme: Scheme) => void): () => void {
  const listeners = [
    Appearance.addChangeListener(({ colorScheme }) => {
      if (isIos) setTimeout(() => use(Appearance.getColorScheme()), 1000);
      else setTimeout(use, 10, colorScheme);
    }),
  ];
  if (isIos) {
    const reread = (state: string) => state === 'active' && use(Appearance.getColorScheme());
    listeners.push(AppState.addEventListener('change', reread));
  }
  return () => {
    for (const listener of listeners) listener.remove();
  };
}

/** The app's one dark-mode flag. */
export function useSystemDarkMode(): boolean {
  const [isDark, setIsDark] = useState(() => Appearance.getColorScheme() === 'dark');

  useEffect(
    () =>
      followScheme((scheme) => {
        if (scheme === 'dark' || scheme === 'light') setIsDark(scheme === 'dark');
      }),
    [],
  );
  useEffect(() => {
    if (isAndroid) StatusBar.setBarStyle(isDark ? 'light-content' : 'dark-content');
  }, [isDark]);

  return isDark;
}
