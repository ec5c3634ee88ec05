import { useIsFocused } from '@react-navigation/native';
import { type ComponentRef, useEffect, useEffectEvent, useId, useLayoutEffect, useRef, useState } from 'react';
import { Modal } from 'react-native';
import { focusText, mainText } from '../screen/focusText.web';
import type { ModalLayerProps } from './modalLayerProps';
import { openLayers } from './openLayers.web';

/**
 * A dialog is announced by its name, which here is its heading, its first text or the page framed in it. The keyboard
 * starts there too, and goes on from there when the button that it was on is gone with what was shown before.
 */
function guideReader(dialog: HTMLElement, nameId: string): () => void {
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

/** Stands within a dialog. What had the focus before gets it back, and the page beneath stays where it is. */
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
  // The toolkit keeps layers in the order in which they were first drawn, so a new one stands for each opening.
  const [opening, setOpening] = useState({ isShown, count: 0 });
  if (opening.isShown !== isShown) setOpening({ isShown, count: opening.count + Number(isShown) });
  const canClose = isShown && onRequestClose !== undefined;
  const close = useEffectEvent(() => onRequestClose?.());

  // Ahead of the toolkit, which would give the focus back by itself, and scroll there.
  useLayoutEffect(() => {
    const dialog = layer.current as unknown as HTMLElement | null;
    if (isShown && dialog) return guideReader(dialog, nameId);
  }, [isShown, nameId]);
  useEffect(() => (canClose ? openLayers.add(() => close()) : undefined), [canClose]);

  return (
    <Modal key={opening.count} ref={layer} transparent {...props} visible={isShown} onRequestClose={onRequestClose}>
      <FocusReturn />
      {children}
    </Modal>
  );
}
