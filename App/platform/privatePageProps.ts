export interface PrivatePageProps {
  /** May hold a secret: never log it. */
  address: string;
  /** What screen readers call it. */
  title: string;
  backgroundColor: string;
  /** Neither this nor `onRefused` is ever called in a browser, which doesn't tell how a frame has loaded. */
  onLoadFailed: () => void;
  /** The page answered with an error status. */
  onRefused: () => void;
}
