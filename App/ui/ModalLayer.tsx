import { Modal, type ModalProps } from 'react-native';

/** Lies over the whole app, the phone's bars included. */
export const ModalLayer = (props: ModalProps) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent {...props} />
);
