import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { navigationRef } from '../foundation/navigation';
import { useColors, useDarkMode } from '../ui/base/appearance';
import { followHistory } from './backHistory';
import { returnFocus } from './focusReturn';
import { subscribeToDeepLinks } from './links';
import type { NavigationGroup } from './routes';
import { ScreenStack } from './stack';

export type ScreenChange = (name: string, params: object | undefined) => void;

type NavigatorProps = { group: NavigationGroup; onScreenChanged: ScreenChange; children?: ReactNode };

/** Else a browser offers to open a tab under an address that the app doesn't know. */
const noLinking = { enabled: false, prefixes: [] };

/** The app's one navigation container. Links from outside reach it through the shell alone. */
export function Navigator({ group, onScreenChanged, children }: NavigatorProps) {
  const { background } = useColors();
  const library = useDarkMode() ? DarkTheme : DefaultTheme;
  const reported = useRef<string>(undefined);

  const reportChange = () => {
    const route = navigationRef.getCurrentRoute();
    if (route && route.name !== reported.current) onScreenChanged(route.name, route.params);
    reported.current = route?.name;
  };

  useEffect(() => followHistory(navigationRef), []);
  useEffect(() => returnFocus(navigationRef), []);
  useEffect(subscribeToDeepLinks, []);

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={{ ...library, colors: { ...library.colors, background } }}
      documentTitle={{ enabled: false }}
      linking={noLinking}
      onStateChange={reportChange}
    >
      {children}
      <ScreenStack name={group} />
    </NavigationContainer>
  );
}
