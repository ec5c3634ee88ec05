import { type ComponentProps, type RefObject, useState } from 'react';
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
  // The phone may end a page's process, which leaves its view empty and, on Androids, of no more use.
  const [life, setLife] = useState(1);
  const renew = () => setLife(life + 1);
  const load = (next: string) => ref.current?.injectJavaScript(`location.assign(${JSON.stringify(next)}); true;`);
  return (
    <WebView
      key={life}
      ref={ref}
      onRenderProcessGone={renew}
      onContentProcessDidTerminate={renew}
      source={{ uri: address }}
      {...pageLinks({ shownHere, shouldLoad }, load)}
      accessibilityLabel={title}
      // The app tells about failures in its own words.
      renderError={() => <></>}
      {...props}
    />
  );
}
