import { shareAsync } from 'expo-sharing';
import { WebView } from 'react-native-webview';
import type { OpenPdf, PdfFile, PdfPageProps } from './pdfProps';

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

export const openPdf: OpenPdf | undefined = undefined;

/** The share sheet can also save the file. */
export async function savePdf({ address }: PdfFile): Promise<PdfFile | undefined> {
  await shareAsync(address, { UTI: 'com.adobe.pdf', mimeType: 'application/pdf' });
  return undefined;
}
