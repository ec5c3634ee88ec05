import { shareAsync } from 'expo-sharing';
import { WebView } from 'react-native-webview';
import type { PdfPageProps, SavePdf } from './pdfProps';

export { fetchPdf, releasePdf } from './pdfDownload';

export const canShowPdf: boolean = true;

export const PdfPage = ({ file, title, onFailed }: PdfPageProps) => (
  <WebView
    source={{ uri: file.address }}
    originWhitelist={['file://*']}
    allowingReadAccessToURL={file.address}
    accessibilityLabel={title}
    onContentProcessDidTerminate={onFailed}
  />
);

/** The share sheet can also save the file. */
export const savePdf: SavePdf = async ({ address }) => {
  await shareAsync(address, { UTI: 'com.adobe.pdf', mimeType: 'application/pdf' });
  return undefined;
};
