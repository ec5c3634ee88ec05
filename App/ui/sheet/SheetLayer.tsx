import { ModalLayer } from './ModalLayer';
import type { SheetLayerProps } from './presentation';

/** For the dimmed area above a sheet, which closes it when pressed. Screen readers on phones start there. */
export const dimmedPage = {};

/**
 * Puts a sheet above the whole app. Within a modal screen (`inline`) it is above that already, and phones allow no
 * second layer.
 */
export const SheetLayer = ({ inline, onRequestClose, children }: SheetLayerProps) =>
  inline ? children : <ModalLayer onRequestClose={onRequestClose}>{children}</ModalLayer>;
