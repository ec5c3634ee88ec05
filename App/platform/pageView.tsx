import type { ComponentProps, RefObject } from 'react';
import { WebView } from 'react-native-webview';
import { useReasonToStay } from './pageExit';
import { type PageRules, pageLinks } from './pageLinks';

interface PageViewProps extends PageRules, Omit<ComponentProps<typeof WebView>, 'source' | 'ref'> {
  ref: RefObject<WebView | null>;
  address: string;
  /** What screen readers call it. */
  title: string;
  /** The phone has ended the page's process: its view stays empty, and on Androids is of no more use. */
  onGone: () => void;
}

/**
 * What all web pages within the app have in common. One that is `incognito` leaves nothing behind on iPhones. Android
 * clears cookies and cache only when the next one opens, and keeps what a page has put into its own storage.
 */
export function PageView({ ref, address, title, shownHere, shouldLoad, onGone, ...props }: PageViewProps) {
  // Nobody knows what has been filled in there.
  useReasonToStay('typed', true);
  const load = (next: string) => ref.current?.injectJavaScript(`location.assign(${JSON.stringify(next)}); true;`);
  return (
    <WebView
      ref={ref}
      source={{ uri: address }}
      {...pageLinks({ shownHere, shouldLoad }, load)}
      accessibilityLabel={title}
      // The app tells about failures in its own words.
      renderError={() => <></>}
      onRenderProcessGone={onGone}
      onContentProcessDidTerminate={onGone}
      {...props}
    />
  );
}
