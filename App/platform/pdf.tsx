import { Directory, File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import type { OpenPdf, PdfFile, PdfPageProps } from './pdfProps';

export { fetchPdf, releasePdf } from './pdfDownload';

/** Android's web view shows no PDF files; the phone's PDF app does. */
export const canShowPdf: boolean = false;

export const PdfPage = (_props: PdfPageProps) => null;

const type = 'application/pdf';
const grantReading = 1;

export const openPdf: OpenPdf | undefined = async ({ address }) => {
  const { contentUri } = new File(address);
  await startActivityAsync('android.intent.action.VIEW', { data: contentUri, type, flags: grantReading });
};

/** Puts a copy where the user chooses. The fetched one goes with the logout. */
export async function savePdf({ address, name }: PdfFile): Promise<PdfFile | undefined> {
  const folder = await Directory.pickDirectoryAsync().catch((error) => {
    if (error.code !== 'ERR_PICKER_CANCELLED') throw error;
  });
  if (!folder) return undefined;
  const content = await new File(address).bytes();
  const copy = folder.createFile(`${name}.pdf`, type);
  copy.write(content);
  return { address: copy.uri, name };
}
