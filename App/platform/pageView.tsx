import type { ComponentProps, RefObject } from 'react';
import { WebView } from 'react-native-webview';
import { type PageRules, pageLinks } from './pageLinks';

interface PageViewProps extends PageRules, Omit<ComponentProps<typeof WebView>, 'source' | 'ref'> {
  ref: RefObject<WebView | null>;
  address: string;
  /** What screen readers call it. */
  title: string;
}

/**
 * What all web pages within the app have in common. One that is `incognito` leaves nothing behind on iPhones. Android
 * clears cookies and cache only when the next one opens, and keeps what a page has put into its own storage.
 */
export function PageView({ ref, address, title, shownHere, shouldLoad, ...props }: PageViewProps) {
  const load = (next: string) => ref.current?.injectJavaScript(`location.assign(${JSON.stringify(next)}); true;`);
  return (
    <WebView
      ref={ref}
      source={{ uri: address }}
      {...pageLinks({ shownHere, shouldLoad }, load)}
      accessibilityLabel={title}
      // The app tells about failures in its own words.
      renderError={() => <></>}
      {...props}
    />
  );
}
