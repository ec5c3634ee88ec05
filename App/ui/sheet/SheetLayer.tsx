import { Modal } from 'react-native';
import type { SheetLayerProps } from './presentation';

/** The dimmed page closes a sheet; a screen reader starts there. */
export const dimmedPage = {};

/** Puts a sheet above the whole app; a modal screen is above it already, and phones let no second layer in. */
export function SheetLayer({ inline, onRequestClose, children }: SheetLayerProps) {
  if (inline) return children;
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onRequestClose}>
      {children}
    </Modal>
  );
}
