/*
 * Wraps the library's provider and replaces the frame that it hands down with the present size of
 * the page. The insets still come from the library.
 */
import { type ComponentProps, useSyncExternalStore } from 'react';
import { SafeAreaProvider as Provider, SafeAreaFrameContext } from 'react-native-safe-area-context';

/**
 * Width and height both subscribe through this, and React renders again only if a number has
 * changed. It stands outside the component to remain the same function, as React would otherwise
 * subscribe anew on every render.
 */
function followWindow(tell: () => void): () => void {
  window.addEventListener('resize', tell);
  return () => window.removeEventListener('resize', tell);
}

/** The library measures the page once, but windows change their size, and phones are turned. */
export function SafeAreaProvider({ children, ...rest }: ComponentProps<typeof Provider>) {
  const page = document.documentElement;
  const width = useSyncExternalStore(followWindow, () => page.offsetWidth);
  const height = useSyncExternalStore(followWindow, () => page.offsetHeight);
  return (
    <Provider {...rest}>
      <SafeAreaFrameContext value={{ x: 0, y: 0, width, height }}>{children}</SafeAreaFrameContext>
    </Provider>
  );
}
