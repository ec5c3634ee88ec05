export interface PdfRequest {
  address: string;
  headers: Record<string, string>;
  /** Without ".pdf". */
  name: string;
}

/** A document that has been fetched; its `address` works on this device alone. */
export interface PdfFile {
  address: string;
  name: string;
}

/** "refused": the customer didn't allow the app to save it. "unopened": it is saved, but no app has opened it. */
export type PdfProblem = 'refused' | 'unopened';

export type SavePdf = (file: PdfFile, askForStorage: () => Promise<boolean>) => Promise<PdfProblem | undefined>;

export interface PdfPageProps {
  file: PdfFile;
  /** What screen readers call it. */
  title: string;
  /** The fetched file can't be shown as a PDF. */
  onFailed: () => void;
}
