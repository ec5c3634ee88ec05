import type { OpenPdf, PdfFile, PdfPageProps, PdfRequest } from './pdfProps';

/** Browsers on phones often have no viewer of their own, and save the file instead. */
export const canShowPdf: boolean = navigator.pdfViewerEnabled !== false;

const longestWait = 60_000;

export async function fetchPdf({ address, headers, name }: PdfRequest): Promise<PdfFile> {
  const response = await fetch(address, { headers, signal: AbortSignal.timeout(longestWait) });
  if (response.status !== 200) throw new Error(`The PDF was answered with status ${response.status}`);
  // Whatever the answer calls itself: as a web page it would run with the rights of the app.
  const file = new Blob([await response.arrayBuffer()], { type: 'application/pdf' });
  return { address: URL.createObjectURL(file), name };
}

export const releasePdf = ({ address }: PdfFile): void => URL.revokeObjectURL(address);

export const PdfPage = ({ file, title }: PdfPageProps) => (
  <iframe src={file.address} title={title} style={frameStyle} />
);

export const openPdf: OpenPdf | undefined = undefined;

export async function savePdf({ address, name }: PdfFile): Promise<PdfFile | undefined> {
  Object.assign(document.createElement('a'), { href: address, download: `${name}.pdf` }).click();
  return undefined;
}

const frameStyle = { width: '100%', height: '100%', border: 0 };
