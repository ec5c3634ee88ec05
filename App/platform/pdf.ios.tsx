import { shareAsync } from 'expo-sharing';
import { WebView } from 'react-native-webview';
import type { PdfFile, PdfPageProps } from './pdfProps';

export { fetchPdf, releasePdf } from './pdfDownload';

export const canShowPdf: boolean = true;

export const PdfPage = ({ file, title }: PdfPageProps) => (
  <WebView
    source={{ uri: file.address }}
    originWhitelist={['file://*']}
    allowingReadAccessToURL={file.address}
    accessibilityLabel={title}
  />
);

/** The share sheet can also save the file. */
export const savePdf = ({ address }: PdfFile): Promise<void> =>
  shareAsync(address, { UTI: 'com.adobe.pdf', mimeType: 'application/pdf' });
