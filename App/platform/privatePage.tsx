import { WebView } from 'react-native-webview';
import type { PrivatePageProps } from './privatePageProps';

/** Other addresses belong to other apps, and the web view hands them to the phone. */
const shownHere = ['https://*'];

/** A web page within the app that leaves nothing behind: no cookies, no cache, no storage. */
export const PrivatePage = ({ address, title, backgroundColor, onLoadFailed, onRefused }: PrivatePageProps) => (
  <WebView
    incognito
    source={{ uri: address }}
    originWhitelist={shownHere}
    accessibilityLabel={title}
    onError={onLoadFailed}
    onHttpError={onRefused}
    // The app tells about failures in its own words.
    renderError={() => <></>}
    style={{ backgroundColor }}
    containerStyle={{ backgroundColor }}
  />
);
