import type { PdfFile, PdfPageProps, PdfRequest, SavePdf } from './pdfProps';
import { unstored } from './unstored';

/** Browsers on phones often can't show a PDF, and save it instead. */
export const canShowPdf: boolean = navigator.pdfViewerEnabled !== false;

const longestWait = 60_000;

export async function fetchPdf({ address, headers, name }: PdfRequest): Promise<PdfFile> {
  const signal = AbortSignal.timeout(longestWait);
  const response = await fetch(address, { ...unstored.fetchOptions, headers, signal });
  if (response.status !== 200) throw new Error(`The PDF was answered with status ${response.status}`);
  // Always a PDF, whatever the answer says it is: a web page would run here with the rights of the app.
  const file = new Blob([await response.arrayBuffer()], { type: 'application/pdf' });
  return { address: URL.createObjectURL(file), name };
}

export const releasePdf = ({ address }: PdfFile): void => URL.revokeObjectURL(address);

export const PdfPage = ({ file, title }: PdfPageProps) => (
  <iframe src={file.address} title={title} style={frameStyle} />
);

export const savePdf: SavePdf = async ({ address, name }) => {
  Object.assign(document.createElement('a'), { href: address, download: `${name}.pdf` }).click();
  return undefined;
};

const frameStyle = { width: '100%', height: '100%', border: 0 };
