import { WebView as PhoneWebView } from 'react-native-webview';
import { pageLinks } from './pageLinks';
import type { WebViewProps } from './webViewProps';

function originOf(address: string): string {
  try {
    return new URL(address).origin;
  } catch {
    return '';
  }
}

const links = pageLinks(/^(https?|about):/i);

/** Shows a page within the app. Links that are not for the web go to the phone. */
export const WebView = ({ address, title, onLoad, onLoadFailed, onMessage }: WebViewProps) => (
  <PhoneWebView
    {...links}
    source={{ uri: address }}
    accessibilityLabel={title}
    onLoad={onLoad}
    onError={onLoadFailed}
    onMessage={({ nativeEvent: { data, url } }) => onMessage(data, originOf(url))}
    // The app tells about failures in its own words.
    renderError={() => <></>}
  />
);
