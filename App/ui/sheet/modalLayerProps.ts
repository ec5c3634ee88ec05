import type { ModalProps } from 'react-native';

export type ModalLayerProps = Omit<ModalProps, 'onRequestClose'> & {
  /**
   * Called by the phone's back key, the Escape key and the browser's Back button. Without it, the browser's button
   * leaves the screen, and the layer closes with that.
   */
  onRequestClose?: () => unknown;
};
