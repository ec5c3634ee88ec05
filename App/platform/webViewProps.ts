export interface WebViewProps {
  address: string;
  /** What screen readers call it. */
  title: string;
  onLoad: () => void;
  /** Never called in a browser, which doesn't tell. */
  onLoadFailed: () => void;
  /** The phone has ended the page, as it may while another app is in front. */
  onGone: () => void;
  /** `origin` is that of the page which posted the text, or empty if it is unknown. */
  onMessage: (text: string, origin: string) => void;
}
