export interface PrivatePageProps {
  /** May hold a secret, so it is to be seen in no log. */
  address: string;
  /** What screen readers call it. */
  title: string;
  backgroundColor: string;
  /** Browsers keep both failures to themselves. */
  onLoadFailed: () => void;
  /** The page answered with an error status. */
  onRefused: () => void;
}
