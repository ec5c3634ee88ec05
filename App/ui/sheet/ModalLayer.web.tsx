import { useIsFocused } from '@react-navigation/native';
import { type ComponentRef, useEffect, useEffectEvent, useId, useLayoutEffect, useRef, useState } from 'react';
import { Modal } from 'react-native';
import { focusText, mainText } from '../screen/focusText.web';
import type { ModalLayerProps } from './modalLayerProps';
import { openLayers } from './openLayers.web';

/**
 * Names the dialog for screen readers, by its heading, its first text or the page framed in it, and moves the focus
 * there. When the dialog shows something else and the focused button is gone, the focus goes there again.
 */
function nameAndFocus(dialog: HTMLElement, nameId: string): () => void {
  const follow = () => {
    const name = mainText(dialog) ?? dialog.querySelector('iframe');
    if (!name) return;
    name.id ||= nameId;
    if (!dialog.hasAttribute('aria-label')) dialog.setAttribute('aria-labelledby', name.id);
    const { activeElement } = document;
    if (activeElement === document.body || activeElement === dialog) focusText(name);
  };
  if (!dialog.contains(document.activeElement)) focusText(dialog);
  follow();
  const changes = new MutationObserver(follow);
  changes.observe(dialog, { childList: true, subtree: true });
  return () => changes.disconnect();
}

/**
 * Drawn within a dialog. When that closes, the element that had the focus before gets it back, without scrolling the
 * page.
 */
function FocusReturn() {
  const [opener] = useState(() => document.activeElement);
  useEffect(
    () => () => {
      if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    },
    [opener],
  );
  return null;
}

/** Lies over the whole app, keeps the keyboard's focus inside and hears the Escape key and the browser's way back. */
export function ModalLayer({ visible = true, onRequestClose, children, ...props }: ModalLayerProps) {
  const layer = useRef<ComponentRef<typeof Modal>>(null);
  const nameId = useId();
  const isShown = useIsFocused() && visible;
  // `react-native-web` stacks modals in the order in which they were first drawn. A new key for each opening puts this
  // one on top.
  const [opening, setOpening] = useState({ isShown, count: 0 });
  if (opening.isShown !== isShown) setOpening({ isShown, count: opening.count + Number(isShown) });
  const canClose = isShown && onRequestClose !== undefined;
  const close = useEffectEvent(() => onRequestClose?.());

  // In a layout effect, before `react-native-web` notes what has the focus: it would give that the focus back on
  // closing, and scroll there.
  useLayoutEffect(() => {
    const dialog = layer.current as unknown as HTMLElement | null;
    if (isShown && dialog) return nameAndFocus(dialog, nameId);
  }, [isShown, nameId]);
  useEffect(() => (canClose ? openLayers.add(() => close()) : undefined), [canClose]);

  return (
    <Modal key={opening.count} ref={layer} transparent {...props} visible={isShown} onRequestClose={onRequestClose}>
      <FocusReturn />
      {children}
    </Modal>
  );
}
