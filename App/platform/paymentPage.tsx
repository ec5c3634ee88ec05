import { useImperativeHandle, useRef } from 'react';
import type { WebView } from 'react-native-webview';
import { buildValue } from './build';
import { PageView } from './pageView';
import type { PaymentPageProps } from './paymentPageProps';

const ownScheme = `${buildValue('TAVIK_APP_URL_SCHEME')}://`;

/** What links back into the app begin with. */
export const appAddress: string = ownScheme + buildValue('DEEP_LINK_DOMAIN');

const shownHere = new RegExp(`^(https?:|about:|${ownScheme})`, 'i');

/**
 * With these two, an iPhone keeps the page's cookies where `deletePageCookies` finds them. In a web view's own store no
 * app can delete them.
 */
const deletableCookies = { sharedCookiesEnabled: true, cacheEnabled: false };

export function PaymentPage({ ref, address, title, shouldLoad, onLoadFailed, onRefused }: PaymentPageProps) {
  const page = useRef<WebView>(null);
  const canGoBack = useRef(false);
  useImperativeHandle(ref, () => ({
    goBack() {
      if (canGoBack.current) page.current?.goBack();
      return canGoBack.current;
    },
  }));
  return (
    <PageView
      ref={page}
      address={address}
      title={title}
      shownHere={shownHere}
      shouldLoad={shouldLoad}
      {...deletableCookies}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
      }}
      onError={onLoadFailed}
      // Not reloaded by itself: the page would ask again for a payment that the customer may just have made in another
      // app.
      onGone={onLoadFailed}
      onHttpError={onRefused}
    />
  );
}
