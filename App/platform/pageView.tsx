import type { ComponentProps, RefObject } from 'react';
import { WebView } from 'react-native-webview';
import { useReasonToStay } from './pageExit';
import { type PageRules, pageLinks } from './pageLinks';

interface PageViewProps extends PageRules, Omit<ComponentProps<typeof WebView>, 'source' | 'ref'> {
  ref: RefObject<WebView | null>;
  address: string;
  /** What screen readers call it. */
  title: string;
  /**
   * The phone has ended the page, for example for want of memory. Its view stays empty, and can't be used again on
   * Android.
   */
  onGone: () => void;
}

/**
 * The web view behind all pages within the app. With `incognito` an iPhone keeps nothing of the page. Android clears
 * cookies and cache only when the next such page opens, and never the page's own storage.
 */
export function PageView({ ref, address, title, shownHere, shouldLoad, onGone, ...props }: PageViewProps) {
  // The app can't see whether the customer has filled in something there.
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
