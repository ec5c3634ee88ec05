import { WebView } from 'react-native-webview';
import { pageLinks } from './pageLinks';
import type { PrivatePageProps } from './privatePageProps';

const links = pageLinks(/^(https|about):/i);

/** A web page within the app that leaves nothing behind: no cookies, no cache, no storage. */
export const PrivatePage = ({ address, title, backgroundColor, onLoadFailed, onRefused }: PrivatePageProps) => (
  <WebView
    {...links}
    incognito
    source={{ uri: address }}
    accessibilityLabel={title}
    onError={onLoadFailed}
    onHttpError={onRefused}
    // The app tells about failures in its own words.
    renderError={() => <></>}
    style={{ backgroundColor }}
    containerStyle={{ backgroundColor }}
  />
);
