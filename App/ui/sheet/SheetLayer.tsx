import { Modal } from 'react-native';
import type { SheetLayerProps } from './presentation';

/** Puts a sheet above the whole app; a modal screen is above it already, and phones let no second layer in. */
export function SheetLayer({ inline, onRequestClose, children }: SheetLayerProps) {
  if (inline) return children;
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onRequestClose}>
      {children}
    </Modal>
  );
}
