import { type ComponentType, createContext, type ReactNode, useContext, useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';
import { darkColors, isAndroid, isIos, lightColors, palette } from './tokens';

/** The app's root provides the phone's appearance here; everything that has a light and a dark look reads it. */
export const DarkModeContext = createContext({ useDarkMode: false });

export const useDarkMode = () => useContext(DarkModeContext).useDarkMode;

/** The colours of the appearance at hand, by role. */
export const useColors = () => (useDarkMode() ? darkColors : lightColors);

/** The colour that a caller gives, or else that of the lines of a drawing. */
export function useStroke(color?: string | null): string {
  const { stroke } = useColors();
  return color || stroke;
}

/** The yellow of two-coloured drawings. */
export const useYellow = () => (useDarkMode() ? palette.yellow70 : palette.yellow40);

const light = { useDarkMode: false };

/** For content on a ground that stays light in dark mode, such as a yellow box. */
export function AlwaysLightMode({ children }: { children?: ReactNode }) {
  return <DarkModeContext value={light}>{children}</DarkModeContext>;
}

/** Hands the dark-mode flag to a component that cannot call a hook. */
export function darkMode<P extends { useDarkMode: boolean }>(Component: ComponentType<P>) {
  return function WithDarkMode(props: Omit<P, 'useDarkMode'>) {
    return <Component {...(props as P)} useDarkMode={useDarkMode()} />;
  };
}

let screenReaderOn = false;
const followers = new Set<() => void>();
let subscription: { remove(): void } | undefined;

function setScreenReaderOn(on: boolean) {
  screenReaderOn = on;
  for (const follow of followers) follow();
}

function followScreenReader(follow: () => void) {
  followers.add(follow);
  if (!subscription && (isIos || isAndroid)) {
    subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setScreenReaderOn);
    AccessibilityInfo.isScreenReaderEnabled().then(setScreenReaderOn, () => {});
  }
  return () => {
    followers.delete(follow);
    if (followers.size) return;
    subscription?.remove();
    subscription = undefined;
  };
}

/** A browser cannot tell whether a screen reader is on, so it counts as off there. */
export const useIsScreenReaderEnabled = () => useSyncExternalStore(followScreenReader, () => screenReaderOn);

// No screen uses the ones below.

export const DarkModeConsumer = DarkModeContext.Consumer;
