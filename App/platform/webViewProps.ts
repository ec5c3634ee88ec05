export interface WebViewProps {
  address: string;
  /** What screen readers call it. */
  title: string;
  onLoad: () => void;
  /** Browsers keep this to themselves. */
  onLoadFailed: () => void;
  /** The phone has ended the page, as it may while another app is in front. */
  onGone: () => void;
  /** The origin is that of the page which posted the text; an empty one could not be told. */
  onMessage: (text: string, origin: string) => void;
}
