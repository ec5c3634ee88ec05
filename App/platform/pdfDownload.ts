import { File } from 'expo-file-system';
import { openPdfFolder } from './pdfCopies';
import type { PdfFile, PdfRequest } from './pdfProps';

/** Kept where the phone clears up by itself; the next document of that name takes its place. */
export async function fetchPdf({ address, headers, name }: PdfRequest): Promise<PdfFile> {
  const folder = await openPdfFolder();
  folder.create({ idempotent: true, intermediates: true });
  const file = await File.downloadFileAsync(address, new File(folder, `${name}.pdf`), { headers, idempotent: true });
  return { address: file.uri, name };
}

/** The next visit finds the file and overwrites it. */
export const releasePdf = (_file: PdfFile): void => {};
