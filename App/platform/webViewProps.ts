export interface WebViewProps {
  address: string;
  /** What screen readers call it. */
  title: string;
  onLoad: () => void;
  /** Browsers keep this to themselves. */
  onLoadFailed: () => void;
  /** The origin is that of the page which posted the text; an empty one could not be told. */
  onMessage: (text: string, origin: string) => void;
}
