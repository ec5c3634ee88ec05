export interface PdfRequest {
  address: string;
  headers: Record<string, string>;
  /** Without ending. */
  name: string;
}

/** A document that has been fetched; `address` is one of this device alone. */
export interface PdfFile {
  address: string;
  name: string;
}

/** Shows it in another app, where the phone has one for it. Fails when there is none. */
export type OpenPdf = (file: PdfFile) => Promise<void>;

export interface PdfPageProps {
  file: PdfFile;
  /** What screen readers call it. */
  title: string;
}
