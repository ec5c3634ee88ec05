import type { ReactNode, Ref } from 'react';

export interface PaymentPageHandle {
  /** Answers whether there was a page to go back to. */
  goBack(): boolean;
}

export interface PaymentPageProps {
  ref?: Ref<PaymentPageHandle>;
  address: string;
  /** The app's own link to the present screen, for a browser that starts the app anew on the way back. */
  cameFrom: string;
  /** What screen readers call it. */
  title: string;
  /** What a browser shows until the page takes the place of the app. */
  children?: ReactNode;
  /** Phones ask this before each page; false keeps it from loading. */
  shouldLoad: (address: string) => boolean;
  onLoadFailed: () => void;
  /** The page answered with an error status. */
  onRefused: () => void;
  /** The customer has come back by the Back button, not by the payment page's link. Only in browsers. */
  onReturn: () => void;
}
