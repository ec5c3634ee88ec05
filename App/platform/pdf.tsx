import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import type { PdfFile, PdfPageProps } from './pdfProps';

export { fetchPdf, releasePdf } from './pdfDownload';

/** Android's web view shows no PDF files; the phone's PDF app does. */
export const canShowPdf: boolean = false;

export const PdfPage = (_props: PdfPageProps) => null;

const grantReading = 1;

/** Opens the file in the phone's PDF app. Fails when there is none. */
export async function savePdf({ address }: PdfFile): Promise<void> {
  await startActivityAsync('android.intent.action.VIEW', {
    data: new File(address).contentUri,
    type: 'application/pdf',
    flags: grantReading,
  });
}
