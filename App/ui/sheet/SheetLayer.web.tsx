import { ModalLayer } from './ModalLayer';
import type { SheetLayerProps } from './presentation';

/** Not for the Tab key: the keyboard closes a sheet by Escape. */
export const dimmedPage = { focusable: false };

/** Always a layer of its own, which keeps the keyboard off the screen beneath. */
export const SheetLayer = ({ onRequestClose, children }: SheetLayerProps) => (
  <ModalLayer onRequestClose={onRequestClose}>{children}</ModalLayer>
);
