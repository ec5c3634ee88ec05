import type { ReactNode, Ref } from 'react';

export interface PaymentPageHandle {
  /** Answers whether there was a page to go back to. */
  goBack(): boolean;
}

export interface PaymentPageProps {
  ref?: Ref<PaymentPageHandle>;
  address: string;
  /** The app's own link to where the user is now, for one that has to start anew. */
  cameFrom: string;
  /** What screen readers call it. */
  title: string;
  /** What a browser shows until the page takes the place of the app. */
  children?: ReactNode;
  /** Asked before each page on a phone: whether it is to be loaded here. */
  shouldLoad: (address: string) => boolean;
  onLoadFailed: () => void;
  /** The page answered with an error status. */
  onRefused: () => void;
  /** The user has come back without being led here by the page. */
  onReturn: () => void;
}
