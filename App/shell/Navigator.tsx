import { DarkTheme, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { navigationRef } from '@/foundation/navigation';
import { useDarkMode } from '@/ui/base/appearance';
import { windowGround } from '@/ui/base/column';
import { palette } from '@/ui/base/tokens';
import { announceScreens } from './announceScreens';
import { followHistory } from './backHistory';
import { subscribeToDeepLinks } from './links';
import { flows, type NavigationGroup } from './routes';
import { ScreenStack } from './ScreenStack';
import { followWheelBeside } from './wheelBeside';

export type ScreenChange = (name: string, params: object | undefined) => void;

type NavigatorProps = { group: NavigationGroup; onScreenChanged: ScreenChange; children?: ReactNode };

/**
 * Without this the tabs are links in a browser, which can be opened in a new window under addresses that the app
 * doesn't know.
 */
const noLinking = { enabled: false, prefixes: [] };

/**
 * The app's one navigation container. Links from outside are opened by the shell (`links.ts`), not by the navigation
 * library.
 */
export function Navigator({ group, onScreenChanged, children }: NavigatorProps) {
  const isDark = useDarkMode();
  const library = isDark ? DarkTheme : DefaultTheme;
  const background = isDark ? palette.mainDarkBackground : windowGround;
  const reported = useRef<string>(undefined);

  const reportChange = () => {
    const route = navigationRef.getCurrentRoute();
    // A flow that has just been entered has no screen yet. That is reported with the next change.
    if (!route || flows.some((flow) => flow === route.name)) return;
    if (route.name !== reported.current) onScreenChanged(route.name, route.params);
    reported.current = route.name;
  };

  useEffect(() => followHistory(navigationRef), []);
  useEffect(() => announceScreens(navigationRef), []);
  useEffect(subscribeToDeepLinks, []);
  useEffect(followWheelBeside, []);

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
