import { ModalLayer } from './ModalLayer';
import type { SheetLayerProps } from './presentation';

/** The dimmed page closes a sheet; a screen reader starts there. */
export const dimmedPage = {};

/** Puts a sheet above the whole app; a modal screen is above it already, and phones let no second layer in. */
export const SheetLayer = ({ inline, onRequestClose, children }: SheetLayerProps) =>
  inline ? children : <ModalLayer onRequestClose={onRequestClose}>{children}</ModalLayer>;
