import { useIsFocused } from '@react-navigation/native';
import { Modal } from 'react-native';
import type { ModalLayerProps } from './modalLayerProps';

/** Lies over the whole app, the phone's bars included, while its screen is the one in use. */
export const ModalLayer = ({ visible = true, ...props }: ModalLayerProps) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent {...props} visible={useIsFocused() && visible} />
);
