import type { ModalProps } from 'react-native';

export type ModalLayerProps = Omit<ModalProps, 'onRequestClose'> & {
  /** What the way back does. Without it that leads away from the screen, and the layer goes with the screen. */
  onRequestClose?: () => unknown;
};
