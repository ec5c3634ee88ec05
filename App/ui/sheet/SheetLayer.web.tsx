import { type ComponentRef, useEffect, useId, useRef } from 'react';
import { Modal } from 'react-native';
import { focusText, mainHeading } from '../focusText.web';
import type { SheetLayerProps } from './presentation';

/** The keyboard has the Escape key for it. */
export const dimmedPage = { focusable: false };

/**
 * A dialog is announced by its name, which here is its heading or else its first text. The keyboard starts there too,
 * and goes on from there when the button that it was on is gone with what was shown before.
 */
function guideReader(dialog: HTMLElement, nameId: string): () => void {
  const follow = () => {
    const name = mainHeading(dialog) ?? dialog.querySelector<HTMLElement>('[dir=auto]');
    if (!name) return;
    name.id ||= nameId;
    dialog.setAttribute('aria-labelledby', name.id);
    const { activeElement } = document;
    if (activeElement === document.body || activeElement === dialog) focusText(name);
  };
  if (!dialog.contains(document.activeElement)) focusText(dialog);
  follow();
  const changes = new MutationObserver(follow);
  changes.observe(dialog, { childList: true, subtree: true });
  return () => changes.disconnect();
}

/** Always a layer of its own: the browser's keeps the keyboard's focus inside and hears the Escape key. */
export function SheetLayer({ onRequestClose, children }: SheetLayerProps) {
  const layer = useRef<ComponentRef<typeof Modal>>(null);
  const nameId = useId();

  useEffect(() => {
    const dialog = layer.current as unknown as HTMLElement | null;
    return dialog ? guideReader(dialog, nameId) : undefined;
  }, [nameId]);

  return (
    <Modal ref={layer} transparent onRequestClose={onRequestClose}>
      {children}
    </Modal>
  );
}
