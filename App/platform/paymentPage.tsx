import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { buildValue } from './build';
import { pageLinks } from './pageLinks';
import type { PaymentPageProps } from './paymentPageProps';

const ownScheme = `${buildValue('TAVIK_APP_URL_SCHEME')}://`;

/** What links back into the app begin with. */
export const appAddress: string = ownScheme + buildValue('DEEP_LINK_DOMAIN');

const shownHere = new RegExp(`^(https?:|about:|${ownScheme})`, 'i');

export function PaymentPage({ ref, address, title, shouldLoad, onLoadFailed, onRefused }: PaymentPageProps) {
  const webView = useRef<WebView>(null);
  const canGoBack = useRef(false);
  useImperativeHandle(ref, () => ({
    goBack() {
      if (canGoBack.current) webView.current?.goBack();
      return canGoBack.current;
    },
  }));
  return (
    <WebView
      ref={webView}
      source={{ uri: address }}
      {...pageLinks(shownHere, shouldLoad)}
      onNavigationStateChange={(state) => {
        canGoBack.current = state.canGoBack;
      }}
      onError={onLoadFailed}
      onHttpError={onRefused}
      // The app tells about failures in its own words.
      renderError={() => <></>}
      accessibilityLabel={title}
    />
  );
}
