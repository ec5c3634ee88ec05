import { File } from 'expo-file-system';
import { openPdfFolder } from './pdfCopies';
import type { PdfFile, PdfRequest } from './pdfProps';

/** Puts the document into the phone's cache, where it replaces one of the same name. */
export async function fetchPdf({ address, headers, name }: PdfRequest): Promise<PdfFile> {
  const folder = await openPdfFolder();
  folder.create({ idempotent: true, intermediates: true });
  const file = await File.downloadFileAsync(address, new File(folder, `${name}.pdf`), { headers, idempotent: true });
  return { address: file.uri, name };
}

/** Keeps the file: the next download replaces it. */
export const releasePdf = (_file: PdfFile): void => {};
