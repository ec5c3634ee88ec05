import { File, Paths } from 'expo-file-system';
import type { PdfFile, PdfRequest } from './pdfProps';

/** Kept where the phone clears up by itself; the next document of that name takes its place. */
export async function fetchPdf({ address, headers, name }: PdfRequest): Promise<PdfFile> {
  const place = new File(Paths.cache, `${name}.pdf`);
  const file = await File.downloadFileAsync(address, place, { headers, idempotent: true });
  return { address: file.uri, name };
}

/** The next visit finds the file and overwrites it. */
export const releasePdf = (_file: PdfFile): void => {};
