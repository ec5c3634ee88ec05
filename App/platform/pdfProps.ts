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

/** Why a document was not saved, or did not open afterwards where it should have. */
export type PdfProblem = 'refused' | 'unopened';

export type SavePdf = (file: PdfFile, askForStorage: () => Promise<boolean>) => Promise<PdfProblem | undefined>;

export interface PdfPageProps {
  file: PdfFile;
  /** What screen readers call it. */
  title: string;
  /** What has been fetched is no document. */
  onFailed: () => void;
}
