import { type ComponentRef, useEffect, useId, useRef } from 'react';
import { Modal } from 'react-native';
import type { SheetLayerProps } from './presentation';

/** A sheet that a link opens takes the focus from nobody, and a ring around the dimmed page would only puzzle. */
function hideRing(element: HTMLElement) {
  element.style.outlineStyle = 'none';
  element.addEventListener('blur', () => element.style.removeProperty('outline-style'), { once: true });
}

/**
 * A dialog is announced by its name, which here is its heading or else its first text. That also takes over the focus
 * of a button that went away with what was shown before.
 */
function guideReader(dialog: HTMLElement, nameId: string): () => void {
  let focused = document.activeElement;
  const remember = ({ target }: FocusEvent) => {
    if (focused === document.body) hideRing(target as HTMLElement);
    focused = document.activeElement;
  };
  const follow = () => {
    const name = dialog.querySelector<HTMLElement>('[role=heading]') ?? dialog.querySelector<HTMLElement>('[dir=auto]');
    if (!name) return;
    name.id ||= nameId;
    dialog.setAttribute('aria-labelledby', name.id);
    if (focused?.isConnected || document.activeElement !== document.body) return;
    name.tabIndex = -1;
    name.focus();
    name.addEventListener('blur', () => name.removeAttribute('tabindex'), { once: true });
  };
  follow();
  const changes = new MutationObserver(follow);
  changes.observe(dialog, { childList: true, subtree: true });
  dialog.addEventListener('focusin', remember);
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
