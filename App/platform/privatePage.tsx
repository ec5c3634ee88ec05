import { useRef } from 'react';
import type { WebView } from 'react-native-webview';
import { PageView } from './pageView';
import type { PrivatePageProps } from './privatePageProps';

/** Shows a web page on which the customer is already logged in. */
export function PrivatePage({ address, title, backgroundColor, onLoadFailed, onRefused }: PrivatePageProps) {
  const page = useRef<WebView>(null);
  return (
    <PageView
      ref={page}
      address={address}
      title={title}
      shownHere={/^(https|about):/i}
      incognito
      onError={onLoadFailed}
      onGone={onLoadFailed}
      onHttpError={onRefused}
      style={{ backgroundColor }}
      containerStyle={{ backgroundColor }}
    />
  );
}
