import { type ComponentRef, useEffect, useId, useRef } from 'react';
import { Modal } from 'react-native';
import type { SheetLayerProps } from './presentation';

/** Always a layer of its own: the browser's keeps the keyboard's focus inside and hears the Escape key. */
export function SheetLayer({ onRequestClose, children }: SheetLayerProps) {
  const layer = useRef<ComponentRef<typeof Modal>>(null);
  const nameId = useId();

  // A dialog is announced by its name, which here is its heading or else its first text.
  useEffect(() => {
    const dialog = layer.current as unknown as HTMLElement | null;
    const name = dialog?.querySelector('[role=heading]') ?? dialog?.querySelector('[dir=auto]');
    if (!name) return;
    name.id ||= nameId;
    dialog?.setAttribute('aria-labelledby', name.id);
  });

  return (
    <Modal ref={layer} transparent onRequestClose={onRequestClose}>
      {children}
    </Modal>
  );
}
