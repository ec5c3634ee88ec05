import { useRef } from 'react';
import type { WebView as PhoneWebView } from 'react-native-webview';
import { PageView } from './pageView';
import type { WebViewProps } from './webViewProps';

function originOf(address: string): string {
  try {
    return new URL(address).origin;
  } catch {
    return '';
  }
}

/** Shows a page within the app. Links that are not for the web go to the phone. */
export function WebView({ address, title, onLoad, onLoadFailed, onGone, onMessage }: WebViewProps) {
  const page = useRef<PhoneWebView>(null);
  return (
    <PageView
      ref={page}
      address={address}
      title={title}
      shownHere={/^(https?|about):/i}
      incognito
      onLoad={onLoad}
      onError={onLoadFailed}
      onGone={onGone}
      onMessage={({ nativeEvent: { data, url } }) => onMessage(data, originOf(url))}
    />
  );
}
