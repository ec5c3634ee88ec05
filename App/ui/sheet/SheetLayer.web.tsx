import { ModalLayer } from './ModalLayer';
import type { SheetLayerProps } from './presentation';

/** The keyboard has the Escape key for it. */
export const dimmedPage = { focusable: false };

/** Always a layer of its own, which keeps the keyboard off the screen beneath. */
export const SheetLayer = ({ onRequestClose, children }: SheetLayerProps) => (
  <ModalLayer onRequestClose={onRequestClose}>{children}</ModalLayer>
);
